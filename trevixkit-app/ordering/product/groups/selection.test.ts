/*
 * Plays short scripts of taps and quantity presses against the selection rules, starting from no
 * line at all. Each row of the table is then checked for the units chosen, the count on the
 * group's line and whether the group has enough.
 */
import { type BaseProduct, type MenuModifierGroup, ModifierActionType } from "platform-client";
import { afterCount, afterTap, hasEnough } from "./selection";

const { ADD, REMOVE } = ModifierActionType;

/** A step is an item's name for a tap on it, or the name with "+" or "-" for its quantity buttons. */
function play(group: MenuModifierGroup, steps: string) {
  let line: BaseProduct | undefined;
  // Each step is taken apart by character, "a+" into "a" and "+", so an item's name must be a
  // single letter.
  for (const [id, sign] of steps.split(" ")) {
    const item = { posId: id, quantity: 1, productLink: [] } as unknown as BaseProduct;
    line =
      line && sign
        ? afterCount(group, line, id, sign === "+" ? "plus" : "minus")
        : afterTap(group, line, item);
  }
  return line;
}

// In "a a+ b b+" with a maximum of 3, the count goes 1, 2, 3, and the last plus changes nothing:
// "aab".
test.each([
  ["one choice replaces another", ADD, 1, 1, "a b", "b", true],
  ["a tap on the choice keeps it", ADD, 1, 1, "a a", "a", true],
  ["minus undoes an optional choice", ADD, 0, 1, "a a-", "", true],
  ["one of two is not enough", ADD, 2, 3, "a", "a", false],
  ["a full group takes no other item", ADD, 2, 3, "a b c d", "abc", true],
  ["nor more of one that it has", ADD, 2, 3, "a a+ b b+", "aab", true],
  ["units count like items", ADD, 2, 3, "a b a+ b-", "aa", true],
  ["minus makes it too little again", ADD, 2, 3, "a a+ a-", "a", false],
  ["an emptied group starts anew", ADD, 1, 2, "a a- b", "b", true],
  ["a second tap brings an ingredient back", REMOVE, 0, 1, "a b a", "b", true],
  ["and that counts against the minimum", REMOVE, 1, 3, "a a", "", false],
])("%s", (_name, action, minSelection, maxSelection, steps, units, isValid) => {
  const group = { id: "group", action, minSelection, maxSelection } as MenuModifierGroup;
  const line = play(group, steps);
  expect(line?.productLink.map(({ posId, quantity }) => posId.repeat(quantity)).join("")).toBe(units);
  // An emptied group still has a line, with a quantity of 0.
  expect(line).toMatchObject({ posId: "group", quantity: units.length });
  expect(hasEnough(group, line)).toBe(isValid);
});
