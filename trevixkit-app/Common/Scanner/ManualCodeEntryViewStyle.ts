/*
 * Holds the looks of the form for typed codes. The title and image styles that the form also uses
 * are inherited from `ScannerHeadStyle`, and colours are read when an instance is made.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ScannerHeadStyle } from "./QRScannerViewStyle";

/** For a few large characters, on a coloured sheet. */
export const codeField = (fontSize: number): TextStyle => ({
  height: 50,
  paddingVertical: 0,
  borderRadius: 14,
  backgroundColor: "white",
  color: "black",
  fontFamily: FontConstants.FONT_BOLD,
  fontSize,
  textAlign: "center",
});

export class ManualCodeEntryViewStyle extends ScannerHeadStyle {
  page: ViewStyle = { backgroundColor: ColorConstants.BACKGROUND_MANUAL_ENTER };
  /**
   * `flexGrow` stretches short content to the full height, which gives `space-around` room to
   * spread; taller content scrolls, with at least the gap between its parts.
   */
  column: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-around",
    gap: 12,
    paddingHorizontal: 50,
    paddingTop: 40,
    paddingBottom: 20,
  };
  entry: ViewStyle = { alignSelf: "stretch", gap: 45 };
  field = codeField(26);
  confirm: ViewStyle = { alignSelf: "stretch", backgroundColor: "black" };
  confirmText: TextStyle = { color: "white" };
}
