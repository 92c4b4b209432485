/*
 * Serves the home's header views with their greeting and the pop-ups they open, reading the user
 * from the view's props at each call instead of keeping a copy.
 */
import type { User } from "platform-client";
import { cardCodeOf } from "../benefits/card/cardCode";
import { askLoyaltyConsent } from "../benefits/loyaltyConsent";
import { fillText } from "../Common/Helpers/fillText";
import { PlainViewModel } from "../Common/Helpers/PlainViewModel";
import { SettingConstants } from "../Common/Registries/SettingConstants";

/** Of every header of both homes. Those for guests are given no user. */
export class HomeHeaderViewModel<Props extends object = object> extends PlainViewModel<
  Props & { user?: User }
> {
  getGreeting() {
    return fillText(this.translate("home.header.title.connected"), this.props().user?.firstName);
  }

  /**
   * The card code is worked out at the press, so the pop-up gets that of the user then in the
   * props.
   */
  showQRCodePopup = () => this.showPopUp(SettingConstants.getPopupQrCode(cardCodeOf(this.props().user)));

  showGDPRPopup = () => askLoyaltyConsent();

  showConnectPopup = () => this.showPopUp(SettingConstants.getPopupLogin());
}
