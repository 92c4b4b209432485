import { Application } from "framework";
import {
  type BaseProduct,
  type Basket,
  BasketManager,
  BasketStatus,
  ManagersConstants,
  ProductManager,
  type Store,
} from "platform-client";
import { startPlatform } from "../../platform-client/testPlatform";
import { enterStore, findOpenBasket } from "./ticketStore";

test("the shop keeps its own basket, and takes a fresh one in place of a restaurant's", () => {
  const application = new Application({});
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  const fill = (storeId: number) =>
    Object.assign(baskets.getBasket(), { id: 9, storeId, products: [{} as BaseProduct] });

  // As the basket page does that a link opens before the shop has been seen.
  fill(2);
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, products: [] });

  fill(1);
  enterStore({ id: 1 } as Store);
  expect(baskets.getBasket()).toMatchObject({ id: 9, storeId: 1, products: [{}] });

  // As a products page does that is reached by going back from a restaurant.
  fill(2);
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, storeId: 1, products: [] });
});

test("the basket that was left open is found again, unless another has been begun meanwhile", async () => {
  const basket = (id: number, day: number, fields: Partial<Basket> = {}) => ({
    id,
    storeId: 1,
    status: BasketStatus.INBASKET,
    creationDate: `2026-07-0${day}T10:00:00.0000000`,
    products: [{}],
    ...fields,
  });
  const { application } = startPlatform(() => ({
    status: 200,
    body: {
      data: [
        basket(4, 1),
        basket(5, 2),
        basket(6, 3, { storeId: 2 }),
        basket(7, 4, { status: BasketStatus.PAID }),
        basket(8, 5, { products: [] }),
      ],
    },
  }));
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  const store = { id: 1 } as Store;

  enterStore(store);
  const late = findOpenBasket(store);
  const begun = Object.assign(baskets.getBasket(), { products: [{} as BaseProduct] });
  await late;
  expect(baskets.getBasket()).toBe(begun);

  await baskets.resetCurrentTransaction();
  enterStore(store);
  await findOpenBasket(store);
  expect(baskets.getBasket()).toMatchObject({ id: 5, products: [{}] });
});
