/*
 * Lays out the page of further entries: a header that stays in place, a scrolling list of white
 * rows and the animals that look over the first of them. The constants at the top are shared
 * between styles, so that the header's height, its close button and the space for the animals
 * change together.
 */
import { ContentViewStyle } from "framework";
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

const CLOSE = 45;
const HEADER = 66;
const ABOVE = Platform.OS === "ios" ? 20 : systemBars.top;
/** Over the first entry's edge, just so far that the animals see the visitor. */
const PEEKING = 27;

export class OthersViewStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;
  page: ViewStyle = { flex: 1, backgroundColor: this.park.BASIC_BG_COLOR };
  /**
   * The list comes after the header and would be drawn over its shadow; the zIndex keeps the
   * header on top. With a system bar of 24 points it is 66 + 24 = 90 high.
   */
  header: ViewStyle = {
    zIndex: 1,
    height: HEADER + ABOVE,
    paddingTop: ABOVE,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.1)",
  };
  title: TextStyle = { color: this.park.BASIC_FONT_COLOR, fontFamily: this.park.APP_FONT, fontSize: 22 };
  bar: ViewStyle = { width: 200, height: 2, marginTop: 4 };
  /**
   * Measured from below, so the space for the system bar doesn't matter: (66 - 45) / 2 = 10.5
   * points centre the button in the lower 66.
   */
  close: ViewStyle = { position: "absolute", right: 14, bottom: (HEADER - CLOSE) / 2 };
  content: ViewStyle = { paddingHorizontal: 20, paddingTop: 24 + PEEKING, paddingBottom: 60, gap: 14 };
  /**
   * 270 wide makes it about 49 high, so it reaches from 18 to 67. The first entry begins at 24 +
   * 27 = 51 and covers the last 16 points.
   */
  animals = {
    position: "absolute",
    top: 18,
    alignSelf: "center",
    width: 270,
    aspectRatio: 350 / 64,
  } as const;
  entry: ViewStyle = {
    height: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingLeft: 10,
    paddingRight: 20,
    borderRadius: 15,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.08)",
  };
  pressed: ViewStyle = { backgroundColor: "#FAF7EF" };
  icon: ViewStyle = {
    width: 40,
    height: 40,
    padding: 7,
    borderRadius: 10,
    backgroundColor: "white",
    boxShadow: "0 1px 5px rgba(0, 0, 0, 0.12)",
  };
  /**
   * Takes the width that is left, which pushes the chevron to the row's end.
   */
  entryText: TextStyle = {
    flex: 1,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 16,
  };
  networks: ViewStyle = { flexDirection: "row", justifyContent: "center", gap: 36, paddingTop: 16 };
  network: ViewStyle = { width: 25, height: 25 };
}
