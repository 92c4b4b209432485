/*
 * Loads the shop's catalogue and holds what its first page shows. Mounting checks the sign-in,
 * then the stores, then the menu, and a failed step leads to a notice in place of the catalogue.
 * Selecting a category puts its contents into the state as cards. Opening a card stores the
 * selected category before navigating, so that a page built later can start from it. The articles
 * stay with the basket manager, and the state has only their count.
 */
import { Application, ContentViewModel, Managers } from "framework";
import {
  ignore,
  ManagersConstants,
  type MenuCategory,
  type MenuItem,
  type Store,
  StoreOperation,
} from "platform-client";
import { createRef } from "react";
import type { ScrollView } from "react-native";
import { AppConstants } from "../../Common/AppConstants";
import { StorageKeys } from "../../Common/StorageKeys";
import { countArticles, loadMenu, reopenBasket, sellFrom } from "../ticketStore";
import type { ShopView } from "./ShopView";

/** Mostly a sub-category. */
export type ShopCard = MenuCategory | MenuItem;

/**
 * At most one of isLoading, isExplore and isCCDisable is true at a time. With all three false the
 * page shows the catalogue.
 */
export interface ShopState {
  categories: MenuCategory[];
  selectedCategory: Partial<MenuCategory>;
  subCategories: ShopCard[];
  numberOfArticlesInBasket: number;
  isLoading: boolean;
  /** Nobody is signed in. */
  isExplore: boolean;
  /** The shop cannot sell. */
  isCCDisable: boolean;
  selectedProduct?: ShopCard;
  showProductPopUp: boolean;
}

/** The place of the memberships among the categories. */
const MEMBERSHIPS = 2;

export class ShopViewModel extends ContentViewModel<object, ShopState> {
  readonly cardList = createRef<ScrollView>();

  private readonly _showMembers = this.parameters() === "Member";
  private _storeId = 0;
  private readonly storage = Application.current.resolve(Managers.STORAGE_MANAGER);
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly products = Application.current.resolve(AppConstants.PRODUCT_MANAGER);

  constructor(view: ShopView) {
    super(view);
    this.initialState({
      categories: [],
      selectedCategory: {},
      subCategories: [],
      numberOfArticlesInBasket: 0,
      isLoading: true,
      isExplore: false,
      isCCDisable: false,
      showProductPopUp: false,
    });
  }

  async componentDidMount() {
    if (!(await this.auth.getTokenFromDisk())) return this.setField({ isLoading: false, isExplore: true });
    const stores = await new StoreOperation().GetsAnonymous({ language: "fr-BE" }, ignore);
    // The basket may be a restaurant's by now.
    if (!this.isMounted) return;
    // An answer that is no array counts as a shop that cannot sell, and so does an empty list, for
    // which some() gives false.
    if (!Array.isArray(stores) || !stores.some((store) => store.isClickAndCollectEnabled)) {
      return this.setField({ isLoading: false, isCCDisable: true });
    }
    try {
      await this.showCatalogue(stores[0]);
    } catch {
      // Asked again, because the session may have ended during the loading. With a token the page
      // says that the shop cannot sell, without one it invites the visitor to sign in.
      const isSignedIn = Boolean(await this.auth.getTokenFromDisk());
      this.setField({ isLoading: false, isCCDisable: isSignedIn, isExplore: !isSignedIn });
    }
  }

  /** The member popup asks for the memberships this way when the page is shown already, and is not built anew. */
  async componentDidUpdate() {
    if (!(await this.storage.fetch<boolean>(StorageKeys.NAVIGATE_MEMBER))) return;
    // Cleared before the selection, which sets state and so causes another update: that one would
    // otherwise find the request again.
    this.storage.store(StorageKeys.NAVIGATE_MEMBER, null);
    this.selectCategory(this.state().categories[MEMBERSHIPS]);
  }

  selectCategory(category?: MenuCategory) {
    // A menu with two categories has nothing at the memberships' place, index 2. The selection
    // then stays as it was.
    if (!category) return;
    // Otherwise the new cards would appear at the old scroll position. The list does not exist yet
    // when the first category is selected, hence the optional call.
    this.cardList.current?.scrollTo({ y: 0, animated: false });
    const subCategories = this.products.getAllCategoriesByCategoryId(category.id);
    this.setField({ selectedCategory: category, subCategories });
  }

  seeOptions(card: ShopCard) {
    this.storage.store(StorageKeys.CATEGORY_SELECTED, this.state().selectedCategory);
    this.navigate("products", true, card);
  }

  showInfoPopUp(card: ShopCard) {
    this.setField({ showProductPopUp: true, selectedProduct: card });
  }

  closePopUpInfos() {
    this.setField({ selectedProduct: undefined });
  }

  navigateToBasket() {
    if (this.state().numberOfArticlesInBasket !== 0) this.navigate("basket");
  }

  navigateToLogin() {
    this.navigateToModulePage(AppConstants.Member, "mainLogin");
  }

  /** Throws when there is nothing to show. */
  private async showCatalogue(store: Store) {
    sellFrom(store);
    this._storeId = store.id;
    await loadMenu(this._storeId, new Date());
    // Not waited for, so the catalogue can appear before the basket is back. The count is then set
    // a second time.
    reopenBasket().then(() => this.isMounted && this.updateQuantityInBasket());
    const categories = this.products.getCategoriesByMenuId(this.products.getFirstMenu().id);
    if (categories.length === 0) throw new Error("The menu has no categories.");
    const stored = await this.storage.fetch<MenuCategory>(StorageKeys.CATEGORY_SELECTED);
    // Stands before the stored category is cleared, so a page that was left meanwhile does not use
    // it up.
    if (!this.isMounted) return;
    if (stored) this.storage.store(StorageKeys.CATEGORY_SELECTED, null);
    const asked = this._showMembers ? categories[MEMBERSHIPS] : undefined;
    // The stored category wins, then the memberships if asked for, then the first. A stored id 12
    // that the menu no longer has matches nothing and falls through to the next choice.
    this.selectCategory(categories.find(({ id }) => id === stored?.id) ?? asked ?? categories[0]);
    // Comes after the selection, so the tabs do not appear before one of them is selected.
    this.setField({ categories, isLoading: false });
    this.updateQuantityInBasket();
  }

  private updateQuantityInBasket() {
    this.setField({ numberOfArticlesInBasket: countArticles(this.baskets.getBasket()) });
  }
}
