/*
 * Plays the payment flow from button to check-in against a platform that answers from the
 * variables below, with a fake clock in place of real waiting. A test usually calls startPaying,
 * sets the status of "psp-1", and then lets a second pass for the poll or calls lookOnce as the
 * home does. What it checks is the outcome: check-ins sent, pages navigated to, checkouts still
 * stored. Calling startApp again plays a restart, since local storage and the statuses live on
 * while the HostedPayments and its timers do not. The variables are shared by all runs within one
 * test and set anew before the next.
 */
import { showAlert } from "device/alert";
import { openLink } from "device/links";
import { Managers } from "framework";
import {
  ApiEndpoints,
  type BaseProduct,
  BasketManager,
  ManagersConstants,
  ProductManager,
  type ProfileManager,
} from "platform-client";
import { type Answer, startPlatform } from "../../../platform-client/testPlatform";
import { AppConstants } from "../../Common/AppConstants";
import { keysOfMember } from "../../Common/StorageKeys";
import { HostedPayments } from "./HostedPayments";
import { fetchCheckouts } from "./keptCheckouts";

jest.mock("device/alert");
// The code under test calls catch on what openLink returns, so the mock has to give a promise.
jest.mock("device/links", () => ({ openLink: jest.fn(async () => {}) }));

/**
 * Either field is enough to know a buyer by: a checkout belongs to the member when one of its
 * names matches.
 */
interface Buyer {
  /** Of the loyalty card. */
  code?: string;
  email?: string;
}

const data = (value: unknown): Answer => ({ status: 200, body: { data: value } });
const storedIds = async () => (await fetchCheckouts()).map(({ id }) => id);
/**
 * Equals the pause between two polls, so a waiting poll asks once. The async form also lets the
 * promises behind the timer run on.
 */
const second = () => jest.advanceTimersByTimeAsync(1000);

/** What the platform says of each checkout; it outlives a restart of the app. */
let statuses: Record<string, string>;
/**
 * Numbers the checkouts across restarts: the first is "psp-1", the next "psp-2". It also tells how
 * many were opened.
 */
let checkouts: number;
let takesCheckIn: boolean;

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls only; openLink keeps the implementation that returns a promise.
  jest.clearAllMocks();
  localStorage.clear();
  statuses = {};
  checkouts = 0;
  takesCheckIn = true;
});
afterEach(() => void jest.clearAllTimers());

/** A start of the app, with this member signed in. */
async function startApp(buyer: Buyer = { code: "lena" }) {
  // The polls of the previous run must end with it, or they would go on asking beside those of the
  // new one.
  jest.clearAllTimers();
  const { application, requests } = startPlatform(({ path, body = "{}" }) => {
    if (path === ApiEndpoints.POST_MO_CHECKIN) return takesCheckIn ? data({}) : undefined;
    if (path === ApiEndpoints.POST_MO_PAYMENT) {
      const id = `psp-${++checkouts}`;
      return data({ pspTransactionId: id, paymentUrl: `https://pay.test/${id}` });
    }
    // Any other path is taken for the question about a status. A checkout without an entry in
    // statuses gets an answer without a category, which is not final, so its poll goes on.
    const paymentStatusCategory = statuses[JSON.parse(body).PspTransactionId];
    if (paymentStatusCategory === "unreachable") return undefined;
    return data({ status: { createdPaymentOutput: { paymentStatusCategory } } });
  });
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  application.registerModule(AppConstants.Shop, "shop");
  const auth = application.resolve(Managers.AUTH_MANAGER);
  /** Without one the platform does not tell who it is. */
  const signIn = (member?: Buyer) => {
    // The names are read from loyaltyCard.code and email, so the buyer serves as its own card.
    // There is no _user here, which makes the search go on to the stored buyer and then to this
    // profile.
    const profiles = { getFreshProfile: async () => member && { ...member, loyaltyCard: member } };
    application.register(ManagersConstants.PROFILE_MANAGER, profiles as unknown as ProfileManager);
    return auth.setToken({ access_token: "token" });
  };
  await signIn(buyer);
  jest.spyOn(application.resolve(Managers.POPUP_MANAGER), "closePopUp").mockImplementation();
  const navigate = jest
    .spyOn(application.resolve(Managers.NAVIGATION_MANAGER), "navigate")
    .mockImplementation();
  return {
    payments: new HostedPayments(),
    auth,
    signIn,
    baskets,
    requests,
    // Changes the manager's basket in place, as a member would who adds to it. The one line has no
    // posId or quantity, so a test that sets a posId makes it another article.
    fill: (id: number, totalAmount: number) =>
      Object.assign(baskets.getBasket(), { id, totalAmount, products: [{ title: "Ticket" } as BaseProduct] }),
    pages: () => navigate.mock.calls.map(([path]) => path),
    checkIns: () =>
      requests
        .filter(({ path }) => path === ApiEndpoints.POST_MO_CHECKIN)
        .map(({ body = "" }) => JSON.parse(body).basketId),
  };
}

/** Basket 7 waits for its payment under "psp-1". */
async function startPaying() {
  const app = await startApp();
  app.fill(7, 39);
  await app.payments.pay();
  return app;
}

test("two basket pages, the button and the home on one checkout end it once", async () => {
  const { payments, pages, checkIns, requests } = await startPaying();
  // The poll that pay has begun is still waiting, and each checkout has one timeout, so these two
  // add none.
  await Promise.all([payments.resume(), payments.resume()]);
  // None of these is final: the comparison is exact, so "successful" in small letters does not
  // count as paid either.
  for (const pending of ["successful", "unreachable", "PENDING"]) {
    statuses["psp-1"] = pending;
    await second();
  }
  // One question for each of the three seconds; a second poll would have doubled them.
  expect(requests.filter(({ path }) => path.includes("Webhook"))).toHaveLength(3);
  expect(checkIns()).toEqual([]);

  statuses["psp-1"] = "SUCCESSFUL";
  // All four may hear of the payment at once. The first sets the stage to "checkingIn" before it
  // waits for anything, and the others turn back on seeing it.
  await Promise.all([second(), payments.lookOnce(), payments.pay(), payments.resume()]);
  await second();
  expect([checkouts, checkIns(), pages()]).toEqual([1, [7], ["/shop/successfulPurchase"]]);
  expect(await storedIds()).toEqual([]);
});

test("the checkout is stored before the browser opens", async () => {
  let stored: string | null = null;
  jest.mocked(openLink).mockImplementationOnce(async () => {
    // Read while the browser is being opened, since afterwards the value could have been written
    // too late and still be found.
    stored = localStorage.getItem("CURRENT_HOSTED_CHECKOUT_ID");
  });
  await startPaying();
  expect(stored).toBe('"psp-1"');
});

test("after a restart the home keeps a checkout until it is checked in, for its own basket", async () => {
  await startPaying();
  const { payments, fill, pages, checkIns } = await startApp();
  // The check-in must go by the basket of the checkout, 7, and not by the one that is open now.
  fill(8, 10);
  takesCheckIn = false;
  for (const status of ["PENDING", "unreachable", "SUCCESSFUL"]) {
    statuses["psp-1"] = status;
    await payments.lookOnce();
    expect(await storedIds()).toEqual(["psp-1"]);
  }
  expect(showAlert).not.toHaveBeenCalled();

  takesCheckIn = true;
  await payments.lookOnce();
  // The first 7 is the try that was refused, the second the one that was taken.
  expect([checkIns(), pages()]).toEqual([[7, 7], ["/shop/successfulPurchase"]]);
});

test("without a profile a payment goes on after a restart, and a new one is refused aloud", async () => {
  await startPaying();
  const { payments, signIn, fill, checkIns } = await startApp();
  await signIn();
  // The profile tells nothing now, so the buyer has to come from what was stored with the
  // checkout.
  expect(await payments.resume()).toBe(7);
  statuses["psp-1"] = "SUCCESSFUL";
  await second();
  expect([checkIns(), jest.mocked(showAlert).mock.calls]).toEqual([[7], []]);

  fill(8, 10);
  await payments.pay();
  expect(checkouts).toBe(1);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test("the home forgets a refused checkout without a word", async () => {
  await startPaying();
  const { payments, pages } = await startApp();
  // No poll runs after the restart, so lookOnce itself ends the checkout and leaves out the
  // emptying and the navigation that a poll would bring.
  statuses["psp-1"] = "REJECTED";
  await payments.lookOnce();
  expect([await storedIds(), pages()]).toEqual([[], []]);
});

test.each([
  ["has grown", 148, "adult"],
  ["holds something else for the same sum", 39, "senior"],
])("a page that is refused after its basket %s empties nothing", async (_case, total, posId) => {
  const { baskets, fill, pages } = await startPaying();
  // With 148 the sum differs from the 39 of the checkout. With 39 the sum is equal, and only the
  // list of articles shows that the basket is another.
  fill(7, total).products[0].posId = posId;
  statuses["psp-1"] = "REJECTED";
  await second();
  expect([baskets.getBasket().products.length, pages(), await storedIds()]).toEqual([1, [], []]);
});

test("a checkout stored by its id alone is resumed, with the basket of the stored transaction", async () => {
  await startPaying();
  localStorage.removeItem("CURRENT_HOSTED_CHECKOUT_BASKET");
  const { payments, checkIns } = await startApp();
  expect(await payments.resume()).toBe(7);
  statuses["psp-1"] = "SUCCESSFUL";
  await second();
  expect([checkouts, checkIns()]).toEqual([1, [7]]);
});

test.each([
  ["59 minutes", 59, false, "psp-1"],
  ["61 minutes", 61, false, "psp-2"],
  ["a restart", 1, true, "psp-2"],
])("the button opens a page that lives, after %s", async (_case, minutes, restarts, opened) => {
  let app = await startPaying();
  // Moves the clock without firing timers, so no poll asks in between.
  jest.setSystemTime(Date.now() + minutes * 60_000);
  if (restarts) {
    app = await startApp();
    app.fill(7, 39);
  }
  await app.payments.pay();
  expect(openLink).toHaveBeenLastCalledWith(`https://pay.test/${opened}`);
  // The first one may have been paid before it expired.
  statuses["psp-1"] = "SUCCESSFUL";
  // Where "psp-2" was opened, the first is still polled. Its success ends the other checkout of
  // basket 7, so nothing stays stored and there is one check-in.
  await second();
  expect([app.checkIns(), await storedIds()]).toEqual([[7], []]);
});

test("a basket that is changed before its payment's turn has come is not charged for unseen", async () => {
  const { payments, baskets, fill } = await startApp();
  fill(7, 39);
  // Not awaited: the change stands in the queue when pay reads 39, and has made it 78 when the
  // turn of the payment comes. The sums differ, so nothing is posted.
  baskets.inTurn(async () => fill(7, 78));
  await payments.pay();
  expect([checkouts, jest.mocked(openLink).mock.calls]).toEqual([0, []]);
});

describe("a checkout that has made way for a newer one", () => {
  // Leaves two checkouts for basket 7, the first marked as replaced. This needs another total than
  // 39 or an expired page, or pay would open the first page again.
  async function startTwo({ total = 78, minutes = 0 } = {}) {
    const app = await startPaying();
    jest.setSystemTime(Date.now() + minutes * 60_000);
    app.fill(7, total);
    await app.payments.pay();
    expect(await storedIds()).toEqual(["psp-1", "psp-2"]);
    return app;
  }

  test.each([
    ["another sum", { total: 78 }],
    ["the same basket, since its page had expired", { total: 39, minutes: 61 }],
  ])("for %s, is refused without harm to the basket or the newer one", async (_case, newer) => {
    const { baskets, pages } = await startTwo(newer);
    statuses["psp-1"] = "REJECTED";
    await second();
    expect(baskets.getBasket().products).toHaveLength(1);
    expect([await storedIds(), pages()]).toEqual([["psp-2"], []]);
  });

  test("does not keep the buyer waiting when the newer one is refused", async () => {
    const { payments, baskets, pages } = await startTwo();
    const idle = jest.fn();
    payments.onIdle(idle);
    statuses["psp-2"] = "REJECTED";
    await second();
    expect([baskets.getBasket().products, pages()]).toEqual([[], ["/shop"]]);
    // A replaced checkout is still polled but does not count as waiting, so "psp-1" does not hold
    // this back.
    expect(idle).toHaveBeenCalled();
  });

  test("is delivered when it was paid while the app was closed", async () => {
    await startTwo();
    const { payments, checkIns } = await startApp();
    statuses["psp-1"] = "SUCCESSFUL";
    await payments.lookOnce();
    expect([checkIns(), await storedIds()]).toEqual([[7], []]);
  });

  // The limit is 24 hours after the replacement. At 25, "PENDING" counts as refused, but a failed
  // request decides nothing, and a payment is honoured even at 72.
  test.each([
    [23, "PENDING", ["psp-1", "psp-2"]],
    [25, "PENDING", ["psp-2"]],
    [25, "unreachable", ["psp-1", "psp-2"]],
    [72, "SUCCESSFUL", []],
  ])("is asked about %i hours later, and %s", async (hours, status, stored) => {
    await startTwo();
    const { payments, checkIns } = await startApp();
    jest.advanceTimersByTime(hours * 60 * 60 * 1000);
    statuses["psp-1"] = status;
    await payments.lookOnce();
    expect([await storedIds(), checkIns()]).toEqual([stored, status === "SUCCESSFUL" ? [7] : []]);
  });

  test("is paid after all: the newer page is not opened again, though the check-in fails", async () => {
    const { payments, checkIns } = await startTwo();
    statuses["psp-1"] = "SUCCESSFUL";
    takesCheckIn = false;
    await second();
    // The success ends "psp-2" before the check-in is tried, so its failure does not bring the
    // newer one back.
    expect(await storedIds()).toEqual(["psp-1"]);
    takesCheckIn = true;
    await payments.pay();
    expect(checkIns()).toEqual([7, 7]);
    // Both openings come from startTwo; the last pay has only repeated the check-in.
    expect(openLink).toHaveBeenCalledTimes(2);
  });
});

test.each([
  ["SUCCESSFUL", [8, 7], 2],
  ["REJECTED", [8], 1],
])(
  "an order that a bank answers with %s after a later one was delivered",
  async (status, delivered, shown) => {
    const { payments, baskets, fill, checkIns, pages } = await startPaying();
    fill(8, 10);
    await payments.pay();
    statuses["psp-2"] = "SUCCESSFUL";
    await second();
    // Delivering basket 8 ends the checkouts of that basket alone, so the one for 7 stays.
    expect([await storedIds(), baskets.getBasket().products]).toEqual([["psp-1"], []]);
    fill(9, 10);
    statuses["psp-1"] = status;
    await second();
    expect([checkIns(), pages().length, await storedIds()]).toEqual([delivered, shown, []]);
    expect(baskets.getBasket()).toMatchObject({ id: 9, products: [{}] });
  },
);

test("a paid order that could not be checked in does not lend its id to the next basket", async () => {
  await startPaying();
  const { payments, baskets } = await startApp();
  statuses["psp-1"] = "SUCCESSFUL";
  takesCheckIn = false;
  await payments.lookOnce();
  expect(baskets.getBasket().id).toBe(0);
});

test("a paid order whose check-in is refused stands before no other basket", async () => {
  const { payments, baskets, fill, checkIns, pages } = await startPaying();
  statuses["psp-1"] = "SUCCESSFUL";
  takesCheckIn = false;
  await second();
  fill(8, 10);
  expect(await payments.repeatCheckIn(8)).toBe(false);
  await payments.pay();
  // The paid order is looked up by basket id, so paying for 8 neither repeats the check-in of 7
  // nor is held up by it.
  expect([checkIns(), await storedIds()]).toEqual([[7], ["psp-1", "psp-2"]]);
  expect(openLink).toHaveBeenLastCalledWith("https://pay.test/psp-2");

  takesCheckIn = true;
  await payments.lookOnce();
  expect([checkIns(), pages(), await storedIds()]).toEqual([[7, 7], ["/shop/successfulPurchase"], ["psp-2"]]);
  expect(baskets.getBasket().id).toBe(8);
});

describe("a buyer who is signed out during the payment", () => {
  /** As the app does at every sign-out and sign-in. */
  const forgetMember = () => {
    // The checkouts have to outlast this, or the buyer's next sign-in would find nothing to
    // deliver.
    for (const key of keysOfMember) localStorage.removeItem(key);
  };

  test.each(["in the same run", "after a restart"])(
    "gets the order at the next sign-in %s, and nobody else hears of it",
    async (run) => {
      const before = await startPaying();
      await before.auth.clearToken();
      await before.baskets.resetCurrentTransaction();
      forgetMember();
      statuses["psp-1"] = "SUCCESSFUL";
      await second();

      const { payments, auth, signIn, baskets, fill, requests, checkIns } =
        run === "after a restart" ? await startApp({ code: "tom" }) : before;
      await signIn({ code: "tom" });
      // Emptied in place, since the platform goes on adding to this same array. Whatever it holds
      // afterwards was asked on behalf of the other member.
      requests.length = 0;
      await payments.lookOnce();
      expect([await payments.resume(), baskets.getBasket().id, requests]).toEqual([undefined, 0, []]);
      fill(8, 10);
      await payments.pay();
      expect(await storedIds()).toEqual(["psp-1", "psp-2"]);

      await auth.clearToken();
      forgetMember();
      await signIn({ code: "lena" });
      await payments.lookOnce();
      expect([checkIns(), await storedIds()]).toEqual([[7], ["psp-2"]]);
    },
  );

  // One name in common is enough: the address in the first case, the card in the second.
  test.each<[string, Buyer, Buyer]>([
    ["has got a loyalty card since", { email: "lena@" }, { email: "lena@", code: "lena" }],
    ["has another address since", { email: "lena@", code: "lena" }, { email: "peeters@", code: "lena" }],
  ])("and %s, is known again", async (_case, before, after) => {
    const { payments, auth, signIn, fill, checkIns } = await startApp(before);
    fill(7, 39);
    await payments.pay();
    await auth.clearToken();
    forgetMember();
    statuses["psp-1"] = "SUCCESSFUL";
    await signIn({ email: "tom@" });
    await payments.lookOnce();
    expect(checkIns()).toEqual([]);
    await signIn(after);
    await payments.lookOnce();
    expect(checkIns()).toEqual([7]);
  });

  test("in the middle of the check-in, too", async () => {
    const { payments, auth, signIn, requests, checkIns, pages } = await startPaying();
    statuses["psp-1"] = "SUCCESSFUL";
    takesCheckIn = false;
    const asking = payments.lookOnce();
    // Lets pending promises run until the check-in has been sent, so that the sign-out falls
    // between request and answer.
    while (checkIns().length === 0) await undefined;
    auth.clearToken();
    await asking;
    expect([requests.at(-1)?.path, pages()]).toEqual([ApiEndpoints.POST_MO_CHECKIN, []]);

    takesCheckIn = true;
    await signIn({ code: "lena" });
    // The answer came after the sign-out, so the checkout stayed "paid" instead of ending, and is
    // checked in a second time.
    await payments.lookOnce();
    expect([checkIns(), pages()]).toEqual([[7, 7], ["/shop/successfulPurchase"]]);
  });
});

test("a sign-out ends the poll, and an answer on its way changes nothing", async () => {
  const { auth, payments, requests, pages, checkIns } = await startPaying();
  statuses["psp-1"] = "SUCCESSFUL";
  const asking = payments.lookOnce();
  while (!requests.at(-1)?.path.includes("Webhook")) await undefined;
  auth.clearToken();
  await asking;
  // Counted after the sign-out; a poll still alive would add to it in the next two seconds.
  const asked = requests.length;
  await second();
  await second();
  expect([requests.length, checkIns(), pages()]).toEqual([asked, [], []]);
});

test("a total of 0 is free with lines in the basket, and nothing to check in without", async () => {
  const { payments, fill, checkIns } = await startApp();
  // The basket is empty here: its total is 0 too, but without lines it is neither checked in as
  // free nor given a checkout.
  await payments.pay();
  expect(checkIns()).toEqual([]);
  fill(7, 0);
  await payments.pay();
  expect([checkouts, checkIns()]).toEqual([0, [7]]);
});
