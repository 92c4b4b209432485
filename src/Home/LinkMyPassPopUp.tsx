/*
 * Shows a popup with a warning picture, a text and two ways out. The gradient button goes through
 * the view model, which closes the popup and leads on to the member's pass, while the round button
 * calls closePopup from the props and leads nowhere. The view binds its view model and its style
 * in the constructor, and render reads both from there. Other code gets the view only as wrapped
 * by withPopupContext.
 */
import { Picture } from "device/picture";
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Dimensions, type ImageStyle, type TextStyle, View, type ViewStyle } from "react-native";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { warningPicture } from "../assets";
import { AppConstants } from "../Common/AppConstants";
import { AppStyleManager } from "../Common/AppStyleManager";
import { GradientButton } from "../Common/Components/GradientButton";
import { CloseButton } from "../Common/Components/RoundButton";

/** Asks a member to say for whom their new passes are: nobody gets through the gates before. */
class LinkMyPassView extends ContentView<PopupMembers, object, LinkMyPassViewModel, LinkMyPassStyle> {
  /**
   * The two classes made here are declared further down, which works because no instance is made
   * before the whole module has been evaluated.
   */
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new LinkMyPassViewModel(this), new LinkMyPassStyle(this));
  }

  /**
   * The children of TranslationView are keys of texts, not words to be shown as they stand.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.panel}>
        <Picture source={warningPicture} style={style.warning} contentFit="contain" />
        <View id={POPUP_TITLE}>
          <TranslationView style={style.text}>homePage.CTA.LinkMyPassText</TranslationView>
        </View>
        <GradientButton
          handleOnPress={() => binding.navigateToMemberPass()}
          styleButton={style.button}
          styleText={style.buttonText}
        >
          <TranslationView>homePage.CTA.LinkMyPass</TranslationView>
        </GradientButton>
        <View style={style.close}>
          <CloseButton onPress={() => this.props.closePopup()} />
        </View>
      </View>
    );
  }
}

class LinkMyPassViewModel extends ContentViewModel<PopupMembers> {
  constructor(view: LinkMyPassView) {
    super(view);
    this.initialState({});
  }

  navigateToMemberPass() {
    // The popup goes first, so that it isn't left lying over the page that the next call opens.
    this.closePopUp();
    this.navigateToModulePage(AppConstants.Member, "memberPass");
  }
}

class LinkMyPassStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;

  /**
   * The free height is shared out between picture, text and button. The close button is positioned
   * absolutely and so has no part in this.
   */
  panel: ViewStyle = {
    flex: 1,
    paddingTop: 20,
    paddingBottom: 16,
    paddingHorizontal: 24,
    alignItems: "center",
    justifyContent: "space-between",
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: this.park.COLOR_31,
  };
  /** On a low screen it gives way to the text. */
  warning: ImageStyle = { width: 72, flexBasis: 72, flexShrink: 1 };
  text: TextStyle = {
    marginVertical: 10,
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 16,
    lineHeight: 22,
    textAlign: "center",
  };
  button: ViewStyle = { minWidth: 240 };
  /**
   * The size is chosen once, when the style is made: 12 in a window of 390 points, 16 from 411 on.
   */
  buttonText: TextStyle = {
    fontFamily: this.park.APP_FONT,
    fontSize: Dimensions.get("window").width < 411 ? 12 : 16,
    fontWeight: "400",
    lineHeight: 26,
  };
  close: ViewStyle = { position: "absolute", top: 7, right: 7 };
}

/**
 * Has to stay below the class: a class can't be used before its declaration has run, and this call
 * runs while the module loads.
 */
export const LinkMyPassPopUp = withPopupContext(LinkMyPassView);
