import { showAlert } from "device/alert";
import { openLink } from "device/links";
import { Application, Managers, translate } from "framework";
import { BasketOperation, ManagersConstants, PaymentOperation } from "platform-client";
import { AppConstants } from "../../Common/AppConstants";
import { ignore } from "../../Common/ignore";
import { StorageKeys } from "../../Common/StorageKeys";
import { isMemberPass } from "../productKinds";
import { type Checkout, fetchCheckouts, storeCheckouts } from "./storedCheckout";
import { WebhookStatusService } from "./WebhookStatusService";

/** A checkout that this run of the app has heard of. An ended one stays known, so that it cannot begin again. */
interface Known extends Checkout {
  /** "paid" waits for another try of its check-in. */
  stage: "pending" | "checkingIn" | "paid" | "ended";
  /** The sign-in that it belongs to. */
  session: number;
  /** Set while it is polled. */
  timeout?: ReturnType<typeof setTimeout>;
}

/** From an answer to the next question. */
const POLL_PAUSE = 1000;
/** So long a replaced checkout is still asked about. One that nobody pays may never get a final status. */
const REPLACED_LIFE = 24 * 60 * 60 * 1000;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);
const session = () => Application.current.resolve(Managers.AUTH_MANAGER).session;

/**
 * Every checkout under way. The buyer pays in the browser, and the app learns of it by asking. Basket pages, the
 * payment button and the home all come here, so that a checkout ends once, whoever sees its end first.
 */
export class HostedPayments {
  private readonly known = new Map<string, Known>();
  private readonly listeners = new Set<() => void>();
  private isStarting = false;

  /** Tells when there is nothing to wait for any more. Gives the function that ends the listening. */
  onIdle(listener: () => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  /** The payment button: goes on with the stored checkout where it can, else opens a new one. */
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

  /** A basket page has opened. Answers whether a checkout waits for the buyer; the basket then has its id back. */
  async resume() {
    await this.readStored();
    const current = this.current();
    if (current) await this.restoreTransaction(current);
    for (const checkout of this.underWay()) this.getStatusLoop(checkout);
    return current !== undefined;
  }

  /** The home has opened: asks once, and says nothing unless there is an order to hand over. */
  async lookOnce() {
    await this.readStored();
    for (const checkout of this.underWay()) {
      const status = await this.statusOf(checkout);
      if (status === "SUCCESSFUL") await this.paymentSuccess(checkout, true);
      // A poll that runs sees the refusal too, and empties the basket.
      else if (status === "REJECTED" && !checkout.timeout) await this.end([checkout]);
    }
  }

  /** Tries again to check in an order that is known to be paid. False when there is none. */
  async repeatCheckIn() {
    const paid = this.underWay().find(({ stage }) => stage !== "pending");
    if (paid) await this.paymentSuccess(paid);
    return paid !== undefined;
  }

  private async start() {
    const startedIn = session();
    const { id, totalAmount: total, products } = baskets().getBasket();
    await this.readStored();
    const current = this.current();
    if (await this.repeatCheckIn()) return;
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    await storage.store(StorageKeys.HAS_PASSES, products.some(isMemberPass) || null);
    if (total === 0 && products.length > 0) return this.checkInFree(id);
    if (current && (await this.goOnWith(current, { id, total }))) return;
    // The poll may have ended the order meanwhile, or the member may have signed out.
    const isStillToPay = startedIn === session() && baskets().getBasket().id === id && products.length > 0;
    if (isStillToPay) await this.openCheckout({ id, total });
  }

  /** False when the basket needs a new checkout. */
  private async goOnWith(checkout: Known, { id, total }: NonNullable<Checkout["basket"]>) {
    const status = await this.statusOf(checkout);
    if (status === "REJECTED") return this.paymentRejected(checkout);
    if (status === "SUCCESSFUL") await this.paymentSuccess(checkout);
    if (!this.isPending(checkout)) return true;
    // Also when it makes way for a new one: its page may still be open, and be paid.
    this.getStatusLoop(checkout);
    const { basket } = checkout;
    // Its page would charge the old sum.
    if (basket && (basket.id !== id || basket.total !== total)) return false;
    await this.restoreTransaction(checkout);
    this.showPage(checkout);
    return true;
  }

  private async openCheckout(basket: NonNullable<Checkout["basket"]>) {
    const askedIn = session();
    const transaction = await new PaymentOperation().Post({}, { basketId: basket.id, method: "APP" }, ignore);
    if (!transaction?.pspTransactionId || askedIn !== session()) return;
    for (const older of this.underWay()) if (this.isPending(older)) older.replacedAt ??= Date.now();
    const checkout = this.know({
      id: transaction.pspTransactionId,
      paymentUrl: transaction.paymentUrl,
      basket,
    });
    // Written before the browser opens: behind it, the app may be ended at any moment.
    await Promise.all([baskets().setCurrentTransaction(transaction), storeCheckouts(this.underWay())]);
    this.showPage(checkout);
    this.getStatusLoop(checkout);
  }

  private showPage({ paymentUrl }: Checkout) {
    if (paymentUrl) openLink(paymentUrl).catch(console.warn);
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
      },
      ignore,
    );
    return this.isUnderWay(checkout) ? status : undefined;
  }

  /** The checkout stays stored until the platform has taken the check-in: without it, the buyer would pay again. */
  private async paymentSuccess(checkout: Known, isQuiet = false) {
    if (checkout.stage === "checkingIn" || !this.isUnderWay(checkout)) return;
    checkout.stage = "checkingIn";
    checkout.replacedAt = undefined;
    clearTimeout(checkout.timeout);
    checkout.timeout = undefined;
    // Only then: a basket that got the id of a paid order would take the next purchase into it.
    if (!checkout.basket) await this.restoreTransaction(checkout);
    const basketId = checkout.basket?.id ?? baskets().getBasket().id;
    await this.end(this.checkoutsOf(basketId).filter((other) => other !== checkout));

    const isCheckedIn = this.isUnderWay(checkout) && (await checkIn(basketId));
    if (!this.isUnderWay(checkout)) return;
    checkout.stage = "paid";
    if (isCheckedIn) await this.end([checkout]);
    if (isCheckedIn || !isQuiet) showOutcome(isCheckedIn);
    this.tellIfIdle();
  }

  private async checkInFree(basketId: number) {
    const askedIn = session();
    const isCheckedIn = await checkIn(basketId);
    if (askedIn !== session()) return;
    if (isCheckedIn) await this.end(this.checkoutsOf(basketId));
    showOutcome(isCheckedIn);
  }

  /** Empties the basket, unless the buyer has gone on to another order or another checkout. True if it did. */
  private async paymentRejected(checkout: Known) {
    await this.end([checkout]);
    const isAnother = checkout.basket && checkout.basket.id !== baskets().getBasket().id;
    if (isAnother || checkout.replacedAt) return false;
    await baskets().resetBasket();
    Application.current.resolve(Managers.POPUP_MANAGER).closePopUp();
    openShop("");
    return true;
  }

  /** After a restart the basket gets its id back, and a checkout stored by its id alone gets its page. */
  private async restoreTransaction(checkout: Known) {
    // The manager's own stored id may be that of a meal by now.
    if (checkout.basket) baskets().getBasket().id ||= checkout.basket.id;
    const transaction = await baskets().getCurrentTransaction();
    if (transaction?.pspTransactionId === checkout.id) checkout.paymentUrl ??= transaction.paymentUrl;
  }

  private end(checkouts: Known[]) {
    for (const checkout of checkouts) {
      checkout.stage = "ended";
      clearTimeout(checkout.timeout);
    }
    return storeCheckouts(this.underWay());
  }

  /** Every road begins here: what is stored later is all that is known. */
  private async readStored() {
    const stored = await fetchCheckouts();
    if (!(await Application.current.resolve(Managers.AUTH_MANAGER).getTokenFromDisk())) return;
    for (const checkout of stored) this.know(checkout);
    if (stored.length > this.underWay().length) await storeCheckouts(this.underWay());
  }

  private know(checkout: Checkout): Known {
    const before = this.known.get(checkout.id);
    if (before?.session === session()) return before;
    const known: Known = { ...checkout, stage: "pending", session: session() };
    this.known.set(known.id, known);
    return known;
  }

  /** A sign-out ends everything that was under way. */
  private isUnderWay({ stage, session: itsSession, replacedAt }: Known) {
    const isGivenUp = replacedAt !== undefined && Date.now() - replacedAt > REPLACED_LIFE;
    return stage !== "ended" && itsSession === session() && !isGivenUp;
  }

  private isPending(checkout: Known) {
    return checkout.stage === "pending" && this.isUnderWay(checkout);
  }

  private underWay() {
    return [...this.known.values()].filter((checkout) => this.isUnderWay(checkout));
  }

  /** The one that the buyer was sent to last. */
  private current() {
    return this.underWay().findLast(({ replacedAt }) => !replacedAt);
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

/** By its id: the basket that was paid need not be the current one any more. */
async function checkIn(basketId: number) {
  return (await new BasketOperation().checkIn(basketId, "", ignore)) !== undefined;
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
