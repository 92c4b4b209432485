/*
 * Holds the measures and styles of the map page, its filters, its search results and the switch
 * between map and list. The controls at the bottom are placed absolutely from the same two
 * constants, so they stay level with each other, and the height of a found place is shared with
 * the view, which computes scroll offsets from it.
 */
import { ContentViewStyle } from "framework";
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../Common/AppStyleManager";

/** The tab bar's raised button reaches 37 into the page: nothing written may lie behind it. */
const FROM_BOTTOM = 34;
/**
 * Height of the filters and of the switch. The button that closes the filters stands right above
 * them, at 34 + 75 = 109.
 */
const ROW = 75;
const RESULT = 48;

/** Height of a found place with the space below it. */
export const ROW_PITCH = RESULT + 15;

export class ParkMapViewStyle extends ContentViewStyle {
  /**
   * Must stay the first field: fields are initialised in order, and those below read their colours
   * and fonts from it.
   */
  private readonly park = AppStyleManager.current;
  page: ViewStyle = {
    flex: 1,
    // Two layers wait below the page. A browser would scroll to a field there that takes the focus.
    overflow: Platform.OS === "web" ? ("clip" as "hidden") : "hidden",
  };
  list: ViewStyle = { backgroundColor: "white" };

  filters: ViewStyle = {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: FROM_BOTTOM,
    height: ROW,
    flexDirection: "row",
    pointerEvents: "box-none",
  };
  /**
   * Laid over filters, it changes only the left edge. On a page 400 wide the row is then 160, with
   * 80 for each of its two cells, and keeps clear of the switch in the left half.
   */
  closedFilters: ViewStyle = { left: "60%" };
  cell: ViewStyle = { flex: 1, alignItems: "center" };
  filterTitle: TextStyle = {
    marginTop: 5,
    paddingHorizontal: 7,
    paddingVertical: 3,
    borderRadius: 9,
    overflow: "hidden",
    backgroundColor: "white",
    color: this.park.COLOR_31,
    fontFamily: this.park.INTER_FONT,
    fontSize: 10,
  };
  closeFilters: ViewStyle = {
    position: "absolute",
    right: 0,
    bottom: FROM_BOTTOM + ROW,
    width: "20%",
    alignItems: "center",
  };

  nothingFound: TextStyle = {
    marginHorizontal: 20,
    color: "white",
    fontFamily: this.park.APP_FONT,
    fontSize: 18,
  };
  /**
   * No space above the first row: the offsets that the view gives the list begin at 0.
   */
  results: ViewStyle = { paddingHorizontal: 20, paddingBottom: 50 };
  /**
   * Height and margin must add up to ROW_PITCH, here 48 + 15 = 63, or the list would misplace its
   * rows.
   */
  result: ViewStyle = {
    height: RESULT,
    marginBottom: ROW_PITCH - RESULT,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: "#FFFFFF33",
  };
  pressedResult: ViewStyle = { backgroundColor: "#FFFFFF55" };
  resultPin = { width: 25, height: 25 };
  resultName: TextStyle = { flex: 1, color: "white", fontFamily: this.park.APP_FONT, fontSize: 16 };
  distance: ViewStyle = { alignItems: "center" };
  distanceText: TextStyle = { color: "white", fontFamily: this.park.INTER_FONT, fontSize: 12 };

  switch: ViewStyle = {
    position: "absolute",
    left: 0,
    bottom: FROM_BOTTOM,
    width: "50%",
    height: ROW,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "box-none",
  };
  pill: ViewStyle = {
    width: 150,
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 16,
    backgroundColor: this.park.BASIC_BG_COLOR,
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.25)",
  };
  /**
   * Being absolute, it takes no room in the row, so the two labels share the pill's 150 equally.
   */
  knob: ViewStyle = { position: "absolute", left: 5, width: 70, height: 24 };
  knobColour: ViewStyle = { flex: 1, borderRadius: 12 };
  label: ViewStyle = { flex: 1, alignItems: "center" };
  labelText: TextStyle = { fontFamily: this.park.APP_FONT, fontSize: 14 };
}
