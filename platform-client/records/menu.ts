import type { MenuAdditionalInfoValueTypeEnum, MenuTypeEnum, OrderSources, OrderTypes } from "../enums";

/** Categories, items, groups, coupons and rewards point to each other only by such references. */
export interface MenuEntityReference {
  id: string;
  type: MenuTypeEnum;
}

export const idsOfType = (entities: MenuEntityReference[] | undefined, wanted: MenuTypeEnum) =>
  (entities ?? []).filter(({ type }) => type === wanted).map(({ id }) => id);

interface Picture {
  image: string;
  thumbnail?: string;
}

/** Whose menu is asked for. Ids that are not above 0 count as none. */
export interface MenuRequest {
  storeId: number;
  orderSourceId: OrderSources;
  orderTypeId: OrderTypes;
  language: string;
  brandId?: number;
  deliveryProviderId?: number | null;
  orderDate?: Date;
}

/** The menu of one store. A title that begins with "@" is a translation key. */
export interface MenuResponse {
  menus: Menu[];
  categories: MenuCategory[];
  items: MenuItem[];
  /** Also the groups of ingredients. */
  modifierGroups: MenuModifierGroup[];
  upSellGroups: MenuSellGroup[];
  crossSellGroups: MenuSellGroup[];
  allergens: MenuInformation[];
  additionalInfo: MenuInformation[];
  /** Headings under which several modifier groups share one page. */
  entityGroups: MenuEntityGroup[];
  coupon?: MenuCoupons;
  reward?: MenuRewards;
}

export interface Menu {
  id: string;
  categoryIds: string[];
}

export interface MenuCategory {
  id: string;
  title: string;
  description?: string;
  picture?: Picture;
  entities: MenuEntityReference[];
  orderIndex?: number;
}

export interface MenuPriceInfo {
  price: number;
  /** The item's price when it is chosen inside one of these groups. */
  overrides?: { modifierGroupId: string; price: number }[];
}

export interface MenuItem {
  id: string;
  plu: string;
  title: string;
  subTitle?: string;
  description?: string;
  remark?: string;
  picture?: Picture;
  priceInfo?: MenuPriceInfo;
  entities: MenuEntityReference[];
  allergens: string[];
  additionalInfoValue: { id: string; value: string; additionalInfoType: MenuAdditionalInfoValueTypeEnum }[];
  nutritionalInfo: { name: string; value: string }[];
  /** The entities inside whose configuration this one is hidden. */
  visibilityOverride?: MenuEntityReference[];
  containsAlcohol?: boolean;
  /** Sold out. */
  outOfOrder?: boolean;
  orderIndex?: number;
}

export enum ModifierActionType {
  /** What an item is made of: told, never offered as a choice. */
  DEFAULT = 1,
  ADD = 2,
  REMOVE = 3,
}

export interface MenuModifierGroup {
  id: string;
  title: string;
  subTitle?: string;
  description?: string;
  remark?: string;
  action: ModifierActionType;
  minSelection: number;
  maxSelection: number;
  /** One item may be chosen more than once. */
  repeatable: boolean;
  entities: MenuEntityReference[];
  visibilityOverride?: MenuEntityReference[];
  entityGroupId?: string;
}

export interface MenuSellGroup {
  id: string;
  title?: string;
  description?: string;
  entities: MenuEntityReference[];
}

export interface MenuInformation {
  id: string;
  title: string;
  picture?: Picture;
}

export interface MenuEntityGroup {
  id: string;
  title: string;
}

export interface MenuCoupons {
  id: string;
  title: string;
  /** Its place among the categories. */
  orderIndex: number;
  picture?: Picture;
  coupons: MenuCoupon[];
}

export interface MenuCoupon {
  id: string;
  title: string;
  description?: string;
  remark?: string;
  picture?: Picture;
  priceInfo?: MenuPriceInfo;
  /** What the customer must choose to use the coupon, and what comes free with it. */
  requiredEntities: MenuEntityReference[];
  freeEntities: MenuEntityReference[];
  requiredEntityQuantity: number;
  freeEntityQuantity: number;
  requiredEntityRepeatable: boolean;
  freeEntityRepeatable: boolean;
}

export interface MenuRewards {
  id: string;
  title: string;
  orderIndex: number;
  picture?: Picture;
  rewards: MenuReward[];
}

export interface MenuReward {
  id: string;
  title: string;
  description?: string;
  picture?: Picture;
  priceInfo?: MenuPriceInfo;
  /** What it costs, in coins. */
  points: number;
  requiredEntities: MenuEntityReference[];
}
