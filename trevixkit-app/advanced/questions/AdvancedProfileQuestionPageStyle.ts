/*
 * Holds the looks of a question page: the spacing of its questions and two sets of styles for its
 * controls. The buttons and slots belong to the row, the bar styles to the animated bar, and a
 * page draws just one of the two.
 */
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";

export class AdvancedProfileQuestionPageStyle extends FlexPageStyle {
  questions: ViewStyle = { gap: 25, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 10 };
  question: ViewStyle = { gap: 12 };
  title = kitText("BOLD", FontConstants.ADVANCED_PROFILE_TITLE_FONT_SIZE);
  buttons: ViewStyle = {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingTop: 10,
    paddingHorizontal: "5%",
    paddingBottom: 25,
  };
  /**
   * Two slots take 94% of the row, and "space-between" leaves the other 6% as the gap between
   * them.
   */
  slot: ViewStyle = { width: "47%" };
  button: ViewStyle = {
    paddingHorizontal: 10,
    boxShadow: [{ offsetX: 0, offsetY: 3, blurRadius: 6, color: "rgba(0, 0, 0, 0.15)" }],
  };
  bar: ViewStyle = {
    flexDirection: "row",
    justifyContent: "space-between",
    height: 55,
    margin: 15,
    borderRadius: 10,
    backgroundColor: ColorConstants.BG_BASKET_ITEM_SUMMARY,
  };
  barEnd: ViewStyle = { justifyContent: "center", paddingHorizontal: 20 };
  barText = kitText("BOLD", 16, "white");
}
