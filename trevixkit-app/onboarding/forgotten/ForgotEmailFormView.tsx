import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { FormField } from "../../Common/Forms/FormField";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { ForgotPasswordFormViewStyle } from "../../settings/forgotPassword/ForgotPasswordFormViewStyle";
import {
  type ForgotEmailFormProps,
  type ForgotEmailFormState,
  ForgotEmailFormViewModel,
} from "./ForgotEmailFormViewModel";

/** The search by name. */
export class ForgotEmailFormView extends ContentView<
  ForgotEmailFormProps,
  ForgotEmailFormState,
  ForgotEmailFormViewModel,
  ForgotPasswordFormViewStyle
> {
  constructor(props: ForgotEmailFormProps) {
    super(props);
    this.bind(new ForgotEmailFormViewModel(this), new ForgotPasswordFormViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <KeyboardScrollView
        bottomOffset={60}
        scrollEnabled={!this.state.isScrollDisabled}
        onLayout={({ nativeEvent }) => binding.onLayoutChange(nativeEvent.layout.height)}
        contentContainerStyle={style.form}
      >
        <View style={style.introduction}>
          <TranslationView style={style.description}>onboarding.forgotemail.description</TranslationView>
        </View>
        {SettingConstants.DISPLAY_FORGOT_EMAIL_ORDER.map((kind) => (
          <FormField key={kind} form={binding} kind={kind} />
        ))}
        <GenericButtonView
          title={binding.translate("onboarding.forgotemail.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={this.state.isButtonLoading}
          onPress={() => binding.handleForgetEmail()}
          style={style.button}
        />
      </KeyboardScrollView>
    );
  }
}
