import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { ExtendedTextTypes } from "platform-client";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { TextButton } from "../../Common/Buttons/TextButton";
import { FormField } from "../../Common/Forms/FormField";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { ForgotPasswordFormViewModel, type ForgotPasswordState } from "./ForgotPasswordFormViewModel";
import { ForgotPasswordFormViewStyle } from "./ForgotPasswordFormViewStyle";

/** Has the platform send a new password to an address. */
export class ForgotPasswordFormView extends ContentView<
  object,
  ForgotPasswordState,
  ForgotPasswordFormViewModel,
  ForgotPasswordFormViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ForgotPasswordFormViewModel(this), new ForgotPasswordFormViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { isButtonDisabled, isButtonLoading, isScrollDisabled } = this.state;
    return (
      <KeyboardScrollView
        showsVerticalScrollIndicator={false}
        scrollEnabled={!isScrollDisabled}
        onLayout={({ nativeEvent }) => binding.onLayoutChange(nativeEvent.layout.height)}
        contentContainerStyle={style.form}
      >
        <View style={style.introduction}>
          <TranslationView style={style.description}>onboarding.forgotpassword.description</TranslationView>
        </View>
        <FormField form={binding} kind={ExtendedTextTypes.EMAIL} keyboardType="default" />
        <GenericButtonView
          title={binding.translate("onboarding.forgotpassword.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={isButtonLoading}
          isDisabled={isButtonDisabled}
          onPress={() => binding.handleResetPassword()}
          style={style.button}
        />
        {SettingConstants.USE_FORGOT_EMAIL && (
          <TextButton text="generic.email.forget" isLink onPress={() => binding.handleForgotEmail()} />
        )}
      </KeyboardScrollView>
    );
  }
}
