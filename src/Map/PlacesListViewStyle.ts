/*
 * Lays out the page of places: a column of cards with a picture, texts and a distance, a floating
 * search bar, and a footer with the tabs. Colours and fonts come from the current park style,
 * while the sizes are fixed here and some of them depend on one another.
 */
import { ContentViewStyle } from "framework";
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";
import { systemBars } from "../Common/systemBars";

const ROUND = 10;

export class PlacesListViewStyle extends ContentViewStyle {
  /**
   * Must stay the first field: fields are set from top to bottom, and the styles below read
   * colours and fonts from it.
   */
  private readonly park = AppStyleManager.current;
  page: ViewStyle = {
    flex: 1,
    paddingTop: Platform.OS === "ios" ? 20 : systemBars.top,
    backgroundColor: this.park.BASIC_BG_COLOR,
  };
  background = StyleSheet.absoluteFill;

  /**
   * The top padding equals the top margin of `place`, so the first placeholder starts where the
   * first card will.
   */
  placeholders: ViewStyle = { flex: 1, gap: 40, paddingHorizontal: 20, paddingTop: 19 };
  placeholder: ViewStyle = { height: 100 };

  list: ViewStyle = { paddingHorizontal: 20, paddingBottom: 40 };
  place: ViewStyle = {
    marginTop: 19,
    flexDirection: "row",
    borderRadius: ROUND,
    backgroundColor: "white",
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.12)",
  };
  pressedPlace: ViewStyle = { backgroundColor: "#FAF7EF" };
  /** On a very small phone it gives way to the texts. */
  picture = { width: 140, flexShrink: 1, minHeight: 140, borderRadius: ROUND };
  /**
   * On a window 320 wide the list leaves 280 for a card, while the picture's 140 and this 156 need
   * 296. This column does not shrink, so the picture gives up 16 and becomes 124 wide. On wider
   * phones the spare width goes here.
   */
  about: ViewStyle = { flexGrow: 1, flexBasis: 156, gap: 6, paddingVertical: 14, paddingLeft: 12 };
  /** Under the name, which needs the whole width on a small phone. */
  details: ViewStyle = { flex: 1, flexDirection: "row" };
  slots: ViewStyle = { flex: 1, gap: 6 };
  name: TextStyle = {
    paddingRight: 8,
    color: this.park.BASIC_FONT_COLOR,
    fontFamily: this.park.APP_FONT,
    fontSize: 16,
  };
  slot: ViewStyle = { flexDirection: "row", gap: 5 };
  hours: TextStyle = {
    flex: 1,
    // A long word would otherwise squeeze the icon beside it.
    minWidth: 0,
    color: this.park.COLOR_31,
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
    lineHeight: 16,
  };
  distance: ViewStyle = { minWidth: 44, paddingHorizontal: 4, alignItems: "center", gap: 3 };
  distanceText: TextStyle = { color: this.park.COLOR_31, fontFamily: this.park.INTER_FONT, fontSize: 12 };

  /**
   * Floats 30 above the footer, which is 130 high: change both together.
   */
  searchBar: ViewStyle = { position: "absolute", bottom: 160, alignSelf: "center" };
  footer: ViewStyle = {
    height: 130,
    flexDirection: "row",
    justifyContent: "center",
    gap: 28,
    // The tab bar's raised button reaches into the footer, below the middle tab.
    paddingTop: 20,
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
    backgroundColor: "white",
    boxShadow: "0 -2px 8px rgba(0, 0, 0, 0.12)",
  };
  tab: ViewStyle = { alignItems: "center" };
  tabTitle: TextStyle = {
    marginTop: 4,
    color: this.park.COLOR_31,
    fontFamily: this.park.INTER_FONT,
    fontSize: 12,
  };
  bar: ViewStyle = { width: 36, height: 2, marginTop: 3, borderRadius: 1 };
}
