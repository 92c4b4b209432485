import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { tileRows } from "../tiles/ModifierItemViewStyle";

export class ModifierGroupViewStyle extends ContentViewStyle {
  hint: TextStyle = {
    marginTop: 4,
    paddingHorizontal: 20,
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
    textAlign: "center",
  };
  tiles: ViewStyle = { ...tileRows, marginTop: 14 };
}
