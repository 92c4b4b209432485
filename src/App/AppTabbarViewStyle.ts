/*
 * Holds the measures of the tab bar, which depend on each other: tabs of 62 and a stripe of 5 make
 * the 67 in the bar's height.
 */
import { ContentViewStyle } from "framework";
import { Platform, type ViewStyle } from "react-native";
import { systemBars } from "../Common/systemBars";

export class AppTabbarViewStyle extends ContentViewStyle {
  /**
   * Outside iOS the system bar's inset is added, so an inset of 24 gives 91.
   */
  bar: ViewStyle = {
    height: Platform.OS === "ios" ? 82 : 67 + systemBars.bottom,
    backgroundColor: "#FFFFFF",
  };
  tabs: ViewStyle = { height: 62, flexDirection: "row" };
  indicator: ViewStyle = { width: 70, height: 5, marginLeft: 5, borderRadius: 5 };
}
