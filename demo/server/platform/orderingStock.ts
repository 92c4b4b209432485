import type { Account, World } from "../world";
import type { Menu, Product } from "./menuCatalogue";
import { refuseOrder } from "./orderingBaskets";
import { piecesOf } from "./orderingPrices";
import type { Order } from "./orderingState";
import { findStore, menuOf } from "./orderingStores";

const countIn = (menu: Menu, { lines }: Order, product: Product) =>
  piecesOf(menu, lines).reduce((sum, { entry, count }) => sum + (entry.id === product.id ? count : 0), 0);

/** How many of a product can still be had for a day of the week, 1 (Monday) to 7. */
export function left(world: World, menu: Menu, product: Product, day: number) {
  if (product.soldOut || (product.onlyOnDay && product.onlyOnDay !== day)) return 0;
  if (product.stock === undefined) return Number.POSITIVE_INFINITY;
  const today = new Date().toDateString();
  return world.accounts
    .flatMap(({ ordering }) => ordering.orders)
    .filter(({ checkedIn }) => checkedIn?.toDateString() === today)
    .reduce((rest, order) => rest - countIn(menu, order, product), product.stock);
}

/** The shop writes it into the remark. */
export const visitDayOf = ({ sent: { remark } }: Order) =>
  typeof remark === "string" && /^\d{4}-\d\d-\d\dT/.test(remark) ? new Date(remark) : undefined;

/** Tickets are for the day of the visit; everything else is for today. */
const dayOf = (order: Order) => (visitDayOf(order)?.getUTCDay() ?? new Date().getDay()) || 7;

/** Refuses an order whose products cannot all be had any more. */
export function checkStock(
  world: World,
  account: Account,
  order: Order,
  key: "OutOfStockWithProducts" | "OutOfStockWithProductsOnCheckin",
) {
  const menu = menuOf(findStore(order.storeId));
  const missing = [...menu.entries.values()].filter(
    (entry) =>
      entry.kind === "product" && countIn(menu, order, entry) > left(world, menu, entry, dayOf(order)),
  );
  if (missing.length === 0) return;
  refuseOrder(account, key, missing.map(({ title }) => title[account.user.language]).join(", "));
}
