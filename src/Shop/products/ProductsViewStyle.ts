/*
 * Builds the styles of a products page once per instance: the scrolling list, the faded strip over
 * its foot, the banner with the day, and a pop-up. Fields initialise from top to bottom, so `park`
 * has to stay above those that read it.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type ImageStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText, titleText } from "../../Common/parkText";
import { screenEdges } from "../../Common/systemBars";

/**
 * Serves both as the fade's height and as the list's bottom padding, so the last product can be
 * scrolled clear of the strip.
 */
const FADE = 110 + screenEdges.bottom;

export class ProductsViewStyle extends ContentViewStyle {
  private readonly park = AppStyleManager.current;

  /** The bar waits below its lower edge. */
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: this.park.BASIC_BG_COLOR };
  list: ViewStyle = { gap: 16, paddingTop: 34, paddingHorizontal: 20, paddingBottom: FADE };
  /**
   * It lies over the list and lets touches through, so that products beneath it can still be
   * pressed.
   */
  fade: ViewStyle = {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: FADE,
    pointerEvents: "none",
  };

  banner: ViewStyle = {
    alignItems: "center",
    gap: 4,
    padding: 14,
    borderRadius: 20,
    backgroundColor: "white",
  };
  bannerTitle = plainText(13);
  /** It keeps its room while the calendar is open. */
  day: ViewStyle = { minHeight: 50, alignItems: "center", justifyContent: "center" };
  dayName = titleText(20, { color: this.park.PRIMARY_COLOR });
  dayLabel = plainText(16, { textAlign: "center" });
  changeDate: ViewStyle = { marginTop: 4, paddingHorizontal: 16 };

  popUp: ViewStyle = { paddingTop: 0, gap: 12 };
  /** Lower on a small phone, where the button would leave the screen. */
  popUpPicture: ImageStyle = {
    height: Math.min(220, Dimensions.get("window").height * 0.27),
    marginHorizontal: -20,
    backgroundColor: "#F1ECDF",
  };
  popUpDate = plainText(13, { fontWeight: "600" });
  popUpText = plainText(13);
}
