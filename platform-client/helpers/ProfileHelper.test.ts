/*
 * Runs the field checks from one table and tests the lookup by name with a round trip. A row's
 * outcome must come back both as the return value and through the callback. The last test feeds
 * the names of the field records into `switch`, so a record without a handler there shows up.
 */
import { ExtendedTextTypes } from "../enums";
import { ProfileHelper } from "./ProfileHelper";

/**
 * Taken off the class, these run without `this`, so the methods must reach each other as
 * `ProfileHelper`.
 */
const { verifyCode, verifyConfirmEmail, verifyConfirmPassword, verifyEmail, verifyPassword, verifyText } =
  ProfileHelper;
const letters = (length: number) => "a".repeat(length);

// `told` is the value that the callback must get. It is the first value unless the row names
// another, as where a wrong address is handed on instead of its confirmation.
test.each<[check: (...values: never[]) => string, values: (string | undefined)[], string, told?: string]>([
  [verifyText, [undefined], "empty"],
  [verifyText, [letters(100)], "correct"],
  [verifyText, [letters(101)], "max"],
  [verifyCode, [""], "empty"],
  [verifyCode, [letters(101)], "correct"],
  [verifyEmail, [""], "empty"],
  [verifyEmail, ["jan@zoo"], "regex"],
  [verifyEmail, ["jan+zoo@example.be"], "correct"],
  [verifyPassword, [""], "empty"],
  [verifyPassword, [letters(7)], "min"],
  [verifyPassword, [letters(8)], "correct"],
  [verifyPassword, [letters(101)], "max"],
  [verifyConfirmPassword, [letters(5), letters(5)], "min"],
  [verifyConfirmPassword, ["Password", "password"], "notsame"],
  [verifyConfirmPassword, ["password", "password"], "correct"],
  [verifyConfirmEmail, ["jan@zoo.be", "jan@zoo"], "regex", "jan@zoo"],
  [verifyConfirmEmail, ["", "jan@zoo.be"], "notsame", ""],
  [verifyConfirmEmail, ["jan@zoo.be", "jan@zoo.be"], "correct"],
])("%p of %p gives %p", (check, values, outcome, told = values[0]) => {
  const callback = jest.fn();
  const run = check as (...values: unknown[]) => string;
  expect(run(...values, callback, false)).toBe(outcome);
  // The outer array holds one call, so a confirmation that also let its inner check tell the
  // callback would fail.
  expect(callback.mock.calls).toEqual([check === verifyCode ? [told, outcome] : [told, outcome, false]]);
});

test("every field that has a name finds its own function", () => {
  // The same order as the parameters of `switch`, since the functions are passed by position.
  const order =
    "email password firstname lastname confirmpassword newpassword confirmnewpassword code confirmemail";
  const names = [...order.split(" "), "friendLoyaltyCode", "phonenumber"];
  const find = (name: string) => ProfileHelper.switch(name, ...names.map((own) => () => own));
  // This kind has no record: its name would be "text", which has no function.
  const kinds = Object.values(ExtendedTextTypes).filter((kind) => kind !== "phonenumber_verification");
  expect(kinds.map(ProfileHelper.getName).map(find).sort()).toEqual([...names].sort());
  expect(find("text")).toBeUndefined();
});
