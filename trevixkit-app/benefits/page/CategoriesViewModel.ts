import type { Subscription } from "device/listeners";
import { Application, ContentViewModel } from "framework";
import { type Booster, CategoryTypes, type Coupon, ManagersConstants, type Reward } from "platform-client";
import { createRef } from "react";
import { Animated, Dimensions, type LayoutChangeEvent } from "react-native";
import type { StyleMembers } from "../../Common/Contexts/StyleContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Pager } from "../../Common/Widgets/Pager";
import { followBalance } from "../coins/followBalance";
import type { OpenedBenefitParameters } from "../details/OpenedBenefit";
import { evened, openBoosters } from "../lists";
import { followLoyaltyConsent, hasLoyaltyConsent } from "../loyaltyConsent";
import type { CategoryTabsProps } from "./CategoryTabs";
import { currentCategory, rangeOver, requestedCategory } from "./tabs";

const { REWARDS, COUPONS, BOOSTERS, VOUCHERS, NEWS, STORES } = CategoryTypes;

const DETAILS: { [Category in CategoryTypes]?: OpenedBenefitParameters["category"] } = {
  [REWARDS]: "rewards",
  [COUPONS]: "coupons",
  [BOOSTERS]: "boosters",
  [VOUCHERS]: "vouchers",
};

export type CategoriesProps = Pick<StyleMembers, "changeSafeAreaColor">;

export interface CategoriesState {
  /** The three lists are evened out. */
  rewards: Reward[];
  coupons: Coupon[];
  boosters: Booster[];
  isLoadingRewards: boolean;
  isLoadingCoupons: boolean;
  isLoadingBoosters: boolean;
  /** The rewards will not come: the page no longer waits for its first list. */
  hasFailed?: boolean;
  /** The pager's offset. */
  sliderTranslationX: Animated.Value;
  /** The current category. */
  page?: CategoryTypes;
  /** The tabs are wider than the window. */
  scrollEnable: boolean;
  isLoyalty: boolean;
}

/** What both benefits pages do: they keep tabs, bar and pager on one category while the lists arrive. */
export abstract class CategoriesViewModel<State extends CategoriesState> extends ContentViewModel<
  CategoriesProps,
  State
> {
  readonly whatScreensNotToShow = [NEWS, STORES];
  readonly filtered = SettingConstants.DISPLAY_BENEFITS_ORDER.filter(
    (category) => !this.whatScreensNotToShow.includes(category),
  );
  readonly pager = createRef<Pager>();
  /** These two are reported several times in one turn, so they are no state. */
  readonly heightDesc = new Map<CategoryTypes, number>();
  private readonly viewsWidth = new Map<number, number>();
  protected readonly loyaltyManager = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
  protected readonly subscriptions: (Subscription | undefined)[] = [];
  /** The order of the pages when the pager was last put in its place. */
  private placedAmong?: string;

  /** A category without a tab. */
  abstract isEmpty(category: CategoryTypes): boolean;

  /** The categories that have a page, those with a tab first and in their order. */
  abstract pages(): CategoryTypes[];

  componentDidMount() {
    const { loyaltyManager: lists } = this;
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
    this.subscriptions.push(
      lists.follow("rewards", () =>
        lists.getRewards(
          (list) => this.handleSuccessRewards(list),
          () => this.update({ hasFailed: true }),
        ),
      ),
      lists.follow("coupons", () => lists.getCoupons((list) => this.handleSuccessCoupons(list))),
      lists.follow("boosters", () => lists.getBoosters((list) => this.handleSuccessBooster(list))),
      followBalance(() => this.update({})),
      { remove: followLoyaltyConsent((isLoyalty) => this.update({ isLoyalty })) },
    );
  }

  componentDidUpdate() {
    const { page } = this.state();
    const current = currentCategory(page, this.tabs(), this.isAwaited(page));
    if (current !== page) {
      this.placedAmong = undefined;
      this.update({ page: current });
    } else if (this.placedAmong !== this.pages().join()) {
      this.placedAmong = this.pages().join();
      this.pager.current?.goTo(this.place(), false);
    }
  }

  componentWillUnmount() {
    for (const subscription of this.subscriptions) subscription?.remove();
  }

  handleSuccessRewards(rewards: Reward[]) {
    this.update({ rewards: evened(rewards), isLoadingRewards: false });
  }

  handleSuccessCoupons(coupons: Coupon[]) {
    this.update({ coupons: evened(coupons), isLoadingCoupons: false });
  }

  handleSuccessBooster(boosters: Booster[]) {
    this.update({ boosters: evened(openBoosters(boosters)), isLoadingBoosters: false });
  }

  getData(category: CategoryTypes): Reward[] {
    if (category === REWARDS) return this.state().rewards;
    if (category === COUPONS) return this.state().coupons;
    return category === BOOSTERS ? this.getBoosters() : [];
  }

  getBoosters() {
    return this.state().boosters;
  }

  /** A press on the invisible copy opens the item that it copies. The games of one voucher need their `place`. */
  onPressItem = (type: CategoryTypes, item: Reward, place?: number) => {
    const category = DETAILS[type];
    if (!category) return;
    const data = this.getData(type);
    const index = place ?? data.findIndex(({ id }) => id === item.id);
    this.navigate("details", true, { category, data, index } satisfies OpenedBenefitParameters);
  };

  updateHeigth(height: number, category: CategoryTypes) {
    this.heightDesc.set(category, Math.max(height, this.heightDesc.get(category) ?? 0));
  }

  /** What a section takes to line up the titles of its tiles. */
  heights(category: CategoryTypes) {
    return {
      notifyHeight: (height: number) => this.updateHeigth(height, category),
      heightDesc: this.heightDesc.get(category),
    };
  }

  tabs() {
    return this.filtered.filter((category) => !this.isEmpty(category));
  }

  /** Of the current category among the pages. */
  place() {
    return Math.max(0, this.pages().indexOf(this.state().page as CategoryTypes));
  }

  tabsProps(): CategoryTabsProps {
    const { page, scrollEnable } = this.state();
    return {
      filtered: this.filtered,
      page,
      scrollEnable,
      position: this.alongPages(this.getTranslationOutputRanges()),
      isEmpty: (category) => this.isEmpty(category),
      onCategoryPress: (index, category) => this.onCategoryPress(index, category),
      handleOnLayout: (index, event) => this.handleOnLayout(index, event),
    };
  }

  onCategoryPress(index: number, page: CategoryTypes, animated = true) {
    this.update({ page });
    this.pager.current?.goTo(index, animated);
  }

  /** A swipe has ended on the page at this place. One without a tab leaves the bold tab as it is. */
  handleChangePage = (place: number) => {
    const page = this.tabs()[place];
    if (page !== undefined) this.update({ page });
  };

  handleOnLayout(index: number, { nativeEvent }: LayoutChangeEvent) {
    this.viewsWidth.set(index, nativeEvent.layout.width);
    const width = [...this.viewsWidth.values()].reduce((sum, tab) => sum + tab);
    // Three thirds of the window, each rounded, may add up to a hair more.
    const scrollEnable = width > Dimensions.get("window").width + 1;
    if (scrollEnable !== this.state().scrollEnable) this.update({ scrollEnable });
  }

  getInputRanges() {
    return rangeOver(this.tabs(), (_, place) => place * Dimensions.get("window").width);
  }

  getTranslationOutputRanges() {
    return rangeOver(this.tabs(), (_, place) => place * SettingConstants.LENGTH_CATEGORY);
  }

  /** Follows the finger from one tab's value to the next, without a new drawing. 1 until all lists have come. */
  alongPages(outputRange: number[]) {
    if (this.isLoading()) return 1;
    return this.state().sliderTranslationX.interpolate({ inputRange: this.getInputRanges(), outputRange });
  }

  protected isLoading() {
    return [REWARDS, COUPONS, BOOSTERS].some((category) => this.isAwaited(category));
  }

  /** Its list has not come yet. */
  protected isAwaited(category?: CategoryTypes) {
    const { isLoadingRewards, isLoadingCoupons, isLoadingBoosters } = this.state();
    if (category === REWARDS) return isLoadingRewards;
    return category === COUPONS ? isLoadingCoupons : category === BOOSTERS && isLoadingBoosters;
  }

  protected firstState(isLoading: (category: CategoryTypes) => boolean): CategoriesState {
    return {
      rewards: [],
      coupons: [],
      boosters: [],
      isLoadingRewards: isLoading(REWARDS),
      isLoadingCoupons: isLoading(COUPONS),
      isLoadingBoosters: isLoading(BOOSTERS),
      sliderTranslationX: new Animated.Value(0),
      page: requestedCategory(this.filtered, this.parameters()),
      scrollEnable: false,
      isLoyalty: hasLoyaltyConsent(),
    };
  }

  /** An answer may come after the page was left. */
  protected update(fields: Partial<CategoriesState> | Partial<State>) {
    if (this.isMounted) this.setField(fields as Partial<State>);
  }
}
