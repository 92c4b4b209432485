/*
 * Checks at two zooms that every store with a usable place turns up exactly once, joined or alone.
 */
import { createClusters } from "./clusters";

const country = { latitude: 50.6, longitude: 4.3, latitudeDelta: 5, longitudeDelta: 5 };
const street = { latitude: 50.6, longitude: 4.3, latitudeDelta: 0.002, longitudeDelta: 0.002 };

test("neighbours join on the map of a country and stand alone on the map of their street", () => {
  const stores = Array.from({ length: 50 }, (_, number) => ({
    number,
    latitude: 50.6 + (number % 7) * 0.0005,
    longitude: 4.3 + Math.floor(number / 7) * 0.0005,
  }));
  const far = { number: 50, latitude: 51.9, longitude: 5.9 };
  // This one must land in no cluster. Standing first, it also shifts the positions of the others,
  // so a mix-up of indexes would show.
  const lost = { number: 51, latitude: "50.6" as unknown as number, longitude: Number.NaN };
  const clustersIn = createClusters([lost, ...stores, far], (store) => store, 40);

  // 360 * 390 / (256 * 5) is about 110, a zoom of 6.8: the 50 neighbours lie within a point of
  // each other, the far store over 70 away.
  const [one, other] = clustersIn(country, 390).map(({ items }) => items.map(({ number }) => number));
  expect([one, other].map((items) => items?.length).sort()).toEqual([1, 50]);
  expect([one, other].flat().sort((a = 0, b = 0) => a - b)).toEqual(
    Array.from({ length: 51 }, (_, number) => number),
  );

  const alone = clustersIn(street, 390);
  // At a zoom of about 18 neighbours are over 90 points apart. The far store counts too, since
  // clusters are told for the whole world.
  expect(alone).toHaveLength(51);
  for (const { coordinate, items } of alone) {
    expect(coordinate.latitude).toBeCloseTo(items[0]?.latitude ?? 0, 6);
    expect(coordinate.longitude).toBeCloseTo(items[0]?.longitude ?? 0, 6);
  }
});
