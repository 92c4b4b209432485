/*
 * Checks how `newsSummary` drops the notes and puts the address into the text.
 */
import { newsSummary } from "./newsText";

// The dollar case holds because a function inserts the address: in a plain replacement string,
// `$&` would turn into `{url}`.
test.each([
  ["the address stands in the text", "See {url}.", "https://a.be", "See https://a.be."],
  ["notes are left out line by line", "[Birth] [draft]\nOtters [two]\nand [a] fox", "", "Otters \nand  fox"],
  ["an address with brackets", "[Birth] See {url}!", "https://a.be?c=[cardCode]", "See https://a.be?c=!"],
  ["a dollar in the address", "{url}", "https://a.be/$&", "https://a.be/$&"],
])("%s", (_, description, url, shown) => {
  expect(newsSummary({ description, url })).toBe(shown);
});
