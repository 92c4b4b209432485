import { showAlert } from "device/alert";
import { openLink } from "device/links";
import { Application, type ErrorCallback, Managers, translate } from "framework";
import {
  type BaseProduct,
  BasketStatus,
  ErrorManagementHelper,
  hasNoAnswer,
  ignore,
  ManagersConstants,
  PaymentOperation,
  type User,
} from "platform-client";
import { AppConstants } from "../../Common/AppConstants";
import { StorageKeys } from "../../Common/StorageKeys";
import { forgetOpenBasket } from "../openBasket";
import { isMemberPass } from "../productKinds";
import {
  type Checkout,
  fetchCheckouts,
  fetchCurrentBuyer,
  isPageAlive,
  keepCheckouts,
} from "./keptCheckouts";
import { WebhookStatusService } from "./WebhookStatusService";

/** A checkout that this run of the app has heard of. An ended one stays known, so that it cannot begin again. */
interface Known extends Checkout {
  /** "paid" waits for another try of its check-in. */
  stage: "pending" | "checkingIn" | "paid" | "ended";
  /** Set in the run that has opened its page. */
  pageUrl?: string;
  /** Set while it is polled. */
  timeout?: ReturnType<typeof setTimeout>;
}

/** From an answer to the next question. */
const POLL_PAUSE = 1000;
/** After this time an answer that is not final ends a replaced checkout: one that nobody pays may never get another. */
const REPLACED_LIFE = 24 * 60 * 60 * 1000;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);
const auth = () => Application.current.resolve(Managers.AUTH_MANAGER);
/** The page of thanks reads it. */
const keepHasPasses = (hasPasses: boolean) =>
  Application.current.resolve(Managers.STORAGE_MANAGER).store(StorageKeys.HAS_PASSES, hasPasses || null);

/**
 * Every checkout under way. The buyer pays in the browser, and the app learns of it by asking. Basket pages, the
 * payment button and the home all come here, so that a checkout ends once, whoever sees its end first.
 */
export class HostedPayments {
  /** Other members' too: they stay kept until their buyer signs in again. */
  private readonly known = new Map<string, Known>();
  /** Whose checkouts are under way, as found out in this session. */
  private buyer?: { names: string[]; isSignedIn: () => boolean };
  private readonly listeners = new Set<() => void>();
  private isStarting = false;

  /** Tells when there is nothing to wait for any more. Gives the function that ends the listening. */
  onIdle(listener: () => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  /** The payment button: goes on with the kept checkout where it can, else opens a new one. */
  async pay() {
    if (this.isStarting) return;
    this.isStarting = true;
    try {
      await this.start();
    } finally {
      this.isStarting = false;
      this.tellIfIdle();
    }
  }

  /** A basket page has opened. Gives the id of the basket for which a checkout waits, if one does. */
  async resume() {
    await this.readKept();
    const current = this.current();
    for (const checkout of this.pending()) this.getStatusLoop(checkout);
    return current && this.basketIdOf(current);
  }

  /** The home has opened: asks once, and says nothing unless there is an order to hand over. */
  async lookOnce() {
    await this.readKept();
    for (const checkout of this.underWay()) {
      const status = await this.statusOf(checkout);
      if (status === "SUCCESSFUL") await this.paymentSuccess(checkout, true);
      // A poll that runs sees the refusal too, and empties the basket.
      else if (status === "REJECTED" && !checkout.timeout) await this.end([checkout]);
    }
  }

  /** Tries again to check in this order, if it is known to be paid. False when it is not. */
  async repeatCheckIn(basketId: number) {
    const paid = this.checkoutsOf(basketId).find(({ stage }) => stage !== "pending");
    const { id, totalAmount, status } = baskets().getBasket();
    const isFree = id === basketId && totalAmount === 0 && status === BasketStatus.PAID;
    if (paid) await this.paymentSuccess(paid);
    else if (isFree) await this.checkInFree(id);
    else return false;
    return true;
  }

  private async start() {
    const isSameSession = auth().noteSession();
    const { id, totalAmount: total, products } = baskets().getBasket();
    const buyer = await this.readKept();
    // Before the next wait, in which the poll may hear that it was paid.
    const current = this.current(id);
    if (!buyer && isSameSession()) ErrorManagementHelper.getTrevixError();
    if (!buyer || (await this.repeatCheckIn(id))) return;
    const hasPasses = products.some(isMemberPass);
    await keepHasPasses(hasPasses);
    if (total === 0 && products.length > 0) return this.checkInFree(id);
    if (current && (await this.goOnWith(current, total))) return;
    const basket = { id, total, hasPasses, articles: articlesOf(products) };
    if (products.length > 0) await this.openCheckout(basket, buyer, isSameSession);
  }

  /** False when the basket needs a new checkout. */
  private async goOnWith(checkout: Known, total: number) {
    const status = await this.statusOf(checkout);
    if (status === "REJECTED") return this.paymentRejected(checkout);
    if (status === "SUCCESSFUL") await this.paymentSuccess(checkout);
    if (!this.isPending(checkout)) return true;
    this.getStatusLoop(checkout);
    const { pageUrl, basket } = checkout;
    // Its page would charge the old sum, or has expired.
    if (!pageUrl || basket?.total !== total || !isPageAlive(checkout)) return false;
    openPage(pageUrl);
    return true;
  }

  private async openCheckout(
    basket: NonNullable<Checkout["basket"]>,
    buyer: string[],
    isSameSession: () => boolean,
  ) {
    const transaction = await baskets().inTurn(async () => {
      const { id, totalAmount } = baskets().getBasket();
      // The poll may have ended the order meanwhile, or the member have changed it, or signed out.
      if (!isSameSession() || id !== basket.id || totalAmount !== basket.total) return undefined;
      const request = { basketId: id, method: "APP" };
      return new PaymentOperation().Post({}, request, ErrorManagementHelper.getTrevixError);
    });
    if (!transaction?.pspTransactionId || !isSameSession()) return;
    for (const older of this.pending()) {
      older.replacedAt ??= Date.now();
      // Its page may still be open, and be paid.
      this.getStatusLoop(older);
    }
    const { pspTransactionId: id, paymentUrl } = transaction;
    const checkout = this.know({ id, basket, buyer, openedAt: Date.now() });
    // Written before the browser opens: behind it, the app may be ended at any moment.
    await Promise.all([baskets().setCurrentTransaction(transaction), this.keep()]);
    if (paymentUrl) {
      checkout.pageUrl = paymentUrl;
      openPage(paymentUrl);
    }
    this.getStatusLoop(checkout);
  }

  /** Asks until the status is final, whichever page is shown. A checkout has one poll. */
  private getStatusLoop(checkout: Known) {
    checkout.timeout ??= setTimeout(async () => {
      const status = await this.statusOf(checkout);
      checkout.timeout = undefined;
      if (status === "SUCCESSFUL") await this.paymentSuccess(checkout);
      else if (status === "REJECTED") await this.paymentRejected(checkout);
      else if (this.isUnderWay(checkout)) this.getStatusLoop(checkout);
      this.tellIfIdle();
    }, POLL_PAUSE);
  }

  /** Nothing when the request fails, or the checkout has ended by the time of the answer. */
  private async statusOf(checkout: Known) {
    let status: string | undefined;
    if (!this.isUnderWay(checkout)) return undefined;
    await new WebhookStatusService().get(
      { PspTransactionId: checkout.id },
      (reply) => {
        status = reply?.status?.createdPaymentOutput?.paymentStatusCategory;
        const isGivenUp = checkout.replacedAt && Date.now() - checkout.replacedAt > REPLACED_LIFE;
        if (isGivenUp && status !== "SUCCESSFUL") status = "REJECTED";
      },
      ignore,
    );
    return this.isUnderWay(checkout) ? status : undefined;
  }

  /** The checkout is kept until the platform has taken the check-in: without it, the buyer would pay again. */
  private async paymentSuccess(checkout: Known, isQuiet = false) {
    if (checkout.stage === "checkingIn" || !this.isUnderWay(checkout)) return;
    checkout.stage = "checkingIn";
    checkout.replacedAt = undefined;
    clearTimeout(checkout.timeout);
    checkout.timeout = undefined;
    const basketId = await this.basketIdOf(checkout);
    forgetOpenBasket(basketId);
    // It takes nothing more, also while its check-in is still to come.
    if (baskets().getBasket().id === basketId) baskets().getBasket().status = BasketStatus.PAID;
    await this.end(this.checkoutsOf(basketId).filter((other) => other !== checkout));

    const isCheckedIn = this.isUnderWay(checkout) && (await checkIn(basketId));
    // Also after a sign-out: the buyer's next sign-in tries again what has failed.
    checkout.stage = "paid";
    const isBuyerHere = this.isUnderWay(checkout);
    if (isCheckedIn) await this.end([checkout]);
    // Another payment may have been started since.
    if (isBuyerHere && checkout.basket) await keepHasPasses(checkout.basket.hasPasses);
    if (isBuyerHere && (isCheckedIn || !isQuiet)) showOutcome(isCheckedIn);
    this.tellIfIdle();
  }

  private async checkInFree(basketId: number) {
    const isSameSession = auth().noteSession();
    const basket = baskets().getBasket();
    const isCheckedIn = await checkIn(basketId, (failure) => {
      // The tickets may be out already: the order takes nothing more until its check-in was repeated.
      if (hasNoAnswer(failure)) basket.status = BasketStatus.PAID;
    });
    if (!isSameSession()) return;
    if (isCheckedIn) await Promise.all([forgetOpenBasket(basketId), this.end(this.checkoutsOf(basketId))]);
    showOutcome(isCheckedIn);
  }

  /** Empties the basket if it still is what the page has asked money for. True if it did. */
  private async paymentRejected(checkout: Known) {
    await this.end([checkout]);
    if (!(await baskets().atRest())) return false;
    const { id, totalAmount, products } = baskets().getBasket();
    const { basket } = checkout;
    const isAnother =
      basket &&
      (basket.id !== id || basket.total !== totalAmount || basket.articles !== articlesOf(products));
    if (isAnother || checkout.replacedAt) return false;
    if (await baskets().resetBasket()) forgetOpenBasket(id);
    Application.current.resolve(Managers.POPUP_MANAGER).closePopUp();
    openShop("");
    return true;
  }

  /** That of a checkout kept by its id alone is known to the manager. */
  private async basketIdOf({ basket }: Checkout) {
    if (!basket) await baskets().getCurrentTransaction();
    return basket?.id ?? baskets().getBasket().id;
  }

  private end(checkouts: Known[]) {
    for (const checkout of checkouts) {
      checkout.stage = "ended";
      clearTimeout(checkout.timeout);
    }
    return this.keep();
  }

  private keep() {
    const open = [...this.known.values()].filter(({ stage }) => stage !== "ended");
    return keepCheckouts(open, this.underWay().at(-1)?.id);
  }

  /**
   * Every road begins here: what is kept later is all that is known. Gives what tells the signed-in member, or
   * nothing when there is none or the platform does not say.
   */
  private async readKept() {
    const isSignedIn = auth().noteSession();
    const kept = await fetchCheckouts();
    const names = await findBuyer();
    if (!names || !isSignedIn()) return undefined;
    this.buyer = { names, isSignedIn };
    for (const checkout of kept) this.know({ buyer: names, ...checkout });
    return names;
  }

  private know(checkout: Checkout): Known {
    const known: Known = this.known.get(checkout.id) ?? { ...checkout, stage: "pending" };
    this.known.set(known.id, known);
    return known;
  }

  /** After a sign-out nothing is, until its buyer has signed in again. */
  private isUnderWay(checkout: Known) {
    const names = this.buyer?.isSignedIn() ? this.buyer.names : [];
    return checkout.stage !== "ended" && names.some((name) => checkout.buyer?.includes(name));
  }

  private isPending(checkout: Known) {
    return checkout.stage === "pending" && this.isUnderWay(checkout);
  }

  private underWay() {
    return [...this.known.values()].filter((checkout) => this.isUnderWay(checkout));
  }

  private pending() {
    return this.underWay().filter((checkout) => this.isPending(checkout));
  }

  /** The one that the buyer was sent to last, for this basket or for any. */
  private current(basketId?: number) {
    const ofBasket = basketId === undefined ? this.underWay() : this.checkoutsOf(basketId);
    return ofBasket.findLast((checkout) => this.isPending(checkout) && !checkout.replacedAt);
  }

  private checkoutsOf(basketId: number) {
    return this.underWay().filter(({ basket }) => (basket?.id ?? basketId) === basketId);
  }

  private tellIfIdle() {
    const { id } = baskets().getBasket();
    const isWaiting = this.checkoutsOf(id).some(({ stage, replacedAt }) => stage !== "paid" && !replacedAt);
    if (!this.isStarting && !isWaiting) for (const listener of this.listeners) listener();
  }
}

async function findBuyer() {
  const { current } = Application;
  if (!(await current.resolve(Managers.AUTH_MANAGER).getTokenFromDisk())) return undefined;
  const profiles = current.resolve(ManagersConstants.PROFILE_MANAGER);
  return (
    namesOf(profiles._user) ??
    (await fetchCurrentBuyer()) ??
    namesOf(await profiles.getFreshProfile(undefined, ignore))
  );
}

/** An address can change, and a loyalty card come during the payment. */
function namesOf(member?: User) {
  const names = [member?.loyaltyCard?.code, member?.email].flatMap((name) => name || []);
  return names.length > 0 ? names : undefined;
}

const articlesOf = (lines: BaseProduct[]) =>
  lines
    .map(({ posId, quantity }) => `${quantity} ${posId}`)
    .sort()
    .join();

const openPage = (url: string) => openLink(url).catch(console.warn);

/** By its id: the buyer may have gone on to another basket while the bank took its time. */
async function checkIn(basketId: number, onError: ErrorCallback = ignore) {
  const isCheckedIn = await baskets().checkIn("", onError, basketId);
  const basket = baskets().getBasket();
  // What the buyer is just adding goes into the next one.
  if (isCheckedIn && basket.id === basketId) baskets().beginOrderLike(basket);
  return isCheckedIn;
}

function showOutcome(isCheckedIn: boolean) {
  Application.current.resolve(Managers.POPUP_MANAGER).closePopUp();
  if (isCheckedIn) openShop("/successfulPurchase");
  else showAlert(translate("errorCheckin"));
}

function openShop(page: string) {
  const shop = Application.current.resolve(Managers.MODULE_MANAGER).resolveModuleById(AppConstants.Shop);
  Application.current.resolve(Managers.NAVIGATION_MANAGER).navigate(`/${shop}${page}`);
}

export const hostedPayments = new HostedPayments();
