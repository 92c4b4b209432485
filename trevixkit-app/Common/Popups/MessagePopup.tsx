/*
 * Shows a titled message with a main button, an optional second button and a closing cross.
 * `withPopupContext` merges the frame's members into the props, so the owner usually gives only
 * the texts and `onClick`. The main button goes through the view model, which closes the popup and
 * then calls the owner; the second button and the cross call `closePopup` directly.
 */
import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { RoundedConstants } from "../Registries/RoundedConstants";
import { MessagePopupStyle } from "./MessagePopupStyle";
import { MessagePopupViewModel } from "./MessagePopupViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "./PopupContext";

/** The texts are keys. */
interface MessagePopupProps extends PopupMembers {
  title: string;
  description: string;
  buttonText: string;
  /**
   * Runs after `closePopup` has been called, so it can't count on the popup still being open.
   */
  onClick: () => void;
  /** Of a second button, which only closes the popup. */
  secondTitle?: string;
  /**
   * Leaves out the cross. Without a `secondTitle` as well, the main button is the only control
   * here that closes the popup.
   */
  notDisplayCrossButton?: boolean;
}

class MessagePopupView extends ContentView<
  MessagePopupProps,
  object,
  MessagePopupViewModel<MessagePopupProps>,
  MessagePopupStyle
> {
  constructor(props: MessagePopupProps) {
    super(props);
    this.bind(new MessagePopupViewModel(this), new MessagePopupStyle(this));
  }

  render() {
    const { binding, style } = this;
    // `closePopup` is the frame's, unless the owner passes its own. The buttons take finished text
    // and so need `translate`; `TranslationView` is given the key itself.
    const { title, description, buttonText, secondTitle, notDisplayCrossButton, closePopup } = this.props;
    const rounded = RoundedConstants.ROUNDED_INPUT;
    return (
      <ScrollView contentContainerStyle={style.container}>
        <View id={POPUP_TITLE} role="heading">
          <TranslationView style={style.title}>{title}</TranslationView>
        </View>
        <TranslationView style={style.description}>{description}</TranslationView>
        <GenericButtonView
          title={binding.translate(buttonText)}
          onPress={binding.onClick}
          rounded={rounded}
        />
        {secondTitle && (
          <GenericButtonView
            title={binding.translate(secondTitle)}
            onPress={closePopup}
            rounded={rounded}
            reverse
          />
        )}
        {!notDisplayCrossButton && <CloseButtonView onPress={closePopup} />}
      </ScrollView>
    );
  }
}

/** A message with a button, for the popup's frame. */
export const MessagePopup = withPopupContext(MessagePopupView);
