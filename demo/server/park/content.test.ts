/** @jest-environment node */
import { pictureNames } from "../../data/park/pictureNames";
import { createServer } from "../app";
import { drawingOf } from "../pictures/drawings";
import { subjectOf } from "../pictures/subjects";

type Server = Awaited<ReturnType<typeof createServer>>;
type Content = Record<string, unknown>;

let server: Server;
// One server is enough for all tests here, since they only read.
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

const read = async (resource: string): Promise<Content[]> =>
  (await (await fetch(`${server.origin}/park/api/${resource}`)).json()).ServiceResultData;

const onTheMap = ["animals", "restaurants", "animations", "shops", "interestPoints"];
const everything = [...onTheMap, "resorts", "news", "otherPages"];

/** All values of a record with the path that leads to them. */
function flat(value: unknown, path = ""): [string, unknown][] {
  // typeof null is "object" too, so null needs its own check to count as a value. { a: { b: 1 } }
  // gives [[".a.b", 1]], and an empty object or list gives nothing.
  if (typeof value !== "object" || value === null) return [[path, value]];
  return Object.entries(value).flatMap(([name, part]) => flat(part, `${path}.${name}`));
}

test("every pin has a name and a spot of its own inside the park", async () => {
  const pins = (await Promise.all(onTheMap.map(read))).flat();
  // Without a minimum, empty lists would pass all the checks below.
  expect(pins.length).toBeGreaterThan(100);
  for (const { Slug, Lat, Long } of pins as { Slug: string; Lat: number; Long: number }[]) {
    const isInside = Lat > 50.577 && Lat < 50.5925 && Long > 3.8745 && Long < 3.9002;
    // The slug stands on both sides so that a failure names the pin.
    expect([Slug, isInside]).toEqual([Slug, true]);
  }
  expect(repeated(pins.map(({ Slug }) => Slug))).toEqual([]);
  expect(repeated(pins.map(({ Lat, Long }) => `${Lat} ${Long}`))).toEqual([]);
});

test("what is said in one language is said in all three", async () => {
  const records = (await Promise.all(everything.map(read))).flat();
  // The index in front keeps equal paths of different records apart, as in "0.TitleFR" and
  // "1.TitleFR".
  const said = new Map(records.flatMap((record, index) => flat(record, String(index))));
  const french = [...said.keys()].filter((path) => path.endsWith("FR"));
  expect(french.length).toBeGreaterThan(500);
  // "0.TitleFR" is looked up as "0.TitleNL" for NL. An empty, null or absent text counts as not
  // said, so a text that is missing in all three languages passes.
  const isSaid = (path: string, language: string) => Boolean(said.get(path.replace(/FR$/, language)));
  expect(
    french.filter(
      (path) => isSaid(path, "FR") !== isSaid(path, "NL") || isSaid(path, "FR") !== isSaid(path, "EN"),
    ),
  ).toEqual([]);
});

test("every page that the content leads to can be opened", async () => {
  const records = (await Promise.all(everything.map(read))).flat();
  const addresses = new Set(
    records
      .flatMap((record) => flat(record))
      .flatMap(([, value]) => (String(value).includes("/pages/") ? String(value) : [])),
  );
  expect(addresses.size).toBeGreaterThan(20);
  // A Set also visits what is added during the loop, so links found on a page are opened in turn.
  // Each address comes up once, which ends the loop even when pages link to each other.
  for (const address of addresses) {
    const page = await fetch(address);
    expect([address, page.status]).toEqual([address, 200]);
    for (const [, link] of (await page.text()).matchAll(/href="(.+?)"/g)) addresses.add(link);
  }
});

test("everything has a picture of its own, not the one for unknown names", () => {
  // The drawing for a made-up name is the fallback, and any listed name that gets the same one has
  // no picture of its own.
  const unknown = subjectOf("no such thing").drawing;
  const pictures = new Set([...pictureNames.scene, ...pictureNames.pin]);
  expect([...pictures].filter((name) => subjectOf(name).drawing === unknown)).toEqual([]);
  // An unknown drawing becomes the leaves.
  expect(pictureNames.drawing.filter((name) => drawingOf(name) === drawingOf("leaves"))).toEqual(["leaves"]);
});

/**
 * Keeps each later occurrence: ["a", "b", "a"] gives ["a"]. It may stand below the tests because
 * they run after the whole module has loaded.
 */
const repeated = (values: unknown[]) => values.filter((value, index) => values.indexOf(value) !== index);
