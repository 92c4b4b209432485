/*
 * Checks that an event reaches the remaining trackers when one of them throws, and that the
 * loyalty code and the list of trackers can be replaced between two events.
 */
import { ManagersConstants } from "../ManagersConstants";
import type { BaseProduct } from "../records/ordering";
import { startPlatform } from "../testPlatform";
import { BasketManager } from "./BasketManager";
import { EventsTrackingManager, IEventsTracker } from "./EventsTrackingManager";
import { ProductManager } from "./ProductManager";
import { ProfileManager } from "./ProfileManager";

test("every tracker hears of an event, with the basket and the member of that moment", () => {
  const { application } = startPlatform(() => undefined);
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  const log = jest.spyOn(console, "log").mockImplementation(() => {});
  // The profile manager has to be registered before the tracking manager is built, because a field
  // initializer there reads it. The basket manager may follow later, as it is looked up at each
  // event.
  application.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
  const failing = new IEventsTracker();
  failing.AddToCart = () => {
    throw new Error("No network");
  };
  const manager = new EventsTrackingManager([failing, new IEventsTracker()]);
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const basketManager = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, basketManager);

  basketManager.getBasket().id = 42;
  manager.AddToCart({ id: 3 } as BaseProduct);
  manager.setTrackers([new IEventsTracker()]);
  manager.setLoyaltyCode("123");
  manager.Registration("Email");
  expect(log.mock.calls).toEqual([
    ["AddToCart event by UNKNOWM_LOYALTY with basket 42 and product 3"],
    ["Registration event by 123 with Email"],
  ]);
  // Only AddToCart met the failing tracker, since setTrackers had replaced it before Registration.
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
  log.mockRestore();
});
