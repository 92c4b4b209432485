/*
 * Styles a sheet with round upper corners, its headings and its text, in the park's colours and
 * fonts.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

/** Of the popup's frame. */
const CORNER = 40;

export class ItemDetailsPopUpStyle extends ContentViewStyle {
  /**
   * Must stay above the fields whose initial values read it, as they are set in order of
   * declaration.
   */
  private readonly park = AppStyleManager.current;
  sheet: ViewStyle = {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: this.park.BASIC_BG_COLOR,
  };
  /**
   * The deep foot lets the last lines be scrolled far up the sheet.
   */
  content: ViewStyle = { padding: 20, paddingBottom: 400 };
  heading: TextStyle = {
    marginTop: 12,
    marginBottom: 8,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 20,
  };
  text: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    lineHeight: 22,
  };
}
