/** @jest-environment node */
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { BasketStatus, ClosingTypes, OrderTypes } from "../../../platform-client/enums";
import { stores } from "../../data/stores";
import { createServer } from "../app";
import { client } from "./client";
import { closingType } from "./orderingStores";
import { ticketsOf } from "./orderingTickets";

/**
 * ReturnType gives the promise that createServer returns, and Awaited takes the server out of it.
 */
type Server = Awaited<ReturnType<typeof createServer>>;
let server: Server;
// The members' points, orders and promo codes hang on this server's world, and the tests below
// change them, so a server is started before each test and closed after it.
beforeEach(async () => {
  server = await createServer();
});
afterEach(() => server.close());

/** Calls the platform as one of the demo members. */
function member(index: number) {
  // An index past the demo accounts fails here with a clear text, not later as a refused call.
  const account = server.world.accounts[index];
  if (!account) throw new Error(`No demo member ${index}`);
  // The token is written straight into the server's world with an expiry one minute ahead, so no
  // sign-in has to come before the calls.
  server.world.tokens.set(`token-${index}`, { account, expires: Date.now() + 60_000 });
  // Sends one request and reads the answer as JSON. A refusal does not throw: the tests compare
  // its key, which stays undefined when the answer has no Errors.
  const call = async (method: "GET" | "POST", path: string, payload?: object) => {
    const response = await fetch(`${server.origin}/platform/${path}`, {
      method,
      headers: {
        "tenant-id": client.tenant,
        authorization: `Bearer token-${index}`,
        "content-type": "application/json",
      },
      body: JSON.stringify(payload),
    });
    const body = await response.json();
    const refusal = body.Errors?.[0];
    return { body, data: body.data, key: refusal?.key, message: refusal?.errors[0].message };
  };
  return {
    account,
    get: (path: string) => call("GET", path),
    post: (path: string, body: object) => call("POST", path, body),
    // Saves a basket. With id 0 saveBasket makes a new order, and an id in the last argument
    // replaces that 0 and changes an existing one. The totalAmount of 1 is wrong on purpose: the
    // server works out the price itself.
    fill: (storeId: number, products: object[], basket: object = {}) =>
      call("POST", E.POST_MO_BASKET, { id: 0, storeId, orderType: 1, products, totalAmount: 1, ...basket }),
  };
}

/**
 * Presses a button on the payment page as a browser form would, without the member's token: the
 * address of the page is enough.
 */
const press = (page: string, button: "pay" | "refuse") =>
  fetch(page, { method: "POST", body: new URLSearchParams({ press: button }) });

const twoVisitors = [
  { id: 0, posId: "day-adult", quantity: 2 },
  { id: 0, posId: "parking-car", quantity: 1 },
];

test("tickets go from the basket over a refused and an accepted payment into the wallet", async () => {
  const { account, get, post, fill } = member(0);
  const points = account.user.loyaltyCard.points;
  const remark = "2031-07-14T00:00:00.000Z";
  // The remark holds the day of the visit. It is one of the sentFields, so it comes back
  // unchanged, and the tickets get their visitDate from it.
  const { data: basket } = await fill(1, twoVisitors, { remark });
  expect(basket).toMatchObject({ totalAmount: 88, totalPayment: 88, remark, status: BasketStatus.INBASKET });
  expect(basket.id).toBeGreaterThan(0);

  const outcomes = [];
  // The refusal comes first because a refused payment must leave the basket open for a second
  // attempt with the same basket id.
  for (const button of ["refuse", "pay"] as const) {
    const { body } = await post(E.POST_MO_PAYMENT, { basketId: basket.id, method: "APP" });
    const { paymentUrl, pspTransactionId: PspTransactionId } = body.data ?? body;
    // Asks how this payment went. Before a button is pressed there is no category yet, hence the
    // undefined ahead of each result in the expected list.
    const outcome = async () => {
      const { data } = await post("payment/api/Webhook/Status/1", { PspTransactionId });
      return data.status.createdPaymentOutput.paymentStatusCategory;
    };
    outcomes.push(await outcome());
    expect(await (await fetch(paymentUrl)).text()).toContain("88,00");
    await press(paymentUrl, button);
    outcomes.push(await outcome());
  }
  expect(outcomes).toEqual([undefined, "REJECTED", undefined, "SUCCESSFUL"]);

  // Paying alone hands out nothing. The tickets appear with the check-in.
  expect(ticketsOf(account)).toEqual([]);
  const checkIn = () => post(E.POST_MO_CHECKIN, { basketId: basket.id, name: "" });
  const first = await checkIn();
  expect(first.data).toMatchObject({ id: basket.id });
  // A repeated check-in at the ticket shop gets the same answer and must not hand out a second
  // set, which the three tickets expected below confirm.
  expect(await checkIn()).toEqual(first);
  const { data: history } = await get(E.GET_MO_BASKETS);
  // Baskets with handed-out tickets leave the list of orders but can still be read by their id.
  expect(history).not.toContainEqual(expect.objectContaining({ id: basket.id }));
  const { data: finished } = await get(`${E.GET_MO_BASKETS}/${basket.id}`);
  expect(finished).toMatchObject({ status: BasketStatus.PICKEDUP, totalAmount: 88 });
  // A quantity of two becomes two separate tickets, so three pieces give three entries, each with
  // the date part of the remark.
  expect(ticketsOf(account).map(({ product, visitDate }) => [product.id, visitDate])).toEqual([
    ["day-adult", "2031-07-14"],
    ["day-adult", "2031-07-14"],
    ["parking-car", "2031-07-14"],
  ]);
  // A payment of 88 euros earns 88 points, added once although there were two payment attempts and
  // two check-ins.
  expect(account.user.loyaltyCard.points).toBe(points + 88);
});

test("a basket that is somebody else's, paid, or not paid yet is refused", async () => {
  const lena = member(0);
  const noor = member(1);
  const { data: basket } = await lena.fill(1, twoVisitors);
  const change = { id: basket.id };

  // Orders are looked up among the caller's own, so another member's basket is answered as
  // unknown, not as forbidden.
  expect((await noor.fill(1, twoVisitors, change)).key).toBe("BasketUnknown");
  expect((await noor.get(`${E.GET_MO_BASKETS}/${basket.id}`)).key).toBe("BasketUnknown");
  expect((await lena.post(E.POST_MO_CHECKIN, { basketId: basket.id })).key).toBe("OrderNotPaid");
  // Choosing to pay at the counter already closes the basket: its status becomes TOPAY, and
  // saveBasket then refuses any change, even an empty product list.
  await lena.post(E.POST_MO_CASH, { basketId: basket.id });
  expect((await lena.fill(1, [], change)).key).toBe("OrderClosed");
});

test("what another member took is missing, told by name", async () => {
  const cakes = (quantity: number) => [{ posId: "chocolate-cake", quantity }];
  const lena = member(0);
  const noor = member(1);
  const { data: mine } = await lena.fill(4, cakes(5));
  const { data: theirs } = await noor.fill(4, cakes(5));
  // Both baskets hold five cakes and Noor's is still valid, so a basket that was merely filled
  // reserves nothing.
  expect((await noor.get(`${E.GET_MO_VALIDATEBASKET}/${theirs.id}`)).data).toBe(1);

  await lena.post(E.POST_MO_CASH, { basketId: mine.id });
  await lena.post(E.POST_MO_CHECKIN, { basketId: mine.id });

  // Lena's five are gone now, and what is left does not cover Noor's five. The same basket that
  // passed above is refused.
  const refusal = await noor.get(`${E.GET_MO_VALIDATEBASKET}/${theirs.id}`);
  expect(refusal.key).toBe("OutOfStockWithProducts");
  expect(refusal.message).toContain("Chocoladetaart");
});

test("a reward needs its points, a promo code opens its coupon, and the member's own coupons count once", async () => {
  const { account, get, post, fill } = member(0);
  const coffee = { posId: "101", quantity: 1, productLink: [{ posId: "coffee", quantity: 1 }] };
  // The reward costs 80 points. Two need 160 and are refused while saving, one fits into the 100
  // and leaves 20.
  account.user.loyaltyCard.points = 100;
  expect((await fill(4, [coffee, coffee])).key).toBe("NotEnoughPoints");
  const { data: free } = await fill(4, [coffee]);
  expect(free.totalAmount).toBe(0);
  // Saving the basket took no points yet. They are spent when the free basket is settled.
  await post(E.POST_MO_FREEBASKET, { basketId: free.id });
  expect(account.user.loyaltyCard.points).toBe(20);

  // Reads the coupon titles from the menu as this member gets it, so that the list can be compared
  // before and after the code is given.
  const coupons = async () => {
    const { data } = await get(`${E.GET_MO_PRODUCT_MENU}?storeId=4&languageCode=en-GB`);
    return data.coupon.coupons.map(({ title }: { title: string }) => title);
  };
  expect(await coupons()).not.toContain("€3 off");
  // The code is sent in lower case and found all the same, as the server trims it and puts it in
  // capitals. The answer is the id of the coupon, used as posId below.
  const { data: posId } = await post(E.POST_MO_PROMOCODE, { code: "savane" });
  expect(await coupons()).toContain("€3 off");
  // The waffle costs 550 and the coupon takes off 300, which leaves 250 in the menu's unit.
  const { data: basket } = await fill(4, [
    { posId: "waffle", quantity: 1 },
    { posId, quantity: 1 },
  ]);
  expect(basket).toMatchObject({ totalAmount: 250, promoCode: "SAVANE" });
  // The coupon is still among the products sent. The empty promoCode makes the server drop that
  // line, and the price is 550 again.
  const { data: without } = await fill(4, basket.products, { id: basket.id, promoCode: "" });
  expect(without.totalAmount).toBe(550);

  const fiveOff = { posId: "2000000124", quantity: 1 };
  // The coupon passes here and is not used up by it, since a saved basket spends nothing. Two
  // lines with it in one basket are refused.
  expect((await fill(4, [fiveOff])).key).toBeUndefined();
  expect((await fill(4, [fiveOff, fiveOff])).key).toBe("CouponTwice");
});

const { CLOSED, OPEN, ALMOSTCLOSED, TEMPORARYCLOSED } = ClosingTypes;
// The rows sit on the edges of the opening hours: with closing at 14:30, 13:59 is still open,
// 14:00 is the first minute of almost closed, and 14:30 itself is closed. The times carry no zone
// and are read as local time.
test.each([
  // 2026-12-28 is a Monday.
  ["on its closing day", 2, OrderTypes.ONSITE, "2026-12-28T12:00", CLOSED],
  ["at lunch", 2, OrderTypes.ONSITE, "2026-12-29T13:59", OPEN],
  ["half an hour before it closes", 2, OrderTypes.ONSITE, "2026-12-29T14:00", ALMOSTCLOSED],
  ["between lunch and dinner", 2, OrderTypes.ONSITE, "2026-12-29T14:30", CLOSED],
  ["for what it does not offer", 2, OrderTypes.DRIVE, "2026-12-29T13:00", CLOSED],
  ["after midnight", 6, OrderTypes.ONSITE, "2026-12-27T01:00", OPEN],
  ["at midnight, open day and night", 4, OrderTypes.ONSITE, "2026-12-27T23:59", OPEN],
  ["at the drive's own hours", 5, OrderTypes.DRIVE, "2026-12-29T12:00", CLOSED],
  ["in winter", 7, OrderTypes.TAKEAWAY, "2026-12-29T12:00", TEMPORARYCLOSED],
])("a store %s", (_when, id, orderType, time, expected) => {
  const store = stores.find((one) => one.id === id);
  // An unknown store id gives undefined here, which matches no closing type, so the row fails.
  expect(store && closingType(store, orderType, new Date(time))).toBe(expected);
});
