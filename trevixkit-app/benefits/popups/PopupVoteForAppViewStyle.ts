/*
 * Gives the popup and both pages one set of measures and colours, with the title, description and
 * input white on the dark sheet. Fields are initialised from top to bottom, so whatever another
 * field reads through this, such as isDark, label or beside, has to stay above it.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

/** Of the popup and of its two pages. */
export class PopupVoteForAppViewStyle extends ContentViewStyle {
  /** Until a host chooses one, the sheet is dark: it has the colour that `COLOR_APP` begins with. */
  private readonly isDark = ColorConstants.BG_VOTE_FOR_APP_POPUP === ColorConstants.DEFAULT_APP_COLOR;

  /**
   * Takes the height that the sheet leaves: in a space 800 high the sheet has at least 400, so
   * this gets at most 400.
   */
  above: ViewStyle = { flex: 1 };
  sheet: ViewStyle = {
    minHeight: "50%",
    paddingHorizontal: 20,
    paddingVertical: 40,
    borderTopLeftRadius: 44,
    borderTopRightRadius: 44,
    backgroundColor: ColorConstants.BG_VOTE_FOR_APP_POPUP,
  };
  pages: ViewStyle = { flexGrow: 1 };
  page: ViewStyle = { flexGrow: 1, alignItems: "center", justifyContent: "space-between", gap: 14 };
  title: TextStyle = {
    ...kitText("BOLD", 23, this.isDark ? "white" : ColorConstants.COLOR_APP),
    textAlign: "center",
  };
  description: TextStyle = {
    ...kitText("REGULAR", 18, this.isDark ? "white" : ColorConstants.COLOR_TITLE_INPUT),
    textAlign: "center",
  };
  row: ViewStyle = { flexDirection: "row" };
  beside: ViewStyle = { marginHorizontal: 8 };
  /**
   * The fixed height leaves the label 66 points: 126 less the picture's 50 and the gap of 10.
   */
  card: ViewStyle = {
    width: 126,
    height: 126,
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    borderRadius: 11,
    backgroundColor: "white",
    boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 10, color: "rgba(0, 0, 0, 0.08)" }],
  };
  picture: ViewStyle = { width: 50, height: 50 };
  label: TextStyle = {
    ...kitText("BOLD", 14),
    textAlign: "center",
  };
  field: TextStyle = {
    width: "80%",
    height: 110,
    padding: 10,
    borderWidth: 1,
    borderColor: ColorConstants.VOTEFORAPP_INPUT_BORDER,
    borderRadius: 4,
    ...kitText("REGULAR", 16, this.isDark ? "white" : ColorConstants.COLOR_TEXT),
    textAlignVertical: "top",
  };
  /**
   * Two buttons side by side need at least 272 points: twice 120 and four margins of 8.
   */
  button: ViewStyle = {
    ...this.beside,
    minWidth: 120,
    height: 46,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorConstants.VOTEFORAPP_INPUT_BORDER,
  };
  /**
   * The colour has to follow the spread, or one that label brings would win.
   */
  submit: TextStyle = { ...this.label, color: "white" };
}
