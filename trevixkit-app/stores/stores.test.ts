/*
 * Checks how stores are measured, sorted, searched and linked to, by comparing plain results of
 * the helpers; nothing is rendered.
 */
import type { Store } from "platform-client";
import { callLink, mapLink } from "./details/storeLinks";
import { StoreDistanceHelper } from "./StoreDistanceHelper";
import { matchingStores } from "./storeFacts";

/**
 * The cast lets a case name just the fields it is about.
 */
const store = (fields: object) => fields as Store;

// The unit is chosen before rounding, so 999.999 stays in metres and reads 1000.00M. Up to 100 km
// two decimals are kept; beyond that the number is whole, and 153.6 becomes 154.
test.each([
  [0, "0.00M"],
  [999.999, "1000.00M"],
  [1000, "1.00KM"],
  [100_000, "100.00KM"],
  [100_001, "100KM"],
  [153_600, "154KM"],
])("%d metres read %s", (metres, text) => {
  expect(StoreDistanceHelper.changeToKM(metres)).toBe(text);
});

// From latitude 50, a hundredth of a degree is about 1.11 km and a whole degree about 111 km.
test("degrees may be texts, and a store without them comes last and shows no distance", () => {
  const here = { latitude: 50, longitude: 4 };
  const stores = [
    { lattitude: null },
    { lattitude: 51, longitude: 4 },
    { lattitude: "50.01", longitude: "4" },
  ];
  const sorted = StoreDistanceHelper.sortStoresLatLng(here, stores.map(store));
  expect(sorted.map((one) => StoreDistanceHelper.distanceText(one, here))).toEqual(["1.11KM", "111KM", ""]);
});

// Fields are searched one by one: " BRU" is found inside "Rue de Bruges" but not at the start of
// "Bruxelles". The number 1210 is searched as text, a null street is dropped and does not match
// "null", and store 3, with no searchable field, is never found.
test.each([
  ["BRU", [1, 2]],
  [" BRU", [2]],
  ["121", [2]],
  ["(", [1]],
  [".*", []],
  ["null", []],
  ["", [1, 2]],
])("the text %j finds the stores %j", (text, ids) => {
  const stores = [
    { id: 1, title: "Grill (Nord)", city: "Bruxelles", street: null },
    { id: 2, street: "Rue de Bruges", zipCode: 1210 },
    { id: 3 },
  ];
  expect(matchingStores(stores.map(store), text).map(({ id }) => id)).toEqual(ids);
});

// The parentheses in the name must be escaped too, because the Android link puts its label between
// parentheses.
test.each([
  ["android", "geo:0,0?q=50.5,4.2(Grill%20%26%20Bar%20%232%20%28N%29)", "tel:+3268"],
  ["ios", "maps:0,0?q=Grill%20%26%20Bar%20%232%20%28N%29@50.5,4.2", "tel://+3268"],
  ["web", "https://grill.test", "tel:+3268"],
] as const)("on %s no name and no number cuts its link", (system, map, call) => {
  const place = { lattitude: 50.5, longitude: 4.2 };
  const grill = store({ ...place, title: "Grill & Bar #2 (N)", phone: "+32 68", url: "https://grill.test" });
  expect([mapLink(grill, system), callLink(grill, system)]).toEqual([map, call]);
});
