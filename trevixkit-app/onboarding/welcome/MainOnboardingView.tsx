import { ContentView } from "framework";
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { OrSeparator } from "../../Common/Forms/OrSeparator";
import { TextWithLink } from "../../Common/Forms/TextWithLink";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { SocialButtons } from "../../login/providers/SocialButtons";
import type { SocialState } from "../../login/providers/SocialSignIn";
import { Backdrop, barStyle, Logo } from "../../login/SignInPage";
import { MainOnboardingViewModel } from "./MainOnboardingViewModel";
import { MainOnboardingViewStyle } from "./MainOnboardingViewStyle";

/** The choice of a way in: a provider, an e-mail account, or none. */
export class MainOnboardingView extends ContentView<
  object,
  SocialState,
  MainOnboardingViewModel,
  MainOnboardingViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new MainOnboardingViewModel(this), new MainOnboardingViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const display = SettingConstants.SOCIAL_NETWORK_DISPLAY;
    const isInRow = display === "short" || RenderConstants.DISPLAY_SOCIAL_LOGIN_IN_ROW;
    return (
      <View style={style.page}>
        <Backdrop />
        <IosEdges topOnly>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={style.content}>
            <Logo image={ImageConstants.LOGO_APP_LOGIN} />
            {this.introduction()}
            <SocialButtons
              social={binding.social}
              long={display}
              layout={isInRow ? "wrap" : "column"}
              fromCreateAccount
            />
            <OrSeparator translation="generic.or" style={style.separator} />
            <GenericButtonView
              title={binding.translate("generic.signup.mail")}
              rounded={RoundedConstants.ROUNDED_INPUT}
              hideShadow
              onPress={() => binding.handleNavigate("register")}
            />
            <TextWithLink
              translation="popup.connect.description"
              translationTouchable="popup.connect.description.button"
              onPress={() => binding.handleNavigate("login")}
              style={style.sentence}
            />
          </ScrollView>
          <View style={barStyle()}>
            <GenericButtonView
              title={binding.translate("main.onboarding.button.guest")}
              withoutBG
              styleText={style.guest}
              onPress={() => binding.handleNavigate(ModulesConstants.MODULE_HOME)}
            />
          </View>
        </IosEdges>
      </View>
    );
  }

  private introduction() {
    const { style } = this;
    return (
      <View style={style.introduction}>
        {RenderConstants.USE_MAIN_IMAGE_LOGIN ? (
          <View style={style.picture}>
            {ImageHelper.switchImage(ImageConstants.MAIN_IMAGE_LOGIN, "contain")}
          </View>
        ) : (
          <View role="heading">
            <TranslationView style={style.title}>main.onboarding.title</TranslationView>
          </View>
        )}
        <TranslationView style={style.description}>main.onboarding.description</TranslationView>
      </View>
    );
  }
}
