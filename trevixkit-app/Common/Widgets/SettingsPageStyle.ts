import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";

/** For pages that stand on the app's background. */
export class SettingsPageStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
}
