/*
 * Lays out the second home as a page whose scrolled content ends in a panel with rounded upper
 * corners, where the blocks stand.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

export class LoyaltyHomeViewStyleV2 extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.COLOR_APP };
  /**
   * Fills the screen when the blocks are few and grows beyond it when they are many. The panel
   * grows along, so no strip of the page's colour is left below it.
   */
  content: ViewStyle = { flexGrow: 1 };
  panel: ViewStyle = {
    flexGrow: 1,
    minHeight: ResponsiveHelper.getHeight(67),
    paddingTop: ResponsiveHelper.getHeight(4),
    // The last block scrolls out from under the floating button.
    paddingBottom: 80,
    borderTopLeftRadius: SettingConstants.HOME_BORDER_RADIUS,
    borderTopRightRadius: SettingConstants.HOME_BORDER_RADIUS,
    backgroundColor: ColorConstants.BACKGROUND_APP_COLOR,
  };
  block: ViewStyle = { paddingVertical: 10 };
}
