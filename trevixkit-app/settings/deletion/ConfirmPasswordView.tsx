/*
 * Asks for the account's password on the way to deleting the account. The field is given the view
 * model as its form, and the confirm button calls `handleClick`, which checks the entry, finds the
 * current user's e-mail and signs in with both. Success navigates to "deleteaccount" with
 * `isPasswordConfirmed` set; a failure ends the loading state and shows an error, so the member
 * can try again here.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { ExtendedTextTypes } from "platform-client";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { TextButton } from "../../Common/Buttons/TextButton";
import { FormField } from "../../Common/Forms/FormField";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { ProfileSectionTitleView } from "../../Common/Widgets/ProfileSectionTitleView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { type ConfirmPasswordState, ConfirmPasswordViewModel } from "./ConfirmPasswordViewModel";

/** Whoever holds the phone proves to be the member before the account can be deleted. */
export class ConfirmPasswordView extends ContentView<
  object,
  ConfirmPasswordState,
  ConfirmPasswordViewModel,
  ConfirmPasswordViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ConfirmPasswordViewModel(this), new ConfirmPasswordViewStyle(this));
  }

  /**
   * The button's `isLoading` is set only after the entry has passed the form's check, so a refused
   * entry leaves the button as it was. Success and failure both clear it.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <PageHeaderView back translation="delete.account" onPress={() => binding.navigateToPrevious()} />
        <KeyboardScrollView bottomOffset={40} contentContainerStyle={style.content}>
          <View style={style.upper}>
            <ProfileSectionTitleView title={binding.translate("confirm.password")} />
            <TranslationView style={style.text}>protect.account.password</TranslationView>
            <FormField form={binding} kind={ExtendedTextTypes.PASSWORD} />
            <TextButton
              isLink
              align="flex-end"
              text="generic.password.forget"
              onPress={() => binding.navigate("forgotpassword")}
              style={style.link}
              styleText={style.linkText}
            />
          </View>
          <View style={style.lower}>
            <GenericButtonView
              rounded
              title={binding.translate("generic.confirm")}
              isLoading={this.state.isLoading}
              onPress={() => binding.handleClick()}
              style={style.button}
            />
          </View>
        </KeyboardScrollView>
      </View>
    );
  }
}

class ConfirmPasswordViewStyle extends SettingsPageStyle {
  /**
   * Lets the content fill the scroll view even when it is short. Without it there would be no
   * spare height for `upper` and `lower` to share.
   */
  content: ViewStyle = { flexGrow: 1 };
  /**
   * Spare height is shared 8 to 2 with `lower`: of 200 spare points, 160 go here and 40 there,
   * which pushes the button towards the bottom. When the content is taller than the screen nothing
   * is left to share and the page scrolls.
   */
  upper: ViewStyle = { flexGrow: 8, paddingHorizontal: 20 };
  /**
   * The font's style is spread first, so the margin and line height given here win over any that
   * it brings.
   */
  text: TextStyle = { ...kitText("REGULAR", 16), marginBottom: 10, lineHeight: 22 };
  link: ViewStyle = { height: 50 };
  linkText: TextStyle = { color: ColorConstants.DELETE_PROFILE_COLOR_TEXT };
  lower: ViewStyle = { flexGrow: 2, alignItems: "center", justifyContent: "center", paddingVertical: 15 };
  button: ViewStyle = { width: "80%" };
}
