/*
 * Gives the settings row its look, with a frame that comes from rowFrame and a half-transparent
 * layer to lie over the whole row while it is busy.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { kitText } from "../../Common/Registries/kitText";
import { rowFrame } from "./rowFrame";

export class SettingItemViewStyle extends ContentViewStyle {
  /**
   * The 90 counts only for the band: with SETTINGS_ITEM_SPLIT set, rowFrame returns its card and
   * ignores the argument.
   */
  container = rowFrame({ minHeight: 90 });
  content: ViewStyle = { flexGrow: 1, gap: 6, paddingVertical: 15, paddingHorizontal: 10 };
  line: ViewStyle = { flexDirection: "row", alignItems: "center", justifyContent: "space-between" };
  title: TextStyle = { ...kitText("BOLD", 18), width: "90%" };
  description: TextStyle = { ...kitText("MEDIUM", 14), lineHeight: 22 };
  busy: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.5)" };
}
