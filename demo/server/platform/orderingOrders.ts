/*
 * Takes an order from an open basket to its end and turns it into the answer that the app reads.
 * settle closes the basket and does the bookkeeping on points and coupons, and checkIn sets the
 * time from which statusOf tells the progress. Of that progress nothing is stored: it is worked
 * out anew for each answer. Prices, too, come from the menu of the order's store each time, not
 * from the order.
 */
import { BasketStatus, OrderSources, PaymentSources, ProductTypes } from "../../../platform-client/enums";
import type { BaseProduct, Basket } from "../../../platform-client/records/ordering";
import { pictures } from "../../data/texts";
import type { Account, World } from "../world";
import { movePoints, recordPurchase } from "./loyaltyState";
import type { InAllLanguages } from "./menuAnswer";
import type { Menu } from "./menuCatalogue";
import { checkPoints, promoCodeOf, refuseOrder } from "./orderingBaskets";
import { insideOf, piecePrice, piecesOf, totalPrice } from "./orderingPrices";
import type { ChosenLine, Order } from "./orderingState";
import { checkStock } from "./orderingStock";
import { findStore, isTicketShop, menuOf } from "./orderingStores";

const menuOfOrder = ({ storeId }: Order) => menuOf(findStore(storeId));

/**
 * The menu's prices are in its own unit, so with 100 units to the euro a total of 550 gives 5.5.
 */
export function eurosOf(order: Order) {
  const menu = menuOfOrder(order);
  return totalPrice(menu, order.lines) / menu.unitsPerEuro;
}

/** Closes a basket that is paid, or will be at the counter: rewards and coupons are spent, the purchase earns points. */
export function settle(account: Account, order: Order, status: Order["status"]) {
  // The checks come before the first change, so a refused basket keeps its status and costs the
  // member nothing.
  if (order.status !== BasketStatus.INBASKET) refuseOrder(account, "OrderClosed");
  if (order.lines.length === 0) refuseOrder(account, "BasketEmpty");
  const menu = menuOfOrder(order);
  // Points were checked when the basket was saved, but another basket may have spent them since.
  // With 100 points, two baskets with a reward of 80 can both be saved, and the second is refused
  // here.
  checkPoints(account, menu, order.lines);
  for (const { entry } of piecesOf(menu, order.lines)) {
    if (entry.kind === "reward") {
      movePoints(account, -entry.points, "history.reward", entry.title[account.user.language]);
    } else if (entry.kind === "coupon") {
      if (entry.loyaltyCoupon) account.loyalty.usedCoupons.add(entry.loyaltyCoupon);
      // Spending a code removes it from the member's list, so the next basket needs it to be given
      // again. A coupon without a code removes nothing.
      account.ordering.promoCodes = account.ordering.promoCodes.filter((code) => code !== entry.code);
    }
  }
  const euros = eurosOf(order);
  // A basket made free by rewards or coupons is no purchase and earns no points.
  if (euros > 0) recordPurchase(account, euros);
  order.status = status;
}

/** The member is there: the kitchen starts, or the tickets are handed out. */
export function checkIn(world: World, account: Account, order: Order) {
  // The shop asks again when an answer got lost. The tickets are out already.
  if (order.checkedIn && isTicketShop(order.storeId)) return;
  // At a restaurant a second check-in is refused, because it would take stock again and restart
  // the kitchen's clock.
  if (order.checkedIn) refuseOrder(account, "OrderClosed");
  // A basket to be paid at the counter has the status TOPAY and passes.
  if (order.status === BasketStatus.INBASKET && eurosOf(order) > 0) refuseOrder(account, "OrderNotPaid");
  // Stock is checked before settling, so a free basket that cannot be served does not spend its
  // points or coupons.
  checkStock(world, account, order, "OutOfStockWithProductsOnCheckin");
  // What is still INBASKET here costs nothing, and settles itself on check-in.
  if (order.status === BasketStatus.INBASKET) settle(account, order, BasketStatus.PAID);
  order.checkedIn = new Date();
}

const minute = 60 * 1000;
const cooking = 2 * minute;
const waiting = 15 * minute;

/**
 * Before the check-in this is the payment status, after it the time decides. A paid meal is
 * PREPARING after one minute, PREPARED from minute 2 and PICKEDUP from minute 17. Tickets count as
 * picked up at once.
 */
function statusOf(order: Order, now: Date) {
  if (!order.checkedIn) return order.status;
  if (isTicketShop(order.storeId)) return BasketStatus.PICKEDUP;
  const since = now.getTime() - order.checkedIn.getTime();
  if (since < cooking) {
    return order.status === BasketStatus.PAID ? BasketStatus.PREPARING : BasketStatus.PREAPRINGNOTPAID;
  }
  return since < cooking + waiting ? BasketStatus.PREPARED : BasketStatus.PICKEDUP;
}

const lineTypes = {
  product: ProductTypes.DEFAULT,
  choice: ProductTypes.DEFAULT,
  coupon: ProductTypes.COUPON,
  reward: ProductTypes.REWARD,
};

/** An order as the app reads it. */
export function basketAnswer(order: Order, now = new Date()): InAllLanguages<Basket> {
  const menu = menuOfOrder(order);
  const totalAmount = totalPrice(menu, order.lines);
  // The order of the spread matters: what the app sent replaces the two default sources above it,
  // while id, status and amounts below it remain the server's. The order number is the last three
  // digits of the id, so 5012 shows as 012.
  return {
    orderSourceId: OrderSources.APP,
    paymentSourceId: PaymentSources.PSP,
    ...order.sent,
    id: order.id,
    // The platform writes seven decimals and no zone.
    creationDate: `${order.created.toISOString().slice(0, -1)}0000`,
    storeId: order.storeId,
    orderType: order.orderType,
    status: statusOf(order, now),
    products: order.lines.map((line) => lineAnswer(menu, line, order.status === BasketStatus.PAID)),
    totalAmount,
    totalPayment: totalAmount,
    points: Math.floor(totalAmount / menu.unitsPerEuro),
    promoCode: order.lines.map((line) => promoCodeOf(menu, line)).find((code) => code),
    orderNumber: order.checkedIn ? String(order.id % 1000).padStart(3, "0") : undefined,
    itemsOutOfStock: null,
    deliveryInformation: null,
  };
}

/**
 * Calls itself for the choices below a line and hands down the name of the entry they sit in,
 * since that can change their price. The price is for one piece, not multiplied by the quantity.
 */
function lineAnswer(menu: Menu, line: ChosenLine, isPaid: boolean, inside = ""): InAllLanguages<BaseProduct> {
  const entry = menu.entries.get(line.posId);
  if (!entry) throw new Error(`The menu has no ${line.posId}`);
  const code = promoCodeOf(menu, line);
  return {
    ...line,
    title: entry.title,
    // A coupon that came with a promo code carries the code here.
    description: code ?? entry.description ?? "",
    type: code ? ProductTypes.PROMOCODE : lineTypes[entry.kind],
    price: piecePrice(entry, inside),
    image: entry.picture ? pictures(entry.picture).image : "",
    thumbnail: "",
    isPaid,
    isValid: true,
    productLink: line.productLink.map((choice) => lineAnswer(menu, choice, isPaid, insideOf(entry))),
  };
}
