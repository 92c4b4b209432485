/*
 * Adds the measures and colours of a padded page, its rounded blocks and a thin separator to the
 * shared settings page style.
 */
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";

export class OptinViewStyle extends SettingsPageStyle {
  content: ViewStyle = { padding: 20, paddingBottom: 50 };
  block: ViewStyle = { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ColorConstants.BG_GDPR };
  separator: ViewStyle = { height: 1, backgroundColor: "lightgrey" };
}
