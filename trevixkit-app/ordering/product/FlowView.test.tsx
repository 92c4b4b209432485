/*
 * Plays whole visits to the product page against a small menu and checks which line reaches the
 * basket. open registers the managers, navigates with the parameters of a case and renders
 * FlowView inside its provider; play then taps through the page by the visible names. The basket's
 * addProduct is replaced by a spy, and tree turns the lines it received into short strings that a
 * case can compare. Two registries are changed by some tests and put back after each one, as they
 * are shared by the whole file.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { showAlert } from "device/alert";
import { Managers } from "framework";
import {
  type BaseProduct,
  BasketManager,
  type EventsTrackingManager,
  ManagersConstants,
  type MenuResponse,
  MenuTypeEnum,
  ModifierActionType,
  ProductManager,
  ProductTypes,
} from "platform-client";
import { startPlatform } from "../../../platform-client/testPlatform";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FlowView } from "./FlowView";
import type { FlowParameters } from "./flowParameters";
import { MasterEntityProvider } from "./MasterEntity";

jest.mock("device/alert");

const { CATEGORY, ITEM, MODIFIER_GROUP, UP_SELL } = MenuTypeEnum;
/**
 * An empty string splits into one empty id, which is dropped, so an item without groups gets an
 * empty list. "tea cola" gives two references of the given type.
 */
const refer = (type: MenuTypeEnum, ids: string) => ids.split(" ").flatMap((id) => (id ? { id, type } : []));
/**
 * The title equals the id, so play can find a tile by the same word that tree prints.
 */
const item = (id: string, groups = "", more = {}) => ({
  id,
  title: id,
  entities: refer(MODIFIER_GROUP, groups),
  ...more,
});
/**
 * Unless told otherwise, a group demands exactly one choice. Properties in the last argument
 * replace these defaults, as spice does to become optional.
 */
const group = (id: string, items: string, more = {}) => ({
  id,
  title: id,
  action: ModifierActionType.ADD,
  minSelection: 1,
  maxSelection: 1,
  entities: refer(ITEM, items),
  ...more,
});
const coupon = (
  id: string,
  required: object[],
  requiredEntityQuantity: number,
  free: object[] = [],
  freeCount = 0,
) => ({
  id,
  title: id,
  requiredEntities: required,
  requiredEntityQuantity,
  freeEntities: free,
  freeEntityQuantity: freeCount,
});

/**
 * Fries lead to the further groups sauce and spice, starter and main share the heading food, and
 * plate is another size of small. The cast goes through unknown, so the compiler does not check
 * these entries against MenuResponse.
 */
const menu = {
  categories: [
    { id: "shelf", title: "shelf", entities: refer(CATEGORY, "box") },
    { id: "box", title: "box", entities: refer(CATEGORY, "drawer") },
    { id: "drawer", title: "drawer", entities: refer(ITEM, "tea cola") },
  ],
  items: [
    ...["tea", "cola", "salad", "mayo", "curry", "salt"].map((id) => item(id)),
    item("fries", "sauce spice"),
    item("rice", "sauce"),
    item("toy", "", { priceInfo: { price: 100 } }),
    item("beer", "", { containsAlcohol: true }),
    item("plate", "side drink"),
    item("feast", "starter main drink"),
    item("child", "gift only-fries"),
    item("lonely", "secret"),
    item("pub", "pint"),
    { ...item("small", "drink"), entities: [...refer(MODIFIER_GROUP, "drink"), ...refer(UP_SELL, "sizes")] },
  ],
  modifierGroups: [
    group("side", "fries rice salad"),
    group("drink", "tea cola"),
    group("sauce", "mayo curry"),
    group("spice", "salt", { minSelection: 0 }),
    group("starter", "salad toy", { entityGroupId: "food" }),
    group("main", "mayo curry", { entityGroupId: "food" }),
    group("gift", "toy"),
    group("only-fries", "fries"),
    group("pint", "beer"),
    group("secret", "tea cola", { visibilityOverride: refer(ITEM, "lonely") }),
  ],
  upSellGroups: [{ id: "sizes", entities: refer(ITEM, "plate") }],
  entityGroups: [{ id: "food", title: "food" }],
  coupon: {
    coupons: [
      coupon("two", refer(ITEM, "tea cola"), 2),
      coupon("one-and-two", refer(ITEM, "salad"), 1, refer(ITEM, "tea cola"), 2),
      coupon("groups", refer(MODIFIER_GROUP, "sauce"), 1, refer(MODIFIER_GROUP, "drink"), 1),
    ],
  },
  reward: {
    rewards: [
      { id: "dip", points: 10, requiredEntities: refer(MODIFIER_GROUP, "sauce") },
      { id: "round", points: 10, requiredEntities: refer(ITEM, "beer") },
    ],
  },
} as unknown as MenuResponse;

/**
 * A plate with fries as its side becomes "plate(side(fries))". Quantities and prices are left out,
 * so a case that cares about them must check them separately.
 */
const tree = ({ posId, productLink }: BaseProduct): string =>
  productLink.length > 0 ? `${posId}(${productLink.map(tree).join(" ")})` : posId;

function open(parameters: FlowParameters) {
  const { application } = startPlatform(() => undefined);
  const products = new ProductManager();
  products.setMenuResponse(menu);
  // Both managers must be there before the render: FlowModel resolves the product manager while it
  // is built, and the bottom bar needs the basket as soon as there is a product to price.
  application.register(ManagersConstants.PRODUCT_MANAGER, products);
  const basket = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, basket);
  application.register(ManagersConstants.EVENT_TRACKING_MANAGER, {
    AddToCart: () => {},
  } as unknown as EventsTrackingManager);
  // Nothing is really added. The promise resolves to true, as for a successful save, unless a test
  // queues another answer.
  const addProduct = jest.spyOn(basket, "addProduct").mockResolvedValue(true);
  // The popup is recorded but not shown, so a question asked in one stays unanswered.
  const showPopUp = jest.spyOn(application.resolve(Managers.POPUP_MANAGER), "showPopUp").mockImplementation();
  // Navigation comes before the render, because FlowModel reads its parameters once, while it is
  // built.
  application.resolve(Managers.NAVIGATION_MANAGER).navigate("/ordering/flow", true, parameters);
  render(
    <MasterEntityProvider>
      <FlowView module="ordering" />
    </MasterEntityProvider>,
  );
  // The calls are read when sent is called, so it also covers additions made after open returned.
  return { addProduct, showPopUp, sent: () => addProduct.mock.calls.map(([line]) => tree(line)) };
}

const ofItem = (id: string) => ({ menucategory: item(id), simpleItem: true }) as FlowParameters;
/**
 * The same id names both the category and the coupon; the category is a bare item that gives the
 * page something to open with.
 */
const ofCoupon = (id: string) => ({ menucategory: item(id), couponItemId: id }) as FlowParameters;
const ofReward = (id: string) => ({ menucategory: item(id), rewardItemId: id }) as FlowParameters;

/**
 * The label changes to the basket text on the last page, so both are accepted. The button is
 * looked up afresh on each call.
 */
const next = () => screen.getByRole("button", { name: /generic.next|addtobasket/ });
const isNextEnabled = () => next().getAttribute("aria-disabled") !== "true";

/** Taps tiles by their names; ">" is Next, "<" Back, and "!" says that Next must not work at that point. */
async function play(steps: string) {
  for (const step of steps.split(" ")) {
    // Steps and step are part of the comparison, so a failure tells at which point of which
    // sequence Next was in the wrong state.
    if (step === "!" || step === ">")
      expect([steps, step, isNextEnabled()]).toEqual([steps, step, step === ">"]);
    if (step === "!") continue;
    // These are functions because getByRole throws when nothing matches; a button is searched for
    // just when its step comes.
    const controls: Record<string, () => HTMLElement> = {
      ">": next,
      "<": () => screen.getByRole("button", { name: /generic.back/ }),
    };
    // A step that is no sign is taken as the full text of a tile, which must appear exactly once
    // on the page.
    const control = controls[step]?.() ?? screen.getByText(step);
    // The awaited act lets the updates and promises started by the tap settle before the next step
    // looks at the page.
    await act(async () => fireEvent.click(control));
  }
}

afterEach(() => {
  RenderConstants.NO_MODIFIERS_FIRST_PAGE = false;
  // With -1 no size is preferred, since FlowModel acts on positions from 0 upwards.
  SettingConstants.SLIDER_TO_LAST_UPSELL_ITEM = -1;
});

// A case holds its name, the parameters, the steps and the expected line. In the first, Next is
// blocked at the start and stays so after fries, whose sauce is still missing; mayo frees it. Next
// then turns to the drinks, where it is blocked until tea is chosen, and the last Next adds the
// plate. The optional spice was not touched and so does not appear in the line.
test.each<[string, FlowParameters, string, string]>([
  [
    "a nested choice holds Next back",
    ofItem("plate"),
    "! fries ! mayo > ! tea >",
    "plate(side(fries(sauce(mayo))) drink(tea))",
  ],
  [
    "and no longer once its item is replaced",
    ofItem("plate"),
    "fries ! salad > tea >",
    "plate(side(salad) drink(tea))",
  ],
  [
    "another item is asked anew",
    ofItem("plate"),
    "fries mayo rice ! curry > tea >",
    "plate(side(rice(sauce(curry))) drink(tea))",
  ],
  ["going back keeps the choices", ofItem("plate"), "salad > ! < > cola >", "plate(side(salad) drink(cola))"],
  [
    "groups under one heading share a page",
    ofItem("feast"),
    "salad ! mayo > ! tea >",
    "feast(starter(salad) main(mayo) drink(tea))",
  ],
  [
    "an only item chooses itself, whatever it costs",
    ofItem("child"),
    "> ! curry >",
    "child(gift(toy) only-fries(fries(sauce(curry))))",
  ],
  ["a hidden group is not asked", ofItem("lonely"), ">", "lonely"],
  [
    "another size starts on the first page, with nothing chosen",
    ofItem("small"),
    "tea plate ! salad > small ! cola >",
    "small(drink(cola))",
  ],
  [
    "a sub-category without items shows its own",
    { menucategory: menu.categories[0] },
    "box drawer cola >",
    "cola",
  ],
  ["a coupon for two paid items", ofCoupon("two"), "! tea > ! tea >", "two(tea tea)"],
  [
    "a coupon with free items",
    ofCoupon("one-and-two"),
    "salad > cola > ! tea >",
    "one-and-two(salad cola tea)",
  ],
  [
    "a coupon of groups on both sides",
    ofCoupon("groups"),
    "! mayo > ! tea >",
    "groups(sauce(mayo) drink(tea))",
  ],
  ["a reward of groups", ofReward("dip"), "! curry >", "dip(sauce(curry))"],
])("%s", async (_name, parameters, steps, line) => {
  const { sent } = open(parameters);
  await play(steps);
  // The list must hold this line alone, so a second addition would fail the case as well.
  expect(sent()).toEqual([line]);
});

test("a host's page for the sizes alone comes before the groups", async () => {
  RenderConstants.NO_MODIFIERS_FIRST_PAGE = true;
  const { sent } = open(ofItem("small"));
  // The drinks belong to the second step here. queryByText returns null for a missing text, where
  // getByText would throw.
  expect(screen.queryByText("tea")).toBeNull();
  await play("> ! tea >");
  expect(sent()).toEqual(["small(drink(tea))"]);
});

// Small and plate are two sizes, so the last position is 1. Without the inverted slider, 0 picks
// position 1 - 0 = 1, the plate, and 1 picks position 0, small. 2 lies beyond the last position,
// so no size is chosen beforehand and the opened one stays.
test.each([
  [0, "plate"],
  [1, "small"],
  [2, "small"],
])("a host that prefers the size %i from the end gets %s", (preferred, size) => {
  SettingConstants.SLIDER_TO_LAST_UPSELL_ITEM = preferred;
  open(ofItem("small"));
  // getByRole throws on several matches, so this also shows that no second size is checked.
  expect(screen.getByRole("checkbox", { checked: true }).textContent).toBe(size);
});

test("a coupon whose save failed is sent again, with another last choice if one was made", async () => {
  const { addProduct, sent } = open(ofCoupon("one-and-two"));
  // Holds for the first call; later ones fall back to the true set in open.
  addProduct.mockResolvedValueOnce(false);
  await play("salad > cola > tea >");
  expect(showAlert).toHaveBeenCalledWith(undefined, "Could not add the product to the basket.");
  await play("cola >");
  // The failed call is recorded too, hence two lines. The second has cola in the place of tea and
  // not as a third free item.
  expect(sent()).toEqual(["one-and-two(salad cola tea)", "one-and-two(salad cola cola)"]);
  expect(addProduct.mock.calls[1][0].type).toBe(ProductTypes.COUPON);
});

// The beer is opened directly, chosen by the group pint as its single item, or given by a reward;
// in none of these ways may it pass unasked.
test.each([
  ["an item", ofItem("beer")],
  ["an item that chose itself", ofItem("pub")],
  ["a reward", ofReward("round")],
])("alcohol in %s is not added before the age question", async (_name, parameters) => {
  const { showPopUp, sent } = open(parameters);
  await play(">");
  expect(showPopUp).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual([]);
});

test("an edit finds each choice by its group, and replaces the line without touching it", async () => {
  const line = (posId: string, ...productLink: BaseProduct[]) =>
    ({ id: 7, posId, quantity: 1, price: 0, productLink }) as BaseProduct;
  // The links stand in another order than the menu's groups, spice before sauce and drink before
  // side, so matching them by position would find the wrong choices.
  const fries = line("fries", line("spice", line("salt")), line("sauce", line("mayo")));
  const bp = line("plate", line("drink", line("tea")), line("side", fries));
  // Kept as text, so that a change made in place anywhere inside the line shows up in the last
  // comparison.
  const before = JSON.stringify(bp);
  const { addProduct, sent } = open({ ...ofItem("plate"), bp, isFromEdit: true });
  const chosen = screen.getAllByRole("checkbox", { checked: true }).map(({ textContent }) => textContent);
  // The order is that of the groups on the page. Tea is missing because the drinks are on the next
  // page.
  expect(chosen).toEqual(["fries", "mayo", "salt"]);
  // Curry replaces mayo. The first Next turns to the drinks, where tea is already chosen, so the
  // second can follow at once.
  await play("curry > >");
  expect(sent()).toEqual(["plate(drink(tea) side(fries(spice(salt) sauce(curry))))"]);
  // The last argument is the id of the edited line.
  expect(addProduct.mock.calls[0].slice(1)).toEqual([1, "save", true, 7]);
  expect(JSON.stringify(bp)).toBe(before);
});
