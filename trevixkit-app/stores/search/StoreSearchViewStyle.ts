/*
 * Styles a search box, with a text field and an icon side by side, and the drop-down panel that
 * goes with it. The container spans its parent's width but takes no touches itself ("box-none"),
 * so what lies behind stays usable wherever no child covers it.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { NavigationAppsHelper } from "../../Common/Helpers/NavigationAppsHelper";
import { kitText } from "../../Common/Registries/kitText";

export class StoreSearchViewStyle extends ContentViewStyle {
  container: ViewStyle = { alignSelf: "stretch", pointerEvents: "box-none" };
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 10 };
  /**
   * Half the height as radius, 46 / 2 = 23, makes the ends full half circles.
   */
  box: ViewStyle = {
    flex: 1,
    height: 46,
    flexDirection: "row",
    borderRadius: 23,
    backgroundColor: "white",
    ...NavigationAppsHelper.getShadow(),
  };
  /**
   * Without minWidth 0 a text field on the web keeps its default width and can push the icon out
   * of a narrow box.
   */
  field: TextStyle = { ...kitText("REGULAR", 14), flex: 1, minWidth: 0, paddingLeft: 18, borderRadius: 23 };
  icon: ViewStyle = { width: 50, alignItems: "center", justifyContent: "center" };
  dropDown: ViewStyle = {
    flexGrow: 0,
    maxHeight: ResponsiveHelper.getHeight(50),
    marginTop: 10,
    borderRadius: 10,
    backgroundColor: "white",
  };
}
