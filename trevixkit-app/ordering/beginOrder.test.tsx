/*
 * Runs beginOrder against a platform that answers from a function, and compares the outcome with a
 * table. Each row goes through begin, which fills the basket, records the platform's saves, the
 * popups and the final opening as steps in one list, and agrees to the question if one was asked.
 * The list is compared as a whole, so a step too many, too few or in another order fails the row.
 * The basket that is left is compared as well, since a refusal must not have touched it.
 */
import {
  ApiEndpoints,
  BasketManager,
  BasketStatus,
  ClosingTypes,
  ManagersConstants,
  MobileOrderingManager,
  OrderSources,
  OrderTypes,
  ProductManager,
  ProfileManager,
  type Store,
} from "platform-client";
import type { ReactElement } from "react";
import { startPlatform } from "../../platform-client/testPlatform";
import { beginOrder, type Page } from "./beginOrder";
import { PopupChangeOrderTypeView, PopupChangeRestaurantView } from "./popups/PopupChangeView";

const { ONSITE, TAKEAWAY, DELIVERY } = OrderTypes;
const { INBASKET, PAID, TOPAY } = BasketStatus;
/**
 * HERE and ELSEWHERE become the restaurants that the platform lists below. TICKETS and NO_STORE
 * are left out of that list, so a basket at one of these does not belong to a restaurant.
 */
const [HERE, ELSEWHERE, TICKETS, NO_STORE] = [4, 9, 1, -1];
const restaurants = [HERE, ELSEWHERE].map((id) => ({ id, isClickAndCollectEnabled: true }));

/**
 * The two props that the fake page reads: a question carries the callback that agrees to it, the
 * closed popup carries the platform's answer.
 */
type Content = ReactElement<{ changeRestaurant?: () => Promise<void>; closingType?: ClosingTypes }>;

interface Case {
  /**
   * Where the old basket is. The new order is begun at HERE in each case.
   */
  storeId?: number;
  status?: BasketStatus;
  products?: object[];
  /**
   * Of the order that is begun. The old basket is to eat on site whatever stands here.
   */
  orderType?: OrderTypes;
  /** What the platform says of the store; null for no answer. */
  answer?: ClosingTypes | null;
  /**
   * The page is left while the platform is being asked whether the store takes the order.
   */
  leaves?: boolean;
  /** The platform does not answer when it is asked about baskets. */
  isDeaf?: boolean;
}

/** Begins an order HERE over basket 7, which holds one product to eat on site, and agrees to any question. */
async function begin({
  storeId = HERE,
  status = INBASKET,
  products = [{ posId: "beer" }],
  orderType,
  answer = ClosingTypes.OPEN,
  leaves,
  isDeaf,
}: Case) {
  const steps: string[] = [];
  const { application } = startPlatform(({ path, body = "" }) => {
    if (path === ApiEndpoints.POST_MO_BASKET) {
      const saved = JSON.parse(body);
      // Noted before the answer is decided, so a save that gets no answer still shows among the
      // steps.
      steps.push(`saves ${saved.products.length} products at ${saved.storeId}`);
      return isDeaf ? undefined : { status: 200, body: { data: saved } };
    }
    // Has to come before the general answer further down, which would otherwise reply to this path
    // too.
    if (isDeaf && path.startsWith(ApiEndpoints.GET_MO_BASKETS)) return undefined;
    if (!path.startsWith(ApiEndpoints.GET_MO_STORES_CANORDERFROMSTORE))
      return { status: 200, body: { data: path.includes("stores") ? restaurants : {} } };
    // The page is declared further down, but exists by the time this runs: the question is put
    // only by beginOrder. The answer itself can still be "open", so it is the leaving that stops
    // the order, not a refusal.
    if (leaves) page.isMounted = false;
    return answer === null ? undefined : { status: 200, body: { data: answer } };
  });
  application.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  application.register(ManagersConstants.MANAGERS_MO, new MobileOrderingManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  // Written straight into the manager's basket, without a save, so the steps are still empty when
  // the order begins.
  Object.assign(baskets.getBasket(), {
    id: 7,
    storeId,
    status,
    orderType: ONSITE,
    products,
  });

  // Stays undefined when no question is asked, and then there is nothing to agree to.
  let agree: Content["props"]["changeRestaurant"];
  const page: Page = {
    isMounted: true,
    navigateToModulePage() {},
    showPopUp(frame) {
      // A popup arrives as a frame with the content as its child. The content's type tells which
      // popup it is.
      const { type, props } = (frame as ReactElement<{ children: Content }>).props.children;
      agree = props.changeRestaurant;
      if (type === PopupChangeRestaurantView) steps.push("asks about the store");
      else
        steps.push(
          type === PopupChangeOrderTypeView ? "asks about the type" : `closed: ${props.closingType}`,
        );
    },
  };
  const open = () => steps.push("opens");
  await beginOrder(page, { store: { id: HERE } as Store, orderType, source: OrderSources.APP, open });
  // beginOrder ends once the question is shown, so the rest of the order runs in this call and has
  // to be awaited before the basket is read.
  await agree?.();
  const basket = baskets.getBasket();
  // Id, store, type and number of products, in the order of the expected arrays. An id of 0
  // instead of 7 shows that a new basket has taken the old one's place.
  return { steps, basket: [basket.id, basket.storeId, basket.orderType, basket.products.length] };
}

const untouched = [7, HERE, ONSITE, 1];
/**
 * The save names ELSEWHERE because the old basket is emptied at its own store first, and only then
 * is the new one begun HERE.
 */
const movesHere = ["asks about the store", `saves 0 products at ${ELSEWHERE}`, "opens"];

test.each<[string, Case, string[], number[]]>([
  ["the same store keeps the basket", {}, ["opens"], untouched],
  ["and so does its own order type", { orderType: ONSITE }, ["opens"], untouched],
  ["delivery never becomes the basket's type", { orderType: DELIVERY }, ["opens"], untouched],
  [
    "another type empties it",
    { orderType: TAKEAWAY },
    ["asks about the type", `saves 0 products at ${HERE}`, "opens"],
    [0, HERE, TAKEAWAY, 0],
  ],
  [
    "unless the store refuses that type",
    { orderType: TAKEAWAY, answer: ClosingTypes.ALMOSTCLOSED },
    ["asks about the type", `closed: ${ClosingTypes.ALMOSTCLOSED}`],
    untouched,
  ],
  [
    "or says nothing",
    { orderType: TAKEAWAY, answer: null },
    ["asks about the type", "closed: undefined"],
    untouched,
  ],
  [
    "or the page is left meanwhile",
    { orderType: TAKEAWAY, leaves: true },
    ["asks about the type"],
    untouched,
  ],
  [
    "or the old order cannot be emptied",
    { orderType: TAKEAWAY, isDeaf: true },
    ["asks about the type", `saves 0 products at ${HERE}`],
    untouched,
  ],
  [
    "another store's products go",
    { storeId: ELSEWHERE, orderType: TAKEAWAY },
    movesHere,
    [0, HERE, TAKEAWAY, 0],
  ],
  ["also for a delivery", { storeId: ELSEWHERE, orderType: DELIVERY }, movesHere, [0, HERE, ONSITE, 0]],
  ["tickets stay on the platform", { storeId: TICKETS }, ["opens"], [0, HERE, ONSITE, 0]],
  [
    "also those known by their id alone",
    { storeId: NO_STORE, products: [] },
    ["opens"],
    [0, HERE, ONSITE, 0],
  ],
  ["a paid order is left alone", { storeId: ELSEWHERE, status: PAID }, ["opens"], [0, HERE, ONSITE, 0]],
  ["also at the same store", { status: TOPAY, orderType: TAKEAWAY }, ["opens"], [0, HERE, TAKEAWAY, 0]],
])("%s", async (_name, given, steps, basket) => {
  expect(await begin(given)).toEqual({ steps, basket });
});
