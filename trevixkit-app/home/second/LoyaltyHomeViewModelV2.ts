/*
 * Loads what the second home shows and keeps it in the state. A refresh starts the readings for
 * consents, profile, orders, stores, benefits and banners side by side, and each handler writes
 * its own part when the answer comes. Reminders are the one place where two of them meet: they
 * need both the profile and the consents. The view calls back here for block colours, voucher
 * entries, opened items and the QR popup.
 */
import { readPosition } from "device/position";
import { Application, type ContentView, type Position } from "framework";
import {
  type Banner,
  BannerHelper,
  type Basket,
  CategoryTypes,
  EnvHelper,
  ManagersConstants,
  type MessageCampaign,
  type NewsItem,
  type Reward,
  type Store,
  type User,
  type Voucher,
} from "platform-client";
import { cardCodeOf } from "../../benefits/card/cardCode";
import { openBoosters, voucherEntries } from "../../benefits/lists";
import { askLoyaltyConsent } from "../../benefits/loyaltyConsent";
import { NewsHelper } from "../../Common/Helpers/NewsHelper";
import { UnreadItemsHelper } from "../../Common/Helpers/UnreadItemsHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { type HomeState, HomeViewModel } from "../HomeViewModel";
import { canRegisterForPush, registerForPush } from "../pushRegistration";
import { remindOfAdvancedProfile, remindOfTwoFactor } from "../reminders";
import { sortOrders } from "./homeOrders";

export interface HomeStateV2 extends HomeState {
  vouchers: Voucher[];
  /** The past orders. */
  baskets: Basket[];
  /** The current one. */
  basket?: Basket;
  userPosition?: Position;
  /** Of the header's picture. */
  url?: string;
  isLoadingBasket: boolean;
  /** The consents have not been read yet. */
  isLoadingLoyalty: boolean;
}

export class LoyaltyHomeViewModelV2 extends HomeViewModel<object, HomeStateV2> {
  private readonly _appManager = Application.current.resolve(ManagersConstants.APP_MANAGER);

  /**
   * The flags start as true just where something will clear them: the basket's in an app with
   * click and collect, the consents' if there is a consent manager. Otherwise the header would
   * wait for an answer that does not come. The super call must come first, as _gdprManager is read
   * from this.
   */
  constructor(view: ContentView<object, HomeStateV2>) {
    super(view);
    this.begin({
      vouchers: [],
      baskets: [],
      isLoadingBasket: EnvHelper.isClickCollect(),
      isLoadingLoyalty: this._gdprManager !== undefined,
    });
  }

  /**
   * The second handler swallows a failed reading, so userPosition stays unset and no unhandled
   * rejection is raised.
   */
  componentDidMount() {
    // Without a position the stores stand by name.
    readPosition().then(this.handleGeolocationTrue, () => {});
    super.componentDidMount();
  }

  /**
   * Nothing is awaited, so a slow part does not hold up the others and answers may come in any
   * order. Of these calls, isForced reaches the profile alone.
   */
  refresh(isForced: boolean) {
    const { _orderingManager: ordering, _appManager: app } = this;
    this.readConsents();
    this.readProfile(isForced);
    this.readOrders();
    ordering.whenLoaded("stores", () => ordering.getStores(this.handleSuccessStores));
    this.readBenefits();
    app.whenLoaded("banners", () => app.getBanner(this.handleSuccessBanners));
  }

  protected readBenefits() {
    const loyalty = this._loyaltyManager;
    loyalty.whenLoaded("rewards", () => loyalty.getRewards(this.handleSuccessRewards));
    loyalty.whenLoaded("coupons", () => loyalty.getCoupons(this.handleSuccessCoupons));
    loyalty.whenLoaded("vouchers", () => loyalty.getVouchers(this.handleSuccessVouchers));
    loyalty.whenLoaded("boosters", () => loyalty.getBoosters(this.handleSuccessBooster));
    loyalty.whenLoaded("news", () => loyalty.getNews(this.handleSuccessNews));
    loyalty.whenLoaded("messageCampaign", () =>
      loyalty.getMessageCampaigns(this.handleSuccessMessageCampaigns),
    );
  }

  /**
   * Without a consent manager there is nothing to wait for, and isLoadingLoyalty began as false.
   * The view may be gone after the await, hence the check before popups and state.
   */
  private async readConsents() {
    const consents = this._gdprManager;
    if (!consents) return;
    await consents.getFreshOptins(!this.state().isConnected);
    if (!this.isMounted) return;
    // One popup at most: an old user gets theirs even if there are new opt-ins as well.
    if (consents.isOldUser()) consents.showOldUserPopup();
    else if (consents.hasNewOptins()) consents.showNewOptinsPopup();
    // The callback runs once the state is applied, so remind finds the flag already cleared.
    this.show({ isLoadingLoyalty: false }, () => this.remind());
  }

  /** An app without orders shows none: it has no pages that their cards could lead to. */
  private async readOrders() {
    if (this.state().isConnected && EnvHelper.isClickCollect()) {
      const ordering = this._orderingManager;
      const basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
      basketManager.retrieveCurrentBasket();
      ordering.whenLoaded("baskets", () => ordering.getBaskets(this.handleSuccessBaskets));
      const basket = await basketManager.retrieveLastBasket();
      if (basket) this.show({ basket });
    }
    // Guests and apps without orders come here directly. For the others a last basket that was
    // found is already in the state, so the header does not show the stores first and the order
    // afterwards.
    this.show({ isLoadingBasket: false });
  }

  handleGetProfile(user: User) {
    this.showUser(user, false, () => this.remind());
    if (canRegisterForPush(user)) registerForPush(user, user.acceptPushNotifications);
  }

  /** When both the profile and the consents are known. Of two reminders that are due, the second waits. */
  private async remind() {
    // Called from the profile and from the consents: whichever comes first finds the other missing
    // and returns, and the later one goes on. Without a consent manager the profile alone is
    // enough.
    const { user, isLoyalty, isLoadingLoyalty } = this.state();
    if (!user || isLoadingLoyalty) return;
    // A member outside the loyalty programme skips the first reminder, so hasReminded is false and
    // the two-factor one gets its turn.
    const hasReminded = isLoyalty && (await remindOfAdvancedProfile(this, user));
    if (!hasReminded) await remindOfTwoFactor(this, user);
  }

  setIsLoyalty(isLoyalty: boolean) {
    this.show({ isLoyalty, isLoadingLoyalty: false });
  }

  handleGeolocationTrue = (userPosition: Position) => this.show({ userPosition });

  handleSuccessStores = (stores: Store[]) => this.show({ stores });

  handleSuccessRewards = (rewards: Reward[]) => this.show({ rewards });

  handleSuccessVouchers = (vouchers: Voucher[]) => this.show({ vouchers });

  /**
   * sortOrders parts the current order from the past ones, and the spread puts its result into the
   * state. It also ends the loading, in case this answer comes before the last basket.
   */
  handleSuccessBaskets = (baskets: Basket[]) => this.show({ ...sortOrders(baskets), isLoadingBasket: false });

  handleSuccessBanners = (banners: Banner[]) =>
    this.show({ url: BannerHelper.getBannerByScreen(banners, "home") });

  /**
   * An isPriority of 1 passes, 0 does not. The helper gets its list before show, so the render
   * that follows can count on it.
   */
  handleSuccessNews = (news: NewsItem[]) => {
    NewsHelper.setNewsPriority(news.filter(({ isPriority }) => isPriority > 0));
    this.show({ news });
  };

  handleSuccessMessageCampaigns = (campaigns: MessageCampaign[]) =>
    UnreadItemsHelper.init(
      campaigns.map(({ id }) => id),
      UnreadItemsHelper.INBOX_KEY,
    );

  /**
   * Serves both the block and onPressItem, so the details get the same entries that stood on the
   * page.
   */
  getVouchers() {
    return voucherEntries(this.state().vouchers);
  }

  getBgColorByCategory(category: CategoryTypes) {
    const isColoured = RenderConstants.HOME_CATEGORY_WITH_BG_COLOR.includes(category);
    return isColoured ? ColorConstants.HOME_CATEGORY_BG_COLOR : "transparent";
  }

  /**
   * The details get the whole list of the category along with the pressed item. Boosters are first
   * narrowed by openBoosters; a category outside the table goes with an empty list.
   */
  onPressItem(category: CategoryTypes, item: Reward) {
    const { rewards, coupons, boosters } = this.state();
    const lists: { [Category in CategoryTypes]?: Reward[] } = {
      [CategoryTypes.REWARDS]: rewards,
      [CategoryTypes.COUPONS]: coupons,
      [CategoryTypes.BOOSTERS]: openBoosters(boosters),
      [CategoryTypes.VOUCHERS]: this.getVouchers(),
    };
    this.openDetails(category, lists[category] ?? [], item);
  }

  /**
   * The order of the checks matters: a guest is sent to the login popup if the setting allows the
   * button for guests, a loyalty member sees the card's code, and whoever is left is asked for the
   * loyalty consent. An arrow function, because the view hands it on without its object.
   */
  showQRCodePopup = () => {
    const { user, isConnected, isLoyalty } = this.state();
    if (!isConnected && SettingConstants.SHOW_QR_IF_NOT_LOGGED_IN)
      this.showPopUp(SettingConstants.getPopupLogin());
    else if (isLoyalty) this.showPopUp(SettingConstants.getPopupQrCode(cardCodeOf(user)));
    else askLoyaltyConsent();
  };
}
