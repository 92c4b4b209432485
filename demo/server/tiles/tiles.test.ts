/** @jest-environment node */
import sharp from "sharp";
import { place, toPosition } from "../../data/parkPlan";
import { createServer } from "../app";

type Server = Awaited<ReturnType<typeof createServer>>;

let server: Server;
// One server answers all the tests here, so tiles it has kept from one test can be served to the
// next.
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

const tile = (address: string, map = "Tiles") => fetch(`${server.origin}/cdn/map/${map}/${address}.webp`);

/** The colour that a map shows at a position, by the usual grid of web maps. */
async function colourAt({ Lat, Long }: { Lat: number; Long: number }, zoom: number, map?: string) {
  // A zoom level has 2 to the power of zoom tiles along each side, so at zoom 13 there are 8192.
  const tiles = 2 ** zoom;
  const latitude = (Lat * Math.PI) / 180;
  // The whole part is the column and the fraction the place within it: longitude 3 at zoom 13
  // gives 4164.27, so column 4164 and pixel 68.
  const x = ((Long + 180) / 360) * tiles;
  // Rows count from the north, and latitude 0 falls exactly halfway down.
  const y = ((1 - Math.log(Math.tan(latitude) + 1 / Math.cos(latitude)) / Math.PI) / 2) * tiles;
  const reply = await tile(`${zoom}/${Math.floor(x)}/${Math.floor(y)}`, map);
  const [left, top] = [x, y].map((value) => Math.floor((value % 1) * 256));
  const pixel = await sharp(await reply.arrayBuffer())
    .extract({ left, top, width: 1, height: 1 })
    .raw()
    .toBuffer();
  return [...pixel];
}

/**
 * Tiles are lossy WebP, so each channel may be up to 25 off. A fourth channel in the first colour
 * would meet undefined and fail.
 */
const close = (one: number[], other: number[]) =>
  one.every((value, index) => Math.abs(value - other[index]) < 26);

test.each([
  ["water between the islands of the lagoon", toPosition({ x: 132, y: -228 }), [127, 191, 200]],
  ["the paved square of the village", toPosition({ x: -50, y: 240 }), [247, 236, 208]],
  ["sand where a lion lives", place("savanna", 1), [227, 198, 132]],
  ["snow where a bear lives", place("polar", 0), [238, 244, 242]],
])("the map shows %s at every zoom that is near enough", async (_, position, colour) => {
  for (const zoom of [16, 18, 20]) {
    const found = await colourAt(position, zoom);
    // Zoom and colour are compared with themselves, so that a failure prints them beside the
    // false.
    expect([zoom, found, close(found, colour)]).toEqual([zoom, found, true]);
  }
});

test("every tile of the zoom range exists, and none beyond", async () => {
  const statuses = async (addresses: string[]) =>
    Promise.all(addresses.map(async (address) => (await tile(address)).status));
  expect(await statuses(["14/0/0", "14/16383/16383", "20/535612/352944"])).toEqual([200, 200, 200]);
  // One zoom too low, one too high, the first column past 16383, then a sign and a fraction that
  // the digit pattern rejects.
  const outside = ["13/4184/2757", "21/1071224/705888", "14/16384/0", "18/-1/4", "18/1.5/4"];
  expect(await statuses(outside)).toEqual(outside.map(() => 404));
});

// Zooms below 14 come from the world picture, the others from the ground of the park.
test.each([
  ["the North Sea", { Lat: 52.5, Long: 3 }, [3, 7, 13], [181, 215, 228]],
  ["land around the park", { Lat: 50.9, Long: 4 }, [7, 13], [228, 235, 210]],
  ["the park's lagoon", toPosition({ x: 132, y: -228 }), [16, 20], [127, 191, 200]],
])("the base map shows %s", async (_, position, zooms, colour) => {
  for (const zoom of zooms) {
    const found = await colourAt(position, zoom, "Base");
    expect([zoom, found, close(found, colour)]).toEqual([zoom, found, true]);
  }
});
