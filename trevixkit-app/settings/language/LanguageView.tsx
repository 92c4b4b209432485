import { ContentView } from "framework";
import { LanguageHelper } from "platform-client";
import { ScrollView, StyleSheet, View } from "react-native";
import { BusyVeil } from "../../Common/Widgets/BusyVeil";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { LanguageItemView } from "./LanguageItemView";
import { type LanguageState, LanguageViewModel } from "./LanguageViewModel";

/** The languages that the app speaks. A press switches the whole app. */
export class LanguageView extends ContentView<object, LanguageState, LanguageViewModel, SettingsPageStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new LanguageViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    const { binding } = this;
    const { languages, selectedLanguage, isLoading } = this.state;
    return (
      <View style={this.style.page}>
        <PageHeaderView back translation="settings.title" onPress={() => binding.navigateToBack()} />
        <HeaderBorder />
        <ScrollView role="radiogroup" contentContainerStyle={styles.rows}>
          {languages.map((code) => (
            <LanguageItemView
              key={code}
              text={binding.translate(LanguageHelper.getLanguage(code))}
              isSelected={code === selectedLanguage}
              onPress={() => binding.changeLanguage(code)}
            />
          ))}
        </ScrollView>
        {isLoading && <BusyVeil />}
      </View>
    );
  }
}

const styles = StyleSheet.create({ rows: { paddingTop: 30, paddingHorizontal: 20 } });
