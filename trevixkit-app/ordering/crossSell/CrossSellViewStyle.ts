/*
 * Holds the measures of the cross-sell page. The tiles end with 120 of padding because the button
 * floats over them up to 80 from the bottom. The iOS page starts 50 lower, other platforms add
 * nothing at the top.
 */
import { ContentViewStyle } from "framework";
import { Platform, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { tileRows } from "../product/tiles/ModifierItemViewStyle";

export class CrossSellViewStyle extends ContentViewStyle {
  page: ViewStyle = {
    flex: 1,
    paddingTop: Platform.OS === "ios" ? 50 : 0,
    backgroundColor: ColorConstants.BACKGROUND_APP_COLOR,
  };
  title: TextStyle = {
    marginTop: 30,
    marginBottom: 14,
    paddingHorizontal: 20,
    ...kitText("BOLD", 24),
    textAlign: "center",
  };
  /** The last row can be scrolled out from under the bar. */
  tiles: ViewStyle = { ...tileRows, paddingTop: 10, paddingBottom: 120 };
}
