import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

/** Of both carousels. */
export class OnboardingCarouselViewStyle extends ContentViewStyle {
  full: ViewStyle = { flex: 1 };
  /** Keeps its height on the last page, which has no button here. */
  top: ViewStyle = { height: 56, justifyContent: "center", paddingHorizontal: 20 };
  bar: ViewStyle = {
    height: 80,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  };
  skip: TextStyle = { color: ColorConstants.COLOR_TEXT_SKIP };
  /** In the second carousel the buttons lie over the pages, which take the swipes between them. */
  behind: ViewStyle = StyleSheet.absoluteFill;
  over: ViewStyle = { flex: 1, justifyContent: "space-between" };
  side: ViewStyle = { flexGrow: 1, flexBasis: "25%", minWidth: 90 };
}
