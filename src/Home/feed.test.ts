/*
 * Checks how prepareFeed turns the park's news into cards for a visitor, and how decorationOpacity
 * follows the scrolling. The feed helper lays a few details over a visitor without any, so each
 * case names only what matters to it. The news are shared between the cases, so a prepareFeed that
 * changed them would show up in later calls.
 */
import type { MemberBarcode } from "../Services/MemberCardService";
import type { Inspiration } from "../Services/records";
import { decorationOpacity, prepareFeed, type Visitor } from "./feed";

/**
 * One item with a picture and no button, one without a picture but with a button. The first has no
 * BtnNL at all, and the card's Btn is still expected to be null.
 */
const news: Inspiration[] = [
  { TypeId: 1, ListImageUrl: "elephant", TitleFR: "Bienvenue, {0} !", TitleNL: "Welkom, {0}!", BtnFR: null },
  { TypeId: 4, ListImageUrl: "", TitleFR: "Demain", TitleNL: "Morgen", BtnFR: "Voir", BtnNL: "Kijk" },
];
const nobody: Visitor = { tickets: [] };
const feed = (visitor: Partial<Visitor> = {}, language: "FR" | "NL" = "FR") =>
  prepareFeed(news, language, "black", { ...nobody, ...visitor });

// The comma before the placeholder goes in both cases: "Bienvenue, {0} !" becomes "Bienvenue !"
// without a name and "Bienvenue Lena !" with one. The text is white on a picture, otherwise it has
// the colour passed in.
test("cards speak to the visitor, in the language of the moment", () => {
  const titles = (...of: Parameters<typeof feed>) => feed(...of).map(({ Title }) => Title);
  expect(titles()).toEqual(["Bienvenue !", "Demain"]);
  expect(titles({ firstName: "Lena" })).toEqual(["Bienvenue Lena !", "Demain"]);
  expect(titles({ firstName: "Lena" }, "NL")).toEqual(["Welkom Lena!", "Morgen"]);
  expect(feed({}, "NL").map(({ Btn, TextColor }) => [Btn, TextColor])).toEqual([
    [null, "white"],
    ["Kijk", "black"],
  ]);
});

const ticket = (articleName: string | null) => ({ id: 1, barcode: "1", articleName }) as MemberBarcode;
const day = [ticket("Billet adulte")];
const card = { firstName: "Lena" };
/**
 * The app's own cards have negative types, apart from the 1 and 4 of the news.
 */
const MEMBER = -1;
const TICKET = -4;

// An annual pass alone brings no ticket card, but a parking ticket beside it does. For a member, a
// missing profile means that the answer is still awaited, and an empty first name that the gates
// don't know them; only the latter adds the ticket card.
test.each<[string, Partial<Visitor>, number[]]>([
  ["nobody", {}, []],
  ["a day ticket", { tickets: day }, [TICKET]],
  ["a ticket without a name", { tickets: [ticket(null)] }, [TICKET]],
  ["an annual pass", { tickets: [ticket("Pass 365")] }, []],
  ["an annual pass with parking", { tickets: [ticket("Pass 365"), ticket("Parking 365")] }, [TICKET]],
  ["a member whom the gates know", { card, tickets: day, profile: { firstName: "Lena" } }, [MEMBER]],
  ["a member whom they don't know", { card, tickets: day, profile: { firstName: "" } }, [MEMBER, TICKET]],
  ["a member while they are asked", { card, tickets: day }, [MEMBER]],
])("the app's own cards follow the first one: %s", (_who, visitor, own) => {
  // Made twice, as when the language changes: the app's cards don't pile up.
  feed(visitor);
  expect(feed(visitor).map(({ TypeId }) => TypeId)).toEqual([1, ...own, 4]);
});

// Besides a value in between, the rows test the limits: 0 far down, 1 when pulled above the top,
// and 1 for a short page.
test.each([
  [500, 1800, 0.5],
  [1200, 1800, 0],
  [-30, 1800, 1],
  [100, 800, 1],
])("at %i of %i points the decoration has the opacity %f", (offset, height, opacity) => {
  expect(decorationOpacity(offset, height)).toBe(opacity);
});
