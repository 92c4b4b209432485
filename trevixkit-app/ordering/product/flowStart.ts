import {
  type BaseProduct,
  BaseProductHelper,
  idsOfType,
  type MenuCoupon,
  type MenuItem,
  type MenuReward,
  MenuTypeEnum,
  type ProductManager,
  ProductTypes,
  UtilHelper,
} from "platform-client";
import type { CardItem } from "../menu/entries";
import { couponLine, isMadeOfGroups, missingChoices, rewardLine } from "./benefitSides";
import type { FlowParameters } from "./flowParameters";
import type { MasterEntity } from "./MasterEntity";

/** What the product page is about. It changes with each product chosen, and each pass of a coupon. */
export interface FlowSubject {
  /** Whose choices are offered. */
  category?: CardItem;
  /** What is being put together: an item, or the coupon or reward itself. */
  selectedItem?: CardItem;
  /** The item that the page began with, whose up-sells it offers. */
  initialItem?: MenuItem;
  /** The line of `selectedItem`, with all that is chosen for it. */
  productLink?: BaseProduct;
  /** Its place among the choices. */
  index: number;
  isSimple: boolean;
  hasSubCategories: boolean;
  /** This pass of a coupon chooses on its required side. */
  isRequiredFirst: boolean;
}

export const noSubject: FlowSubject = {
  category: undefined,
  selectedItem: undefined,
  initialItem: undefined,
  productLink: undefined,
  index: 0,
  isSimple: false,
  hasSubCategories: false,
  isRequiredFirst: false,
};

export function masterEntityOf({ rewardItemId, couponItemId, menucategory }: FlowParameters): MasterEntity {
  if (rewardItemId) return { id: rewardItemId, type: MenuTypeEnum.REWARD };
  if (couponItemId) return { id: couponItemId, type: MenuTypeEnum.COUPON };
  return { id: menucategory?.id ?? "", type: MenuTypeEnum.ITEM };
}

export const itemSubject = (item: MenuItem): FlowSubject => ({
  ...noSubject,
  category: item,
  selectedItem: item,
  initialItem: item,
  productLink: BaseProductHelper.changeMenuItemToBaseProduct(item, item.priceInfo?.price ?? 0),
  isSimple: true,
});

/** The coupon's next pass. Of an edited line it takes over what was chosen in the groups of that side. */
export function couponSubject(
  products: ProductManager,
  coupon: MenuCoupon,
  edited?: BaseProduct,
): FlowSubject {
  const isRequiredFirst = missingChoices(products, coupon).required > 0;
  const side = isRequiredFirst ? coupon.requiredEntities : coupon.freeEntities;
  const groups = idsOfType(side, MenuTypeEnum.MODIFIER_GROUP);
  const kept = edited?.productLink.filter(({ posId }) => groups.includes(posId));
  return {
    ...noSubject,
    category: edited ? products.getCoupon() : coupon,
    selectedItem: coupon,
    productLink: { ...couponLine(coupon, kept), type: ProductTypes.DEFAULT },
    isRequiredFirst,
  };
}

function rewardSubject(products: ProductManager, reward: MenuReward, edited?: BaseProduct): FlowSubject {
  const subject = { ...noSubject, category: edited ? products.getReward() : reward };
  if (isMadeOfGroups(products.getRequireItemFromReward(reward.id))) {
    const productLink = { ...rewardLine(reward, edited && [edited]), type: ProductTypes.DEFAULT };
    return { ...subject, selectedItem: reward, productLink };
  }
  return edited ? { ...subject, selectedItem: products.getItem(edited.posId), productLink: edited } : subject;
}

/** Throws where the parameters name nothing, or something that the menu lacks. */
export function firstSubject(products: ProductManager, parameters: FlowParameters): FlowSubject {
  const { menucategory, simpleItem, couponItemId, rewardItemId, bp } = parameters;
  // A copy: an edit that is given up must leave the basket as it was.
  const edited = bp && { ...UtilHelper.clone(bp), quantity: 1 };
  if (rewardItemId) return rewardSubject(products, products.getMenuRewardItem(rewardItemId), edited);
  if (couponItemId) return couponSubject(products, products.getMenuCouponItem(couponItemId), edited);
  if (edited) return { ...itemSubject(products.getItem(edited.posId)), productLink: edited };
  if (!menucategory) throw new Error("No product");
  if (simpleItem) return itemSubject(products.getItem(menucategory.id));

  const category = products.getCategoryById(menucategory.id);
  const countOf = (type: MenuTypeEnum) => idsOfType(category.entities, type).length;
  if (countOf(MenuTypeEnum.CATEGORY) > 0 || countOf(MenuTypeEnum.ITEM) > 1) {
    return { ...noSubject, category, hasSubCategories: true };
  }
  return {
    ...itemSubject(products.getFirstItemByCategoryId(category.id)),
    category,
    index: products.getIndexForTheDefaultCategorySelected(category.id),
    isSimple: false,
  };
}

/** The item and its other sizes, the cheapest first unless `isInverted`. */
export function upSellsOf(products: ProductManager, item: MenuItem, isInverted: boolean) {
  const group = products.getUpSellGroups(idsOfType(item.entities, MenuTypeEnum.UP_SELL)).at(-1);
  const others = products
    .getItems(idsOfType(group?.entities, MenuTypeEnum.ITEM))
    .filter(({ id }) => id !== item.id);
  const priceOf = ({ priceInfo }: MenuItem) => (priceInfo?.price ?? 0) * (isInverted ? -1 : 1);
  return [item, ...others].sort((a, b) => priceOf(a) - priceOf(b));
}
