import type { AppState } from "device/appState";
import { Application, ContentViewModel } from "framework";
import {
  type Booster,
  CategoryTypes,
  type Coupon,
  GuestHelper,
  ManagersConstants,
  type NewsItem,
  PointsHelpers,
  type Reward,
  type Store,
  type User,
} from "platform-client";
import type { OpenedBenefitParameters } from "../benefits/details/OpenedBenefit";
import { followLoyaltyConsent } from "../benefits/loyaltyConsent";
import { secondScheme } from "../Common/Gdpr/secondScheme";
import { AppStateHelper } from "../Common/Helpers/AppStateHelper";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { Startup } from "../Common/Startup";
import { registerWithoutCard } from "./pushRegistration";

export interface HomeState {
  rewards: Reward[];
  coupons: Coupon[];
  boosters: Booster[];
  news: NewsItem[];
  stores: Store[];
  /** The balance, as text. */
  points: string;
  user?: User;
  /** A member's profile has not come yet. */
  isLoadingUser: boolean;
  /** Holds for the life of the page: it is built anew at a sign-in or sign-out. */
  isConnected: boolean;
  /** False once the member is known to refuse the loyalty programme. */
  isLoyalty: boolean;
}

const DETAILS: { [Category in CategoryTypes]?: OpenedBenefitParameters["category"] } = {
  [CategoryTypes.REWARDS]: "rewards",
  [CategoryTypes.COUPONS]: "coupons",
  [CategoryTypes.BOOSTERS]: "boosters",
  [CategoryTypes.VOUCHERS]: "vouchers",
};

/** What both versions of the home do. */
export abstract class HomeViewModel<Props, State extends HomeState> extends ContentViewModel<Props, State> {
  protected readonly _loyaltyManager = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
  protected readonly _orderingManager = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  private readonly _profileManager = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  /** Only under the second consent scheme. */
  protected readonly _gdprManager = secondScheme();
  private stopFollowingConsent?: () => void;
  private balance?: ReturnType<typeof PointsHelpers.onChange>;

  /** With `isForced` the profile is fetched even when one is held. */
  abstract refresh(isForced: boolean): void;
  abstract handleGetProfile(user: User): void;
  abstract setIsLoyalty(isLoyalty: boolean): void;
  /** Takes the lists of the loyalty programme, as soon as their manager has them. */
  protected abstract readBenefits(): void;

  /** For the constructor. */
  protected begin(own: Omit<State, keyof HomeState>) {
    const isConnected = !GuestHelper.getGuest();
    const lists = { rewards: [], coupons: [], boosters: [], news: [], stores: [] };
    const shared: HomeState = {
      ...lists,
      points: "0",
      isLoadingUser: isConnected,
      isConnected,
      isLoyalty: true,
    };
    this.initialState({ ...shared, ...own } as State);
  }

  componentDidMount() {
    // No balance counts until the profile has come.
    PointsHelpers.setPoints("0");
    this.balance = PointsHelpers.onChange(this.handleNewBalance);
    AppStateHelper.setEvent("change", this.handleAppStateChange);
    Startup.followLaunchNotification();
    this.stopFollowingConsent = followLoyaltyConsent((isLoyalty) => this.setIsLoyalty(isLoyalty));
    this.refresh(false);
  }

  componentWillUnmount() {
    AppStateHelper.deleteEvent("change");
    this.stopFollowingConsent?.();
    this.balance?.remove();
  }

  /** Coins that come while the page shows: the locks follow too. */
  private handleNewBalance = () => {
    if (!this.state().user) return;
    this.show({ points: PointsHelpers.getPoints() });
    this.readBenefits();
  };

  handleAppStateChange = (state: AppState) => {
    if (state === "active") this.refresh(true);
  };

  handleSuccessCoupons = (coupons: Coupon[]) => this.show({ coupons });

  handleSuccessBooster = (boosters: Booster[]) => this.show({ boosters });

  onPressSeeAll(category: CategoryTypes) {
    if (category === CategoryTypes.NEWS) this.navigateToModule(ModulesConstants.MODULE_NEWS);
    else if (category === CategoryTypes.BASKETS) this.navigateToModule(ModulesConstants.MODULE_REORDER);
    else this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "benefits", true, { page: category });
  }

  protected openDetails(category: CategoryTypes, data: Reward[], item: Reward) {
    const index = data.findIndex(({ id }) => id === item.id);
    const parameters = { category: DETAILS[category], data, index };
    this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "details", true, parameters);
  }

  protected readProfile(isForced: boolean) {
    if (!this.state().isConnected) {
      registerWithoutCard();
      return;
    }
    // `getProfile` fetches it too, and tells nobody: where a fresh one is needed, one request does.
    const held = this._profileManager._user && !isForced ? this._profileManager.getProfile() : undefined;
    if (held) this.handleGetProfile(held);
    else this._profileManager.getFreshProfile((user) => this.isMounted && this.handleGetProfile(user));
  }

  protected showUser(user: User, isLoadingUser: boolean, onShown?: () => void) {
    const points = String(user.loyaltyCard?.points ?? 0);
    PointsHelpers.setPoints(points);
    this.show({ user, points, isLoadingUser }, onShown);
  }

  /** An answer may come twice, first as it was stored; and the page may be gone by then. */
  protected show(fields: Partial<State> | Partial<HomeState>, onShown?: () => void) {
    if (this.isMounted) this.setField(fields as Partial<State>, onShown);
  }
}
