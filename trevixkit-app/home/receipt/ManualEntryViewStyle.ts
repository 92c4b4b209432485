/*
 * Splits the receipt page into a picture above and a form with its buttons below. The heights are
 * shares of the screen: 45 above and 55 below, where form and buttons divide the 55 into 30 and
 * 25. The lower ones are minimums, so larger text lengthens the page instead of being cut.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

export class ManualEntryViewStyle extends ContentViewStyle {
  upper: ViewStyle = {
    height: ResponsiveHelper.getHeight(45),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorConstants.COLOR_APP,
  };
  lower: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight(55),
    backgroundColor: ColorConstants.BACKGROUND_APP_COLOR,
  };
  form: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight(30),
    justifyContent: "center",
    gap: 16,
    marginTop: 20,
    paddingHorizontal: 20,
  };
  title: TextStyle = kitText("BOLD", 20);
  description: TextStyle = kitText("REGULAR", 12);
  groups: ViewStyle = { flexDirection: "row", alignItems: "center" };
  /**
   * The groups share equally what the dashes, each 16 wide, leave of the row.
   */
  group: ViewStyle = { flex: 1 };
  /**
   * Without side padding, a narrow group has its full width for four characters.
   */
  groupText: TextStyle = { width: "100%", paddingHorizontal: 0, textAlign: "center" };
  wrong: TextStyle = { borderColor: ColorConstants.COLOR_ERROR_INPUT };
  dash: TextStyle = {
    width: 16,
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    textAlign: "center",
  };
  buttons: ViewStyle = { minHeight: ResponsiveHelper.getHeight(25), alignItems: "center", gap: 24 };
}
