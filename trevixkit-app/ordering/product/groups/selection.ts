import {
  type BaseProduct,
  BaseProductHelper,
  type MenuModifierGroup,
  ModifierActionType,
} from "platform-client";
import type { QuantityChange } from "../tiles/QuantitySelector";

/**
 * The rules of choosing in a modifier group. A group's line holds one line for each item chosen, and counts their
 * units; it is absent while nothing is chosen. No line is changed in place.
 */

export const isRemoval = ({ action }: MenuModifierGroup) => action === ModifierActionType.REMOVE;

export const takesExactlyOne = ({ minSelection, maxSelection }: MenuModifierGroup) =>
  minSelection === 1 && maxSelection === 1;

const isOf = (line: BaseProduct, id: string) => String(line.posId) === String(id);

export const innerLine = (line: BaseProduct | undefined, id: string) =>
  line?.productLink.find((inner) => isOf(inner, id));

export const hasEnough = (group: MenuModifierGroup, line?: BaseProduct) =>
  (line?.quantity ?? 0) >= (group.minSelection ?? 0);

export const isFull = (group: MenuModifierGroup, line?: BaseProduct) =>
  line !== undefined && line.quantity >= group.maxSelection;

function holding(group: MenuModifierGroup, line: BaseProduct | undefined, items: BaseProduct[]): BaseProduct {
  return {
    ...(line ?? BaseProductHelper.changeMenuModifierGroupToBaseProduct(group)),
    quantity: items.reduce((sum, { quantity }) => sum + quantity, 0),
    productLink: items,
  };
}

/** The group's line after a tap on an item. In a group of ingredients to leave out, a second tap takes it back. */
export function afterTap(group: MenuModifierGroup, line: BaseProduct | undefined, item: BaseProduct) {
  const items = line?.productLink ?? [];
  const chosen = innerLine(line, item.posId);
  const itemsAfter = () => {
    if (isRemoval(group)) return chosen ? items.filter((one) => one !== chosen) : [...items, item];
    if (chosen) return items;
    if (group.maxSelection === 1) return [item];
    return isFull(group, line) ? items : [...items, item];
  };
  return holding(group, line, itemsAfter());
}

/** The group's line after a press on minus or plus of a chosen item. */
export function afterCount(
  group: MenuModifierGroup,
  line: BaseProduct,
  itemId: string,
  kind: QuantityChange,
) {
  if (kind === "plus" && isFull(group, line)) return line;
  const step = kind === "plus" ? 1 : -1;
  const items = line.productLink
    .map((item) => (isOf(item, itemId) ? { ...item, quantity: item.quantity + step } : item))
    .filter(({ quantity }) => quantity > 0);
  return holding(group, line, items);
}

/** A product's line with this state of one of its groups: the group changed last stands last, an empty one nowhere. */
export function withGroupLine(product: BaseProduct, groupLine: BaseProduct): BaseProduct {
  const others = product.productLink.filter((line) => !isOf(line, groupLine.posId));
  return { ...product, productLink: groupLine.productLink.length > 0 ? [...others, groupLine] : others };
}

/** Only the first item chosen in a group is asked about its own groups. */
export function withNestedLine(line: BaseProduct, nested: BaseProduct): BaseProduct {
  const [first, ...others] = line.productLink;
  return { ...line, productLink: [withGroupLine(first, nested), ...others] };
}

export function offersQuantity(group: MenuModifierGroup, line?: BaseProduct) {
  if (isRemoval(group) || takesExactlyOne(group)) return false;
  return group.maxSelection >= 1 || (group.repeatable && (!line || line.quantity <= group.maxSelection));
}

export function isDimmed(group: MenuModifierGroup, line: BaseProduct | undefined, itemId: string) {
  const isChosen = innerLine(line, itemId) !== undefined;
  if (isRemoval(group)) return isChosen;
  if (group.maxSelection >= 1 || isChosen) return false;
  return !group.repeatable || isFull(group, line);
}
