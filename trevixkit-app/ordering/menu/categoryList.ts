import type { MenuCategory, MenuCoupons, MenuRewards, ProductManager } from "platform-client";

/** What a tab of the menu stands for. */
export type CategoryEntry = MenuCategory | MenuCoupons | MenuRewards;

/** The menu's tabs in their order; none while no menu is held. */
export function categoryList(products: ProductManager): CategoryEntry[] {
  const { menus, coupon, reward } = products.getMenuResponse() ?? {};
  if (!menus?.[0]?.categoryIds) return [];
  const list: CategoryEntry[] = products.getCategoriesByMenuId(menus[0].id);
  if (coupon?.coupons?.length) list.splice(coupon.orderIndex ?? list.length, 0, coupon);
  if (reward?.rewards?.length) list.splice(reward.orderIndex ?? list.length, 0, reward);
  return list;
}

const nameOf = ({ id }: CategoryEntry) => String(id).trim().toLowerCase();

export const isCouponPage = (entry: CategoryEntry) => nameOf(entry) === "coupons" || "coupons" in entry;

export const isRewardPage = (entry: CategoryEntry) => nameOf(entry) === "rewards" || "rewards" in entry;
