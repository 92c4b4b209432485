/*
 * Spaces out the consent page and colours its title and the box round the rows.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

export class GdprOptinsViewStyle extends ContentViewStyle {
  /** One page of a pager. */
  page: ViewStyle = { width: "100%", flexGrow: 1, paddingHorizontal: 20 };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 14,
  };
  /**
   * Takes half of the height left over: with 200 to spare it grows by 100 and centres its content,
   * and the rest stays free below the footer.
   */
  consents: ViewStyle = { flexGrow: 0.5, justifyContent: "center" };
  selectAll: ViewStyle = { marginVertical: 20 };
  box: ViewStyle = { padding: 20, borderRadius: 24, backgroundColor: ColorConstants.BG_GDPR };
  row: ViewStyle = { marginVertical: 5 };
  footer: ViewStyle = { marginHorizontal: 20, marginVertical: 40 };
}
