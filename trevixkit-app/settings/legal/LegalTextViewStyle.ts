import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { SettingsPageStyle } from "../../Common/Widgets/SettingsPageStyle";

export class LegalTextViewStyle extends SettingsPageStyle {
  bar: ViewStyle = { flexGrow: 0, flexShrink: 0, backgroundColor: ColorConstants.COLOR_APP };
  tabs: ViewStyle = { minWidth: "100%", justifyContent: "space-evenly" };
  tab: ViewStyle = { minHeight: 48, justifyContent: "center", paddingHorizontal: 14 };
  title: TextStyle = { color: "white", fontFamily: FontConstants.FONT_MEDIUM, fontSize: 14 };
  current: TextStyle = { fontFamily: FontConstants.FONT_BOLD };
  full: ViewStyle = { flex: 1 };
  /** As high as the pager, however long its text. */
  sheet: ViewStyle = { position: "absolute", inset: 0 };
  paper: ViewStyle = { padding: 20, paddingBottom: 60 };
  text: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 14,
    lineHeight: 21,
  };
}
