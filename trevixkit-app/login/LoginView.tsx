/*
 * Draws the login page with its fields, the link for a forgotten password, the provider buttons
 * and a bar that leads to the registration. The view decides nothing itself: presses, submits and
 * layout changes go to the view model, whose state comes back as the spinner, the focused field
 * and whether the page scrolls. Which fields appear, and in what order, is read from the settings.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { GenericButtonView } from "../Common/Buttons/GenericButtonView";
import { TextButton } from "../Common/Buttons/TextButton";
import { FormField } from "../Common/Forms/FormField";
import { OrSeparator } from "../Common/Forms/OrSeparator";
import { PageTitle } from "../Common/Forms/PageTitle";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { RoundedConstants } from "../Common/Registries/RoundedConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { type LoginState, LoginViewModel } from "./LoginViewModel";
import { LoginViewStyle } from "./LoginViewStyle";
import { SocialButtons } from "./providers/SocialButtons";
import { BottomBar, Logo, SignInPage } from "./SignInPage";

/** Signs in with a password or with a provider. */
export class LoginView extends ContentView<object, LoginState, LoginViewModel, LoginViewStyle> {
  constructor(props: object) {
    super(props);
    // Has to come before the first render, which reads both the binding and the style.
    this.bind(new LoginViewModel(this), new LoginViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // One setting serves twice below: it is handed on as the buttons' length, and "short" puts
    // them in a row while any other value stacks them in a column.
    const display = SettingConstants.SOCIAL_NETWORK_DISPLAY;
    return (
      <SignInPage
        onBack={() => binding.navigateToPrevious()}
        scrollEnabled={!this.state.isScrollDisable}
        onLayout={({ nativeEvent }) => binding.onLayoutChange(nativeEvent.layout.height)}
        bar={
          <BottomBar
            text="login.bottombar.description"
            link="login.bottombar.description.clickable"
            onPress={() => binding.navigate("register")}
          />
        }
      >
        <View style={style.form}>
          <Logo image={ImageConstants.MAIN_IMAGE_LOGIN} />
          <PageTitle title="onboarding.login.title" style={style.title} />
          {this.fields()}
          <GenericButtonView
            title={binding.translate("onboarding.login.button")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            isLoading={this.state.isDefaultLoading}
            onPress={() => binding.login()}
            style={style.button}
          />
          <TextButton text="generic.password.forget" isLink onPress={() => binding.handleForgotPassword()} />
          <OrSeparator translation="generic.or.use" style={style.separator} />
          <SocialButtons
            social={binding.social}
            long={display}
            layout={display === "short" ? "row" : "column"}
          />
        </View>
      </SignInPage>
    );
  }

  private fields() {
    const { binding } = this;
    // Focus follows an index in the state. With two fields, submitting the first (index 0) sets
    // the index to 1, so the second becomes focused; submitting the second sets it to 2, which
    // matches no field. The last field alone shows "done" and blurs on submit.
    return SettingConstants.DISPLAY_LOGIN_ORDER.map((kind, index, { length }) => (
      <FormField
        key={kind}
        form={binding}
        kind={kind}
        returnKeyType={index === length - 1 ? "done" : "next"}
        blurOnSubmit={index === length - 1}
        isFocused={this.state.currentInputIndexFocused === index}
        onPress={() => binding.handleOnSubmitInput(index)}
        onSubmitEditing={() => binding.handleOnSubmitInput(index + 1)}
      />
    ));
  }
}
