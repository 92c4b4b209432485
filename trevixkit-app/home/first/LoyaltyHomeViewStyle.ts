/*
 * Stacks the home page: a faint watermark at the back, the balance across the seam between header
 * and panel, and the panel with the blocks. `hasBorder` decides whether that seam is a custom
 * border or a pair of rounded corners. It is declared first because later initialisers read it.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { StyleSheet, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";

export class LoyaltyHomeViewStyle extends ContentViewStyle {
  private readonly hasBorder = SettingConstants.HOME_CUSTOM_BORDER;

  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.COLOR_APP };
  content: ViewStyle = { flexGrow: 1 };
  /** Cuts the watermark to the page, which would otherwise scroll as far as that reaches. */
  backdrop: ViewStyle = { ...StyleSheet.absoluteFill, overflow: "hidden" };
  watermark: ViewStyle = { width: 1200, height: 1200, opacity: 0.02 };
  border: ViewStyle = { backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  /**
   * The negative `top` lifts the balance without moving its neighbours. Its zIndex must stay above
   * the panel's 2, since the panel is drawn later and would cover it.
   */
  coins: ViewStyle = { zIndex: 5, top: this.hasBorder ? -10 : -25, alignItems: "center" };
  panel: ViewStyle = {
    zIndex: 2,
    flexGrow: 1,
    gap: 10,
    minHeight: ResponsiveHelper.getHeight(67),
    // The balance reaches into the panel.
    paddingTop: Math.max(ResponsiveHelper.getHeight(7), this.hasBorder ? 54 : 40),
    paddingBottom: 30,
    backgroundColor: ColorConstants.BACKGROUND_APP_COLOR,
    ...(this.hasBorder ? { marginTop: -1 } : { borderTopLeftRadius: 40, borderTopRightRadius: 40 }),
  };
}
