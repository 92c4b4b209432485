/*
 * Draws the second login page: a title with its own back control, the fields, the link for a
 * forgotten password and the button. There are no provider buttons, so the state is just that of
 * the form. Presses go to the view model, and the loading flag it sets comes back as the button's
 * spinner. The bar at the foot stands still, with its link under the text.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { TextButton } from "../Common/Buttons/TextButton";
import { FormField } from "../Common/Forms/FormField";
import { PageTitle } from "../Common/Forms/PageTitle";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import type { LoginFormState } from "./LoginFormViewModel";
import { LoginViewModelV2 } from "./LoginViewModelV2";
import { LoginViewStyle } from "./LoginViewStyle";
import { BottomBar, SignInPage } from "./SignInPage";

/** Signs in with a password alone. */
export class LoginViewV2 extends ContentView<object, LoginFormState, LoginViewModelV2, LoginViewStyle> {
  constructor(props: object) {
    super(props);
    // The view model and the style are made once for each view and bound here, before render reads
    // them.
    this.bind(new LoginViewModelV2(this), new LoginViewStyle(this));
  }

  /**
   * No focused index is passed to the fields, unlike on the first login page. Each kind in
   * DISPLAY_LOGIN_ORDER is also a React key, so the setting must not repeat one.
   */
  render() {
    const { binding, style } = this;
    return (
      <SignInPage
        bar={
          <BottomBar
            text="login.bottombar.description"
            link="login.bottombar.description.clickable"
            onPress={() => binding.navigate("register")}
            isStacked
            slidesIn={false}
          />
        }
      >
        <View style={style.form}>
          <PageTitle
            back
            title="onboarding.login.title"
            onBackPress={() => binding.navigateToPrevious()}
            style={style.title}
          />
          {SettingConstants.DISPLAY_LOGIN_ORDER.map((kind) => (
            <FormField key={kind} form={binding} kind={kind} />
          ))}
          <TextButton
            text="generic.password.forget"
            isLink
            align="flex-start"
            onPress={() => binding.handleForgotPassword()}
          />
          <GenericButtonView
            title={binding.translate("onboarding.login.button")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            isLoading={this.state.isDefaultLoading}
            onPress={() => binding.login()}
            style={style.button}
          />
        </View>
      </SignInPage>
    );
  }
}
