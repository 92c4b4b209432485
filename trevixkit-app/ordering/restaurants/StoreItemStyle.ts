/*
 * Sets the looks of one store's row as plain fields, with colours and fonts from the shared
 * registries.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { atMost, kitText } from "../../Common/Registries/kitText";

export class StoreItemStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row" };
  card: ViewStyle = {
    marginVertical: 5,
    borderRadius: 10,
    backgroundColor: "white",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.15)",
  };
  separated: ViewStyle = { borderBottomWidth: 1, borderBottomColor: "rgba(0, 0, 0, 0.08)" };
  dimmed = { opacity: 0.5 };
  main: ViewStyle = { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, padding: 14 };
  /**
   * Takes whatever width its neighbours leave, so that they keep their own.
   */
  texts: ViewStyle = { flex: 1, gap: 3 };
  title: TextStyle = {
    color: ColorConstants.BLOCK_STORE_ITEM_TITLE,
    fontFamily: FontConstants.STORE_TITLE,
    fontSize: atMost(15),
  };
  status: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 6 };
  /**
   * A radius of 3 is more than half of the width of 5, so the square is drawn as a circle.
   */
  dot: ViewStyle = { width: 5, height: 5, borderRadius: 3 };
  /**
   * React Native does not shrink a text in a row by default; with flexShrink a long one gives way.
   */
  small: TextStyle = { ...kitText("REGULAR", 12), flexShrink: 1 };
  distance: TextStyle = kitText("BOLD", 12, ColorConstants.COLOR_TEXT_DISTANCE);
  edit: ViewStyle = { justifyContent: "center", paddingRight: 14 };
  label: TextStyle = kitText("BOLD", 12, ColorConstants.COLOR_EDIT);
  summary: TextStyle = { maxWidth: "30%", textAlign: "right" };
}
