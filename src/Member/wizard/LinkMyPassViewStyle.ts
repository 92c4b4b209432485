/*
 * Holds the layout shared by the wizard's frame and its steps, which receive this object as
 * `style`. The colours come from the current theme when the object is made.
 */
import { ContentViewStyle } from "framework";
import type { ImageStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { BACK_PILL_ROOM } from "../../Common/Components/BackPill";
import { plainText } from "../../Common/parkText";
import { screenEdges } from "../../Common/systemBars";

/**
 * The overlap in `summary` is worked out from this, so the disc can be resized here alone.
 */
const DISC = 100;
/**
 * Fills narrow screens and stops growing at 300.
 */
const COLUMN = { alignSelf: "center", width: "100%", maxWidth: 300 } as const;

export class LinkMyPassViewStyle extends ContentViewStyle {
  /**
   * Must stay above the fields that read it, since class fields are set in the order they are
   * written.
   */
  private readonly park = AppStyleManager.current;

  /**
   * The upper padding keeps the steps clear of the back pill, and the hidden overflow cuts the
   * animal where it sticks out on the right.
   */
  page: ViewStyle = {
    flex: 1,
    paddingTop: BACK_PILL_ROOM + 6,
    paddingBottom: screenEdges.bottom,
    overflow: "hidden",
    backgroundColor: this.park.BASIC_BG_COLOR,
  };
  animal: ImageStyle = {
    position: "absolute",
    right: -60,
    bottom: 60,
    width: 360,
    height: 360,
    opacity: 0.05,
  };
  content: ViewStyle = {
    flexGrow: 1,
    justifyContent: "center",
    gap: 16,
    paddingBottom: 16,
    paddingHorizontal: 20,
  };
  text = plainText(14, { paddingHorizontal: 10, textAlign: "center" });

  options: ViewStyle = { gap: 14, marginTop: 12 };
  fields: ViewStyle = { ...COLUMN, gap: 28, marginTop: 16 };
  calendar: ViewStyle = { padding: 10, borderRadius: 20, backgroundColor: "white" };
  birthDate = plainText(20, { color: this.park.PRIMARY_COLOR, textAlign: "center" });
  /**
   * The `zIndex` keeps it above the summary, which is pulled up towards it.
   */
  disc: ViewStyle = {
    zIndex: 1,
    alignSelf: "center",
    width: DISC,
    height: DISC,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: DISC / 2,
    backgroundColor: "white",
    boxShadow: "0 3px 8px rgba(0, 0, 0, 0.2)",
  };
  photo: ImageStyle = { width: 90, height: 90, borderRadius: 45 };

  recap: ViewStyle = { ...COLUMN, gap: 16 };
  /**
   * With a disc of 100 the margin is -50 and the upper padding 62: half the disc, and 12 more
   * before the text begins.
   */
  summary: ViewStyle = {
    marginTop: -DISC / 2,
    padding: 20,
    paddingTop: DISC / 2 + 12,
    gap: 4,
    borderRadius: 20,
  };
  summaryLine = plainText(15, { color: "white", fontWeight: "600" });

  next: ViewStyle = { marginHorizontal: 40, marginBottom: 16 };
  /**
   * Changes only the look; the button still takes presses.
   */
  faint: ViewStyle = { opacity: 0.5 };
  strip: ViewStyle = { height: 20, backgroundColor: "white" };
  progress: ViewStyle = { height: 20 };
}
