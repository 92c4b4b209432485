/*
 * Drives a real basket manager, with real profile and product managers beside it, against a stub
 * that answers requests by the start of their path. Tests set up the held basket, press something,
 * and compare three things: what was sent, what the basket holds afterwards, and how often the
 * member was alerted. Many cases turn on the difference between a refusal and an answer that never
 * comes, since the manager then has to find out what the platform knows. The group on a slow line
 * holds answers back to show the order in which edits take their turns.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { BasketStatus, OrderTypes, PaymentSources, ProductTypes } from "../enums";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { PointsHelpers } from "../helpers/PointsHelpers";
import { ManagersConstants } from "../ManagersConstants";
import type { BaseProduct, Basket, Store } from "../records/ordering";
import { FAQOperation } from "../services/content";
import { type Answer, type Request, startPlatform } from "../testPlatform";
import { BasketManager } from "./BasketManager";
import { ProductManager } from "./ProductManager";
import { ProfileManager } from "./ProfileManager";

/**
 * Gives a new object on each call, so a quantity changed in one basket does not show up in
 * another. The id 0 marks a line that the platform has not numbered yet.
 */
const beer = () =>
  ({
    id: 0,
    posId: "beer",
    quantity: 1,
    price: 500,
    type: ProductTypes.DEFAULT,
    productLink: [],
  }) as unknown as BaseProduct;
const transaction = { paymentUrl: "https://pay.test", pspTransactionId: "psp", transactionId: 9 };
const data = (value: unknown): Answer => ({ status: 200, body: { data: value } });
const refusal: Answer = { status: 400, body: { Errors: [{ key: "OrderClosed" }] } };
/**
 * Waits on a real timer, which lets the promises that are ready run on. It would hang while fake
 * timers are in use.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * A path with undefined, like a path that is not listed, stands for a request that gets no answer.
 */
type Answers = Record<string, Answer | undefined | ((request: Request) => Answer | Promise<Answer>)>;

/** `answers` go by the endpoint; the member has 80 points unless they say otherwise. */
function start(answers: Answers) {
  const member = data({ loyaltyCard: { code: "1", points: 80 } });
  const platform = startPlatform((request) => {
    // Spread last, so that a test can replace the member's answer, even with undefined.
    const known = Object.entries<Answers[string]>({ [ApiEndpoints.GET_TX_USER]: member, ...answers });
    // The first path that fits wins, so a longer one must be listed before its own beginning:
    // "ordering/api/basket" also fits a request for "ordering/api/baskets/42".
    const [, answer] = known.find(([path]) => request.path.startsWith(path)) ?? [];
    return typeof answer === "function" ? answer(request) : answer;
  });
  const { application } = platform;
  application.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const manager = new BasketManager();
  // Leaves out the reading of the points, which follows the edits and would blur the comparison of
  // what was sent for the basket.
  const sent = () =>
    platform.requests
      .filter(({ path }) => path !== ApiEndpoints.GET_TX_USER)
      .map(({ method, path }) => `${method} ${path}`);
  return { manager, sent, requests: platform.requests };
}

const showError = jest.fn();
beforeEach(() => {
  // A transaction left in storage would otherwise be picked up by the manager of the next test.
  localStorage.clear();
  showError.mockClear();
  ErrorManagementHelper.getTrevixError = showError;
});

test("an edit is saved, and the platform's basket is taken over with the new points", async () => {
  const { manager, requests } = start({
    "ordering/api/basket": ({ body = "" }) => data({ ...JSON.parse(body), id: 42, totalAmount: 1400 }),
  });
  manager.setStore({ id: 7 } as Store);
  expect(await manager.addProduct(beer(), 3, "post")).toBe(true);
  const sent = requests.find(({ method }) => method === "POST")?.body ?? "";
  // The phone reckons 3 times 500, so 1500 goes out. The stub answers 1400, and that is what the
  // basket must show afterwards.
  expect(JSON.parse(sent)).toMatchObject({
    id: 0,
    storeId: 7,
    orderSourceId: 1,
    paymentSourceId: 1,
    totalAmount: 1500,
  });
  expect(manager.getBasket()).toMatchObject({ id: 42, totalAmount: 1400, products: [{ quantity: 3 }] });
  expect(PointsHelpers.getPoints()).toBe("80");
});

// With id 0 the platform has no basket to read, so the copy made before the edit comes back,
// without lines. With id 42 it is read again, and the cola, which the phone never held, proves
// that the reading is used.
test.each([
  [0, ["POST ordering/api/basket"], []],
  [42, ["POST ordering/api/basket", "GET ordering/api/baskets/42"], [{ posId: "cola" }]],
])("a refused edit of basket %i brings back what the platform knows", async (id, expected, products) => {
  const { manager, sent } = start({
    "ordering/api/baskets/42": data({ id: 42, products: [{ posId: "cola" }] }),
    "ordering/api/basket": refusal,
  });
  manager.getBasket().id = id;
  expect(await manager.addProduct(beer(), 1, "save")).toBe(false);
  expect(manager.getBasket()).toMatchObject({ id, products });
  expect(sent()).toEqual(expected);
  expect(showError).toHaveBeenCalledTimes(1);
});

/**
 * Makes one beer line for each quantity: basket(42, 2, 1) has two lines, and basket(0) has none.
 */
const basket = (id: number, ...quantities: number[]) => ({
  id,
  storeId: 7,
  orderType: OrderTypes.ONSITE,
  status: BasketStatus.INBASKET,
  products: quantities.map((quantity) => ({ ...beer(), quantity })),
});

// Each row adds one beer and loses the answer. Basket 42 held 1, so a platform that knows 2 has
// taken the edit, and one that knows 1 has not. With id 0 there is nothing to look up by id, so
// the list is searched: 44 holds the single beer that was sent, while 43 holds 5. In the last row
// the lines agree, but that order has been picked up and cannot be the new basket.
test.each<[string, number, Partial<Basket>[], boolean, number[]]>([
  ["arrived", 42, [basket(42, 2)], true, [2]],
  ["arrived, with a fee", 42, [{ ...basket(42, 2, 1) }], true, [2, 1]],
  ["did not arrive", 42, [basket(42, 1)], false, [1]],
  ["arrived as the first of its basket", 0, [basket(43, 5), basket(44, 1)], true, [1]],
  ["did not arrive, nor did its basket", 0, [{ ...basket(41, 1), status: BasketStatus.PICKEDUP }], false, []],
])("an edit whose answer is lost %s", async (_end, id, known, isSaved, quantities) => {
  // Turns the lines after the first into fees, which only the second row has. A fee that the
  // platform added itself must not make the edit look as if it had not arrived.
  for (const line of known[0].products?.slice(1) ?? []) line.type = ProductTypes.FEES;
  const { manager } = start({
    "ordering/api/baskets/42": data(known[0]),
    "ordering/api/baskets": data(known),
  });
  // A basket that is known already starts with one beer, a new one with none, so the edit makes 2
  // or 1 of it.
  manager.setCurrentBasket((id ? basket(id, 1) : basket(id)) as Basket);
  expect(await manager.addProduct(beer(), 1, "save")).toBe(isSaved);
  expect(manager.getBasket().products.map(({ quantity }) => quantity)).toEqual(quantities);
  expect(showError).toHaveBeenCalledTimes(isSaved ? 0 : 1);
});

test("a basket that the platform has thrown away goes on as a new one, and so does an emptied one", async () => {
  const ids: number[] = [];
  const { manager } = start({
    "ordering/api/basket": ({ body = "" }) => {
      const sent = JSON.parse(body);
      ids.push(sent.id);
      if (sent.id === 42) return { status: 400, body: { Errors: [{ key: "BasketUnknown" }] } };
      return data({ ...sent, id: 43 });
    },
  });
  manager.setCurrentBasket(basket(42, 1) as Basket);
  expect(await manager.addProduct(beer(), 1, "save")).toBe(true);
  await manager.resetBasket();
  await manager.addProduct(beer(), 1, "save");
  // The first press sends 42, is told that it is unknown, and is sent again as 0, which becomes
  // 43. The emptying is saved under 43 and then sets the id to 0, so the last press begins another
  // basket.
  expect(ids).toEqual([42, 0, 43, 0]);
  expect(showError).not.toHaveBeenCalled();
});

// The basket held 2 beers. After a lost answer the platform is asked what it has: no lines means
// that the emptying went through, 2 beers that it did not. Without any answer it counts as not
// done.
test.each<[string, Answer | undefined, Answer | undefined, boolean]>([
  ["is refused", refusal, data(basket(42, 2)), false],
  ["has arrived, though its answer is lost", undefined, data(basket(42)), true],
  ["has not arrived", undefined, data(basket(42, 2)), false],
  ["may have arrived", undefined, undefined, false],
])("an emptying that %s", async (_end, answer, known, isEmptied) => {
  const { manager } = start({ "ordering/api/baskets/42": known, "ordering/api/basket": answer });
  manager.setCurrentBasket(basket(42, 2) as Basket);
  expect(await manager.resetBasket()).toBe(isEmptied);
  // Where the lines stay, the next save must not put them into a second basket.
  expect(manager.getBasket()).toMatchObject(isEmptied ? basket(0) : basket(42, 2));
  expect(showError).toHaveBeenCalledTimes(isEmptied ? 0 : 1);
});

test("a copy of an old order is taken up, though no answer has told of it", async () => {
  const coupon = { ...beer(), type: ProductTypes.COUPON };
  const past = { ...basket(41, 2), status: BasketStatus.PICKEDUP };
  past.products.push(coupon);
  const toTakeAway = { ...basket(43, 2), orderType: OrderTypes.TAKEAWAY };
  // Only 42 passes for the copy of 41: 40 has another quantity, 43 another order type, and 41 is
  // the original. The coupon of the old order is missing from 42, which must not stand in the way.
  const { manager } = start({
    "ordering/api/baskets": data([basket(40, 1), toTakeAway, past, basket(42, 2)]),
  });
  expect(await manager.reorderBasket(41)).toBe(true);
  expect(manager.getBasket().id).toBe(42);
  expect(showError).not.toHaveBeenCalled();
});

test("a copy that comes after the shop has taken the basket for its tickets is left alone", async () => {
  const { manager } = start({
    "ordering/api/duplicate": () => {
      // The held basket belongs to no store yet, so it is not given up and `resets` stays as it
      // was. Only the grown `claims` can tell that the copy is unwanted.
      manager.keepOnlyBasketOf([1]);
      return data(basket(42, 2));
    },
  });
  expect(await manager.reorderBasket(41)).toBe(false);
  expect(manager.getBasket().id).toBe(0);
  expect(showError).not.toHaveBeenCalled();
});

test("what is chosen after an order was placed begins a new one, at the same store and served the same way", async () => {
  const { manager } = start({ "ordering/api/basket": ({ body = "" }) => data(JSON.parse(body)) });
  const placed = { ...basket(42, 3), status: BasketStatus.PAID, orderType: OrderTypes.TAKEAWAY } as Basket;
  manager.setCurrentBasket(placed);
  // Written into the held order to show that the new basket takes over the store and the order
  // type, but not the remark.
  manager.getBasket().remark = "no ice";
  await manager.addProduct(beer(), 1, "save");
  expect(manager.getBasket()).toMatchObject({ ...basket(0, 1), orderType: OrderTypes.TAKEAWAY });
  expect(manager.getBasket().remark).toBeUndefined();
});

test.each([
  [null, []],
  [[{ ...beer(), productLink: null }], ["beer"]],
])("a basket that comes back with the lines %j can be read", async (products, ids) => {
  const { manager } = start({ "ordering/api/basket": data({ id: 42, products }) });
  // A save without changes takes the platform's answer over as it is, so the lines that are read
  // next are exactly the ones given here.
  await manager.saveBasket();
  expect(manager.getIds(manager.getBasket().products, [])).toEqual(ids);
});

test("without a network no press leaves a line behind for the next save", async () => {
  const { manager } = start({});
  Object.assign(manager.getBasket(), { id: 42, products: [beer()], totalAmount: 500 });
  // Were the failed beer to stay, the first press would leave 2 in the basket and the second 3.
  // With id 42 the platform is asked as well, and as it is silent too, the copy made before the
  // press comes back.
  expect(await manager.addProduct(beer(), 1, "save")).toBe(false);
  expect(await manager.addProduct(beer(), 1, "save")).toBe(false);
  expect(manager.getBasket()).toMatchObject({ id: 42, products: [{ quantity: 1 }], totalAmount: 500 });
});

test("a line that the basket does not hold is neither changed nor removed", async () => {
  const { manager, sent } = start({});
  expect(await manager.updateQuantity(2, beer(), "post")).toBe(false);
  expect(await manager.removeProduct(beer(), "post")).toBe(false);
  // The search for the line comes before the save, so a press on a line that is gone costs no
  // request for the basket.
  expect(sent()).toEqual([]);
});

test("the last line removed leaves nothing to pay", async () => {
  const { manager, requests } = start({ "ordering/api/basket": data({ id: 42, products: [] }) });
  const line = beer();
  // The total is not the price of the line on purpose: taking 500 off 900 would leave 400, so a 0
  // shows that more is done than subtracting.
  Object.assign(manager.getBasket(), { products: [line], totalAmount: 900 });
  expect(await manager.removeProduct(line, "post")).toBe(true);
  expect(requests.find(({ method }) => method === "POST")?.body).toContain('"totalAmount":0');
});

test("an order that has been picked up is not the basket any more", async () => {
  const { manager, sent } = start({
    "ordering/api/baskets": data([
      { id: 42, status: BasketStatus.PICKEDUP, creationDate: "2026-03-01T10:00:00" },
    ]),
  });
  // Puts both keys into storage, so that the check at the end has something to miss.
  await manager.setCurrentTransaction(transaction);
  Object.assign(manager.getBasket(), {
    id: 42,
    storeId: 7,
    remark: "r",
    orderNumber: "101",
    products: [beer()],
  });
  // Checks within the event itself, as a page would read the basket there: by then it must have
  // started over and the loading must have ended.
  const onChange = jest.fn(() => {
    const { id, storeId, remark, orderNumber, products } = manager.getBasket();
    expect({ id, storeId, remark, orderNumber, products }).toEqual({ id: 0, storeId: 7, products: [] });
    expect(manager.isLoading).toBe(false);
  });
  manager.addLoadingListener(onChange);
  const retrieval = manager.retrieveCurrentBasket();
  // Set before the first wait, so a page that asks right after the call already knows that it has
  // to wait.
  expect(manager.isLoading).toBe(true);
  await retrieval;
  // Starting over does not wait for the storage, so the keys may still be there when the retrieval
  // ends.
  await settle();
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual(["GET ordering/api/baskets"]);
  expect(Object.keys(localStorage)).toEqual([]);
});

test("without an answer the basket stays, and waiting pages hear of the end", async () => {
  const { manager } = start({ "ordering/api/baskets": refusal });
  const basket = manager.getBasket();
  const onChange = jest.fn();
  manager.addLoadingListener(onChange);
  await manager.retrieveCurrentBasket();
  expect(onChange).toHaveBeenCalledTimes(1);
  // The very same object, not an equal one, since pages write into the basket they were given.
  expect(manager.getBasket()).toBe(basket);
  expect(showError).not.toHaveBeenCalled();
});

describe("on a slow line", () => {
  /** The platform gives what it is sent, each time once `next` is called. */
  function startSlowly() {
    // Holds one function for each save that is waiting; calling it lets the answer go.
    const waiting: (() => void)[] = [];
    const saved: Basket[] = [];
    const platform = start({
      [ApiEndpoints.POST_MO_BASKET]: async ({ body = "" }) => {
        const sent: Basket = JSON.parse(body);
        saved.push(sent);
        await new Promise<void>((resolve) => waiting.push(resolve));
        // Numbers the lines that have no id yet, as an answer that changes how a line must be
        // found again.
        const products = sent.products.map((line, index) => ({ ...line, id: line.id || index + 1 }));
        return data({ ...sent, id: sent.id || 42, products });
      },
    });
    platform.manager.setStore({ id: 7 } as Store);
    // Lets the oldest answer go and gives the following save time to be sent. With nothing waiting
    // it only passes the time.
    const next = async () => {
      waiting.shift()?.();
      await settle();
    };
    return { ...platform, saved, next };
  }

  test("each edit waits for the answer before it, and is made on what that has brought", async () => {
    const { manager, saved, next, sent } = startSlowly();
    const cola = { ...beer(), posId: "cola" };
    const ends = [manager.addProduct(beer(), 1, "save"), manager.addProduct(cola, 1, "save")];
    await settle();
    const [shown] = manager.getBasket().products;
    // The page shows one beer at both presses, so each means one more. That difference is added to
    // what the line holds when its turn comes: 1 becomes 2, then 3. Copies are passed, so the line
    // must be found by what it is.
    ends.push(
      manager.updateQuantity(2, { ...shown }, "save"),
      manager.updateQuantity(2, { ...shown }, "save"),
    );
    ends.push(manager.removeProduct(cola, "save"));
    // Takes its turn behind the five edits. The stub has no answer for it, hence the catch; only
    // the request matters here.
    const validation = manager.validate().catch(() => false);
    for (let count = 1; count <= 5; count++) {
      // Exactly one more save each time: none is sent while the one before it is unanswered.
      expect(saved).toHaveLength(count);
      await next();
    }
    expect(await Promise.all(ends)).toEqual([true, true, true, true, true]);
    expect(
      saved.map(({ id, products }) => [id, ...products.map((one) => [one.posId, one.quantity])]),
    ).toEqual([
      [0, ["beer", 1]],
      [42, ["beer", 1], ["cola", 1]],
      [42, ["beer", 2], ["cola", 1]],
      [42, ["beer", 3], ["cola", 1]],
      [42, ["beer", 3]],
    ]);
    await validation;
    // The id was still 0 when the validation was asked for. That 42 is sent shows that it is read
    // in its turn.
    expect(sent().at(-1)).toBe(`GET ${ApiEndpoints.GET_MO_VALIDATEBASKET}/42`);
  });

  test.each([
    ["for another store's: its member hears of both", "resetCurrentTransaction", [true, false], [42], 1],
    ["by a sign-out: nobody hears of either", "forgetMember", [false, false], [], 0],
  ] as const)("a basket given up %s", async (_reason, giveUp, ends, kept, alerts) => {
    const { manager, saved, next } = startSlowly();
    const ids: number[] = [];
    manager.onSaved = async ({ id }) => ids.push(id);
    const edits = [manager.addProduct(beer(), 1, "post"), manager.addProduct(beer(), 1, "post")];
    await settle();
    // The first edit is on its way at this moment, and the second still waits, so only one save is
    // ever sent.
    manager[giveUp]();
    await next();
    // After a change of store the first edit still counts, since the platform took it, and the
    // second is called off with an alert. After a sign-out the queue is another one, so both end
    // in false and nothing is reported.
    expect(await Promise.all(edits)).toEqual(ends);
    expect([saved.length, ids, showError.mock.calls.length]).toEqual([1, kept, alerts]);
    expect(manager.getBasket()).toMatchObject({ id: 0, storeId: -1, products: [] });
  });

  test("how the order will be paid is known at once, and saved after the edit that is under way", async () => {
    const { manager, saved, next } = startSlowly();
    manager.addProduct(beer(), 1, "save");
    await settle();
    manager.setPaymentSource(PaymentSources.Pinpad);
    expect(manager.getPaymentSource()).toBe(PaymentSources.Pinpad);
    await next();
    // The answer just taken over was sent before the choice and still says PSP. The choice
    // survives because it is written once more when its own save gets its turn.
    expect(manager.getPaymentSource()).toBe(PaymentSources.Pinpad);
    expect(saved.map(({ paymentSourceId }) => paymentSourceId)).toEqual([
      PaymentSources.PSP,
      PaymentSources.Pinpad,
    ]);
  });

  test("an addition that was still being prepared does not reach the next member's basket", async () => {
    const { manager, saved, next } = startSlowly();
    const put = jest.fn();
    // Signs the member out during the preparation, which is the last moment before the line would
    // be put in.
    const addition = manager.add("post", put, async () => manager.forgetMember());
    await next();
    expect([await addition, put.mock.calls, saved, showError.mock.calls]).toEqual([false, [], [], []]);
  });

  test("the next member does not wait for what the one before has left", async () => {
    const { manager, saved } = startSlowly();
    manager.addProduct(beer(), 1, "post");
    await settle();
    manager.forgetMember();
    manager.addProduct(beer(), 1, "post");
    await settle();
    // With a shared queue this would be 1, as the first save is never answered here.
    expect(saved).toHaveLength(2);
  });
});

test("a dish is taken though the points cannot be read after it", async () => {
  // The beer is accepted and only the points stay silent. That reading is given a callback that
  // ignores failures, so no alert may come.
  const { manager } = start({
    "ordering/api/basket": data(basket(42, 1)),
    [ApiEndpoints.GET_TX_USER]: undefined,
  });
  expect(await manager.addProduct(beer(), 1, "save")).toBe(true);
  expect(showError).not.toHaveBeenCalled();
});

test.each([
  ["taken", data(basket(42, 1))],
  ["refused", refusal],
  ["lost", undefined],
])("after an edit that was %s, a reading that fails is told of by the usual alert", async (_end, answer) => {
  const { manager } = start({ "ordering/api/basket": answer, [ApiEndpoints.GET_TX_USER]: undefined });
  await manager.addProduct(beer(), 1, "save");
  // Drops what the edit itself has alerted, so the count below belongs to the next reading alone.
  showError.mockClear();
  await new FAQOperation().Gets("fr-BE");
  expect(showError).toHaveBeenCalledTimes(1);
});

test("a payment under way is known again after a restart", async () => {
  const first = start({}).manager;
  first.getBasket().id = 42;
  expect(await first.setCurrentTransaction(transaction)).toBe(true);

  // A second manager on the same storage stands for the restart: its basket begins with id 0 and
  // gets 42 back.
  const { manager } = start({});
  expect(await manager.getCurrentTransaction()).toEqual(transaction);
  expect(manager.getBasket().id).toBe(42);
  await manager.resetCurrentTransaction();
  // Would be found in storage again if the reset had only cleared the memory.
  expect(await manager.getCurrentTransaction()).toBeUndefined();
});

test("the payment is asked about once a second, until it ends or nobody waits any more", async () => {
  const statuses = ["init", "init", "paid", "init", "init"];
  const { manager, sent } = start({
    "payment/api/payment-status/9": () => ({ status: 200, body: statuses.shift() }),
  });
  // Without a transaction there is nothing to ask about, so this sends no request.
  expect(await manager.waitForPayment()).toBe("");
  await manager.setCurrentTransaction(transaction);
  jest.useFakeTimers();
  const paid = manager.waitForPayment();
  // Requests go out at 0 and 1000 milliseconds, and the third, which brings "paid", at 2000. One
  // millisecond earlier there must be two.
  await jest.advanceTimersByTimeAsync(1999);
  expect(sent()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1);
  expect(await paid).toBe("paid");

  const waiting = new AbortController();
  const abandoned = manager.waitForPayment(waiting.signal);
  await jest.advanceTimersByTimeAsync(500);
  // The abort does not cut the pause short: the loop sees it when the second is over and then asks
  // no more. So this wait adds a single request to the three before.
  waiting.abort();
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await abandoned).toBe("");
  expect(sent()).toHaveLength(4);
});

// The answer is turned into a number and must be 1, which true becomes as well. A missing answer
// gives no number and counts as false, while a refusal is thrown.
test.each<[string, Answer | undefined, boolean | "thrown"]>([
  ["1", data(1), true],
  ["true", data(true), true],
  ["2", data(2), false],
  ["nothing", { status: 200, body: {} }, false],
  ["not found", { status: 404 }, false],
  ["a refusal", refusal, "thrown"],
])("a validation that brings %s", async (_name, answer, expected) => {
  const { manager } = start(answer ? { "ordering/api/validatebasket": answer } : {});
  const onError = jest.fn();
  const result = await manager.validate(onError).catch((failure) => {
    // The callback has had the same failure, once, before it was thrown.
    expect(onError.mock.calls).toEqual([[failure]]);
    return "thrown";
  });
  expect(result).toBe(expected);
});

test("a check-in counts with empty data, and not without any", async () => {
  const answers = { "ordering/api/checkin": data(null) };
  const { manager } = start(answers);
  expect(await manager.checkIn()).toBe(true);
  // The answers are spread anew at each request, so changing the object reaches the manager that
  // is already running.
  answers["ordering/api/checkin"] = { status: 200, body: {} };
  expect(await manager.checkIn()).toBe(false);
});

test("a promo code that cannot be removed stays", async () => {
  const { manager } = start({ "ordering/api/basket": refusal });
  // Replaced on the module itself, which is where the manager's import finds it, and put back at
  // the end of the test.
  const showAlert = jest.spyOn(require("device/alert"), "showAlert").mockImplementation(() => {});
  (manager.getBasket() as Basket).promoCode = "LION";
  expect(await manager.removePromoCode()).toBe(false);
  expect(manager.getBasket().promoCode).toBe("LION");
  expect(showAlert.mock.calls).toEqual([["Failed"]]);
  showAlert.mockRestore();
});

describe.each(["setOrderTypeAfterSummary", "setOrderTypeAfterPayment"] as const)("%s", (change) => {
  test.each<[string, Answer, OrderTypes, number]>([
    ["taken", data({ id: 42 }), OrderTypes.TAKEAWAY, 0],
    ["refused", refusal, OrderTypes.ONSITE, 1],
    ["not found", { status: 404 }, OrderTypes.ONSITE, 1],
  ])("a new order type that is %s", async (_outcome, answer, orderType, alerts) => {
    // The short path fits both endpoints that the two methods use. The accepted answer names no
    // order type, so the new one must come from what the phone wrote before sending.
    const { manager } = start({ ordering: answer });
    await manager[change](OrderTypes.TAKEAWAY);
    expect(manager.getOrderType()).toBe(orderType);
    expect(showError).toHaveBeenCalledTimes(alerts);
  });
});

test("an older order is taken up without its list, a later answer or another store getting in the way", async () => {
  const paid = { id: 41, storeId: 4, status: BasketStatus.PAID, creationDate: "2026-07-14T10:00:00" };
  const begunSince = {
    id: 42,
    storeId: 7,
    status: BasketStatus.INBASKET,
    creationDate: "2026-07-14T11:00:00",
  };
  const { manager } = start({ [ApiEndpoints.GET_MO_BASKETS]: data([begunSince, paid]) });
  manager.setStore({ id: 7 } as Store);
  // Begun before the older order is chosen and answered after it. Choosing 41 raises `resets`, so
  // the open basket 42 that is found no longer replaces it.
  const lookingForOpenOrder = manager.retrieveCurrentBasket();
  manager.setCurrentBasket(paid as Basket);
  await lookingForOpenOrder;
  expect(manager.getBasket().id).toBe(41);
  // The order is from store 4, so the store 7 that was set no longer belongs to the basket.
  expect(manager.getStore()).toBeUndefined();
  // The id is looked for first, before the choice of the newest order.
  expect((await manager.retrieveLastBasket(41))?.id).toBe(41);
  await manager.resetBasket(false);
  // Emptying sets the held basket back to INBASKET. The order in the list keeps its status only
  // because a copy was taken.
  expect(paid.status).toBe(BasketStatus.PAID);
});
