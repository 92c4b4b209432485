/*
 * Decides whether an order can be served: first whether the store takes it now, then whether every
 * choice in its lines has been made. The lines form a tree, which isComplete walks from the top
 * while it gathers the ids passed on the way down. hasItsChoices judges one line at a time by the
 * kind of its menu entry.
 */
import { ClosingTypes } from "../../../platform-client/enums";
import type { Account } from "../world";
import type { Entry, Menu, Selection } from "./menuCatalogue";
import { refuseOrder } from "./orderingBaskets";
import { piecesOf } from "./orderingPrices";
import type { ChosenLine, Order } from "./orderingState";
import { visitDayOf } from "./orderingStock";
import { closingType, findStore, isTicketShop, menuOf } from "./orderingStores";

/** Refuses an order that cannot be served as it is. The ticket shop sells at any hour. */
export function checkOrder(account: Account, order: Order, now = new Date()) {
  // Only OPEN passes, so a store in its last half hour is refused as well.
  const store = findStore(order.storeId);
  if (isTicketShop(store.id)) {
    if (!visitDayOf(order)) refuseOrder(account, "VisitDayMissing");
  } else if (closingType(store, order.orderType, now) !== ClosingTypes.OPEN) {
    refuseOrder(account, "StoreTakesNoOrders");
  }
  const menu = menuOf(store);
  // An order without lines passes, because there is nothing incomplete in it.
  if (!order.lines.every((line) => isComplete(menu, line, []))) refuseOrder(account, "ChoiceMissing");
}

/**
 * Adds up quantities, not lines: one line of 2 counts as much as two lines of 1.
 */
const count = (lines: ChosenLine[]) => lines.reduce((sum, { quantity }) => sum + quantity, 0);

function isComplete(menu: Menu, line: ChosenLine, above: string[]): boolean {
  const entry = menu.entries.get(line.posId);
  // The path includes the line itself, so a choice can be hidden by its direct parent or by
  // anything higher up.
  const path = [...above, line.posId];
  // Of several products in one choice, the app asks about the first alone.
  const below = entry?.kind === "choice" ? line.productLink.slice(0, 1) : line.productLink;
  // An id that the menu does not know is not judged, but the lines below it still are.
  return (
    (!entry || hasItsChoices(menu, entry, line, path)) && below.every((one) => isComplete(menu, one, path))
  );
}

function hasItsChoices(menu: Menu, entry: Entry, line: ChosenLine, path: string[]) {
  // Ids that are no choice, and choices hidden under an entry on the path, count as made. A choice
  // with no line counts 0, which is enough only if its min is 0.
  const isMade = (among: ChosenLine[]) => (id: string) => {
    const choice = menu.entries.get(id);
    if (choice?.kind !== "choice" || choice.hiddenIn?.some((master) => path.includes(master))) return true;
    return count(among.find(({ posId }) => posId === id)?.productLink ?? []) >= choice.min;
  };
  if (entry.kind === "choice") return true;
  if (entry.kind === "product") return (entry.choices ?? []).every(isMade(line.productLink));

  const inside = piecesOf(menu, line.productLink).map((piece) => piece.line);
  const isTaken = (side?: Selection) => {
    if (!side) return true;
    // As soon as one id is a choice, each choice listed must be made and side.count plays no part.
    // Otherwise the quantities of the listed products together must reach side.count.
    if (side.from.some((id) => menu.entries.get(id)?.kind === "choice"))
      return side.from.every(isMade(inside));
    return count(inside.filter(({ posId }) => side.from.includes(posId))) >= side.count;
  };
  return isTaken(entry.required) && (entry.kind === "reward" || isTaken(entry.free));
}
