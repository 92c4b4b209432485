import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Platform, ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { SocialButtonView } from "../../Common/Buttons/SocialButtonView";
import { TextButton } from "../../Common/Buttons/TextButton";
import { TextWithLink } from "../../Common/Forms/TextWithLink";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { SocialButtons } from "../../login/providers/SocialButtons";
import type { SocialState } from "../../login/providers/SocialSignIn";
import { MainOnboardingViewModelV2 } from "./MainOnboardingViewModel";
import { MainOnboardingViewStyleV2 } from "./MainOnboardingViewStyle";

/** The choice of a way in, on the app's colour and with every provider on every phone. */
export class MainOnboardingViewV2 extends ContentView<
  object,
  SocialState,
  MainOnboardingViewModelV2,
  MainOnboardingViewStyleV2
> {
  constructor(props: object) {
    super(props);
    this.bind(new MainOnboardingViewModelV2(this), new MainOnboardingViewStyleV2(this));
  }

  render() {
    const { binding, style } = this;
    const look = { long: "signup", rounded: RoundedConstants.ROUNDED_INPUT } as const;
    return (
      <View style={style.page}>
        {Platform.OS === "ios" && <StatusBarOver isDark />}
        <IosEdges>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={style.content}>
            <View style={style.introduction}>
              <View role="heading">
                <TranslationView style={[style.title, style.white]}>
                  main.ver2.onboarding.title
                </TranslationView>
              </View>
              <View style={style.picture}>
                {ImageHelper.switchImage(ImageConstants.ONBOARDING_MAIN_V2_IMAGE, "contain")}
              </View>
              <TranslationView style={[style.description, style.bold]}>
                main.ver2.onboarding.description
              </TranslationView>
            </View>
            <View style={style.buttons}>
              <SocialButtonView type="normal" {...look} onPress={() => binding.handleNavigate("register")} />
              <SocialButtons
                social={binding.social}
                networks={SettingConstants.SOCIAL_NETWORK_ORDER}
                {...look}
              />
            </View>
            <TextWithLink
              translation="main.ver2.onboarding.connect.description"
              translationTouchable="main.ver2.onboarding.connect.button"
              onPress={() => binding.handleNavigate("login")}
              style={style.sentence}
              styleText={style.white}
              styleTextTouchable={style.link}
            />
            <TextButton
              text="main.ver2.onboarding.button.guest"
              styleText={style.bold}
              onPress={() => binding.handleNavigate(ModulesConstants.MODULE_HOME)}
            />
          </ScrollView>
        </IosEdges>
      </View>
    );
  }
}
