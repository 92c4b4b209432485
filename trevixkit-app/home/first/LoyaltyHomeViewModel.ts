/*
 * Loads what the home shows and decides when the member's header and the popups may appear.
 * `refresh` starts the profile, the stores, the benefits and the consents together, and each
 * answer enters the state through its own handler, in whatever order they arrive. The first header
 * and the reminder therefore check what is already there instead of relying on that order. Popups
 * raised from here without a press first make sure that the popup place is free, apart from the
 * one for old users.
 */
import { Application, type ContentView, Managers } from "framework";
import {
  CategoryTypes,
  type NewsItem,
  type OrderTypes,
  type Reward,
  StorageConstants,
  type Store,
  type User,
} from "platform-client";
import { tagsOf, withTag } from "../../benefits/lists";
import type { NewsMembers } from "../../Common/Contexts/NewsContext";
import { NewsHelper } from "../../Common/Helpers/NewsHelper";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { type HomeState, HomeViewModel } from "../HomeViewModel";
import { canRegisterForPush, registerForPush } from "../pushRegistration";
import { mayInterrupt, remindOfAdvancedProfile } from "../reminders";
import { orderFromHome } from "../stores/orderFromHome";

export class LoyaltyHomeViewModel extends HomeViewModel<NewsMembers, HomeState> {
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);
  /** Once a visit: who confirms without a tag would be asked again at once. */
  private hasAskedForTag = false;
  /** The manager's own flag stays on after a failure, and the page would wait for good. */
  private isReadingConsents = false;
  /**
   * Set and cleared by the callback of `orderFromHome`. While it is on, `onPressOrderType` ignores
   * further presses, so a double tap starts one check.
   */
  private isCheckingStore = false;

  constructor(view: ContentView<NewsMembers, HomeState>) {
    super(view);
    this.begin({});
  }

  /**
   * `readConsents` runs as far as its first await within this call. With a consent manager, its
   * flag is thus already on when a profile arrives in a later turn.
   */
  refresh(isForced: boolean) {
    const ordering = this._orderingManager;
    this.readProfile(isForced);
    ordering.whenLoaded("stores", () => ordering.getStores(this.handleSuccessStores));
    this._loyaltyManager.getFreshData();
    this.readBenefits();
    this.readConsents();
  }

  protected readBenefits() {
    const loyalty = this._loyaltyManager;
    loyalty.whenLoaded("rewards", () => loyalty.getRewards(this.handleSuccessRewards));
    loyalty.whenLoaded("coupons", () => loyalty.getCoupons(this.handleSuccessCoupons));
    loyalty.whenLoaded("boosters", () => loyalty.getBoosters(this.handleSuccessBooster));
    loyalty.whenLoaded("news", () => loyalty.getNews(this.handleSuccessNews));
  }

  /**
   * Without a consent manager the flag stays off, and the first header does not wait. After the
   * await the flag falls before the mounted check, and a page that has gone shows neither popup
   * nor header.
   */
  private async readConsents() {
    const consents = this._gdprManager;
    if (!consents) return;
    this.isReadingConsents = true;
    await consents.getFreshOptins(!this.state().isConnected);
    this.isReadingConsents = false;
    if (!this.isMounted) return;
    if (consents.isOldUser()) consents.showOldUserPopup();
    this.handleSuccessOptins();
  }

  /** The first header waits for the consents: it would show a card that the member may have refused. */
  handleGetProfile(user: User) {
    // The wait holds only while no user is in the state. A later refresh reads the consents again,
    // but the member already shown does not go back to waiting.
    this.showUser(user, this.isReadingConsents && !this.state().user, () => this.checkAdvancedProfile());
    // For a member who already accepts, `undefined` means that a successful registration tells the
    // platform nothing. For one who does not, `true` is sent once the phone has registered.
    if (canRegisterForPush(user)) registerForPush(user, user.acceptPushNotifications ? undefined : true);
  }

  /**
   * If the consents come first, there is no user yet and nothing is released here. The flag is
   * already off by then, so `handleGetProfile` shows the header without a wait.
   */
  handleSuccessOptins() {
    // By way of the state: the profile may have come in this very turn.
    this.show({}, () => {
      if (this.state().user) this.show({ isLoadingUser: false }, () => this.checkAdvancedProfile());
    });
  }

  setIsLoyalty(isLoyalty: boolean) {
    this.show({ isLoyalty }, () => this.checkAdvancedProfile());
  }

  /**
   * Called after the profile, the consents and a change of loyalty, since any of them may come
   * last. Until all the conditions hold, a call ends here without touching the reminder's counter.
   */
  checkAdvancedProfile() {
    const { user, isLoadingUser, isLoyalty } = this.state();
    if (!user || isLoadingUser || !isLoyalty || this._gdprManager?.isLoadingOptins) return;
    remindOfAdvancedProfile(this, user);
  }

  /**
   * Runs again with the same rewards from the tag popup, and then reads the stored tag afresh.
   * With tags disabled, the storage is not read and `withTag` gets undefined.
   */
  handleSuccessRewards = async (rewards: Reward[]) => {
    const { SHOULD_ENABLE_TAG } = SettingConstants;
    const tag = SHOULD_ENABLE_TAG
      ? await this._storageManager.fetch<string>(StorageConstants.CURRENT_REWARD_TAG)
      : undefined;
    this.show({ rewards: withTag(rewards, tag) });
    if (SHOULD_ENABLE_TAG && !tag) await this.askForTag(rewards);
  };

  private async askForTag(rewards: Reward[]) {
    const tags = tagsOf(rewards);
    if (!SettingConstants.SHOULD_ENABLE_POPUP_REWARD_TAG || !tags.length) return;
    const isWanted = await this._storageManager.fetch(StorageConstants.CURRENT_IS_POPUP_REWARD_TAG_ENABLE);
    // Only a stored false counts as a refusal; a missing value still lets the popup through. The
    // popup place is checked after the await, as another popup may have opened meanwhile. The flag
    // below is set only when the popup is really shown, so a blocked attempt can be repeated with
    // the next rewards.
    if (isWanted === false || this.hasAskedForTag || !mayInterrupt(this)) return;
    this.hasAskedForTag = true;
    this.showPopUp(SettingConstants.getPopupRewardTag(tags, () => this.handleSuccessRewards(rewards)));
  }

  /**
   * A store needs click and collect as well as at least one order type. An empty `orderTypes` has
   * length 0 and drops out like a missing one.
   */
  handleSuccessStores = (stores: Store[]) =>
    this.show({
      stores: stores.filter((store) => store.isClickAndCollectEnabled && store.orderTypes?.length),
    });

  /**
   * The unread count is refreshed only once `init` has finished with the ids, while the list
   * itself is shown without waiting for that. News with a priority of 0 does not count as priority
   * news.
   */
  handleSuccessNews = (news: NewsItem[]) => {
    NewsHelper.init(news.map(({ id }) => id)).then(() => this.props().refreshUnreadedNews());
    NewsHelper.setNewsPriority(news.filter(({ priority }) => priority > 0));
    this.show({ news });
  };

  /**
   * Details open with the whole list the item belongs to. Whatever is neither a reward nor a
   * coupon is taken for a booster.
   */
  onPressItem(category: CategoryTypes, item: Reward) {
    const { rewards, coupons, boosters } = this.state();
    if (category === CategoryTypes.REWARDS) this.openDetails(category, rewards, item);
    else this.openDetails(category, category === CategoryTypes.COUPONS ? coupons : boosters, item);
  }

  onPressOrderType = (orderType: OrderTypes, store: Store) => {
    if (this.isCheckingStore) return;
    orderFromHome(this, store, orderType, (isWaiting) => {
      this.isCheckingStore = isWaiting;
    });
  };
}
