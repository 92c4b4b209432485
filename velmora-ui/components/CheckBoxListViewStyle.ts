/*
 * Styles a list of boxes with marks, in a checked and an unchecked look. The checked styles copy
 * the plain ones through this, so the plain ones must be declared first.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";

const CHECKED = "#f10557";

export class CheckBoxListViewStyle extends ContentViewStyle {
  shell: ViewStyle = { flexDirection: "column" };
  containerItem: ViewStyle = { flexDirection: "row", margin: 5 };
  container: ViewStyle = { width: 20, height: 20, borderWidth: 2, borderColor: "#8898aa", borderRadius: 2 };
  /**
   * The padding leaves a ring around the mark: 20 less two borders and two paddings of 2 each
   * gives a mark 12 wide.
   */
  containerChecked: ViewStyle = { ...this.container, borderColor: CHECKED, padding: 2 };
  content: ViewStyle = { flex: 1, backgroundColor: "white", borderRadius: 2 };
  contentChecked: ViewStyle = { ...this.content, backgroundColor: CHECKED };
  item: ViewStyle = { flexShrink: 1, marginLeft: 5, justifyContent: "center" };
}
