/*
 * Holds the measures and colours of a sheet with rounded top corners: a wrapping grid of square
 * facts, then a text with faint leaves laid behind its top. Colours and fonts are read from the
 * current park style while the object is built, so an instance keeps the values it found then.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";

/** Of the popup's frame. */
const CORNER = 40;

export class AnimalDetailsPopUpStyle extends ContentViewStyle {
  /**
   * Has to stay above the other fields: they read it while being set, and class fields are set in
   * written order.
   */
  private readonly park = AppStyleManager.current;
  sheet: ViewStyle = {
    flex: 1,
    overflow: "hidden",
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: this.park.BASIC_BG_COLOR,
  };

  facts: ViewStyle = { flexDirection: "row", flexWrap: "wrap" };
  /**
   * Three of these fill a row and a fourth wraps to the next; the ratio of 1 makes the height
   * follow the width.
   */
  fact: ViewStyle = {
    width: `${100 / 3}%`,
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 6,
    backgroundColor: "#E1DDD2",
  };
  darkFact: ViewStyle = { backgroundColor: "#CEC8BA" };
  icon: ViewStyle = { width: 65, height: 65, marginBottom: 4 };
  drawing = { width: 65, height: 65 };
  title: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
    fontWeight: "bold",
  };
  value: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
    textAlign: "center",
  };

  about: ViewStyle = { minHeight: 350, paddingTop: 25, paddingBottom: 80, marginHorizontal: 20 };
  leaves = { position: "absolute", top: 0, left: 0, right: 0, height: 300, opacity: 0.1 } as const;
  heading: TextStyle = {
    marginBottom: 8,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 20,
  };
  description: TextStyle = {
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.INTER_FONT,
    fontSize: 14,
    lineHeight: 22,
  };
}
