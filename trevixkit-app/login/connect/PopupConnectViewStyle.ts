/*
 * Gives the connect popups their look as plain style fields, with the colours and the font taken
 * from the shared registries.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

/** Of both connect popups. */
export class PopupConnectViewStyle extends ContentViewStyle {
  centred: ViewStyle = { alignSelf: "center" };
  /**
   * Spreads `centred`, so that field has to stay above: class fields are set from top to bottom.
   */
  picture: ViewStyle = { ...this.centred, width: 100, height: 100 };
  description: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
    textAlign: "center",
  };
  or: ViewStyle = { flexGrow: 0 };
  separator: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 12 };
  /**
   * Needs a row such as `separator`, where `flex` fills the free width; in a column it would
   * stretch the height.
   */
  line: ViewStyle = { flex: 1, height: 1, backgroundColor: ColorConstants.COLOR_POPUP_CONNECT_V2_SEPARATOR };
  sentence: ViewStyle = { columnGap: 5 };
  stacked: ViewStyle = { flexDirection: "column", flexWrap: "nowrap" };
}
