/*
 * Decides which rows the more page shows and keeps its two flags current. The loyalty flag is read
 * at once and again at each consent change, while the membership flag starts false and waits for a
 * fresh profile. Guests get a row order of their own and have no profile manager.
 */
import { ContentViewModel } from "framework";
import { GuestHelper, MoreTypes, ProfileManager, SocialNetworkHelper } from "platform-client";
import { followLoyaltyConsent, hasLoyaltyConsent } from "../../benefits/loyaltyConsent";
import { secondScheme } from "../../Common/Gdpr/secondScheme";
import { DeviceHelper } from "../../Common/Helpers/DeviceHelper";
import { NewsHelper } from "../../Common/Helpers/NewsHelper";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { isOfferedMembership } from "../membership/offer";
import type { MoreView } from "./MoreView";

export interface MoreState {
  isLoyalty: boolean;
  showMembership: boolean;
}

export class MoreViewModel extends ContentViewModel<object, MoreState> {
  /** The page's own: what it learns leaves the app's cached member as it is. */
  private readonly profiles = GuestHelper.getGuest() ? undefined : new ProfileManager();
  /**
   * Set only if the page began to follow the consent; unmounting calls it, so that no change
   * reaches a page that is gone.
   */
  private stopFollowing?: () => void;

  constructor(view: MoreView) {
    super(view);
    this.initialState({ isLoyalty: hasLoyaltyConsent(), showMembership: false });
  }

  componentDidMount() {
    // Without the second consent scheme nothing is followed or fetched: `isLoyalty` keeps its
    // first value and the membership form's row stays hidden.
    if (!secondScheme()) return;
    this.stopFollowing = followLoyaltyConsent(() => this.setIsLoyalty());
    this.setShowMembership();
  }

  componentWillUnmount() {
    this.stopFollowing?.();
  }

  getAppVersion() {
    return DeviceHelper.getAppVersion();
  }

  getRows() {
    const { DISPLAY_MORE_ORDER, DISPLAY_MORE_ORDER_WHEN_DISABLED } = SettingConstants;
    return GuestHelper.getGuest() ? DISPLAY_MORE_ORDER_WHEN_DISABLED : DISPLAY_MORE_ORDER;
  }

  shouldDisplay(more: MoreTypes) {
    // Someone logged in through a social network is not offered a change of password.
    if (more === MoreTypes.CHANGEPASSWORD) return !SocialNetworkHelper.isLoggedWithSocialNewtork();
    if (more === MoreTypes.NEWSPRIORITY) return Boolean(NewsHelper.getNewsPriority()?.length);
    // Other rows always show; the membership form's row waits until `setShowMembership` has found
    // an offer.
    return more !== MoreTypes.MEMBERSHIPFORM || this.state().showMembership;
  }

  setIsLoyalty() {
    this.setField({ isLoyalty: hasLoyaltyConsent() });
  }

  async setShowMembership() {
    // For a guest this gives undefined without a request, and `isOfferedMembership` then answers
    // false.
    const user = await this.profiles?.getFreshProfile();
    if (this.isMounted) this.setField({ showMembership: isOfferedMembership(user) });
  }
}
