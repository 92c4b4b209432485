/*
 * Adds vouchers and tags to what CategoriesViewModel does for rewards, coupons and boosters. Lists
 * arrive through subscriptions into the state, and the getters derive from it what the view draws.
 * The overrides of isLoading and isAwaited make the shared code wait for the vouchers as well.
 */
import { Application, Managers } from "framework";
import { CategoryTypes, StorageConstants, type Voucher } from "platform-client";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { evened, tagsOf, voucherEntries, withTag } from "../lists";
import type { Benefits } from "./BenefitsView";
import { type CategoriesState, CategoriesViewModel } from "./CategoriesViewModel";
import { showScanUUID } from "./couponScan";
import { rangeOver } from "./tabs";

const { REWARDS, COUPONS, BOOSTERS, VOUCHERS } = CategoryTypes;

export interface BenefitsState extends CategoriesState {
  vouchers: Voucher[];
  isLoadingVouchers: boolean;
  /** The tag chosen in each category. Only that of the rewards filters. */
  setTags: { [Category in CategoryTypes]?: string };
}

export class BenefitsViewModel extends CategoriesViewModel<BenefitsState> {
  private readonly storage = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(view: Benefits) {
    super(view);
    // Categories that are not displayed start as loaded, so the tab bar and the fades do not wait
    // for them. The base constructor has to run first, since it fills "filtered".
    const isListed = (category: CategoryTypes) => this.filtered.includes(category);
    this.initialState({
      ...this.firstState(isListed),
      vouchers: [],
      isLoadingVouchers: isListed(VOUCHERS),
      setTags: {},
    });
  }

  async componentDidMount() {
    super.componentDidMount();
    const { loyaltyManager: lists } = this;
    this.subscriptions.push(
      lists.follow("vouchers", () => lists.getVouchers((list) => this.handleSuccessVouchers(list))),
    );
    // Read after the subscriptions are made, so the lists do not wait for the storage.
    const tag = await this.storage.fetch<string>(StorageConstants.CURRENT_REWARD_TAG);
    if (tag) this.update({ setTags: { [REWARDS]: tag } });
  }

  handleSuccessVouchers(vouchers: Voucher[]) {
    this.update({ vouchers, isLoadingVouchers: false });
  }

  /**
   * Looks at the rewards before the tag filter, so a saved tag that matches nothing does not take
   * their tab away. Vouchers are excepted because the base getData() returns an empty list for
   * them.
   */
  isEmpty(category: CategoryTypes) {
    if (RenderConstants.SHOW_LOYALTY_IF_EMPTY || category === VOUCHERS) return false;
    return super.getData(category).length === 0;
  }

  /**
   * Empty categories go last, so a tab and its page share one index. With rewards, coupons,
   * vouchers and no coupons, the pages are rewards, vouchers, coupons.
   */
  pages() {
    return [...this.tabs(), ...this.filtered.filter((category) => this.isEmpty(category))];
  }

  getData(category: CategoryTypes) {
    if (category === VOUCHERS) return this.getVouchers();
    const list = super.getData(category);
    // The stored list is already even, but a filter can leave an odd number, so it is evened once
    // more.
    return category === REWARDS ? evened(withTag(list, this.getTag(REWARDS))) : list;
  }

  getVouchers() {
    return voucherEntries(this.state().vouchers);
  }

  getTags(category: CategoryTypes) {
    // Taken from the unfiltered list; otherwise choosing one tag would remove the others from the
    // switch.
    return tagsOf(super.getData(category));
  }

  getTag(category: CategoryTypes) {
    return this.state().setTags[category];
  }

  changeTag(category: CategoryTypes, tag?: string) {
    this.update({ setTags: { ...this.state().setTags, [category]: tag } });
    if (category === REWARDS) this.storage.store(StorageConstants.CURRENT_REWARD_TAG, tag ?? "");
  }

  /** 1 on this category's page, 0 on the others. */
  getCategoryScreen(category: CategoryTypes) {
    return rangeOver(this.tabs(), (tab) => (tab === category ? 1 : 0));
  }

  /** Not one of the four lists has come, and they still may. */
  isAllLoading() {
    // A failure leaves isLoadingRewards true, so the check below could hold the overlay up.
    if (this.state().hasFailed) return false;
    return [REWARDS, COUPONS, BOOSTERS, VOUCHERS].every((category) => this.isAwaited(category));
  }

  /**
   * The inner name is the imported function, not this property.
   */
  showScanUUID = () => showScanUUID(this);

  protected isLoading() {
    return super.isLoading() || this.isAwaited(VOUCHERS);
  }

  protected isAwaited(category?: CategoryTypes) {
    return category === VOUCHERS ? this.state().isLoadingVouchers : super.isAwaited(category);
  }
}
