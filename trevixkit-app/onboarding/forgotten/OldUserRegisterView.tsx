import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { Text, type TextStyle, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { FormField } from "../../Common/Forms/FormField";
import { PageTitle } from "../../Common/Forms/PageTitle";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { formWidth } from "../../login/SignInPage";
import { ForgotPasswordFormViewStyle } from "../../settings/forgotPassword/ForgotPasswordFormViewStyle";
import {
  type OldUser,
  type OldUserRegisterState,
  OldUserRegisterViewModel,
} from "./OldUserRegisterViewModel";

/** A former member, found by name, chooses a new address and a password. */
export class OldUserRegisterView extends ContentView<
  OldUser,
  OldUserRegisterState,
  OldUserRegisterViewModel,
  OldUserRegisterViewStyle
> {
  constructor(props: OldUser) {
    super(props);
    this.bind(new OldUserRegisterViewModel(this), new OldUserRegisterViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <KeyboardScrollView bottomOffset={60} contentContainerStyle={[style.form, style.block]}>
        <PageTitle title="onboarding.forgotemail.title" />
        <TranslationView style={style.line}>onboarding.forgotemail.olduser.description</TranslationView>
        {this.name("onboarding.forgotemail.olduser.firstname", this.props.firstname)}
        {this.name("onboarding.forgotemail.olduser.lastname", this.props.lastname)}
        {SettingConstants.DISPLAY_OLD_USER_REGISTER_ORDER.map((kind) => (
          <FormField key={kind} form={binding} kind={kind} />
        ))}
        <GenericButtonView
          title={binding.translate("onboarding.forgotemail.register.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          isLoading={this.state.isLoading}
          onPress={() => binding.handleClick()}
          style={style.button}
        />
      </KeyboardScrollView>
    );
  }

  private name(label: string, name: string) {
    return (
      <Text style={this.style.line} allowFontScaling={false}>
        {this.binding.translate(label).trimEnd()} {name}
      </Text>
    );
  }
}

class OldUserRegisterViewStyle extends ForgotPasswordFormViewStyle {
  block: ViewStyle = { width: formWidth(), alignSelf: "center" };
  line: TextStyle = { ...this.description, marginTop: 10, fontSize: 16, lineHeight: 22 };
}
