/*
 * Builds the pop-up in which a member types the code of a card. The view only draws: text and
 * presses go to AddMembershipCardPopupViewModel, and code, error and loading come back through the
 * state. The caller gives addCardPopup one callback, which serves both as the close function of
 * the pop-up and as the answer to a card that was added.
 */
import { KeyboardScrollView } from "device/keyboard";
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentView, ContentViewStyle } from "framework";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../../Common/Buttons/GenericButtonView";
import { FormTextInput } from "../../../Common/Forms/FormTextInput";
import { readable } from "../../../Common/Helpers/contrast";
import { Icon } from "../../../Common/Pictures/Icon";
import { POPUP_TITLE, withPopupContext } from "../../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../../Common/Popups/PopupGenericView";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";
import {
  type AddCardProps,
  type AddCardState,
  AddMembershipCardPopupViewModel,
} from "./AddMembershipCardPopupViewModel";

/**
 * Needs closePopup from its props and changeBackgroundColor for its view model, but addCardPopup
 * passes neither: they come from withPopupContext, so the wrapped AddMembershipCardPopup is the
 * one to use.
 */
class AddCardPopup extends ContentView<
  AddCardProps,
  AddCardState,
  AddMembershipCardPopupViewModel,
  AddMembershipCardPopupStyle
> {
  constructor(props: AddCardProps) {
    super(props);
    this.bind(new AddMembershipCardPopupViewModel(this), new AddMembershipCardPopupStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The error is a translation key, not a text. While it is undefined the field is not marked,
    // and the check before translate keeps that from being called without a key.
    const { code, error, isLoading } = this.state;
    // The status bar is judged by COLOR_APP because the view model paints the ground of the pop-up
    // in that colour on mount.
    return (
      <KeyboardScrollView contentContainerStyle={style.content}>
        <StatusBarOver isDark={isDarkColor(ColorConstants.COLOR_APP)} />
        <Icon of={ImageConstants.MEMBERSHIP_LOGO_IN_CARD} size={240} height={140} />
        <View id={POPUP_TITLE} role="heading">
          <TranslationView style={style.title}>membership.add.code</TranslationView>
        </View>
        <FormTextInput
          rounded
          type="text"
          title="membership.code"
          value={code}
          isError={error !== undefined}
          errorText={error && binding.translate(error)}
          onChangeText={(text) => binding.handleTxtChange(text)}
          style={style.field}
        />
        <GenericButtonView
          reverse
          rounded
          title={binding.translate("membership.confirm.card")}
          isLoading={isLoading}
          onPress={() => binding.handleButtonConfirmPressed()}
          style={style.button}
        />
        <CloseButtonView reverse onPress={this.props.closePopup} />
      </KeyboardScrollView>
    );
  }
}

class AddMembershipCardPopupStyle extends ContentViewStyle {
  /**
   * flexGrow stretches short content to the height of the sheet, which gives space-evenly
   * something to share out. When there is no room to spare, the content scrolls and the gap still
   * keeps the parts 12 apart.
   */
  content: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 12,
    padding: 25,
  };
  /**
   * The title stands straight on the coloured ground, so white is only the wish: readable also
   * gets COLOR_APP to judge it against.
   */
  title: TextStyle = {
    ...kitText("BOLD", 40, readable("white", ColorConstants.COLOR_APP)),
    textAlign: "center",
  };
  /** The label and the error line are made for a light ground. */
  field: ViewStyle = {
    width: "100%",
    padding: 15,
    paddingTop: 0,
    borderRadius: 20,
    backgroundColor: "white",
  };
  /** A host's gradient button may have the colour of the sheet. */
  button: ViewStyle = { width: "100%", borderWidth: 1, borderColor: "white" };
}

export const AddMembershipCardPopup = withPopupContext(AddCardPopup);

/** Asks for the code that is printed on a card. One may have been added though no answer has said so. */
export const addCardPopup = (readAgain: () => void) => (
  <PopupGenericView height={100} closeFunction={readAgain}>
    <AddMembershipCardPopup onCloseSucces={readAgain} />
  </PopupGenericView>
);
