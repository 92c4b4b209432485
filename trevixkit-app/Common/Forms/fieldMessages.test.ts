/*
 * Runs field values through checkField and then turns the outcome into a message key with
 * fieldMessage, so one table covers both steps.
 */
import type { FieldName } from "platform-client";
import { checkField, fieldMessage } from "./fieldMessages";

/**
 * The values that the two confirming fields are compared with; the other rows do not depend on
 * them.
 */
const form = { email: "lena@wildmere.be", password: "Savanne-2024" };

// The pairs of 100 and 101 letters pin the upper limit. A password that is too long is refused
// with max, yet has no message key.
test.each<[FieldName, string, string, string | undefined]>([
  ["email", "lena@", "regex", "error.email.message.regex"],
  ["firstname", "a".repeat(100), "correct", undefined],
  ["firstname", "a".repeat(101), "max", "error.firstname.message.max"],
  ["lastname", " ", "correct", undefined],
  ["password", "1234567", "min", "error.password.message.min"],
  ["password", "a".repeat(101), "max", undefined],
  ["confirmpassword", "1234567", "min", "error.confirm.password.message.min"],
  ["confirmpassword", "Savanne-2025", "notsame", "error.confirm.password.message.notsame"],
  ["confirmemail", "lena@wildmere.nl", "notsame", "error.confirm.email.message.notsame"],
  ["friendLoyaltyCode", "", "empty", "error.confirm.code.message.empty"],
])("%s, case %#", (name, value, outcome, message) => {
  const checked = checkField(name, value, form);
  expect([checked, fieldMessage(name, checked)]).toEqual([outcome, message]);
});
