/*
 * Holds the look of the shop's first page: its notice, tabs, cards and popup. The window's width
 * is read once, when an instance is built, and sets the picture width and title size, so that
 * instance does not follow a later change of width.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText, titleText } from "../../Common/parkText";

const SHADOW = "0 2px 6px rgba(0, 0, 0, 0.1)";

export class ShopViewStyle extends ContentViewStyle {
  /** The words beside a picture need their room. */
  private readonly isNarrow = Dimensions.get("window").width < 360;

  page: ViewStyle = { flex: 1, backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  notice: ViewStyle = {
    flex: 1,
    justifyContent: "center",
    gap: 24,
    paddingHorizontal: 40,
    paddingBottom: 40,
  };
  noticeText = titleText(20, { textAlign: "center" });

  tabs: ViewStyle = { flexDirection: "row", gap: 8, paddingTop: 34, paddingBottom: 8, paddingHorizontal: 16 };
  /**
   * A radius of 21, half the least height of 42, makes the ends round. selectedTab repeats it,
   * because the tab does not clip the gradient inside it.
   */
  tab: ViewStyle = {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 42,
    paddingHorizontal: 8,
    justifyContent: "center",
    borderRadius: 21,
    backgroundColor: "white",
    boxShadow: SHADOW,
  };
  selectedTab: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: 21 };
  tabText = titleText(15, { textAlign: "center" });
  selectedTabText: TextStyle = { color: "white" };

  cards: ViewStyle = { gap: 16, padding: 16, paddingTop: 8, paddingBottom: 40 };
  card: ViewStyle = { flexDirection: "row", borderRadius: 20, backgroundColor: "white", boxShadow: SHADOW };
  /**
   * At a width of 359 the box takes 116, at 360 it takes 150. It grows with the card when the
   * words need more than 180 in height.
   */
  pictureBox: ViewStyle = {
    flexGrow: 1,
    width: this.isNarrow ? 116 : 150,
    minHeight: 180,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: "#F1ECDF",
  };
  /**
   * Placed absolutely, the picture takes its size from the box and never stretches it.
   */
  picture: ImageStyle = StyleSheet.absoluteFill;
  information: ViewStyle = { position: "absolute", top: 0, right: 0, padding: 8 };
  words: ViewStyle = { flex: 1, gap: 6, padding: 14 };
  title = titleText(this.isNarrow ? 16 : 18);
  /**
   * Takes up the spare height, which keeps the button at the bottom of the card.
   */
  description = plainText(12, { flexGrow: 1 });
  hippo: ImageStyle = { alignSelf: "center", width: 160, height: 160, opacity: 0.2 };

  popUp: ViewStyle = { paddingTop: 0 };
  /**
   * The negative margins widen the picture by 20 on either side, and popUp removes the padding
   * above it.
   */
  popUpPicture: ImageStyle = { height: 190, marginHorizontal: -20, backgroundColor: "#F1ECDF" };
  popUpText = plainText(14, { textAlign: "center" });
}
