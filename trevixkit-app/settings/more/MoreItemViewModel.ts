/*
 * Gives a menu row its label and carries out its press. The row's type is looked up in
 * `MoreHelper`, and the answer leads to signing out, asking for the loyalty consent, showing the
 * card's code in a popup, or opening a page.
 */
import { GDPRModules, type MoreTypes } from "platform-client";
import type { StyleProp, ViewStyle } from "react-native";
import { cardCodeOf } from "../../benefits/card/cardCode";
import { askLoyaltyConsent } from "../../benefits/loyaltyConsent";
import { currentUser } from "../../Common/Helpers/currentUser";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { signOut } from "../signOut";
import { MoreHelper } from "./MoreHelper";

export interface MoreItemProps {
  more: MoreTypes;
  /** The member has not refused the loyalty programme. */
  isLoyalty: boolean;
  /** Milliseconds before the row slides in. */
  delay: number;
  style?: StyleProp<ViewStyle>;
}

export class MoreItemViewModel extends PlainViewModel<MoreItemProps> {
  getLabel() {
    const { more } = this.props();
    const label = MoreHelper.getTranslations(more);
    // The priority news carries its own title as label, which must not be looked up as a text key.
    return MoreHelper.isATranslations(more) ? this.translate(label) : label;
  }

  lacksConsent(more: MoreTypes, isLoyalty: boolean) {
    return !isLoyalty && MoreHelper.getDirections(more).gdpr === GDPRModules.Loyalty;
  }

  onPressItem(more: MoreTypes, isLoyalty: boolean) {
    const { page, action } = MoreHelper.getDirections(more);
    const moduleId = MoreHelper.getModules(more);
    // The order counts: consent is tested before any navigation. Without it, the advanced profile
    // row asks for consent instead of opening "main". The "qrcode" row has no `gdpr` entry, so it
    // is tested by its page name.
    if (action === "logout") this.logout();
    else if (this.lacksConsent(more, isLoyalty) || (page === "qrcode" && !isLoyalty)) this.handleShowOptins();
    else if (page === "qrcode") this.showQrCode();
    else if (page && moduleId !== undefined) this.navigateToModulePage(moduleId, page, true, action ?? {});
    else if (page) this.navigate(page);
  }

  logout() {
    signOut(this);
  }

  handleShowOptins() {
    askLoyaltyConsent();
  }

  private async showQrCode() {
    const user = await currentUser();
    // The row may have been unmounted while the member was being fetched; then no popup opens.
    if (this.isMounted) this.showPopUp(SettingConstants.getPopupQrCode(cardCodeOf(user)));
  }
}
