/*
 * Adds the stamp badges and the banner picture to the categories model, and lets badges and
 * boosters share the ENHANCEMENT page. Both extras are followed from their managers after mounting
 * and written into the state, from which the emptiness and loading rules are then answered. Those
 * rules treat the shared page by its two sources, while other categories keep to their own data.
 */
import { Application } from "framework";
import { BannerHelper, CategoryTypes, ManagersConstants, type SavingCard } from "platform-client";
import { type CategoriesState, CategoriesViewModel } from "../page/CategoriesViewModel";
import type { BenefitsV2 } from "./BenefitsViewV2";

const { REWARDS, COUPONS, BOOSTERS, ENHANCEMENT } = CategoryTypes;

export interface BenefitsStateV2 extends CategoriesState {
  /** The badges; none until they have come. */
  savingCards?: SavingCard[];
  /** Of the banner's picture. */
  url?: string;
}

export class BenefitsViewModelV2 extends CategoriesViewModel<BenefitsStateV2> {
  constructor(view: BenefitsV2) {
    super(view);
    const state = this.firstState(() => true);
    // Boosters share a page with the badges where the host lists that one.
    const opensBadges =
      this.parameters<{ page?: CategoryTypes }>()?.page === BOOSTERS && this.filtered.includes(ENHANCEMENT);
    this.initialState(opensBadges ? { ...state, page: ENHANCEMENT } : state);
  }

  componentDidMount() {
    super.componentDidMount();
    const { loyaltyManager: lists } = this;
    const app = Application.current.resolve(ManagersConstants.APP_MANAGER);
    // Added to the same list of subscriptions the parent class uses, after its own mounting has
    // run.
    this.subscriptions.push(
      lists.follow("savingCard", () => lists.getSavingCards((savingCards) => this.update({ savingCards }))),
      app.follow("banners", () =>
        app.getBanner((banners) => this.update({ url: BannerHelper.getBannerByScreen(banners, "benefits") })),
      ),
    );
  }

  isEmpty(category: CategoryTypes) {
    // Either list alone keeps the shared page. Badges that have not come count as none here;
    // isAwaited tells the two cases apart.
    if (category === ENHANCEMENT) return !this.getBoosters().length && !this.state().savingCards?.length;
    // A category outside these three is never called empty, even without data.
    return [REWARDS, COUPONS, BOOSTERS].includes(category) && !this.getData(category).length;
  }

  pages() {
    return this.tabs();
  }

  hasNothing() {
    // A failure ends the wait too, but as long as one page is left the message stays away.
    return (this.state().hasFailed || !this.isLoading()) && !this.pages().length;
  }

  /** The badges stand in for the boosters: the bar moves as soon as either have come. */
  protected isLoading() {
    const { isLoadingRewards, isLoadingCoupons, isLoadingBoosters, savingCards } = this.state();
    // An empty badge list ends the wait for boosters as well, since an empty array is truthy; only
    // undefined keeps it up.
    return isLoadingRewards || isLoadingCoupons || (isLoadingBoosters && !savingCards);
  }

  protected isAwaited(category?: CategoryTypes) {
    if (category !== ENHANCEMENT) return super.isAwaited(category);
    // Stricter than isLoading: the shared page is awaited until both its sources have come.
    return super.isAwaited(BOOSTERS) || !this.state().savingCards;
  }
}
