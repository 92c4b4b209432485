/*
 * Holds the styles of the animals page: header, placeholders, search entries and search button.
 * Colours and fonts are read from the current park style on construction.
 */
import { ContentViewStyle } from "framework";
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

const CORNER = 20;

export class AnimalsViewStyle extends ContentViewStyle {
  /**
   * Stays first, because the fields below read it while they are being set.
   */
  private readonly park = AppStyleManager.current;
  page: ViewStyle = {
    flex: 1,
    // The search waits below the page. A browser would scroll to its field when that takes the focus.
    overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden",
    backgroundColor: this.park.BASIC_BG_COLOR,
  };

  /**
   * The padding counts within the height. Off iOS, a top bar of 24 gives a height of 149 with 24
   * of padding, which leaves 125 for the title.
   */
  header: ViewStyle = {
    height: 125 + systemBars.top,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: Platform.OS === "ios" ? 20 : systemBars.top,
    overflow: "hidden",
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: this.park.COLOR_31,
  };
  background = StyleSheet.absoluteFill;
  title: TextStyle = { color: "white", fontFamily: this.park.APP_FONT, fontSize: 25 };
  bar: ViewStyle = { width: 120, height: 2, marginTop: 8, borderRadius: 1 };

  /**
   * Close to the wall's own measures, so little jumps when the pictures come: on a width of 390 a
   * placeholder is 108 wide and a picture about 107, and both begin 30 from the top.
   */
  placeholders: ViewStyle = { flex: 1, flexDirection: "row", gap: 13, padding: 20, paddingTop: 30 };
  placeholderColumn: ViewStyle = { flex: 1, gap: 15 };

  entries: ViewStyle = { paddingHorizontal: 20, paddingBottom: 50 };
  letter: TextStyle = {
    marginTop: 15,
    marginBottom: 10,
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 25,
  };
  entry: ViewStyle = { minHeight: 36, justifyContent: "center" };
  entryText: TextStyle = { color: "white", fontFamily: this.park.INTER_FONT, fontSize: 16 };
  search: ViewStyle = { position: "absolute", right: 20, bottom: 20 };
}
