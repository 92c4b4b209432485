/** @jest-environment node */
import sharp from "sharp";
import { createServer } from "../app";

type Server = Awaited<ReturnType<typeof createServer>>;

let server: Server;
beforeAll(async () => {
  server = await createServer();
});
afterAll(() => server.close());

async function picture(address: string) {
  const reply = await fetch(`${server.origin}/img/${address}`);
  // The address stands in both arrays so that a failed check names the picture it was about.
  expect([address, reply.status]).toEqual([address, 200]);
  return Buffer.from(await reply.arrayBuffer());
}

test("a scene is the same however its name is written, and another one for another occasion", async () => {
  const bear = await picture("scene/polar-bear.webp");
  expect(await picture("scene/Polar%20bear.webp")).toEqual(bear);
  expect(await picture("scene/polar_bear.webp")).toEqual(bear);
  // The occasion is part of the seed, so the same animal gets other draws for its light, place and
  // plants.
  expect(await picture("scene/polar-bear.webp?of=shop")).not.toEqual(bear);
  expect(await picture("scene/penguin.webp")).not.toEqual(bear);
});

test("the large form of a scene has the pixels for a whole phone's width", async () => {
  const [small, large] = await Promise.all(
    ["scene/lion.webp", "scene/lion.webp?size=large"].map(async (address) =>
      sharp(await picture(address)).metadata(),
    ),
  );
  // Both sizes keep 4 to 3; 1080 is the large form's width in pixels, not in units of the drawing.
  expect(small).toMatchObject({ width: 640, height: 480 });
  expect(large).toMatchObject({ width: 1080, height: 810 });
});

test("a name nobody knows still gives a picture of the park", async () => {
  // Decoded, these are a piece of markup, a step up in the folders and a property that plain
  // objects inherit.
  for (const address of ["scene/%3Cscript%3E.webp", "pin/..%2F.png", "drawing/constructor.svg"]) {
    const { width } = await sharp(await picture(address)).metadata();
    expect([address, width]).toEqual([address, expect.any(Number)]);
  }
});

test("a pin wears the colour of its filter", async () => {
  const ring = async (address: string) => {
    // The pin has three pixels to a unit, so this pixel lies at about 26 across and 3.5 down,
    // between the ring's edge at 2.5 and the pale disc at 5.4.
    const pixels = sharp(await picture(address)).removeAlpha();
    return [...(await pixels.extract({ left: 78, top: 10, width: 1, height: 1 }).raw().toBuffer())];
  };
  // A precision of -1 lets each channel stray by less than 5, which leaves room for the palette's
  // rounding.
  const near = (colour: number[]) => colour.map((value) => expect.closeTo(value, -1));
  expect(await ring("pin/penguin.png")).toEqual(near([0xba, 0x66, 0x18]));
  expect(await ring("pin/penguin.png?kind=animation")).toEqual(near([0x25, 0xa1, 0x9e]));
});
