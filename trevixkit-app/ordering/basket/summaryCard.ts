import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

/** The ground of the summary's lines, rows and points. */
export const summaryCard = (): ViewStyle => ({
  borderRadius: 16,
  backgroundColor: ColorConstants.SUMMARY_ITEM_BG,
  boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 6, color: "#0000001A" }],
});
