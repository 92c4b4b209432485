import type { Account } from "../world";
import type { Product } from "./menuCatalogue";
import { piecesOf } from "./orderingPrices";
import { findStore, isTicketShop, menuOf } from "./orderingStores";

export interface Ticket {
  id: number;
  product: Product;
  bought: Date;
  /** The day that was chosen for the visit, such as 2026-07-14. Passes have one too, of no meaning. */
  visitDate: string;
}

/** Every ticket and pass that a member has paid for and checked in, one by one. */
export function ticketsOf({ ordering }: Account): Ticket[] {
  return ordering.orders
    .filter(({ storeId, checkedIn }) => isTicketShop(storeId) && checkedIn)
    .flatMap((order) => {
      const visitDate = String(order.sent.remark ?? order.created.toISOString()).slice(0, 10);
      return piecesOf(menuOf(findStore(order.storeId)), order.lines).flatMap(({ entry, line, count }) =>
        entry.kind === "product"
          ? Array.from({ length: count }, (_, index) => ({
              id: line.id * 1000 + index,
              product: entry,
              bought: order.created,
              visitDate,
            }))
          : [],
      );
    });
}
