/*
 * Styles a group's centred hint and its rows of tiles, which take the shared `tileRows` and add a
 * margin above.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { kitText } from "../../../Common/Registries/kitText";
import { tileRows } from "../tiles/ModifierItemViewStyle";

export class ModifierGroupViewStyle extends ContentViewStyle {
  hint: TextStyle = {
    marginTop: 4,
    paddingHorizontal: 20,
    ...kitText("REGULAR", 14),
    textAlign: "center",
  };
  tiles: ViewStyle = { ...tileRows, marginTop: 14 };
}
