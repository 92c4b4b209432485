/*
 * Checks how a store's name is split or shortened for the two kinds of card.
 */
import { getTitleStore, nameLines } from "./storeTexts";

test.each([
  [{ title: "Baobab", city: "Ath" }, ["BAOBAB", ""]],
  [{ title: "Café du Portail", city: "Ath" }, ["CAFÉ", "DU PORTAIL"]],
  [{ title: "Baobab" }, ["NO TRANSLATION", "NO TRANSLATION"]],
])("the list's card names %j in the lines %j", (store, lines) => {
  expect(nameLines(store)).toEqual(lines);
});

// The first two titles sit on either side of the limit: 20 characters stay whole, 21 are cut to 19
// and dots.
test.each([
  ["La Cabane du Gardien", false, ["La Cabane du Gardien"]],
  ["Boutique de la Savane", false, ["Boutique de la Sava..."]],
  ["Café du Portail", true, ["Café", "(Café du Portail)"]],
  ["Bar des Noctambules", true, ["Bar des", "(Bar des Noctambules)"]],
  ["Bar", true, ["Bar", "(Bar)"]],
])("the header's card names %j, in two lines: %j", (title, isInTwoLines, lines) => {
  expect(getTitleStore(title, isInTwoLines)).toEqual(lines);
});
