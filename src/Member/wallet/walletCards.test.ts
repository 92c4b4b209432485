/*
 * Checks which barcodes reach the wallet and what their cards say, by sending one barcode at a
 * time through `walletCards` with a fixed owner and moment.
 */
import type { MemberBarcode } from "../../Services/MemberCardService";
import { walletCards } from "./walletCards";

/**
 * Fixed, so that ages and days left come out the same on every run.
 */
const now = new Date("2026-07-01T12:00:00");
const owner = { pictureUrl: "/PERSON/me", linkedToMe: ["linked"] };
/**
 * Gives `undefined` when the barcode was filtered out. The words are in lower case because only
 * the article's name is lowered before the comparison.
 */
const cardOf = (barcode: Partial<MemberBarcode>) =>
  walletCards([{ id: "1", barcode: "42", ...barcode }], owner, ["membre", "membership"], now).at(0);
const pass = { articleName: "Carte MEMBRE", pictureUrl: "/PERSON/child" };

// The limit is strict: at noon on 1 July, an end at noon on 31 July is exactly 30 days away and
// not yet soon, while 11:00 is. The child born on 2 July 2018 is still 7, one day before turning
// 8.
test.each<[string, Partial<MemberBarcode>, object | undefined]>([
  [
    "a ticket",
    { articleName: "Entrée", pictureUrl: "/PERSON/me" },
    { isTicket: true, pictureUrl: expect.stringContaining("ticket") },
  ],
  [
    "something without a name or dates",
    { articleName: null },
    { isTicket: true, ExpirationDate: "/ ", birthDate: "" },
  ],
  [
    "a relative's pass",
    { ...pass, birthDate: "2018-07-02", lastName: "Martin" },
    { isTicket: false, Age: "7", lastName: " Martin" },
  ],
  ["a pass without a photo", { ...pass, pictureUrl: "/person/unknown" }, undefined],
  ["a pass with the member's photo, not linked", { ...pass, pictureUrl: "/PERSON/me" }, undefined],
  ["the same, linked", { ...pass, id: "linked", pictureUrl: "/PERSON/me" }, { pictureUrl: "/PERSON/me" }],
  ["a parking card", { articleName: "Membership Parking" }, { isTicket: false, pictureUrl: "" }],
  ["a pass with 30 days left", { ...pass, endDate: "2026-07-31T12:00:00" }, { expiredSoon: false }],
  ["a pass with a little less", { ...pass, endDate: "2026-07-31T11:00:00" }, { expiredSoon: true }],
  ["a pass that has ended", { ...pass, endDate: "2025-01-01" }, { expiredSoon: true }],
  ["a ticket for tomorrow", { endDate: "2026-07-02" }, { expiredSoon: false, ExpirationDate: "02/07/2026" }],
])("the wallet and %s", (_case, barcode, card) => {
  // An expected `undefined` passes through `&&` and so demands that there is no card.
  expect(cardOf(barcode)).toEqual(card && expect.objectContaining(card));
});
