import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ScannerHeadStyle } from "./QRScannerViewStyle";

export class ManualCodeEntryViewStyle extends ScannerHeadStyle {
  page: ViewStyle = { backgroundColor: ColorConstants.BACKGROUND_MANUAL_ENTER };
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
  field: TextStyle = {
    height: 50,
    paddingVertical: 0,
    borderRadius: 14,
    backgroundColor: "white",
    color: "black",
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 26,
    textAlign: "center",
  };
  confirm: ViewStyle = { alignSelf: "stretch", backgroundColor: "black" };
  confirmText: TextStyle = { color: "white" };
}
