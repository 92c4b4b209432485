/*
 * Answers the app's calls about baskets, promo codes, check-in and addresses, and gives two demo
 * members orders to start with. A call first finds the order or address among the member's own,
 * then leaves the rules to the basket, stock and order functions, and mostly answers with
 * basketAnswer. What changes is kept in account.ordering, in memory. A basket is saved, settled by
 * one of the ways to pay, and then checked in; a free one may go straight to the check-in. A
 * broken rule throws a refusal, which ends the call.
 */
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { BasketStatus } from "../../../platform-client/enums";
import type { MemberAddress } from "../../../platform-client/records/ordering";
import { pastOrders, waitingOrders } from "../../data/pastOrders";
import { restaurantMenu } from "../../data/restaurantMenu";
import type { Account, Routes, World } from "../world";
import { accountByEmail } from "./accounts";
import { type Call, type Calls, memberCalls } from "./calls";
import { menuRoutes } from "./menuRoutes";
import { duplicate, findOrder, newId, newOrder, readLines, refuseOrder, saveBasket } from "./orderingBaskets";
import { basketAnswer, checkIn, eurosOf, settle } from "./orderingOrders";
import { piecesOf } from "./orderingPrices";
import type { Order } from "./orderingState";
import { checkStock } from "./orderingStock";
import { findStore, isTicketShop, menuOf } from "./orderingStores";
import { checkOrder } from "./orderingValidation";
import { needs, orderTypeFrom } from "./requestForms";

export const orderingRoutes: Routes = (app, world) => {
  menuRoutes(app, world);
  memberCalls(app, world, { ...basketCalls(world), ...addressCalls });
  // The first account gets the past orders, the one with the matching email the waiting ones. If
  // an account is absent, its orders are skipped.
  const regular = world.accounts[0];
  if (regular) addPastOrders(regular);
  const hungry = accountByEmail(world, waitingOrders.email);
  if (hungry) addWaitingOrders(hungry);
};

const basketCalls = (world: World): Calls<Account> => {
  /** For the calls that name a basket in their body. */
  const withOrder = (change: (order: Order, call: Call<Account>) => unknown) => (call: Call<Account>) =>
    change(findOrder(call.account, call.body.basketId), call);

  return {
    // The arrow around basketAnswer matters: passed to map directly, it would get the index as its
    // second argument, which is the current time.
    [`GET ${E.GET_MO_BASKETS}`]: ({ account }) =>
      account.ordering.orders
        // Tickets that were handed out are no meal to order again.
        .filter(({ storeId, checkedIn }) => !(checkedIn && isTicketShop(storeId)))
        .map((order) => basketAnswer(order)),
    [`GET ${E.GET_MO_BASKETS}/:id`]: ({ account, params }) => basketAnswer(findOrder(account, params.id)),
    [`POST ${E.POST_MO_BASKET}`]: ({ account, body }) => basketAnswer(saveBasket(account, body)),
    [`GET ${E.GET_MO_DUPLICATE}/:id`]: ({ account, params }) =>
      basketAnswer(duplicate(account, findOrder(account, params.id))),
    // Collects the offers of the products in the basket, at any depth, and filters the menu's own
    // list by them. An offer named by two products therefore appears once, in the order of the
    // menu.
    [`GET ${E.GET_MO_CROSSSELL}/:id`]: ({ account, params }) => {
      const order = findOrder(account, params.id);
      const menu = menuOf(findStore(order.storeId));
      const offers = piecesOf(menu, order.lines).flatMap(({ entry }) =>
        entry.kind === "product" ? (entry.crossSells ?? []) : [],
      );
      return menu.crossSells.filter(({ id }) => offers.includes(id));
    },

    // Answers 1 for a basket that can be ordered and 0 for an empty or checked-in one. Failing a
    // rule or lacking stock is not a 0 but a refusal with its reason.
    [`GET ${E.GET_MO_VALIDATEBASKET}/:id`]: ({ account, params }) => {
      const order = findOrder(account, params.id);
      if (order.lines.length === 0 || order.checkedIn) return 0;
      checkOrder(account, order);
      checkStock(world, account, order, "OutOfStockWithProducts");
      return 1;
    },
    [`POST ${E.POST_MO_PROMOCODE}`]: ({ account, body }) => {
      needs(body, "code");
      // " savane " becomes "SAVANE", the form in which the codes are compared. The stored code
      // must be in this form too, because checkCoupons and settle compare it exactly.
      const code = String(body.code).trim().toUpperCase();
      const coupon = restaurantMenu.coupons.find((one) => one.code === code);
      if (!coupon) refuseOrder(account, "PromoCodeUnknown");
      account.ordering.promoCodes.push(code);
      return coupon.id;
    },

    [`POST ${E.POST_MO_CHANGEORDERTYPE}`]: withOrder((order, { account, body }) => {
      // Unlike the products, the order type can still change after payment, up to the check-in.
      if (order.checkedIn) refuseOrder(account, "OrderClosed");
      order.orderType = orderTypeFrom(body.orderTypeId);
    }),
    [`POST ${E.POST_MO_FREEBASKET}`]: withOrder((order, { account }) => {
      // Without this check a basket that costs money could be marked as paid here.
      if (eurosOf(order) > 0) refuseOrder(account, "OrderNotPaid");
      settle(account, order, BasketStatus.PAID);
    }),
    [`POST ${E.POST_MO_CASH}`]: withOrder((order, { account }) => settle(account, order, BasketStatus.TOPAY)),
    [`POST ${E.POST_MO_CHECKIN}`]: withOrder((order, { account }) => {
      // checkIn returns nothing, so the answer is built afterwards and shows the new status and
      // order number.
      checkIn(world, account, order);
      return basketAnswer(order);
    }),
  };
};

const addressCalls: Calls<Account> = {
  [`GET ${E.GET_TX_ADDRESS}`]: ({ account }) => account.ordering.addresses,
  [`POST ${E.POST_TX_ADDRESS}`]: ({ account, body }) => {
    // The id comes after the spread, so a number sent by the app is replaced by one from this
    // server.
    const address = { ...(body as unknown as MemberAddress), id: newId() };
    account.ordering.addresses.push(address);
    return address;
  },
  [`PUT ${E.PUT_TX_ADDRESS}`]: ({ account, body }) => {
    Object.assign(findAddress(account, body.id), body);
  },
  [`DELETE ${E.DELETE_TX_ADDRESS}/:id`]: ({ account, params }) => {
    // Looking the address up first turns an unknown id into a refusal. The filter alone would
    // remove nothing and say nothing.
    const address = findAddress(account, params.id);
    account.ordering.addresses = account.ordering.addresses.filter((one) => one !== address);
  },
};

/**
 * The id is a number or a text from the path, and Number makes both comparable. What is no number
 * becomes NaN and matches no address.
 */
const findAddress = (account: Account, id: unknown) =>
  account.ordering.addresses.find((address) => address.id === Number(id)) ??
  refuseOrder(account, "AddressUnknown");

function addPastOrders({ ordering }: Account) {
  // These orders are put in place without settle or checkIn, so they move no points. With the
  // check-in at the time of creation they read as picked up. A product that the store's menu lacks
  // makes readLines throw, which stops the setup of the routes.
  for (const { daysAgo, storeId, orderType, lines } of pastOrders) {
    const created = new Date(Date.now() - daysAgo * 24 * 60 * 60 * 1000);
    ordering.orders.push(
      newOrder({
        created,
        checkedIn: created,
        storeId,
        orderType,
        lines: readLines(menuOf(findStore(storeId)), lines),
        status: BasketStatus.PAID,
      }),
    );
  }
}

function addWaitingOrders({ ordering }: Account) {
  // minutesAgo and lines are converted, and the other fields go over as they are. They replace the
  // defaults of newOrder, so an order without a status of its own waits as INBASKET.
  for (const { minutesAgo, lines, ...order } of waitingOrders.orders) {
    const created = new Date(Date.now() - minutesAgo * 60 * 1000);
    const menu = menuOf(findStore(order.storeId));
    ordering.orders.push(newOrder({ ...order, created, lines: readLines(menu, lines) }));
  }
}
