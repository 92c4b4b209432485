/*
 * Shows the settings page, a header over a scrolling column of rows. SettingConstants gives the
 * order of the rows, and SettingsViewModel says which of them appear and what value each one
 * carries. A change in a row goes back to that view model, whose new state draws the rows again.
 */
import { ContentView } from "framework";
import { ScrollView, StyleSheet, View } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";
import { SettingItemView } from "./SettingItemView";
import { type SettingsState, SettingsViewModel } from "./SettingsViewModel";

/** The settings list: language, notifications, consents, two-factor sign-in. */
export class SettingsView extends ContentView<object, SettingsState, SettingsViewModel, SettingsPageStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new SettingsViewModel(this), new SettingsPageStyle(this));
  }

  render() {
    const { binding } = this;
    // The filter keeps the configured order, and a setting that is missing from that order gets no
    // row even if shouldDisplay allows it. It runs at each render, so the guest check is never
    // older than the last drawing.
    const shown = SettingConstants.DISPLAY_SETTINGS_ORDER.filter((setting) => binding.shouldDisplay(setting));
    return (
      <View style={this.style.page}>
        <PageHeaderView back translation="settings.title" onPress={() => binding.navigateToPrevious()} />
        <HeaderBorder />
        <ScrollView contentContainerStyle={styles.rows}>
          {shown.map((setting) => (
            <SettingItemView
              key={setting}
              setting={setting}
              value={binding.getValue(setting)}
              onChangeValue={() => binding.shouldLaunch(setting)}
              isLoading={false}
              module={this.props.module}
            />
          ))}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({ rows: { padding: 20 } });
