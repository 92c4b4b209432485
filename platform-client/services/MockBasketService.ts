/*
 * Builds two complete baskets while the module loads and hands that one array to whoever calls
 * Gets. Post and Save give back the basket they received and store nothing, so a later Gets does
 * not show it. The helpers below nest: line fills in a product, fees makes three of them, and
 * order derives the money fields from the products. They must stay above sample, which calls them
 * during loading.
 */
import type { ErrorCallback, SuccessCallback } from "framework";
import { BasketStatus, OrderSources, OrderTypes, PaymentSources, ProductTypes } from "../enums";
import { PlatformService, type Unused } from "../PlatformService";
import type { BaseProduct, Basket } from "../records/ordering";

/** Two past orders to draw pages with. It sends nothing. */
export class MockBasketService extends PlatformService {
  async Gets(
    _params?: Unused,
    onSuccess?: SuccessCallback<Basket[]> | null,
    onError?: ErrorCallback | null,
  ): Promise<Basket[]> {
    // The handler is kept on the client after this call ends; a call without onError leaves the
    // earlier one in place.
    if (onError) this._httpClient.handleSomethingWentWrong = onError;
    // The callback runs before the promise resolves and gets the same array, not a copy, so a
    // caller's edits show up in later calls.
    onSuccess?.(sample.data);
    return sample.data;
  }

  async Post(_params: Unused, basket: Basket) {
    return basket;
  }

  async Save(_params: Unused, basket: Basket) {
    return basket;
  }

  async Get() {}
  async checkIn() {}
  async freeBasket() {}
  async validateBasket() {}
}

/**
 * The spread comes last, so whatever is in from replaces the default. Fries passes nothing and
 * therefore costs 0.
 */
const line = (id: number, posId: string, title: string, from: Partial<BaseProduct> = {}): BaseProduct => ({
  id,
  posId,
  isPaid: true,
  isValid: true,
  type: ProductTypes.DEFAULT,
  linkedTo: null,
  title,
  description: null,
  image: "",
  thumbnail: "",
  quantity: 1,
  price: 0,
  productLink: [],
  remark: null,
  ...from,
});

/**
 * Takes three ids in a row: fees(6) uses 6 to 8, which is why the second order starts at 9.
 */
const fees = (firstId: number) => [
  line(firstId, "9001", "Service fee", { type: ProductTypes.FEES, price: 50 }),
  line(firstId + 1, "9002", "Delivery fee", { type: ProductTypes.FEES, price: 250 }),
  line(firstId + 2, "9003", "Small order fee", { type: ProductTypes.FEES, price: 100 }),
];

const order = (from: Pick<Basket, "id" | "creationDate" | "products" | "status" | "orderNumber">): Basket => {
  // Adds up the top level only; products inside productLink are not counted. The first order gives
  // 1450 + 50 + 250 + 100 = 1850, hence 18 points after rounding down.
  const total = from.products.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  return {
    ...from,
    orderType: OrderTypes.DELIVERY_IN_APP,
    storeId: 7,
    points: Math.floor(total / 100),
    totalAmount: total,
    totalPayment: total,
    desckNumber: from.orderNumber,
    orderSourceId: OrderSources.APP,
    paymentSourceId: PaymentSources.PSP,
    deliveryProviderId: null,
    deliveryAddressId: null,
    remark: null,
    itemsOutOfStock: null,
    deliveryInformation: null,
  };
};

const sample = {
  data: [
    order({
      id: 4101,
      creationDate: "2024-05-18T11:42:07.1234567",
      status: BasketStatus.REFUNDED,
      orderNumber: "101",
      products: [
        line(1, "1001", "Savanna menu", {
          price: 1450,
          productLink: [
            line(2, "1001_1", "Side", { productLink: [line(3, "2001", "Fries")] }),
            line(4, "1001_2", "Drink", { productLink: [line(5, "2002", "Lemonade")] }),
          ],
        }),
        ...fees(6),
      ],
    }),
    order({
      id: 4102,
      creationDate: "2024-05-25T12:05:31.7654321",
      status: BasketStatus.PICKEDUP,
      orderNumber: "102",
      products: [
        line(9, "1002", "Little keeper menu", {
          price: 950,
          productLink: [
            line(10, "1002_1", "Side", { productLink: [line(11, "2003", "Carrot sticks")] }),
            line(12, "1002_2", "Drink", { productLink: [line(13, "2004", "Apple juice")] }),
          ],
        }),
        ...fees(14),
      ],
    }),
  ],
  statusCode: 200,
  message: "Ok",
};
