/*
 * Fans user events out to a replaceable list of trackers. The manager adds the held loyalty code
 * and, where the event needs it, the current basket to what the caller passes, then hands a
 * callback to one private loop that calls the trackers in order and catches what they throw. The
 * base tracker logs to the console, and its methods can be overridden to send an event elsewhere.
 * The loyalty code is read from the profile once, at construction, and changes afterwards only
 * through its setter.
 */
import { Application, Manager } from "framework";
import { ManagersConstants } from "../ManagersConstants";
import type { BaseProduct, Basket, StoreDelivery } from "../records/ordering";

/** What a tracker is told. This one writes each event into the console. */
export class IEventsTracker {
  Registration(method: string, loyaltyCode: string) {
    console.log(`Registration event by ${loyaltyCode} with ${method}`);
  }

  AdvanceProfileCompleted(loyaltyCode: string) {
    console.log(`AdvanceProfileCompleted event by ${loyaltyCode}`);
  }

  TrackingActivated(value: unknown) {
    console.log(`Activation of the tracking ${value}`);
  }

  ReOrder(basket: Basket, loyaltyCode: string) {
    console.log(`ReOrder event by ${loyaltyCode} with basket ${basket.id}`);
  }

  AddToCart(product: BaseProduct, basket: Basket, loyaltyCode: string) {
    console.log(`AddToCart event by ${loyaltyCode} with basket ${basket.id} and product ${product.id}`);
  }

  BeginCheckout(basket: Basket, loyaltyCode: string) {
    console.log(`BeginCheckout event by ${loyaltyCode} with basket ${basket.id}`);
  }

  Purchase(basket: Basket, loyaltyCode: string) {
    console.log(`Purchase event by ${loyaltyCode} with basket ${basket.id}`);
  }

  CheckIn(basket: Basket, loyaltyCode: string) {
    console.log(`CheckIn event by ${loyaltyCode} with basket ${basket.id}`);
  }

  /**
   * The delivery is serialised because a plain object put into the template directly would print
   * as [object Object].
   */
  ClickDelivery(delivery: StoreDelivery, loyaltyCode: string) {
    console.log(`ClickDelivery event by ${loyaltyCode} with delivery ${JSON.stringify(delivery)}`);
  }

  AddPayment(payment: unknown, basket: Basket, loyaltyCode: string) {
    console.log(
      `AddPayment event by ${loyaltyCode} with basket ${basket.id} and payment ${JSON.stringify(payment)}`,
    );
  }
}

/** Passes what the user does on to the trackers, with the basket and the code of the loyalty card. */
export class EventsTrackingManager extends Manager {
  /** Of the member known at the start. Calling `getProfile` would send a request. */
  private loyaltyCode =
    Application.current.resolve(ManagersConstants.PROFILE_MANAGER)._user?.loyaltyCard?.code ??
    "UNKNOWM_LOYALTY";

  /**
   * The profile manager must be registered by now, since the initializer of loyaltyCode reads from
   * it. Without a loaded member or a card, the code starts as UNKNOWM_LOYALTY.
   */
  constructor(private trackers: IEventsTracker[]) {
    super();
  }

  setTrackers(trackers: IEventsTracker[]) {
    this.trackers = trackers;
  }

  /**
   * Has to be called when the member changes, because the profile is not read again. Events
   * already sent keep the old code.
   */
  setLoyaltyCode(loyaltyCode: string) {
    this.loyaltyCode = loyaltyCode;
  }

  TrackingActivated(value: unknown) {
    this.tell((tracker) => tracker.TrackingActivated(value));
  }

  Registration(method: string) {
    this.tell((tracker) => tracker.Registration(method, this.loyaltyCode));
  }

  AdvanceProfileCompleted() {
    this.tell((tracker) => tracker.AdvanceProfileCompleted(this.loyaltyCode));
  }

  /**
   * The basket getter runs inside the callback, so it is evaluated anew for each tracker and
   * within the try of the loop. With an empty list of trackers it is not evaluated at all.
   */
  AddToCart(product: BaseProduct) {
    this.tell((tracker) => tracker.AddToCart(product, this.basket, this.loyaltyCode));
  }

  ReOrder() {
    this.tell((tracker) => tracker.ReOrder(this.basket, this.loyaltyCode));
  }

  BeginCheckout() {
    this.tell((tracker) => tracker.BeginCheckout(this.basket, this.loyaltyCode));
  }

  Purchase() {
    this.tell((tracker) => tracker.Purchase(this.basket, this.loyaltyCode));
  }

  /**
   * A basket passed by the caller wins over the current one. The default is evaluated once, before
   * the loop, so the trackers share that one object.
   */
  CheckIn(basket = this.basket) {
    this.tell((tracker) => tracker.CheckIn(basket, this.loyaltyCode));
  }

  ClickDelivery(delivery: StoreDelivery) {
    this.tell((tracker) => tracker.ClickDelivery(delivery, this.loyaltyCode));
  }

  AddPayment(payment: unknown) {
    this.tell((tracker) => tracker.AddPayment(payment, this.basket, this.loyaltyCode));
  }

  /** Apps without orders have no baskets, and none of the events that need one. */
  private get basket() {
    return Application.current.resolve(ManagersConstants.BASKET_MANAGER).getBasket();
  }

  /** A tracker that fails disturbs neither the page nor the next tracker. */
  private tell(event: (tracker: IEventsTracker) => void) {
    for (const tracker of this.trackers) {
      try {
        // The result is neither kept nor awaited, so the catch sees only what is thrown during the
        // call itself.
        event(tracker);
      } catch (failure) {
        console.warn("A tracker failed:", failure);
      }
    }
  }
}
