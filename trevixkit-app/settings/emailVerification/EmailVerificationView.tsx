/*
 * Draws the page on which a member confirms an e-mail address, with one button to send the message
 * again and another to say that the link has been opened. Both presses go to the view model, and
 * two separate flags come back: `isLoadingSend` shows on the send button alone, while
 * `isLoadingVerified` lays an overlay across the page. The order of the children is the order of
 * the layers: background, scrolling content, close button, overlay. Closing the page signs the
 * member out.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { ScrollView, StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { TextButton } from "../../Common/Buttons/TextButton";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import {
  type EmailVerificationProps,
  type EmailVerificationState,
  EmailVerificationViewModel,
} from "./EmailVerificationViewModel";
import { EmailVerificationViewStyle } from "./EmailVerificationViewStyle";

/** For a member who cannot get in before the link in the platform's e-mail has been opened. */
export class EmailVerificationView extends ContentView<
  EmailVerificationProps,
  EmailVerificationState,
  EmailVerificationViewModel,
  EmailVerificationViewStyle
> {
  constructor(props: EmailVerificationProps) {
    super(props);
    this.bind(new EmailVerificationViewModel(this), new EmailVerificationViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The type picks the icon and is built into the translation keys: "validation" gives
    // `confirm.email.validation.title`, and likewise the description and new link texts. The view
    // model builds two more keys from it, so another type would need texts for all five.
    const { type } = this.props;
    // The background is optional. Without it no Picture is drawn and the page's own style shows
    // through.
    const { BG_EMAIL_VALIDATION, CONFIRM_VERIFICATION_EMAIL, CONFIRM_VALIDATION_EMAIL } = ImageConstants;
    return (
      <View style={style.page}>
        {BG_EMAIL_VALIDATION && (
          <Picture source={BG_EMAIL_VALIDATION} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        <ScrollView contentContainerStyle={style.content}>
          <View role="heading" style={style.block}>
            <Icon
              of={type === "verification" ? CONFIRM_VERIFICATION_EMAIL : CONFIRM_VALIDATION_EMAIL}
              size={style.pictureSize}
            />
            <TranslationView style={style.title}>{`confirm.email.${type}.title`}</TranslationView>
          </View>
          <View style={style.block}>
            <TranslationView style={style.text}>{`confirm.email.${type}.description`}</TranslationView>
            <TranslationView style={style.text}>{`confirm.email.${type}.newlink`}</TranslationView>
          </View>
          <View style={style.block}>
            <GenericButtonView
              title={binding.translate("confirm.email.send")}
              rounded={RoundedConstants.ROUNDED_INPUT}
              isLoading={this.state.isLoadingSend}
              onPress={() => binding.sendVerificationEmail()}
              style={style.button}
              styleText={style.buttonText}
            />
            <TextButton
              isLink
              text="confirm.email.verified"
              onPress={() => binding.checkEmailVerified()}
              styleText={style.link}
            />
          </View>
        </ScrollView>
        <CloseButtonView onPress={() => binding.closeWindow()} style={style.close} />
        {this.state.isLoadingVerified && <LoadingOverlay />}
      </View>
    );
  }
}
