import type { MenuReader } from "./managers/MenuReader";
import type { BaseProduct } from "./records/ordering";

/** What lines cost and hold, while the customer still chooses and in the summary. */

type Group = { id: string };

const sum = (lines: BaseProduct[], amountOf: (line: BaseProduct) => number) =>
  lines.reduce((total, line) => total + amountOf(line), 0);

/**
 * By the prices of the menu. `group` is where the lines are chosen: items may cost something else there.
 * `countsOnce` leaves the quantities of these lines out. A list with something that the menu lacks costs what
 * its first line says.
 */
export function priceInMenu(
  menu: MenuReader,
  lines: BaseProduct[],
  group?: Group,
  countsOnce = false,
): number {
  const priceOf = ({ posId, quantity, productLink }: BaseProduct) => {
    const below = (inside?: Group) => priceInMenu(menu, productLink, inside);
    if (menu.isRewardItem(posId)) return below({ id: `REWARD_${posId}` });
    if (menu.isCouponItem(posId)) return below({ id: `COUPON_${posId}` });
    if (!menu.isAItem(posId)) return below(menu.getModifierGroupById(posId));
    const price = menu.getPriceOverride(menu.getItem(posId), group);
    if (productLink.length > 0) return price + below();
    return countsOnce ? price : price * quantity;
  };
  try {
    return sum(lines, priceOf);
  } catch {
    return lines[0]?.price ?? 0;
  }
}

/** By the lines' own prices. Groups lie at the even depths, and cost nothing themselves. */
export const priceOfLines = (lines: BaseProduct[], depth: number): number =>
  sum(
    lines,
    ({ quantity, price, productLink }) =>
      (depth % 2 === 0 ? 0 : quantity * price) + priceOfLines(productLink ?? [], depth + 1),
  );

/** What a line adds to the total, by its own prices. A discount takes something off; a group costs nothing itself. */
export function amountOfLine(menu: MenuReader, line: BaseProduct): number {
  const { posId, quantity, price, productLink } = line;
  const inside = sum(productLink, (inner) => amountOfLine(menu, inner));
  return menu.isAModifier(posId) ? inside : quantity * (price + inside);
}

export const countItems = (menu: MenuReader, lines: BaseProduct[]): number =>
  sum(lines, ({ posId, quantity, productLink }) => {
    if (!menu.isAItem(posId)) return countItems(menu, productLink);
    return quantity + (productLink.length > 1 ? countItems(menu, productLink) : 0);
  });
