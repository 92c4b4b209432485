import { ProductTypes } from "../enums";
import {
  type MenuCoupon,
  type MenuItem,
  type MenuModifierGroup,
  type MenuReward,
  ModifierActionType,
} from "../records/menu";
import type { BaseProduct } from "../records/ordering";

/** A line that the platform has not seen yet, for something of the menu. */
const newLine = (
  { id, title, description, picture }: Pick<MenuItem, "id" | "title" | "description" | "picture">,
  from: Partial<BaseProduct>,
): BaseProduct => ({
  id: 0,
  posId: id,
  quantity: 1,
  price: 0,
  type: ProductTypes.DEFAULT,
  title,
  description,
  image: picture?.image ?? "",
  thumbnail: "",
  productLink: [],
  ...from,
});

/** Makes basket lines of what the menu offers, and searches trees of such lines. */
export class BaseProductHelper {
  /** `linkedTo` ties a cross-sell line to the item it was offered for. */
  static changeMenuItemToBaseProduct(item: MenuItem | MenuCoupon, price: number, linkedTo?: string) {
    return newLine(item, { price, linkedTo, remark: item.remark });
  }

  static changeMenuCouponItemIntoToBaseProduct(coupon: MenuCoupon, price: number) {
    return newLine(coupon, { type: ProductTypes.COUPON, price, remark: coupon.remark });
  }

  static changeMenuRewardItemIntoToBaseProduct(reward: MenuReward, price: number) {
    return newLine(reward, { type: ProductTypes.REWARD, price });
  }

  /** The quantity counts what is chosen in the group. */
  static changeMenuModifierGroupToBaseProduct(group: MenuModifierGroup) {
    return newLine(group, { quantity: 0, remark: group.remark });
  }

  static changeMenuItemToProductLink(item: MenuItem, groups: MenuModifierGroup[], price: number) {
    return newLine(item, {
      price,
      remark: item.remark,
      thumbnail: item.picture?.thumbnail ?? "",
      productLink: groups.map((group) => newLine(group, { quantity: 0, remark: item.remark })),
    });
  }

  /** The first line of this entity, each line looked at before the lines below it. */
  static findRecursive(lines: BaseProduct[], posId: string | number): BaseProduct | undefined {
    for (const line of lines) {
      const found =
        String(line.posId) === String(posId)
          ? line
          : BaseProductHelper.findRecursive(line.productLink, posId);
      if (found) return found;
    }
  }

  /** The items of these lines. Groups lie between them, at the odd depths. */
  static getAllPosIdItem(lines: BaseProduct[], depth: number): string[] {
    return lines.flatMap(({ posId, productLink }) => [
      ...(depth % 2 === 0 ? [posId] : []),
      ...BaseProductHelper.getAllPosIdItem(productLink, depth + 1),
    ]);
  }

  static removeModifierGroupQuantityZero(line: BaseProduct) {
    line.productLink = line.productLink.filter(({ quantity }) => quantity !== 0);
    return line;
  }

  /** One side of a coupon, to be chosen from like any group. */
  static getCouponModifierGroup(id: string, coupon: MenuCoupon): MenuModifierGroup {
    const isFree = id === "FREE_PRODUCT";
    return {
      id,
      title: isFree ? "free" : "required",
      subTitle: "",
      description: "",
      action: ModifierActionType.DEFAULT,
      minSelection: 1,
      maxSelection: 1,
      repeatable: false,
      entities: isFree ? coupon.freeEntities : coupon.requiredEntities,
      visibilityOverride: [],
    };
  }
}
