/*
 * Answers questions about one menu response kept in `_menu`, which a subclass fills and empties.
 * Entries point at each other by id and type, so a typical answer takes the `entities` of one
 * entry, keeps the ids of one type with `idsOfType` and looks these up in the matching list.
 * Nothing is cached: the private getters read the current `_menu` at each question and turn an
 * absent menu or list into an empty one. A missing entry ends in one of two ways, and callers
 * depend on which: `findAll` leaves it out, `need` throws.
 */
import { Manager } from "framework";
import { type MenuAdditionalInfoValueTypeEnum, MenuTypeEnum } from "../enums";
import {
  idsOfType,
  type Menu,
  type MenuCategory,
  type MenuCoupon,
  type MenuEntityGroup,
  type MenuEntityReference,
  type MenuItem,
  type MenuModifierGroup,
  type MenuResponse,
  ModifierActionType,
} from "../records/menu";

/** Texts in the menu; some callers hold them as numbers. */
type Id = string | number;
type WithId = { id: string };
type WithEntities = { entities?: MenuEntityReference[] };

/**
 * Both ids are compared as text, so 12 finds "12". With duplicate ids the first in the list wins.
 */
const findById = <T extends WithId>(list: T[], id: Id) => list.find((one) => String(one.id) === String(id));

/** In the order of the ids. What the menu lacks is skipped. */
const findAll = <T extends WithId>(list: T[], ids: Id[]) => ids.flatMap((id) => findById(list, id) ?? []);

function need<T>(found: T | undefined, message: string): T {
  if (!found) throw new Error(message);
  return found;
}

/**
 * The single test that splits `modifierGroups` in two: `choices` is its exact opposite, so a group
 * is in one of the two lists and never in both.
 */
const isIngredients = ({ action }: MenuModifierGroup) => action === ModifierActionType.DEFAULT;

const warn = (error: unknown) => console.warn(`----- ${(error as Error).message} -----`);

/**
 * Answers what the ordering pages ask about a store's menu. What they cannot do without is an error when the
 * menu lacks it; several pages try an entry this way and leave it out.
 */
export class MenuReader extends Manager {
  protected _menu?: MenuResponse;

  private get menu(): Partial<MenuResponse> {
    return this._menu ?? {};
  }

  private get categories() {
    return this.menu.categories ?? [];
  }

  private get items() {
    return this.menu.items ?? [];
  }

  /** Groups to choose from. */
  private get choices() {
    return (this.menu.modifierGroups ?? []).filter((group) => !isIngredients(group));
  }

  /** Groups that tell what an item is made of. */
  private get ingredients() {
    return (this.menu.modifierGroups ?? []).filter(isIngredients);
  }

  getFirstMenu() {
    return need(this.menu.menus?.[0], "No Menu");
  }

  getMenu(id: Id) {
    return need(findById(this.menu.menus ?? [], id), `No Menu with the id ${id}`);
  }

  getCategoriesByMenuId(menuId: Id) {
    return this.getMenuCategories(this.getMenu(menuId).categoryIds);
  }

  getMenuCategories(ids: Id[]) {
    return findAll(this.categories, ids);
  }

  isACategory(id: Id) {
    return findById(this.categories, id) !== undefined;
  }

  itExistCategory(categoryId: Id, menu: Menu) {
    return menu.categoryIds.some((id) => String(id) === String(categoryId));
  }

  getCategoryById(id: Id) {
    return need(findById(this.categories, id), `No Category with the id ${id}`);
  }

  getFirstCategory() {
    return need(this.categories[0], "No Categories");
  }

  getFirstCategoryOfCurrentMenuMealTime(menu: Menu) {
    return this.getCategoryById(menu.categoryIds[0]);
  }

  /**
   * Finds the category that refers to the item directly, not one further up. When several do, the
   * first in the response wins.
   */
  getParentCategoryByMenuItemId(itemId: Id) {
    const holdsItem = ({ entities }: MenuCategory) =>
      idsOfType(entities, MenuTypeEnum.ITEM).some((id) => String(id) === String(itemId));
    return need(this.categories.find(holdsItem), "No Categories");
  }

  /** The categories inside this one, then its items. */
  getItemsByCategoryId(categoryId: Id): (MenuCategory | MenuItem)[] {
    const { categories, items } = this.entriesOf(categoryId);
    return [...categories, ...items];
  }

  /** Its items, then the categories inside it. */
  getAllCategoriesByCategoryId(categoryId: Id): (MenuCategory | MenuItem)[] {
    const { categories, items } = this.entriesOf(categoryId);
    return [...items, ...categories];
  }

  private entriesOf(categoryId: Id) {
    const category = this.getCategoryById(categoryId);
    const categories = this.getMenuCategories(idsOfType(category.entities, MenuTypeEnum.CATEGORY));
    return { categories, items: this.itemsOf(category) };
  }

  /** Cheapest first. Entries of the same whole euro keep their order. */
  getItemsByCategoryIdSortedByPrice(categoryId: Id) {
    // Prices are divided by 100 and cut, so 290 and 210 both become 2 and tie. An entry without
    // `priceInfo` counts as 0 and comes before anything from 100 up.
    const wholeEuros = (entry: MenuCategory | MenuItem) =>
      "priceInfo" in entry && entry.priceInfo ? Math.trunc(entry.priceInfo.price / 100) : 0;
    // `sort` changes the array in place. It works on the new array that `getItemsByCategoryId`
    // spreads together, so the menu's own lists keep their order.
    return this.getItemsByCategoryId(categoryId).sort((a, b) => wholeEuros(a) - wholeEuros(b));
  }

  /** Which item of a category opens first, when the category is one product in several sizes. */
  getIndexForTheDefaultCategorySelected(categoryId: Id) {
    const items = idsOfType(this.getCategoryById(categoryId).entities, MenuTypeEnum.ITEM);
    if (items.length === 0) throw new Error(`No FirstItem for the category id ${categoryId}`);
    // These are references, counted before anyone checks that the menu has the items: five give
    // index 2, three give 0.
    return items.length > 3 ? 2 : 0;
  }

  getFirstItemByCategoryId(categoryId: Id) {
    const index = this.getIndexForTheDefaultCategorySelected(categoryId);
    // The index belongs to the unfiltered references and must be used on the same list. For
    // `gone`, `beer`, `cola`, `tea`, `juice` it is 2, which gives `cola`; after dropping a missing
    // `gone` it would give `tea`.
    return this.getItem(idsOfType(this.getCategoryById(categoryId).entities, MenuTypeEnum.ITEM)[index]);
  }

  /**
   * Goes one level down only, so the answer may itself be a category. An item is preferred over a
   * nested category wherever each stands in `entities`, and a first item that the menu lacks
   * throws instead of giving way to the next.
   */
  getFirstSingleItemOfACategory(id: Id): MenuItem | MenuCategory {
    const category = this.tryCategory(id);
    if (!category) return this.getItem(id);
    const [firstItem] = idsOfType(category.entities, MenuTypeEnum.ITEM);
    const [firstCategory] = idsOfType(category.entities, MenuTypeEnum.CATEGORY);
    return firstItem === undefined ? this.getCategoryById(firstCategory) : this.getItem(firstItem);
  }

  /** The entry that stands for a category or an item on a card. Items that the menu lacks are passed over. */
  getItemOfACategoryByIndex(id: Id, index: number): MenuItem | MenuCategory {
    const category = this.tryCategory(id);
    if (!category) return this.getItem(id);
    const items = idsOfType(category.entities, MenuTypeEnum.ITEM);
    // Nested categories stand in only when no item is referred to at all. A category whose items
    // are all missing from the menu does not fall back to them.
    const entries = items.length > 0 ? items : idsOfType(category.entities, MenuTypeEnum.CATEGORY);
    // This also ends the retries below: with a missing `gone` as the only item, index 0 fails,
    // index 1 is past the end and the caller gets this error.
    if (index >= entries.length) throw new Error(" No valid item in this category");
    if (items.length === 0) return this.getCategoryById(entries[index]);
    try {
      return this.getItem(entries[index]);
    } catch (error) {
      warn(error);
      console.warn("----- Getting next item ... -----");
      return this.getItemOfACategoryByIndex(id, index + 1);
    }
  }

  /**
   * Turns the error into a warning and `undefined`, after which the callers look for an item with
   * that id. Passing an item's id therefore logs a warning in the normal course.
   */
  private tryCategory(id: Id) {
    try {
      return this.getCategoryById(id);
    } catch (error) {
      warn(error);
    }
  }

  isAItem(id: Id) {
    return findById(this.items, id) !== undefined;
  }

  getItem(id: Id) {
    return need(findById(this.items, id), `No Item with the id ${id}`);
  }

  getItems(ids: Id[]) {
    return findAll(this.items, ids);
  }

  /** Whether an entity is offered while this master is put together. */
  isVisible(entity: Pick<MenuItem, "visibilityOverride">, master: MenuEntityReference) {
    // Ids are compared strictly here, without turning them into text, and the type must match too:
    // an override for reward 5 does not hide the entity in category 5. Without a list the entity
    // is visible.
    return !entity.visibilityOverride?.some(({ id, type }) => id === master.id && type === master.type);
  }

  isAModifier(id: Id) {
    return findById(this.choices, id) !== undefined;
  }

  getModifierGroupById(id: Id) {
    return need(findById(this.choices, id), `No ModifierGroup with the id ${id}`);
  }

  getModifierGroups(ids: Id[]) {
    return findAll(this.choices, ids);
  }

  getIngredientsById(id: Id) {
    return need(findById(this.ingredients, id), `No IngredientGroup with the id ${id}`);
  }

  /**
   * Takes a mixed list of group ids and picks the first, in the order of the ids, that is an
   * ingredients group. None gives a warning and `undefined`, no error.
   */
  findIngredientsInModifierList(ids: Id[]): MenuModifierGroup | undefined {
    const [group] = findAll(this.ingredients, ids);
    if (!group) console.warn(`No IngredientGroup with the id ${ids}`);
    return group;
  }

  /** Ingredients count too. */
  itemHasModifiers(item: WithEntities) {
    return this.howManyModifiers(item) > 0;
  }

  /**
   * Counts references without looking them up, so the number can exceed what
   * `getModifiersGroupsOfItem` returns: one ingredients group and one choice count as 2, while
   * only the choice comes back.
   */
  howManyModifiers({ entities }: WithEntities) {
    return idsOfType(entities, MenuTypeEnum.MODIFIER_GROUP).length;
  }

  getModifiersGroupsOfItem({ entities }: WithEntities) {
    return this.getModifierGroups(idsOfType(entities, MenuTypeEnum.MODIFIER_GROUP));
  }

  getItemsByModifierGroupsId(groupId: Id) {
    return this.itemsOf(this.getModifierGroupById(groupId));
  }

  getItemsByIngredientsId(groupId: Id) {
    return this.itemsOf(this.getIngredientsById(groupId));
  }

  private itemsOf({ entities }: WithEntities) {
    return this.getItems(idsOfType(entities, MenuTypeEnum.ITEM));
  }

  getCoupon() {
    if (!this.menu.coupon) console.warn("No Coupon");
    return this.menu.coupon;
  }

  getCouponItems() {
    return this.getCoupon()?.coupons ?? [];
  }

  getMenuCouponItem(id: Id) {
    const { coupons } = need(this.menu.coupon, "No Coupon");
    return need(findById(coupons, id), "No MenuCouponItem");
  }

  isCouponItem(id: Id) {
    return findById(this.getCouponItems(), id) !== undefined;
  }

  getRequireItemsFromCoupon(id: Id) {
    return this.sideOf(this.getMenuCouponItem(id).requiredEntities);
  }

  getFirstRequireItemFromCoupon(id: Id): MenuModifierGroup | MenuItem | undefined {
    return this.getRequireItemsFromCoupon(id)[0];
  }

  getFreeItemsFromCoupon(id: Id) {
    return this.sideOf(this.getMenuCouponItem(id).freeEntities);
  }

  getFirstFreeItemFromCoupon(id: Id): MenuModifierGroup | MenuItem | undefined {
    return this.getFreeItemsFromCoupon(id)[0];
  }

  getMinimumQuantityRequireItems(id: Id) {
    return this.getMenuCouponItem(id).requiredEntityQuantity;
  }

  getMinimumQuantityFreeItems(id: Id) {
    return this.getMenuCouponItem(id).freeEntityQuantity;
  }

  isRequireItemRepeatable(id: Id) {
    return this.getMenuCouponItem(id).requiredEntityRepeatable;
  }

  isFreeItemRepeatable(id: Id) {
    return this.getMenuCouponItem(id).freeEntityRepeatable;
  }

  /**
   * Groups that are missing are skipped here, whereas `getRequireItemsFromCoupon` throws on them.
   */
  getModifiersGroupsOfCoupon({ requiredEntities }: MenuCoupon) {
    return this.getModifierGroups(idsOfType(requiredEntities, MenuTypeEnum.MODIFIER_GROUP));
  }

  getReward() {
    if (!this.menu.reward) console.warn("No Reward");
    return this.menu.reward;
  }

  getRewardItems() {
    return need(this.menu.reward, "No Reward").rewards;
  }

  getMenuRewardItem(id: Id) {
    return need(findById(this.getRewardItems(), id), "No MenuRewardItem");
  }

  /**
   * Reads through `getReward` and not `getRewardItems`, because the latter throws when the menu
   * has no reward, and then the answer here is false.
   */
  isRewardItem(id: Id) {
    return findById(this.getReward()?.rewards ?? [], id) !== undefined;
  }

  getRequireItemFromReward(id: Id) {
    return this.sideOf(this.getMenuRewardItem(id).requiredEntities);
  }

  /** What to choose from on one side of a coupon or a reward: groups, or items where it names no group. */
  private sideOf(entities: MenuEntityReference[]): (MenuModifierGroup | MenuItem)[] {
    const groups = idsOfType(entities, MenuTypeEnum.MODIFIER_GROUP);
    // One group is enough to leave the items out: the item `tea` plus the group `glass` gives
    // `glass` alone. An id that cannot be found throws, so a side is not returned incomplete.
    if (groups.length > 0) return groups.map((id) => this.getModifierGroupById(id));
    return idsOfType(entities, MenuTypeEnum.ITEM).map((id) => this.getItem(id));
  }

  itemHasUpsells({ entities }: WithEntities) {
    return idsOfType(entities, MenuTypeEnum.UP_SELL).length > 0;
  }

  getUpSellGroupById(id: Id) {
    return need(findById(this.menu.upSellGroups ?? [], id), `No Upsell with the id ${id}`);
  }

  getUpSellGroups(ids?: string[] | null) {
    return findAll(this.menu.upSellGroups ?? [], ids ?? []);
  }

  getItemsByUpsellGroupId(id: Id) {
    return this.itemsOf(this.getUpSellGroupById(id));
  }

  /**
   * Returns the group itself, not its id.
   */
  getCrossSellGroupId(id: Id) {
    return need(findById(this.menu.crossSellGroups ?? [], id), `No CrossSellGroup with the id ${id}`);
  }

  getItemsByCrossSellGroupId(id: Id) {
    return this.itemsOf(this.getCrossSellGroupId(id));
  }

  /** The heading of a page of groups. Groups without one have an empty heading. */
  getEntityGroup(id?: Id): Partial<MenuEntityGroup> & Pick<MenuEntityGroup, "title"> {
    if (!id) return { title: "" };
    return need(findById(this.menu.entityGroups ?? [], id), `No EntityGroup with the id ${id}`);
  }

  getAllergensByIds(ids: Id[]) {
    return findAll(this.menu.allergens ?? [], ids);
  }

  getAdditionalInfos(item: MenuItem, type: MenuAdditionalInfoValueTypeEnum) {
    return this.informationOf(item, type).map(({ entry: { id, title, picture } }) => ({
      id,
      title,
      image: picture?.image,
    }));
  }

  /** With the item's values. The title of such a record is its id. */
  getAdditionalInfosWitVhalue(item: MenuItem, type: MenuAdditionalInfoValueTypeEnum) {
    return this.informationOf(item, type).map(({ entry: { id, picture }, value }) => ({
      id,
      title: id,
      image: picture?.image,
      value,
    }));
  }

  private informationOf({ additionalInfoValue }: MenuItem, type: MenuAdditionalInfoValueTypeEnum) {
    const told = additionalInfoValue.filter(({ additionalInfoType }) => additionalInfoType === type);
    // Walking the menu's list and not the item's gives the menu's order, and one result at most
    // for an entry. Values whose id has no entry disappear.
    return (this.menu.additionalInfo ?? []).flatMap((entry) => {
      const match = told.find(({ id }) => id === entry.id);
      return match ? { entry, value: match.value } : [];
    });
  }

  /** An item may have another price inside a group. */
  getPriceOverride(item: Pick<MenuItem, "priceInfo">, group?: WithId) {
    return this.getPriceOverrideById(item, group?.id);
  }

  getPriceOverrideById({ priceInfo }: Pick<MenuItem, "priceInfo">, groupId?: Id) {
    // With `groupId` left out, an override that lacks `modifierGroupId` would match, as both
    // become the text "undefined"; the test of `groupId` below keeps that match from counting.
    const override = priceInfo?.overrides?.find(
      ({ modifierGroupId }) => String(modifierGroupId) === String(groupId),
    );
    // The test is on the override and not on its price, so an override of 0 makes the item free:
    // 100 becomes 0 inside that group. An unknown group leaves the normal price, and no price at
    // all gives 0.
    return (groupId && override ? override.price : priceInfo?.price) ?? 0;
  }
}
