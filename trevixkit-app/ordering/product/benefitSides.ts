import {
  type BaseProduct,
  BaseProductHelper,
  ErrorManagementHelper,
  type MenuCoupon,
  type MenuItem,
  type MenuModifierGroup,
  type MenuReward,
  type ProductManager,
} from "platform-client";
import { CouponSelectionStore } from "./CouponSelectionStore";

/** What one side of a coupon or reward offers: groups to answer, or items to take one of. */
export type Side = (MenuModifierGroup | MenuItem)[];

export const isGroup = (choice: Side[number]): choice is MenuModifierGroup => "action" in choice;

export const isMadeOfGroups = (side: Side) => side.some(isGroup);

/** How many choices a coupon still wants on each side. Each one is a pass of the product page. */
export function missingChoices(products: ProductManager, coupon: MenuCoupon) {
  const required = products.getRequireItemsFromCoupon(coupon.id);
  const free = products.getFreeItemsFromCoupon(coupon.id);
  const wantedRequired = () => {
    if (required.length === 0) return 0;
    if (free.length > 0) return coupon.requiredEntityQuantity ?? 1;
    return isMadeOfGroups(required) ? 1 : coupon.requiredEntityQuantity || 1;
  };
  const wantedFree = free.length === 0 ? 0 : coupon.freeEntityQuantity || 1;
  return {
    required: Math.max(0, wantedRequired() - CouponSelectionStore.getRequireItemsLength()),
    free: Math.max(0, wantedFree - CouponSelectionStore.getFreeItemsLength()),
  };
}

/**
 * Where a side is made of groups, the line that was put together stands for the benefit itself. Only its groups
 * go into the basket's line: the platform would count a benefit inside itself twice.
 */
const contentOf = (benefitId: string, choices: BaseProduct[]) =>
  choices.flatMap((line) => (line.posId === benefitId ? line.productLink : [line]));

export const couponLine = (coupon: MenuCoupon, choices: BaseProduct[] = []): BaseProduct => ({
  ...BaseProductHelper.changeMenuCouponItemIntoToBaseProduct(coupon, coupon.priceInfo?.price ?? 0),
  productLink: contentOf(coupon.id, choices),
});

export const rewardLine = (reward: MenuReward, choices: BaseProduct[] = []): BaseProduct => ({
  ...BaseProductHelper.changeMenuRewardItemIntoToBaseProduct(reward, reward.priceInfo?.price ?? 0),
  productLink: contentOf(reward.id, choices),
});

export const tellRewardAdded = () =>
  ErrorManagementHelper.getErrorWithKey("ordering.add.reward.success", "#4BB543", "notificationSuccess");
