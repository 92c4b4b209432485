/*
 * Serves the stores, their menus and a page about each store. Calls are registered in three ways:
 * for members, for visitors, and through `queryCalls` for those whose question stands in the
 * query. A menu is built anew for each request: `readMenu` finds the store, decides which coupons
 * this reader gets and what is sold out on the day, and leaves the conversion to `menuAnswer`.
 */
import type { FastifyInstance } from "fastify";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { type StoreData, stores } from "../../data/stores";
import { texts } from "../../data/texts";
import { type Account, answer, languageFrom, type Routes, type World, withMember } from "../world";
import { type Call, type Fields, memberCalls, openCalls } from "./calls";
import { localised } from "./localised";
import { menuAnswer } from "./menuAnswer";
import type { Coupon, Product } from "./menuCatalogue";
import { left } from "./orderingStock";
import { closingType, findStore, isTicketShop, menuOf, storeAnswer } from "./orderingStores";
import { page } from "./page";

/** The stores and what they sell. */
export const menuRoutes: Routes = (app, world) => {
  storeCalls(app, world);
  menuCalls(app, world);
  app.get("/pages/stores/:id/:language", async (request, reply) => {
    const { id, language } = request.params as Record<string, string>;
    const { title, description, phone } = findStore(id);
    const content = texts(
      `${description["fr-BE"]}\n\nRéservations et livraisons : ${phone}`,
      `${description["nl-BE"]}\n\nReservaties en leveringen: ${phone}`,
      `${description["en-GB"]}\n\nBookings and deliveries: ${phone}`,
    );
    // A store's title is the same in all languages, so it is repeated to fit what `page` takes.
    return reply.type("text/html").send(page(languageFrom(language), texts(title, title, title), content));
  });
};

/** Calls whose question, the language too, stands in the query. */
function queryCalls(
  app: FastifyInstance,
  world: World,
  calls: Record<string, (query: Fields, account: Account, params: Fields) => unknown>,
) {
  for (const [path, handle] of Object.entries(calls)) {
    const respond = withMember(world, (account, request) => {
      const query = request.query as Fields;
      // The language in the query goes before the one in the member's profile.
      const language = languageFrom(query.languageCode ?? account.user.language);
      // `handle` returns texts in every language and bare paths; `localised` has to run on its
      // result before it goes out.
      return answer(localised(handle(query, account, request.params as Fields), language, world.origin));
    });
    // The paths carry no method, unlike those given to `memberCalls`: everything registered here
    // is a GET.
    app.get(`/platform/${path}`, respond);
  }
}

function storeCalls(app: FastifyInstance, world: World) {
  // Takes the time at each request, so an answer never rests on the moment the server started.
  const answerStore = (store: StoreData, account?: Account) => storeAnswer(store, account, new Date());
  const all = ({ account }: Call<Account | undefined>) => stores.map((store) => answerStore(store, account));
  // Pages that offer meals would sell the tickets at a hundredth of their price.
  const forMembers = ({ account }: Call<Account>) =>
    stores.filter(({ id }) => !isTicketShop(id)).map((store) => answerStore(store, account));

  memberCalls(app, world, {
    [`GET ${E.GET_MO_STORES}`]: forMembers,
    [`GET ${E.GET_TX_APP_STORES}`]: forMembers,
    // Keeps the order of the data and measures no distance; it only drops stores without
    // deliveries.
    [`GET ${E.GET_MO_STORES}/GetNearestAvailableStore`]: ({ account }) =>
      stores.filter(({ deliveries }) => deliveries).map((store) => answerStore(store, account)),
    // Only the two ids depend on the question. An unknown store is left to `findStore`; the
    // address is not looked up.
    [`GET ${E.GET_MO_STORES}/GetDeliveryInformation/:store/:address`]: ({ params }) => ({
      storeId: findStore(params.store).id,
      addressId: Number(params.address),
      fee: { amount: 250, currency: "EUR" },
      eta: { distanceInKm: 1, lowerRangeInSeconds: 1200, higherRangeInSeconds: 2400 },
    }),
  });
  openCalls(app, world, {
    [`GET ${E.GET_MO_STORE_BY_ID}/:language`]: all,
    [`GET ${E.GET_TX_APP_ANONYMOUS_STORES}/:language`]: all,
    // Has one part more than the path of the whole list above, which is how the two are told
    // apart.
    [`GET ${E.GET_MO_STORE_BY_ID}/:id/:language`]: ({ params, account }) =>
      answerStore(findStore(params.id), account),
  });

  // The store comes from the path and the type of order from the query. The answer is whatever
  // `closingType` finds for this moment, the same under both paths.
  const canOrder = ({ orderType }: Fields, _: Account, { id }: Fields) =>
    closingType(findStore(id), Number(orderType), new Date());
  queryCalls(app, world, {
    [`${E.GET_MO_STORES_CANORDERFROMSTORE}/:id`]: canOrder,
    [`${E.GET_TX_APP_STORES_CANORDERFROMSTORE}/:id`]: canOrder,
    // Answers true or false, by whether the store's data has `serves`.
    [E.GET_TX_STORES_ISCCENABLE]: ({ storeId }) => findStore(storeId).serves !== undefined,
  });
}

function menuCalls(app: FastifyInstance, world: World) {
  const readMenu = (storeId: unknown, account?: Account, date = new Date()) => {
    const menu = menuOf(findStore(storeId));
    // Both conditions must hold. A coupon with a code shows only after the member has given that
    // code, so a visitor never sees it; one tied to a loyalty coupon disappears once that is used.
    const isOffered = ({ code, loyaltyCoupon }: Coupon) =>
      (!code || account?.ordering.promoCodes.includes(code) === true) &&
      (!loyaltyCoupon || account?.loyalty.usedCoupons.has(loyaltyCoupon) !== true);
    // `getDay` gives 0 for Sunday, while `onlyOnDay` counts from 1 for Monday to 7, so 0 becomes
    // 7.
    const isSoldOut = (product: Product) => left(world, menu, product, date.getDay() || 7) <= 0;
    return menuAnswer(menu, { isOffered, isSoldOut });
  };

  // Without a date the handler passes undefined, and the default of `readMenu` then takes the
  // present moment.
  queryCalls(app, world, {
    // The date comes as month, day and year: 7/14/2026.
    [E.GET_MO_PRODUCT_MENU]: ({ storeId, orderDate }, account) =>
      readMenu(storeId, account, orderDate ? new Date(String(orderDate)) : undefined),
  });
  memberCalls(app, world, {
    // Builds the whole menu and sends just its items, so sold-out marks are the same as in the
    // full answer for today.
    [`GET ${E.GET_MO_PRODUCT}/:storeId`]: ({ params, account }) => readMenu(params.storeId, account).items,
    [`GET ${E.GET_MO_STORE_BRAND}/:storeId`]: ({ params }) => [
      { id: 1, title: findStore(params.storeId).title },
    ],
  });
  // Visitors give no account and no date, so they get the items as they stand today.
  openCalls(app, world, {
    [`GET ${E.GET_MO_PRODUCT_ANONYMOUS}/:storeId/:language`]: ({ params }) => readMenu(params.storeId).items,
  });
}
