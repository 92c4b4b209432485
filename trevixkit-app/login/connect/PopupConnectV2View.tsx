/*
 * Draws the second popup that asks a guest to connect: provider buttons first, then a separator, a
 * button for signing in by mail and a link to the registration. The provider buttons work on the
 * view model's social object, while the mail button and the link close the popup and open pages of
 * the onboarding module. The cross is drawn unless the props refuse it.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { TextWithLink } from "../../Common/Forms/TextWithLink";
import { PopupContent, PopupTitle } from "../../Common/Popups/PopupContent";
import { withPopupContext } from "../../Common/Popups/PopupContext";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SocialButtons } from "../providers/SocialButtons";
import type { SocialState } from "../providers/SocialSignIn";
import { type PopupConnectProps, PopupConnectV2ViewModel } from "./PopupConnectViewModel";
import { PopupConnectViewStyle } from "./PopupConnectViewStyle";

/**
 * Stays private to the module, as its view model closes the popup through a member of the props
 * that belongs to the popup context. The wrapped export below is the one to use.
 */
class ConnectV2View extends ContentView<
  PopupConnectProps,
  SocialState,
  PopupConnectV2ViewModel,
  PopupConnectViewStyle
> {
  constructor(props: PopupConnectProps) {
    super(props);
    this.bind(new PopupConnectV2ViewModel(this), new PopupConnectViewStyle(this));
  }

  /**
   * The separator is built by hand from two lines with a text between them, and that text shares
   * the description's style, so a change to the style shows in both places.
   */
  render() {
    const { binding, style } = this;
    return (
      <PopupContent>
        <PopupTitle text="popup.connect.header" />
        <TranslationView style={style.description}>popup.connect.header.description</TranslationView>
        <SocialButtons social={binding.social} />
        <View style={style.separator}>
          <View style={style.line} />
          <TranslationView style={style.description}>popup.connect.separator</TranslationView>
          <View style={style.line} />
        </View>
        <GenericButtonView
          title={binding.translate("generic.login.mail")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          onPress={() => binding.onPressLogin()}
        />
        <TextWithLink
          translation="login.bottombar.description"
          translationTouchable="login.bottombar.description.clickable"
          onPress={() => binding.onPressSignUp()}
          style={style.stacked}
        />
        {this.props.canClose !== false && (
          <CloseButtonView style={style.centred} onPress={() => binding.close()} />
        )}
      </PopupContent>
    );
  }
}

/** Invites a guest, who signs in with a provider without leaving it. */
export const PopupConnectV2View = withPopupContext(ConnectV2View);
