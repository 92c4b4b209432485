import { type BaseProduct, ProductTypes } from "platform-client";
import { menuTitle, optionName } from "../../ordering/menu/menuTitle";

export interface OrderOption {
  /** How far below its line it was chosen. */
  depth: number;
  quantity: number;
  name: string;
  /** For all its pieces. */
  cents: number;
}

/** Groups and the items chosen in them alternate. A group has no row of its own. */
function optionsBelow(node: BaseProduct, areItems: boolean, depth: number): OrderOption[] {
  return (node.productLink ?? []).flatMap((child) => {
    const below = optionsBelow(child, !areItems, depth + 1);
    const { title, price } = child;
    const quantity = child.quantity ?? 1;
    if (!areItems) return below;
    const name = optionName(menuTitle(title), node.posId);
    return [{ depth, quantity, name, cents: quantity * (price ?? 0) }, ...below];
  });
}

/**
 * What was chosen in a line of an order, and the price of one unit with it. Coupons and rewards hold their items
 * directly, unless the caller takes every line for a product.
 */
export function readLine(line: BaseProduct, isTakenForProduct = false) {
  const options = optionsBelow(line, !isTakenForProduct && line.type !== ProductTypes.DEFAULT, 0);
  return { options, cents: options.reduce((sum, { cents }) => sum + cents, line.price ?? 0) };
}
