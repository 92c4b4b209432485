/*
 * Sets the look of a more menu row: its outer spacing, the white bar, and the optional shadow and
 * dimming laid over it.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

export class MoreItemViewStyle extends ContentViewStyle {
  /**
   * Neighbouring rows stand 15 apart, 7.5 from each, so a row takes 55 + 15 = 70 in height.
   */
  container: ViewStyle = { paddingVertical: 7.5, paddingHorizontal: 20 };
  row: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 24,
    height: 55,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: "white",
  };
  /**
   * The last two hex digits are the opacity: 0x20 is 32 of 255, about 13% black.
   */
  shadow: ViewStyle = { boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 6, color: "#00000020" }] };
  dimmed: ViewStyle = { opacity: 0.5 };
  label: TextStyle = {
    flex: 1,
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.SETTINGS_ITEM_FONT,
    fontSize: 18,
  };
}
