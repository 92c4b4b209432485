/*
 * Checks the texts and choices that the display helpers make of records: prices, dates, names of
 * languages, a store's closing and a basket. The tests of the date and of the basket start a
 * platform first, and the latter also registers its own product manager. The last two tests share
 * the `menu` tree, so a change to it in one would reach the other.
 */
import { ManagersConstants } from "../ManagersConstants";
import type { BaseProduct, Basket, Store } from "../records/ordering";
import { startPlatform } from "../testPlatform";
import { BaseProductHelper } from "./BaseProductHelper";
import { BasketMapper } from "./BasketMapper";
import { ClosingTypeHelper } from "./ClosingTypeHelper";
import { DateHelper } from "./DateHelper";
import { LanguageHelper } from "./LanguageHelper";
import { PriceCalculatorHelper } from "./PriceCalculatorHelper";

// Amounts below one euro keep their leading zero, and a negative amount keeps its sign.
test.each([
  [1999, "19.99"],
  [5, "0.05"],
  [100000, "1000.00"],
  [-150, "-1.50"],
])("%i cents", (cents, euros) => {
  expect(PriceCalculatorHelper.transformToLocalPrice(cents)).toBe(euros);
});

test("a date of the platform is shown on the phone's clock", () => {
  startPlatform(() => undefined);
  // Months count from 0, so 2 is March. The date is built in the phone's own zone, which lets the
  // test hold in every zone.
  const local = new Date(2026, 2, 1, 0, 30);
  // The text is in UTC but loses its "Z" and gets seven decimals, ".0004567". One hour ahead of
  // UTC it reads 28 February, 23:30, and must still be shown as 1 March.
  const text = local.toISOString().replace("Z", "4567");
  expect(DateHelper.changeDate(text, false)).toBe("01/03/2026");
  expect(DateHelper.changeDate(text)).toBe("01/03/2026 [generic.at.hour] 00:30");
});

test("names of languages", () => {
  // "constructor" exists on every plain object, so it proves that inherited members are not taken
  // for languages. Spanish has a short name but no long one.
  const codes = ["nl-BE", "es-ES", "constructor"];
  expect(codes.map(LanguageHelper.getLanguage)).toEqual([
    "language.dutch",
    "no.translation",
    "no.translation",
  ]);
  expect(codes.map(LanguageHelper.getShortLanguage)).toEqual([
    "language.nl",
    "language.es",
    "no.translation",
  ]);
});

// Keys are order types and values are closing types. In the first row both 2 and 3 are served, and
// the answer 2 is the value kept for order type 2. Without a usable entry the answer is 0.
test.each<[string, number[], Store["closingByOrderType"] | undefined, number]>([
  ["what is taken away counts before the drive", [2, 3], { 3: 1, 2: 2 }, 2],
  ["a delivery never counts", [5], { 5: 1 }, 0],
  ["what the store does not serve does not count", [1], { 2: 1 }, 0],
  ["nothing is known", [1], undefined, 0],
])("whether a store is open: %s", (_name, served, closingByOrderType, expected) => {
  const orderTypes = served.map((id) => ({ id }));
  expect(ClosingTypeHelper.getClosingType({ orderTypes, closingByOrderType })).toBe(expected);
});

const line = (posId: string, quantity: number, productLink: BaseProduct[] = [], remark = "") =>
  ({ posId, quantity, title: posId, price: 1250, remark, productLink }) as BaseProduct;
/**
 * The cola has quantity 0, which the tests below treat in different ways.
 */
const menu = line("menu", 2, [line("group", 1, [line("fries", 1, [], "no salt"), line("cola", 0)])]);

test("a basket as text", () => {
  const { application } = startPlatform(() => undefined);
  const productManager = { isAItem: (id: string) => id !== "group" } as never;
  application.register(ManagersConstants.PRODUCT_MANAGER, productManager);
  // The group gets no line of its own, yet its items are indented by one tab. The price is not
  // multiplied: two menus still show 12,50€. A line of quantity 0 is printed too.
  expect(BasketMapper.toString({ products: [menu], remark: "by the lake" } as unknown as Basket)).toBe(
    "2x menu ||12,50€\n\t1x fries ||12,50€\n\t Note : no salt\n\t0x cola ||12,50€\n \n\t Note : by the lake",
  );
  expect(BasketMapper.toString({ products: [] as BaseProduct[] } as Basket)).toBe("");
});

test("trees of lines", () => {
  expect(BaseProductHelper.findRecursive([menu], "fries")?.remark).toBe("no salt");
  expect(BaseProductHelper.findRecursive([menu], "tea")).toBeUndefined();
  // Parents come before their children, the group is left out and the cola stays despite its 0.
  expect(BaseProductHelper.getAllPosIdItem([menu], 0)).toEqual(["menu", "fries", "cola"]);
  const group = BaseProductHelper.removeModifierGroupQuantityZero(menu.productLink[0]);
  expect(group.productLink.map(({ posId }) => posId)).toEqual(["fries"]);
});
