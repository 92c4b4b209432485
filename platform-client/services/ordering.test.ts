import { OrderSources, OrderTypes } from "../enums";
import type { Basket } from "../records/ordering";
import { startPlatform, testCalls } from "../testPlatform";
import { BasketOperation, BasketService } from "./basket";
import { MockBasketService } from "./MockBasketService";
import { MenuOperation } from "./menu";
import { PaymentOperation, PromoCodeOperation } from "./payment";

const basket = { id: 42, products: [] as unknown } as Basket;
const payment = { basketId: 42, method: "APP" };
const menu = {
  storeId: 7,
  orderSourceId: OrderSources.APP,
  orderTypeId: OrderTypes.TAKEAWAY,
  language: "nl-BE",
};

testCalls({
  "BasketOperation.Gets": [(e, s) => new BasketOperation().Gets({}, e, s), "GET ordering/api/baskets"],
  "BasketOperation.Get": [(e, s) => new BasketOperation().Get(42, e, s), "GET ordering/api/baskets/42"],
  "BasketOperation.GetWithParams": [
    (e, s) => new BasketOperation().GetWithParams(42, [{ key: "isPaid", value: true }], e, s),
    "GET ordering/api/baskets/42?isPaid=true",
  ],
  "BasketOperation.Post": [
    (e, s) => new BasketOperation().Post({}, basket, e, s),
    'POST ordering/api/basket {"id":42,"products":[]}',
  ],
  "BasketOperation.Save": [
    (e, s) => new BasketOperation().Save({}, basket, e, s),
    'POST ordering/api/basket {"id":42,"products":[]}',
  ],
  "BasketOperation.isValideBasket": [
    (e, s) => new BasketOperation().isValideBasket(42, e, s),
    "GET ordering/api/validatebasket/42",
  ],
  "BasketService.validateBasket": [
    (e, s) => new BasketService().validateBasket(42, s, e),
    "GET ordering/api/validatebasket/42",
  ],
  "BasketOperation.checkIn": [
    (e, s) => new BasketOperation().checkIn(42, "", e, s),
    'POST ordering/api/checkin {"basketId":42,"name":""}',
  ],
  "BasketOperation.checkInForTicket": [
    (e, s) => new BasketOperation().checkInForTicket(42, e, s),
    'POST ordering/api/checkin {"basketId":42}',
  ],
  "BasketOperation.freeBasket": [
    (e, s) => new BasketOperation().freeBasket(42, e, s),
    'POST ordering/api/freebasket {"basketId":42}',
    0,
  ],
  "BasketOperation.cashBasket": [
    (e, s) => new BasketOperation().cashBasket(42, e, s),
    'POST ordering/api/cash {"basketId":42}',
    0,
  ],
  "BasketOperation.GetCrossSellOfBasket": [
    (e, s) => new BasketOperation().GetCrossSellOfBasket(42, e, s),
    "GET ordering/api/crosssell/42",
  ],
  "BasketOperation.Duplicate": [
    (e, s) => new BasketOperation().Duplicate(42, e, s),
    "GET ordering/api/duplicate/42",
  ],
  "BasketService.duplicate": [
    (e, s) => new BasketService().duplicate(42, s, e),
    "GET ordering/api/duplicate/42",
  ],
  "BasketOperation.ChangeOrderType": [
    (e, s) => new BasketOperation().ChangeOrderType({ basketId: 42, orderTypeId: 2 }, e, s),
    'POST ordering/api/changeordertype {"basketId":42,"orderTypeId":2}',
    0,
  ],
  "BasketService.changeOrderType": [
    (e, s) => new BasketService().changeOrderType({ basketId: 42, orderTypeId: 2 }, s, e),
    'POST ordering/api/changeordertype {"basketId":42,"orderTypeId":2}',
    0,
  ],
  "PaymentOperation.Post": [
    (e, s) => new PaymentOperation().Post({}, payment, e, s),
    'POST payment/api/payment {"basketId":42,"method":"APP"}',
  ],
  "PaymentOperation.PostWithoutPSP": [
    (e, s) => new PaymentOperation().PostWithoutPSP({}, payment, e, s),
    'POST payment/api/payment-without-psp {"basketId":42,"method":"APP"}',
    { data: "answer" },
  ],
  "PaymentOperation.GetStatus": [
    (e, s) => new PaymentOperation().GetStatus("a/b", e, s),
    "GET payment/api/payment-status/a%2Fb",
    { data: "answer" },
  ],
  "PaymentOperation.GetPublicKeyByStoreId": [
    (e, s) => new PaymentOperation().GetPublicKeyByStoreId(7, e, s),
    "GET payment/api/payment?storeId=7",
  ],
  "PromoCodeOperation.Post": [
    (e, s) => new PromoCodeOperation().Post({}, { code: "LION" }, e, s),
    'POST ordering/api/promocode {"code":"LION"}',
  ],
  "MenuOperation.Get with everything": [
    (e, s) =>
      new MenuOperation().Get(
        { orderDate: new Date(2026, 6, 4), deliveryProviderId: 8, brandId: 3, ...menu },
        e,
        s,
      ),
    "GET ordering/api/product-menu?orderSourceId=1&orderTypeId=2&storeId=7&brandId=3&languageCode=nl-BE&deliveryProviderId=8&orderDate=7/4/2026",
  ],
  "MenuOperation.Get with what the platform must know": [
    (e, s) => new MenuOperation().Get({ ...menu, brandId: -1, deliveryProviderId: null }, e, s),
    "GET ordering/api/product-menu?orderSourceId=1&orderTypeId=2&storeId=7&languageCode=nl-BE",
  ],
});

test.each([
  ["in data", { data: { paymentUrl: "https://pay.test" } }],
  ["as the bare body", { paymentUrl: "https://pay.test" }],
  ["beside an empty data", { data: null, paymentUrl: "https://pay.test" }],
])("a payment answered %s", async (_form, body) => {
  startPlatform(() => ({ status: 200, body }));
  const answer = await new PaymentOperation().Post({}, payment);
  expect(answer).toMatchObject({ paymentUrl: "https://pay.test" });
});

test("the sample orders come without a request, and the rest of the sample service stays silent", async () => {
  const { requests } = startPlatform(() => undefined);
  const sample = new MockBasketService();
  const onSuccess = jest.fn();
  const orders = await sample.Gets({}, onSuccess);
  expect(onSuccess.mock.calls).toEqual([[orders]]);
  expect(orders.map(({ products, totalAmount }) => [products.length, totalAmount])).toEqual([
    [4, 1850],
    [4, 1350],
  ]);
  expect(await sample.Save({}, basket)).toBe(basket);
  expect(() => (sample as unknown as { Put: () => void }).Put()).toThrow("Method not implemented.");
  expect(requests).toEqual([]);
});
