/*
 * Holds the styles of the app's frame and of the slanted ribbon in its corner.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type TextStyle, type ViewStyle } from "react-native";

export class AppShellViewStyle extends ContentViewStyle {
  shell: ViewStyle = { flex: 1, height: Dimensions.get("window").height, backgroundColor: "white" };
  /** All that the tabs leave. */
  page: ViewStyle = { flex: 1 };
  /**
   * Its centre lies 32 from the left edge (-38 + 140 / 2), so once turned its ends run past the
   * screen.
   */
  ribbon: ViewStyle = {
    position: "absolute",
    top: 18,
    left: -38,
    width: 140,
    paddingVertical: 3,
    zIndex: 100,
    elevation: 100,
    backgroundColor: "red",
    transform: [{ rotate: "-45deg" }],
  };
  ribbonText: TextStyle = { color: "white", fontSize: 10, textAlign: "center" };
}
