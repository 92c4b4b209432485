import type { Entry, Menu } from "./menuCatalogue";
import type { ChosenLine } from "./orderingState";

/** Price of one piece without what is chosen below it. Inside a choice, a coupon or a reward it can be another. */
export function piecePrice(entry: Entry, inside = "") {
  if (entry.kind === "choice") return 0;
  return entry.kind === "product" ? (entry.pricesIn?.[inside] ?? entry.price) : entry.price;
}

/** The name under which the products below an entry may have a price of their own. */
export function insideOf({ kind, id }: Entry) {
  return { product: "", choice: id, coupon: `COUPON_${id}`, reward: `REWARD_${id}` }[kind];
}

export interface Piece {
  entry: Entry;
  line: ChosenLine;
  /** How often it is had in all. */
  count: number;
  /** Price of one. */
  price: number;
}

/** Everything that the lines bring, however deep it was chosen. */
export function piecesOf(menu: Menu, lines: ChosenLine[], times = 1, inside = ""): Piece[] {
  return lines.flatMap((line) => {
    const entry = menu.entries.get(line.posId);
    if (!entry) return [];
    // The quantity of a choice only counts what was chosen in it.
    const count = entry.kind === "choice" ? times : times * line.quantity;
    return [
      { entry, line, count, price: piecePrice(entry, inside) },
      ...piecesOf(menu, line.productLink, count, insideOf(entry)),
    ];
  });
}

/** What the lines cost together, in the menu's own unit. A discount never turns into money. */
export const totalPrice = (menu: Menu, lines: ChosenLine[]) =>
  Math.max(
    0,
    piecesOf(menu, lines).reduce((total, { count, price }) => total + count * price, 0),
  );
