/*
 * Draws the first popup that asks a guest to connect, with an optional picture, provider buttons,
 * a button for signing up by mail and a link for those who have an account. Each of these ways,
 * providers included, goes through the view model to a page of the onboarding module, and the
 * popup closes on the way. Only the cross closes it without opening a page.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { OrSeparator } from "../../Common/Forms/OrSeparator";
import { TextWithLink } from "../../Common/Forms/TextWithLink";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { withPopupContext } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SocialButtons } from "../providers/SocialButtons";
import type { SocialState } from "../providers/SocialSignIn";
import { type PopupConnectProps, PopupConnectViewModel } from "./PopupConnectViewModel";
import { PopupConnectViewStyle } from "./PopupConnectViewStyle";

/**
 * Takes the popup's members as props, among them the closePopup that the view model calls, so it
 * is exported only in its wrapped form.
 */
class ConnectView extends ContentView<
  PopupConnectProps,
  SocialState,
  PopupConnectViewModel,
  PopupConnectViewStyle
> {
  constructor(props: PopupConnectProps) {
    super(props);
    this.bind(new PopupConnectViewModel(this), new PopupConnectViewStyle(this));
  }

  /**
   * The provider buttons get an onPress here, which the second popup doesn't give them: it leads
   * to the welcome page. The mail button means sign-up in this popup, whereas in the second it
   * means sign-in, with the link taking the other role in each.
   */
  render() {
    const { binding, style } = this;
    return (
      <PopupContent>
        {RenderConstants.USE_MAIN_IMAGE_LOGIN && (
          <View style={style.picture}>
            {ImageHelper.switchImage(ImageConstants.MAIN_IMAGE_LOGIN, "contain")}
          </View>
        )}
        <PopupTitle text="popup.connect.header" />
        <SocialButtons social={binding.social} onPress={() => binding.onPressTP()} />
        <OrSeparator translation="generic.or" style={style.or} />
        <GenericButtonView
          title={binding.translate("generic.signup.mail")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          onPress={() => binding.onPressSignUp()}
        />
        <TextWithLink
          translation="popup.connect.description"
          translationTouchable="popup.connect.description.button"
          onPress={() => binding.onPressLogin()}
          style={style.sentence}
        />
        {this.props.canClose !== false && (
          <CloseButtonView style={style.centred} onPress={() => binding.close()} />
        )}
      </PopupContent>
    );
  }
}

/** Invites a guest to the onboarding module's pages. */
export const PopupConnectView = withPopupContext(ConnectView);
