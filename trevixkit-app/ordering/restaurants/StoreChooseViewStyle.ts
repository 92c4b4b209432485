/*
 * Styles of the store choice; the search bar's radius of 23 is half its height of 46, which makes
 * its ends round.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

export class StoreChooseViewStyle extends ContentViewStyle {
  container: ViewStyle = { gap: 12, paddingHorizontal: 15, paddingTop: 15 };
  title: TextStyle = { ...kitText("BOLD", 31), textAlign: SettingConstants.CR_CO_TITLE_STYLE };
  search: ViewStyle = { height: 46, flexDirection: "row", borderRadius: 23, backgroundColor: "white" };
  icon: ViewStyle = { width: 48, alignItems: "center", justifyContent: "center" };
  /**
   * `minWidth: 0` lets the field shrink beside the icon of fixed width instead of overflowing the
   * row.
   */
  field: TextStyle = {
    ...kitText("REGULAR", 14),
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 8,
    borderRadius: 23,
  };
}
