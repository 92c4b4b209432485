import type { BaseProduct, MenuCategory, MenuCoupon, MenuItem, MenuReward } from "platform-client";

/** What the page "flow" is opened with. */
export interface FlowParameters {
  /** What was tapped. */
  menucategory?: MenuCategory | MenuItem | MenuCoupon | MenuReward;
  /** It is an item, not a category. */
  simpleItem?: boolean;
  couponItemId?: string;
  rewardItemId?: string;
  /** The basket's line to be changed; of a reward, the line inside it. */
  bp?: BaseProduct;
  isFromEdit?: boolean;
  /** "L_" and the plu of the product beside which this one was offered. */
  linkedTo?: string;
  isFromCrossSell?: boolean;
}
