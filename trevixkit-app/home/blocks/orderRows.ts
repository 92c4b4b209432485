import { type BaseProduct, PriceCalculatorHelper } from "platform-client";
import { menuTitle, optionName } from "../../ordering/menu/menuTitle";

export interface OrderRow {
  label: string;
  price: string;
  opacity: number;
}

/** A browser drops ordinary spaces at the beginning of a line. */
const INDENT = "\u00A0\u00A0";

const { transformToLocalPrice } = PriceCalculatorHelper;

/** The beginning of an order, each row fainter than the one before. What has faded away is left out. */
export function orderRows(products: BaseProduct[], priceOfOptions: (lines: BaseProduct[]) => number) {
  return products
    .flatMap((product, place): OrderRow[] => {
      const opacity = 1 - 0.8 * place;
      const price = (product.price ?? 0) + priceOfOptions(product.productLink ?? []);
      const label = `${product.quantity ?? 1}x ${menuTitle(product.title)} `;
      return [
        { label, price: `€${transformToLocalPrice(price)}`, opacity },
        ...recursiveShow(product, 0, opacity - 0.4),
      ];
    })
    .filter(({ opacity }) => opacity > 0.01);
}

/** Groups and their options take turns, level by level. Only options have a row. */
function recursiveShow({ posId, productLink }: BaseProduct, level: number, above: number): OrderRow[] {
  return (productLink ?? []).flatMap((line, place) => {
    const opacity = above - 0.1 * (place + 1);
    const below = recursiveShow(line, level + 1, opacity);
    if (level % 2 === 0) return below;
    const name = optionName(menuTitle(line.title), posId);
    const label = `${INDENT.repeat(level)}${line.quantity > 1 ? `${line.quantity}x ` : ""}${name} `;
    const cents = line.quantity * line.price;
    return [{ label, price: cents ? `€ ${transformToLocalPrice(cents)}` : "", opacity }, ...below];
  });
}
