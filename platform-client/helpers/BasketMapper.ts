/*
 * Walks the tree of basket lines depth first and joins what each line gives into one text, with
 * the basket's own remark last. Lines that the product manager does not count as items write
 * nothing themselves, but the items below them are kept.
 */
import { Application } from "framework";
import { ManagersConstants } from "../ManagersConstants";
import type { BaseProduct, Basket } from "../records/ordering";
import { PriceCalculatorHelper } from "./PriceCalculatorHelper";

/** Writes a basket as plain text, one line for each item of the menu. */
export class BasketMapper {
  static toString(basket: Basket) {
    const items = basket.products.map((line) => BasketMapper.toStringRecursive(line, 0)).join("");
    return basket.remark ? `${items} \n\t Note : ${basket.remark}` : items;
  }

  static toStringRecursive(
    { posId, quantity, title, price, remark, productLink }: BaseProduct,
    depth: number,
  ): string {
    const isItem = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER).isAItem(posId);
    // A group hands its own depth on, so an item chosen in a group of a top-level item gets one
    // tab, not two.
    const below = productLink
      .map((line) => BasketMapper.toStringRecursive(line, isItem ? depth + 1 : depth))
      .join("");
    if (!isItem) return below;
    const amount = PriceCalculatorHelper.transformToLocalPrice(price).replace(".", ",");
    const note = remark ? `\t Note : ${remark}\n` : "";
    return `${"\t".repeat(depth)}${quantity}x ${title} ||${amount}€\n${note}${below}`;
  }
}
