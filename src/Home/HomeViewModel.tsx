/*
 * Holds the state of the home and fills it from three sources: the visit kept in memory, the
 * storage of earlier visits, and the backends. Fresh data wins over stored data, whichever arrives
 * first. The news stays as received in a field, and updateFeed makes the cards from it again
 * whenever the news, the member's data or the language changes. Other lists are stored for other
 * pages, and their pictures are queued until the feed stands. Much of this runs side by side
 * without being awaited, so methods look at isMounted and read the state again after a wait.
 */
import { showAlert } from "device/alert";
import type { AppState } from "device/appState";
import { whenIdle } from "device/idle";
import { isOnline } from "device/network";
import type { PushHub } from "device/push";
import { Application, ContentViewModel, Managers } from "framework";
import { ErrorManagementHelper, ignore, ManagersConstants, type User } from "platform-client";
import { createRef } from "react";
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
} from "react-native";
import { HapticFeedbackHelper, ModulesConstants, Startup } from "trevixkit-app";
import { parkCode } from "../App/parkModules";
import { AppConstants } from "../Common/AppConstants";
import { AppStyleManager } from "../Common/AppStyleManager";
import { animatedLater } from "../Common/animatedLater";
import { ItemDetailsPopUp } from "../Common/Components/ItemDetailsPopUp";
import { endStart } from "../Common/Components/Later";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { keysOfMember, StorageKeys } from "../Common/StorageKeys";
import { closeSheet, showSheet } from "../Common/showSheet";
import {
  AnimalsService,
  AnimationsService,
  InspirationsService,
  InterestPointsService,
  ResortsService,
  RestaurantsService,
  ShopsService,
} from "../Services/content";
import { contentLanguage, localizedAddress, setTexts } from "../Services/contentLanguage";
import {
  type CardHolder,
  type GantnerProfile,
  type MemberBarcode,
  type MemberCard,
  MemberCardService,
  type MemberSubscription,
  passesToLink,
} from "../Services/MemberCardService";
import type { Animal, Inspiration, InterestPoint, Place, Resort } from "../Services/records";
import { fetchCheckouts } from "../Shop/payment/keptCheckouts";
import { takeEarlyNews } from "./earlyNews";
import { CardTypes, decorationOpacity, type FeedCard, fullName, prepareFeed, type Visitor } from "./feed";
import type { HomeView } from "./HomeView";
import type { HomeViewStyle } from "./HomeViewStyle";
import { LinkMyPassPopUp } from "./LinkMyPassPopUp";
import { keepVisit, lastVisit } from "./lastVisit";
import { preloadPictures } from "./preloadPictures";
import { showWebPage } from "./showWebsite";

export interface HomeState {
  inspirations: FeedCard[];
  restaurants: Place[];
  resorts: Resort[];
  /**
   * True while there is no news and some may still come. It brings up the placeholders and holds
   * back the foot and the loading of pictures in advance.
   */
  isLoading: boolean;
  showBottomImage: boolean;
  /**
   * One record that is changed in place, by updateFeed and handleGetSubscriptions, and not
   * replaced.
   */
  user: CardHolder;
}

interface ListService<Item> {
  /**
   * The promise may end without a call of onList: only that call means that a list has come. See
   * loadList.
   */
  get(onList: (list: Item[]) => void): Promise<void>;
}

/** Time for the pictures of the first cards. */
const AFTER_FIRST_CARDS = 2000;

/** What its texts take up on a small phone. */
const INVITATION_HEIGHT = 250;

/**
 * The park's home. Beside its own feed it loads the lists that the map, the places and the animals read from
 * the storage.
 */
export class HomeViewModel extends ContentViewModel<object, HomeState, HomeViewStyle> {
  readonly inspirationsService = new InspirationsService();
  readonly restaurantsService = new RestaurantsService();
  readonly resortsService = new ResortsService();
  readonly animalsService = new AnimalsService();
  readonly animationsService = new AnimationsService();
  readonly shopsService = new ShopsService();
  readonly interestPointsService = new InterestPointsService();

  readonly feed = createRef<ScrollView>();
  /** How far the visitor has scrolled the feed. */
  private offset = 0;
  /** Of the decoration behind the feed, which fades while the feed scrolls. */
  readonly bgOpacity = animatedLater(1);

  private readonly storage = Application.current.resolve(Managers.STORAGE_MANAGER);
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

  /**
   * The language that the texts in the state are in, which may lag behind the app's until
   * componentDidUpdate has run.
   */
  private language: ReturnType<typeof contentLanguage> = contentLanguage();
  private earlyNews = takeEarlyNews();
  /** As received: the feed is made from it again when the language or the member's data changes. */
  private news?: Inspiration[];
  private account?: User;
  /** Undefined until the gates have answered, or have failed to. */
  private gantnerProfile?: GantnerProfile | null;
  /** Whose home this is. */
  private session = this.auth.session;
  private picturesToLoad: string[] = [];
  /** Whose lists have come, or are on their way. The line may break before they do. */
  private readonly asked = new Set<object>();
  /**
   * One element for the whole life of this home, because closeSheet finds its sheet by identity. A
   * second LinkMyPassPopUp element made at unmount would match nothing, and the sheet would stay.
   */
  private readonly invitation = <LinkMyPassPopUp />;

  constructor(view: HomeView) {
    super(view);
    const visit = lastVisit(this.session, this.language);
    if (visit) {
      // These fields are needed beside the state, since the next updateFeed makes the cards from
      // them. The two flags are set anew: a visit that ended without network starts with its foot
      // again, and one without news starts as loading.
      ({ news: this.news, account: this.account, gantnerProfile: this.gantnerProfile } = visit);
      this.offset = visit.offset;
      this.initialState({ ...visit.state, isLoading: !visit.news, showBottomImage: true });
      return;
    }
    // Nothing needs to be read for a visitor without an account: the first drawing has the cards.
    if (!this.auth.token) this.news = this.earlyNews?.list;
    this.initialState({
      inspirations: this.news ? this.feedFor({ tickets: [] }) : [],
      restaurants: [],
      resorts: [],
      isLoading: !this.news,
      showBottomImage: true,
      user: { Name: "", pictureUrl: "", headOfFamily: false },
    });
  }

  async componentDidMount() {
    // Brings a returning visitor back to where the feed was left; on a first visit the offset is
    // 0.
    this.feed.current?.scrollTo({ y: this.offset, animated: false });
    Startup.followLaunchNotification();
    const token = await this.auth.getTokenFromDisk();
    if (token) this.deliverPaidOrders();
    else if (this.auth.isSignedOut) this.forgetMember();
    // Neither of these two is awaited: the network and the storage race, and showLastFeed gives
    // way to whatever has already come.
    this.loadContent();
    this.showLastFeed();
    if (token) await this.loadMember();
    const hub = Application.current.resolve(ManagersConstants.NOTIFICATION_MANAGER) as PushHub;
    hub.initManager([""]).catch(ignore);
  }

  componentWillUnmount() {
    endStart();
    // A link or a push changes the page under a sheet.
    closeSheet(this.invitation);
    // The session and language are those that these data belong to, not the ones of this moment.
    // The constructor hands the same pair to lastVisit when the home opens again.
    const { session, language, offset, news, account, gantnerProfile } = this;
    keepVisit({ session, language, offset, state: this.state(), news, account, gantnerProfile });
  }

  componentDidUpdate() {
    const language = contentLanguage();
    if (language === this.language) {
      this.lookForMemberCard();
      return;
    }
    // Set before setField, which leads back to this method: otherwise the languages would still
    // differ and the update would go round without end.
    this.language = language;
    const { restaurants, resorts } = this.state();
    // The spread makes new arrays whatever setTexts hands back, so that a comparison by identity
    // notices the changed texts.
    this.setField({ restaurants: [...setTexts(restaurants, true)], resorts: [...setTexts(resorts)] });
    this.updateFeed();
  }

  onBackground(state: AppState) {
    if (state !== "active") return;
    this.deliverPaidOrders();
    this.loadMissing();
  }

  /** Those paid in the browser while no page of the shop was waiting, or while the app was closed. */
  async deliverPaidOrders() {
    // Without a kept checkout the code behind parkCode is not loaded at all.
    if ((await fetchCheckouts()).length === 0) return;
    const { hostedPayments } = await parkCode.load();
    await hostedPayments.lookOnce();
  }

  handleGetInspirations(news: Inspiration[]) {
    // The field comes first, as updateFeed makes the cards from it and ends the loading only if it
    // is set.
    this.news = news;
    this.storage.store(StorageKeys.HOME_NEWS, news);
    return this.updateFeed();
  }

  handleGetRestaurants(restaurants: Place[]) {
    this.keep(StorageKeys.RESTOS, setTexts(restaurants, true));
    this.setField({ restaurants });
  }

  handleGetResorts(resorts: Resort[]) {
    this.storage.store(StorageKeys.HOME_RESORTS, resorts);
    this.setField({ resorts: setTexts(resorts) });
  }

  handleGetAnimals(animals: Animal[]) {
    // The category is added before the list is stored, so that those who read it from the storage
    // find it there.
    for (const animal of animals) animal.category = "animal";
    this.keep(StorageKeys.ANIMALS, setTexts(animals));
  }

  handleGetAnimations(shows: Place[]) {
    for (const show of shows) show.category = "animation";
    this.keep(StorageKeys.ANIMATIONS, setTexts(shows));
  }

  handleGetShops(shops: Place[]) {
    for (const shop of shops) shop.category = "shop";
    this.keep(StorageKeys.SHOPS, setTexts(shops));
  }

  handleGetInterstPoints(points: InterestPoint[]) {
    this.storage.store(StorageKeys.INTEREST_POINTS, points);
  }

  handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // Kept in a plain field, as the drawing does not depend on it; componentWillUnmount hands it
    // to keepVisit.
    this.offset = nativeEvent.contentOffset.y;
    this.bgOpacity().setValue(decorationOpacity(this.offset, nativeEvent.contentSize.height));
  }

  async handlePress(card: Inspiration) {
    HapticFeedbackHelper.hapticFeedback("soft");
    switch (card.TypeId) {
      case CardTypes.MEMBER_OFFER:
        if (await this.auth.getTokenFromDisk()) {
          this.navigateToModulePage(AppConstants.Shop, "main", true, "Member");
        } else this.navigateToModule(ModulesConstants.MODULE_ONBOARDING);
        break;
      case CardTypes.MAP:
        this.navigateToModule(AppConstants.Map);
        break;
      case CardTypes.RESTAURANTS:
        this.navigateToModulePage(AppConstants.Map, "list");
        break;
      default:
        this.openWebPage({ FR: card.Url, NL: card.UrlNL, EN: card.UrlEN });
    }
  }

  navigateToAnimations() {
    this.navigateToModulePage(AppConstants.Map, "main", true, "animation");
  }

  navigateToShops() {
    this.navigateToModulePage(AppConstants.Map, "main", true, "shops");
  }

  navigateToRestaurants() {
    this.navigateToModulePage(AppConstants.Map, "main", true, "restaurants");
  }

  navigateToRestaurant(restaurant: Place) {
    showSheet(<ItemDetailsPopUp element={restaurant} />);
  }

  navigateToResort({ Url }: Resort) {
    this.openWebPage({ FR: Url?.TextFR, NL: Url?.TextNL, EN: Url?.TextEN });
  }

  navigateToSettings() {
    this.navigate("settings");
  }

  navigateToMemberPass() {
    this.navigateToModulePage(AppConstants.Member, "memberPass");
  }

  navigateToPassList() {
    this.navigateToModule(AppConstants.Member);
  }

  /** Without a French address there is no page. */
  private openWebPage(addresses: Parameters<typeof localizedAddress>[0]) {
    // The French address decides: if it is missing nothing opens, even when there is a Dutch or an
    // English one.
    const url = addresses.FR && localizedAddress(addresses);
    if (url) showWebPage(url);
  }

  private async loadContent() {
    if (!(await isOnline())) {
      showAlert(this.translate("attention"), this.translate("checkInternet"));
      // Lost with the network: the next look asks anew.
      this.earlyNews = undefined;
      this.endWait();
      return;
    }
    this.loadNews();
    // The news goes first and the six lists wait for an idle moment, so that they do not compete
    // with the first cards.
    whenIdle(() => this.loadLists());
  }

  /** Says nothing while there is still no network: the visitor knows. */
  private async loadMissing() {
    if (!(await isOnline()) || !this.isMounted) return;
    // Read before setField sets the flag again. If it was still true, a request for the news is on
    // its way and no second one is sent; after endWait it is false, and the news is asked for
    // anew.
    const { isLoading } = this.state();
    this.setField({ isLoading: !this.news, showBottomImage: true });
    if (!this.news && !isLoading) this.loadNews();
    this.loadLists();
  }

  private endWait() {
    this.setField({ isLoading: false, showBottomImage: false });
  }

  /** Nothing of these shows on the first card. */
  private loadLists() {
    this.loadList(this.restaurantsService, (list) => this.handleGetRestaurants(list));
    this.loadList(this.resortsService, (list) => this.handleGetResorts(list));
    this.loadList(this.animalsService, (list) => this.handleGetAnimals(list));
    this.loadList(this.animationsService, (list) => this.handleGetAnimations(list));
    this.loadList(this.shopsService, (list) => this.handleGetShops(list));
    this.loadList(this.interestPointsService, (list) => this.handleGetInterstPoints(list));
  }

  private async loadList<Item>(service: ListService<Item>, take: (list: Item[]) => void) {
    if (this.asked.has(service)) return;
    // The service object itself is the key, which works because each is made once, as a field.
    // Marking it before the wait keeps a second look from asking twice; taking the mark away when
    // no list came lets loadMissing try that one again, while the lists that did come are left
    // alone.
    this.asked.add(service);
    let hasCome = false;
    await service.get((list) => {
      hasCome = true;
      take(list);
    });
    if (!hasCome) this.asked.delete(service);
  }

  private async loadNews() {
    const { earlyNews } = this;
    // Taken out before the wait, so that a later call does not use the same early answer but asks
    // the service.
    this.earlyNews = undefined;
    await earlyNews?.ended;
    const list = earlyNews?.list;
    // The constructor has already drawn this very list for a visitor without a token: it only
    // needs storing. A list that came later takes the full way through handleGetInspirations.
    if (list && list === this.news) this.storage.store(StorageKeys.HOME_NEWS, list);
    else if (list) this.handleGetInspirations(list);
    else {
      // When the early request has hung, no second one is tried here, and the visitor hears of it
      // sooner.
      if (!earlyNews?.hasHung) await this.inspirationsService.get((news) => this.handleGetInspirations(news));
      this.tellOfMissingNews();
    }
  }

  private async tellOfMissingNews() {
    // Stored news is no reason for an error message, since showLastFeed puts it into the feed.
    const news = this.news ?? (await this.storage.fetch(StorageKeys.HOME_NEWS));
    if (news || !this.isMounted) return;
    this.endWait();
    ErrorManagementHelper.getErrorWithKey("generic.error");
  }

  /** What was received last stands until the news of today arrives: in the park the network has holes. */
  private async showLastFeed() {
    const news = await this.storage.fetch<Inspiration[]>(StorageKeys.HOME_NEWS);
    const lastRestaurants = (await this.storage.fetch<Place[]>(StorageKeys.RESTOS)) ?? [];
    const lastResorts = (await this.storage.fetch<Resort[]>(StorageKeys.HOME_RESORTS)) ?? [];
    if (!this.isMounted) return;
    // Read after the storage has answered, because fresh lists may have come meanwhile. If 12
    // restaurants have arrived and 10 are stored, the 12 stay; only an empty list is filled from
    // the storage.
    const { restaurants, resorts } = this.state();
    this.setField({
      restaurants: restaurants.length > 0 ? restaurants : setTexts(lastRestaurants, true),
      resorts: resorts.length > 0 ? resorts : setTexts(lastResorts),
    });
    // The same rule for the news: what has arrived during the reading is not replaced by older
    // news.
    if (!news || this.news) return;
    this.news = news;
    await this.updateFeed();
  }

  private async updateFeed() {
    const card = await this.storage.fetch<MemberCard>(StorageKeys.USER);
    const tickets = (await this.storage.fetch<MemberBarcode[]>(StorageKeys.TICKETS)) ?? [];
    if (!this.isMounted) return;
    const { gantnerProfile } = this;
    const { user, isLoading } = this.state();
    const Name = fullName(gantnerProfile);
    // In place, since the passes to link are counted into this record meanwhile.
    if (Name) Object.assign(user, gantnerProfile, { Name });
    else Object.assign(user, { Name: card?.firstName ?? "", pictureUrl: card?.pictureUrl ?? "" });
    const visitor = { firstName: this.account?.firstName, card, tickets, profile: gantnerProfile };
    // This can end the loading but not start it: with news the flag becomes false, without news it
    // stays as it was. The pictures wait for the callback because loadPictures reads the flag from
    // the state, which must be set by then.
    this.setField({ inspirations: this.feedFor(visitor), user, isLoading: isLoading && !this.news }, () =>
      this.loadPictures(),
    );
  }

  private feedFor(visitor: Visitor) {
    return prepareFeed(this.news ?? [], this.language, AppStyleManager.current.BASIC_FONT_COLOR, visitor);
  }

  /** Other pages and popups link cards too. */
  private async lookForMemberCard() {
    const isShown = () => this.state().inspirations.some(({ TypeId }) => TypeId === CardTypes.MEMBER);
    if (isShown()) return;
    const card = await this.storage.fetch<MemberCard>(StorageKeys.USER);
    // Asked again after the wait, since another update may have brought the card into the feed
    // meanwhile.
    if (card && !isShown()) await this.updateFeed();
  }

  /** Nothing waits for it: the storage does one thing after the other. */
  private forgetMember() {
    this.auth.clearToken();
    // Read again after the token is gone, so that this visit is kept under the signed-out session
    // and not under the member's.
    this.session = this.auth.session;
    for (const key of keysOfMember) this.storage.store(key, null);
  }

  /** One request after the other. What fails leaves the data of an earlier visit. */
  private async loadMember() {
    this.account = this.profiles._user ?? this.account;
    // Not awaited: the profile is fetched beside the chain below, in which each request waits for
    // the one before. Without an answer the known account stays.
    this.profiles.getFreshProfile(undefined, ignore).then((account) => {
      this.account = account ?? this.account;
      this.updateFeed();
    });
    const service = new MemberCardService();
    await service.findSubscriptions((list) => this.handleGetSubscriptions(list ?? []), ignore);
    await service.getMyBarcodes((tickets) => this.storage.store(StorageKeys.TICKETS, tickets), ignore);
    this.updateFeed();
    await service.getGantnerProfile((profile) => {
      this.gantnerProfile = profile;
    }, ignore);
    // From here on undefined no longer means "still waiting": null tells prepareFeed that no
    // profile came. A profile from this or a kept visit is left as it is.
    this.gantnerProfile ??= null;
    this.updateFeed();
  }

  private async handleGetSubscriptions(subscriptions: MemberSubscription[]) {
    const [card] = subscriptions as MemberCard[];
    if (card?.endDateTime) card.ValidityDateAsString = DateFormatHelper.dateToString(card.endDateTime);
    // Storing is not awaited, yet updateFeed below reads the new card, because the storage works
    // through its tasks in order.
    this.storage.store(StorageKeys.USER, card);
    this.storage.store(StorageKeys.SUBSCRIPTIONS, subscriptions);
    const linked = (await this.storage.fetch<string[]>(StorageKeys.PASS_LINK_TO_ME)) ?? [];
    const toLink = passesToLink(subscriptions, linked).length;
    // Written straight into the record in the state, which draws nothing by itself; updateFeed
    // then hands the same record to setField.
    this.state().user.numberOfNotLinkedPasses = toLink;
    this.updateFeed();
    // A sheet that the visitor has opened meanwhile stays.
    const isBusy = !this.isMounted || Application.current.resolve(Managers.POPUP_MANAGER).isShowing;
    if (isBusy || toLink === 0) return;
    // The height in percent that the texts need. A window of 800 needs 31.25, so iOS takes 31.25
    // and Android its minimum of 35; a window of 568 needs about 44, which both take.
    const needed = (INVITATION_HEIGHT / Dimensions.get("window").height) * 100;
    showSheet(this.invitation, Math.max(Platform.OS === "ios" ? 28 : 35, needed));
  }

  /** Stores a list, and remembers the pictures that its pages will show. */
  private keep(key: string, places: (Place | Animal)[]) {
    this.storage.store(key, places);
    this.picturesToLoad.push(...places.flatMap((place) => [place.ListImageUrl, place.DetailImageUrl]));
    this.loadPictures();
  }

  /** Not before the first cards stand, or the pictures of these would wait behind them. */
  private loadPictures() {
    // Nothing is lost by leaving here: the addresses stay queued, and updateFeed calls again once
    // the feed is set.
    if (this.state().isLoading) return;
    // The queue is emptied when the timer fires, not when it is set. If two lists come half a
    // second apart, the first timer takes the pictures of both and the second finds an empty
    // queue, so none is handed over twice.
    setTimeout(() => preloadPictures(this.picturesToLoad.splice(0)), AFTER_FIRST_CARDS);
  }
}
