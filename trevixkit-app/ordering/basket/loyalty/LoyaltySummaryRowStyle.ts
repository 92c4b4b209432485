/*
 * Styles both forms of the row, closed with its text and plus, or open with its field and apply
 * button.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { summaryCard } from "../summaryCard";

export class LoyaltySummaryRowStyle extends ContentViewStyle {
  card: ViewStyle = {
    ...summaryCard(),
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 6,
  };
  dimmed: ViewStyle = { opacity: 0.5 };
  /**
   * Has to stand above field, which spreads it: class fields are initialised in the order they are
   * written.
   */
  text: TextStyle = { ...kitText("SEMIBOLD", 14), flex: 1 };
  plus: TextStyle = kitText("MEDIUM", 26, ColorConstants.SUMMARY_BACK_TEXT);
  field: TextStyle = {
    ...this.text,
    minWidth: 0,
    minHeight: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorConstants.COLOR_BORDER_INPUT,
    backgroundColor: "white",
  };
  /**
   * Changes the border colour alone, so it must come after field in the style array to take
   * effect.
   */
  wrong: TextStyle = { borderColor: "red" };
  /**
   * The limit of 35% leaves the greater part of the row to the logo and the field.
   */
  apply: ViewStyle = { justifyContent: "center", minHeight: 44, maxWidth: "35%" };
  applyText: TextStyle = kitText("BOLD", 14, ColorConstants.SUMMARY_BACK_TEXT);
}
