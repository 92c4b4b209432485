/*
 * Styles the popup's card, the shade over its picture and its white headings.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { titleText } from "../../Common/parkText";

export class MemberPopUpStyle extends ContentViewStyle {
  /**
   * It stands first because the card below reads it, and fields are filled in order.
   */
  private readonly park = AppStyleManager.current;
  card: ViewStyle = {
    gap: 20,
    paddingTop: 44,
    paddingBottom: 44,
    borderWidth: 1,
    borderColor: this.park.PRIMARY_COLOR,
    backgroundColor: this.park.COLOR_31,
  };
  /**
   * About two thirds opaque, so the picture shows only dimly behind the white text.
   */
  shade: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: "rgba(20, 20, 16, 0.66)" };
  title = titleText(24, { color: "white", textAlign: "center" });
  toMember: ViewStyle = { marginTop: 8 };
}
