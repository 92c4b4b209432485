import { Application } from "framework";
import {
  type BaseProduct,
  BasketManager,
  ManagersConstants,
  ProductManager,
  type Store,
} from "platform-client";
import { enterStore } from "./ticketStore";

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
