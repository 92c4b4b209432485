import { ContentView } from "framework";
import { LanguageHelper } from "platform-client";
import { Pressable, ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { BusyVeil } from "../../Common/Widgets/BusyVeil";
import { IosEdges } from "../../Common/Widgets/IosEdges";
import { Backdrop } from "../../login/SignInPage";
import { Flag } from "./Flag";
import { type SelectLanguageState, SelectLanguageViewModel } from "./SelectLanguageViewModel";
import { SelectLanguageViewStyle } from "./SelectLanguageViewStyle";

/** For a first start on a phone whose language the app does not speak. */
export class SelectLanguageView extends ContentView<
  object,
  SelectLanguageState,
  SelectLanguageViewModel,
  SelectLanguageViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new SelectLanguageViewModel(this), new SelectLanguageViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { languages, selectedLanguage, isLoading } = this.state;
    return (
      <View style={style.page}>
        {SettingConstants.DISPLAY_IMAGE_SELECT_LANGUAGE_BG && <Backdrop />}
        <IosEdges>
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={style.band}>
              <View style={style.logo}>{ImageHelper.switchImage(ImageConstants.LOGO_APP, "contain")}</View>
            </View>
            <View style={style.content}>
              <View role="heading">
                <TranslationView style={style.title}>language.title</TranslationView>
              </View>
              <View role="radiogroup" style={style.boxes}>
                {languages.map((code) => this.box(code))}
              </View>
              <GenericButtonView
                title={binding.translate("onboarding.button.next")}
                rounded={RoundedConstants.ROUNDED_INPUT}
                isDisabled={!selectedLanguage}
                onPress={() => binding.continue()}
              />
            </View>
          </ScrollView>
        </IosEdges>
        {isLoading && <BusyVeil />}
      </View>
    );
  }

  private box(code: string) {
    const { style } = this;
    const isChosen = code === this.state.selectedLanguage;
    return (
      <Pressable
        key={code}
        role="radio"
        aria-checked={isChosen}
        onPress={() => this.binding.changeLanguage(code)}
        style={[style.box, isChosen && style.chosenBox]}
      >
        <Flag country={code.split("-")[1]} />
        <TranslationView style={[style.name, isChosen && style.chosenName]}>
          {LanguageHelper.getLanguage(code)}
        </TranslationView>
      </Pressable>
    );
  }
}
