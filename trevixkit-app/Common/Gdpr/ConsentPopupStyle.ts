/*
 * Holds the spacing and text styles of the consent popups; centred is laid over title when a
 * heading asks for it.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { kitText } from "../Registries/kitText";

export class ConsentPopupStyle extends ContentViewStyle {
  body: ViewStyle = {
    gap: 16,
    paddingTop: 35,
    paddingHorizontal: 25,
    paddingBottom: 35,
  };
  title = kitText("BOLD", 22);
  centred: TextStyle = { textAlign: "center" };
  description: TextStyle = { ...kitText("REGULAR", 16), lineHeight: 22 };
  button: ViewStyle = { marginTop: 8 };
}
