/*
 * Checks the list helpers of the benefits pages on small lists: evening out for two columns,
 * filtering by tag, and listing a voucher by its games.
 */
import type { Reward, Voucher } from "platform-client";
import { evened, splitIntoGames, voucherEntries, withTag } from "./lists";

/** "3?" is an item that does not show. */
const listOf = (items: string) =>
  (items.match(/\d\??/g) ?? []).map(
    (item) => ({ id: Number(item[0]), ...(item[1] && { display: false }) }) as Reward,
  );

test.each([
  ["", ""],
  ["1 2", "1 2"],
  ["1 2 3", "1 2 3 3?"],
  ["1 2 3 3?", "1 2 3 3?"],
  ["1 2? 3", "1 3"],
])("the list [%s] is evened to [%s], and stays as it is itself", (given, shown) => {
  const list = listOf(given);
  expect(evened(list)).toEqual(listOf(shown));
  // The hidden copy is made from a clone in a new array, so the given list must still equal one
  // built afresh from the same string.
  expect(list).toEqual(listOf(given));
});

test("a tag is evened anew, without the copy of the whole list", () => {
  // Three items show, so a hidden copy of item 3 is added, and it carries the tag too. The filter
  // keeps 1, 3 and that copy; evening out again drops the copy first and then counts two.
  const rewards = evened([{ id: 1, tags: ["food"] }, { id: 2 }, { id: 3, tags: ["food"] }] as Reward[]);
  expect(evened(withTag(rewards, "food")).map(({ id }) => id)).toEqual([1, 3]);
  expect(withTag(rewards, "")).toEqual(rewards);
});

test("a voucher is listed for each game that is still to play or was won", () => {
  const game = (prizeData: string, isUsed: boolean, hasWon: boolean) => ({ prizeData, isUsed, hasWon });
  const vouchers = [
    {
      id: 1,
      voucherConsumptions: [game("lost", true, false), game("won", true, true), game("a", false, false)],
    },
    { id: 2 },
    { id: 3, voucherConsumptions: [game("b", false, true)] },
  ] as Voucher[];
  const names = (entries: Voucher[]) =>
    entries.map(({ id, voucherConsumptions }) => `${id} ${voucherConsumptions.map((one) => one.prizeData)}`);
  // Game "b" is won but not yet used, so it counts as still to play and stands before "won".
  expect(names(voucherEntries(vouchers))).toEqual(["1 a", "3 b", "1 won"]);
  expect(names(splitIntoGames(vouchers))).toEqual(["1 won", "1 a", "3 b"]);
});
