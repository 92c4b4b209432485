/*
 * Turns the version settings into React elements, so that callers need not know which variant of a
 * view is in use. Each builder takes a version from `SettingConstants` or from its caller, chooses
 * between entries of `Views`, and returns an element or a list of element and name pairs. Nothing
 * is kept between calls: a setting changed later shows only in elements built after it. `Views` is
 * filled elsewhere, so its entries are read inside the methods and not while this module loads.
 */
import {
  type Basket,
  type CategoryTypes,
  type NewsItem,
  PointsHelpers,
  type Reward,
  type Store,
} from "platform-client";
import type { ComponentProps, ComponentType, ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { OpenedBenefit } from "../../benefits/details/OpenedBenefit";
import { PageBeforeRegisterType } from "../../onboarding/PageBeforeRegisterType";
import { NewsHelper } from "../Helpers/NewsHelper";
import type { ImageValue } from "../Pictures/ImageHelper";
import { ColorConstants } from "./ColorConstants";
import { SettingConstants } from "./SettingConstants";
import { TrevixKitVersionType } from "./TrevixKitVersionType";
import { Views } from "./Views";

const { VERSION_ONE, VERSION_TWO, VERSION_THREE } = TrevixKitVersionType;

/** A page, and its name in the module. */
type Page = [page: ReactElement, name: string];
type CoinsSize = "little" | "medium" | "big";

/**
 * The name doubles as the React key, so names within one list must differ. The view gets no props
 * here; a page that needs some has to build its pair by hand, as `getBenefitsList` does.
 */
const page = (View: ComponentType, name: string): Page => [<View key={name} />, name];

/** A version without a variant of its own gets the second one. */
const pick = <One, Two>(version: TrevixKitVersionType, one: One, two: Two) =>
  version === VERSION_ONE ? one : two;

/** Builds the pages and views that exist in several variants, each in the one that the host has chosen. */
export class VersionHelper {
  /**
   * Three settings act independently, while register and login share one and so always match. With
   * VERSION at V1, LOGIN_VERSION at V2 and VERSION_TRANSFER_CARD at V3, the list holds
   * `TransferCardsV2View`, `OnboardingCarouselView`, `RegisterViewV2` and `LoginViewV2`.
   */
  static getOnboardingList(): Page[] {
    const { VERSION, VERSION_TRANSFER_CARD, LOGIN_VERSION } = SettingConstants;
    return [
      page(
        pick(VERSION_TRANSFER_CARD, Views.TransferCardsView, Views.TransferCardsV2View),
        PageBeforeRegisterType.TRANSFERCARDS,
      ),
      page(pick(VERSION, Views.OnboardingCarouselView, Views.OnboardingCarouselViewV2), "home"),
      page(pick(LOGIN_VERSION, Views.RegisterView, Views.RegisterViewV2), "register"),
      page(pick(LOGIN_VERSION, Views.LoginView, Views.LoginViewV2), "login"),
    ];
  }

  static getHomeList(): Page[] {
    return [page(pick(SettingConstants.VERSION, Views.LoyaltyHomeView, Views.LoyaltyHomeViewV2), "home")];
  }

  /**
   * The details follow VERSION and the list follows BENEFITS_VERSION, so the two pages can come
   * from different variants. `Details` is handed over as a component, not as an element, which
   * leaves it to `OpenedBenefit` to render it with props of its own.
   */
  static getBenefitsList(): Page[] {
    const { VERSION, BENEFITS_VERSION } = SettingConstants;
    const Details = pick(VERSION, Views.BenefitDetailsView, Views.BenefitDetailsViewV2);
    return [
      [<OpenedBenefit key="details" Details={Details} />, "details"],
      page(pick(BENEFITS_VERSION, Views.BenefitsView, Views.BenefitsViewV2), "benefits"),
    ];
  }

  /**
   * Both pages hang on one setting, so validation and result cannot come from different variants.
   */
  static getPayments(): Page[] {
    const version = SettingConstants.PAYMENT_RESULT_VERSION;
    return [
      page(pick(version, Views.PaymentResultView, Views.PaymentResultViewV2), "result"),
      page(pick(version, Views.PaymentValidationView, Views.PaymentValidationV2View), "validation"),
    ];
  }

  /** Items enter one after the other. `notifyHeight` hears how high the title is, `heightDesc` is the highest. */
  static getItemForList<Item extends Reward>(
    version: TrevixKitVersionType,
    item: Item,
    index: number,
    onPress: (item: Item) => void,
    categoryItem: CategoryTypes,
    notifyHeight: (height: number) => void,
    heightDesc: number,
    extended = false,
    image?: ImageValue,
    usingPaddingLeft = true,
  ): ReactElement {
    // V3 has to be tested before `pick`, which knows two variants only and would answer V3 with
    // `BenefitListItemV2`.
    const ListItem =
      version === VERSION_THREE
        ? Views.BenefitListItemV3
        : pick(version, Views.BenefitListItem, Views.BenefitListItemV2);
    // The delay grows by 200 per item and starts at 200: index 0 gives 200, index 2 gives 600.
    // With `??`, an item whose `display` is missing counts as displayed, while an explicit false
    // stays false; likewise the thumbnail steps in only when no image is passed.
    return (
      <ListItem
        item={item}
        categoryItem={categoryItem}
        image={image ?? item.thumbnail}
        title={item.title}
        description={item.description}
        coins={item.points}
        isUnlock={item.isUnlocked}
        display={item.display ?? true}
        extended={extended}
        delay={200 * (index + 1)}
        usingPaddingLeft={usingPaddingLeft}
        reducePaddingVertical={false}
        notifyHeight={notifyHeight}
        heightDesc={heightDesc}
        onPressItem={() => onPress(item)}
      />
    );
  }

  /**
   * A category without an entry in the homepage's map falls back to the general LIST_VERSION.
   */
  static getItemListVersionHome(category: CategoryTypes) {
    const { LIST_VERSION, LIST_VERSION_PER_CATEGORY_TYPE_HOMEPAGE } = SettingConstants;
    return LIST_VERSION_PER_CATEGORY_TYPE_HOMEPAGE.get(category) ?? LIST_VERSION;
  }

  /**
   * Has a map separate from the homepage's, so one category can look different on the two pages;
   * the fallback is shared.
   */
  static getItemListVersionBenefits(category: CategoryTypes) {
    const { LIST_VERSION, LIST_VERSION_PER_CATEGORY_TYPE_BENEFITS_PAGE } = SettingConstants;
    return LIST_VERSION_PER_CATEGORY_TYPE_BENEFITS_PAGE.get(category) ?? LIST_VERSION;
  }

  /**
   * Here the first item has no delay: index 0 gives 0 and index 3 gives 600, whereas
   * `getItemForList` starts at 200. The read mark is worked out when the element is built, so the
   * list must be built again to show a change.
   */
  static getNewsForList(news: NewsItem, extended: boolean, index: number): ReactElement {
    const ListItem = pick(SettingConstants.NEWS_VERSION, Views.NewsListItem, Views.NewsListItemV2);
    return (
      <ListItem
        news={news}
        extended={extended}
        delay={200 * index}
        isReaded={!NewsHelper.isUnreaded(news.id)}
      />
    );
  }

  /**
   * True for V2 alone; V1 and V3 both give false.
   */
  static isNewsScrollable() {
    return SettingConstants.NEWS_VERSION === VERSION_TWO;
  }

  /** A host that wants no order cards gives them a version that they do not have. */
  static getBasketItem(
    basket: Basket,
    store: Store | undefined,
    orderAgain: (basket: Basket) => void,
  ): ReactElement | null {
    const version = SettingConstants.BASKET_ITEM_VERSION;
    // Must come before `pick`, which would turn any other value into the second card. V3 therefore
    // gives null too, and callers have to cope with an empty place.
    if (version !== VERSION_ONE && version !== VERSION_TWO) return null;
    const Card = pick(version, Views.BasketItem, Views.BasketItemV2);
    return <Card basket={basket} store={store} orderAgain={orderAgain} />;
  }

  /**
   * The variant is known only at run time, so the type asks the caller for the props of both
   * headers, and all of them are passed to whichever is chosen.
   */
  static getBenefitsHeader(
    properties: ComponentProps<typeof Views.BenefitsHeader> & ComponentProps<typeof Views.BenefitsHeaderV2>,
  ): ReactElement {
    const version = SettingConstants.BENEFITS_HEADER_VERSION;
    const Header = pick(version, Views.BenefitsHeader, Views.BenefitsHeaderV2);
    return <Header {...properties} />;
  }

  /**
   * Some arguments reach one variant only: `absolute` goes to V1, `background` and `style` to the
   * second. The caller's style comes last in the array, so an `alignSelf` in it wins over the
   * centring.
   */
  static getCoins(
    disableOnPress: boolean,
    type: CoinsSize,
    points: number | string,
    background = false,
    absolute = false,
    style?: StyleProp<ViewStyle>,
  ): ReactElement {
    if (SettingConstants.VERSION === VERSION_ONE) {
      return (
        <Views.CoinsView disableOnPress={disableOnPress} type={type} absolute={absolute} points={points} />
      );
    }
    return (
      <Views.CoinsViewV2
        isLoyalty
        disableOnPress={disableOnPress}
        type={type}
        background={background}
        points={points}
        style={[{ alignSelf: "center" }, style]}
      />
    );
  }

  /** The member's balance. */
  static getCoinsInHeaderDetailsView(isLoyalty: boolean): ReactElement {
    // Read once per call: the element keeps this number until the method is called again.
    // `isLoyalty` matters only to the second variant.
    const points = PointsHelpers.getPoints();
    return SettingConstants.BENEFITS_VERSION === VERSION_ONE ? (
      <Views.CoinsView type="little" points={points} absolute={false} />
    ) : (
      <Views.CoinsViewV2 isLoyalty={isLoyalty} type="medium" points={points} />
    );
  }

  /** The price of a benefit. */
  static getCoinsInDetailsView(points: number | string, type?: CoinsSize): ReactElement {
    // The size left out by the caller depends on the variant: "little" for V1, "medium" otherwise.
    // A given size holds for both.
    if (SettingConstants.BENEFITS_COINS_VERSION === VERSION_ONE) {
      return (
        <Views.CoinsView
          disableOnPress
          type={type ?? "little"}
          points={points}
          dontShowText={SettingConstants.USE_OLD_COINS_INDICATION_IN_DETAILS}
          absolute={false}
        />
      );
    }
    return (
      <Views.CoinsViewV2
        isLoyalty
        disableOnPress
        type={type ?? "medium"}
        points={points}
        textStyle={{ color: ColorConstants.COLOR_COINS_REVERT_TEXT }}
      />
    );
  }
}
