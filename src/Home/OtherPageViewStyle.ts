/*
 * Styles a page of written content in two ways: React Native objects for the header, the back
 * button and the join button, and a CSS string for the text, which is HTML and out of those
 * objects' reach. Both take their colours from the current park style when the instance is made.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

const CORNER = 25;

export class OtherPageViewStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  /**
   * Reads this.park while the fields are being set, so it has to stay below that field.
   */
  html = `
    body { font: 14px/1.5 Inter, sans-serif; text-align: center; color: ${this.park.BASIC_FONT_COLOR} }
    h2 { margin: 26px 0 8px; font-size: 18px }
    ul { margin: 0; padding: 0; list-style: none }
    li { margin: 8px 0 }
    table { margin: 0 auto }
    td { padding: 3px 6px; text-align: left }
    th { text-align: right }`;
  page: ViewStyle = { flex: 1, backgroundColor: this.park.BASIC_BG_COLOR };
  /**
   * The padding counts within the height. On iOS the whole is 205, whatever the system bar takes;
   * elsewhere the bar's height is added, so 125 points remain below it: a bar of 24 gives 149.
   */
  header: ViewStyle = {
    height: Platform.OS === "ios" ? 205 : 125 + systemBars.top,
    paddingTop: systemBars.top,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
  };
  /**
   * The last two hex digits are the opacity: B3 is 179 of 255, about 70 percent, so the picture
   * still shows through.
   */
  veil: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: "#313131B3" };
  /**
   * The header centres its children, and alignSelf takes this one to the left. A radius of more
   * than half the height rounds the ends fully.
   */
  back: ViewStyle = {
    alignSelf: "flex-start",
    marginLeft: 20,
    width: 86,
    height: 31,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    borderRadius: 16,
    backgroundColor: "white",
  };
  arrow: ViewStyle = { width: 16, height: 16 };
  backText: TextStyle = { color: this.park.PRIMARY_COLOR, fontFamily: this.park.INTER_FONT, fontSize: 14 };
  title: TextStyle = {
    marginTop: 4,
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 25,
    textAlign: "center",
  };
  bar: ViewStyle = { width: 120, height: 2, marginTop: 6 };
  content: ViewStyle = { padding: 20, paddingBottom: 60 };
  /** The tab bar's disc rises into the page. */
  join: ViewStyle = { alignSelf: "center", width: 225, marginTop: 12, marginBottom: 50 };
  /**
   * The window's width is read once, when the style is made: 390 points give 12, 411 give 16.
   */
  joinText: TextStyle = {
    fontFamily: this.park.APP_FONT,
    fontSize: Dimensions.get("window").width < 411 ? 12 : 16,
    fontWeight: "400",
    lineHeight: 26,
  };
}
