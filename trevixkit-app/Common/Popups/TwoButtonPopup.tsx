/*
 * Draws a title, a description and one or two choices inside a popup's frame, with a close button
 * below them. A press on a choice goes to the view model, which first starts the closing through
 * the popup context and then calls the owner's callback. The close button starts the same closing
 * but calls neither callback.
 */
import { ContentView } from "framework";
import { Pressable, ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { RoundedConstants } from "../Registries/RoundedConstants";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "./PopupContext";
import { TwoButtonPopupStyle } from "./TwoButtonPopupStyle";
import { TwoButtonPopupViewModel } from "./TwoButtonPopupViewModel";

/** The texts are keys. */
export interface TwoButtonPopupProps extends PopupMembers {
  title: string;
  description: string;
  titleButtonLeft: string;
  /**
   * May be left out: the button then only closes the popup.
   */
  onPressLeftButton?: () => void;
  titleButtonRight?: string;
  onPressRightButton?: () => void;
  /** The second choice is a link below the first. */
  isTextInsteadOfButton?: boolean;
  /**
   * Holds for both layouts: the second choice is left out, be it a button or a link.
   */
  showOnlyOneButton?: boolean;
}

class TwoButtonPopupView extends ContentView<
  TwoButtonPopupProps,
  object,
  TwoButtonPopupViewModel,
  TwoButtonPopupStyle
> {
  constructor(props: TwoButtonPopupProps) {
    super(props);
    this.bind(new TwoButtonPopupViewModel(this), new TwoButtonPopupStyle(this));
  }

  render() {
    const { style } = this;
    const { title, description, isTextInsteadOfButton, closePopup } = this.props;
    // The frame names its dialog by the element with this id, so a screen reader announces the
    // popup by its title.
    return (
      <ScrollView contentContainerStyle={style.container}>
        <View id={POPUP_TITLE} role="heading" style={style.band}>
          <TranslationView style={style.title}>{title}</TranslationView>
        </View>
        <View style={style.band}>
          <TranslationView style={style.description}>{description}</TranslationView>
        </View>
        <View style={style.actions}>
          {isTextInsteadOfButton ? this.buttonAndLink() : this.twoButtons()}
          <CloseButtonView onPress={closePopup} />
        </View>
      </ScrollView>
    );
  }

  /**
   * Only the left button is drawn reversed, which sets the two apart.
   */
  private twoButtons() {
    const { titleButtonLeft, titleButtonRight, showOnlyOneButton } = this.props;
    return (
      <View style={this.style.row}>
        {this.button(titleButtonLeft, this.binding.handleLeftButton, true)}
        {!showOnlyOneButton && this.button(titleButtonRight, this.binding.handleRightButton)}
      </View>
    );
  }

  /**
   * Here the button keeps its normal form, since the link already looks different. The link's
   * touch area reaches 10 points beyond its text.
   */
  private buttonAndLink() {
    const { titleButtonLeft, titleButtonRight, showOnlyOneButton } = this.props;
    return (
      <View style={this.style.column}>
        {this.button(titleButtonLeft, this.binding.handleLeftButton)}
        {!showOnlyOneButton && (
          <Pressable role="button" hitSlop={10} onPress={this.binding.handleRightButton}>
            <TranslationView style={this.style.link}>{titleButtonRight}</TranslationView>
          </Pressable>
        )}
      </View>
    );
  }

  /**
   * Translates the title itself, because the button takes a finished text and not a key. The right
   * title is optional, hence the empty default.
   */
  private button(title = "", onPress: () => void, reverse = false) {
    return (
      <View style={this.style.button}>
        <GenericButtonView
          title={this.binding.translate(title)}
          onPress={onPress}
          reverse={reverse}
          rounded={RoundedConstants.ROUNDED_INPUT}
        />
      </View>
    );
  }
}

/** A question with two answers, for the popup's frame. */
export const TwoButtonPopup = withPopupContext(TwoButtonPopupView);
