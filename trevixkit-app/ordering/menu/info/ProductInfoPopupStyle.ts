/*
 * Holds the measures and colours of the product popup and works out a common font size for its tab
 * titles. Most sizes derive from the window as it was when the style object was built, whereas
 * `titleSize` measures the window again at each call.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { fittingSize } from "../fittingSize";

const TAB_PADDING = 8;

/** The titles share one line: where they are too long for it, all of them shrink alike. */
export function titleSize(titles: string[]): TextStyle {
  // Each title has padding on both sides, and one more share is kept spare. Three titles in a
  // window of 390 leave 390 - 16 * 4 = 326; with 40 letters in all that gives 326 / (40 * 0.58),
  // so size 14. The result stays between 10.8 and 18.
  const room = Dimensions.get("window").width - 2 * TAB_PADDING * (titles.length + 1);
  return { fontSize: fittingSize(titles.join("").length, room, 18) };
}

export class ProductInfoPopupStyle extends ContentViewStyle {
  /**
   * Must stay the first field: fields are set in order, and several below read it.
   */
  private readonly window = Dimensions.get("window");

  container: ViewStyle = { flex: 1 };
  content: ViewStyle = { flexGrow: 1 };
  picture: ViewStyle = {
    width: this.window.width,
    height: this.window.width,
    overflow: "hidden",
    borderRadius: 10,
    backgroundColor: ColorConstants.FLOW_IMAGE_BG,
  };
  closeAtTop: ViewStyle = { position: "absolute", top: 50, right: 20 };
  closeAtBottom: ViewStyle = { position: "absolute", bottom: this.window.height * 0.07, alignSelf: "center" };
  /**
   * The negative margin pulls the panel over the lowest 75 points of the picture, so that its
   * rounded corners show the picture behind them.
   */
  panel: ViewStyle = {
    flexGrow: 1,
    minHeight: this.window.height * 0.55,
    marginTop: -75,
    paddingTop: 16,
    paddingBottom: 30,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: ColorConstants.BG_COLOR_NEWS_POPUP,
  };
  /**
   * Comes after `panel` in the style list and so replaces its bottom padding. The button sits 7%
   * above the window's bottom; 60 more lets the last line scroll clear of it.
   */
  panelAboveButton: ViewStyle = { paddingBottom: this.window.height * 0.07 + 60 };
  titles: ViewStyle = { flexDirection: "row", justifyContent: "center" };
  tab: ViewStyle = { flexShrink: 1, minHeight: 48, justifyContent: "center", paddingHorizontal: TAB_PADDING };
  title: TextStyle = {
    color: ColorConstants.PRODUCT_INFO_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    textAlign: "center",
  };
  selectedTitle: TextStyle = { color: ColorConstants.COLOR_TABBAR_TEXT_SELECTED };
  line: ViewStyle = { height: 3, backgroundColor: "#E3E3E3" };
  slider: ViewStyle = { height: 3, backgroundColor: ColorConstants.HEADERMENU_SLIDER };
  page: ViewStyle = { paddingHorizontal: 30 };
}
