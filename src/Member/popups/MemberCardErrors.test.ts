/*
 * Checks which text key a refused request leads to, judged by the body of its answer.
 */
import type { HttpFailure } from "framework";
import { cardErrorKey } from "./MemberCardErrors";

// Of two errors the first decides; a missing body or an unlisted key gives the general text.
test.each([
  [{ Errors: [{ key: "CardUnknwon" }, { key: "NotMemberCard" }] }, "CardUnknwon"],
  [{ Errors: [{ key: "LoyaltyAlreadyUsed" }] }, "LoyaltyAlreadyUsed"],
  [{ Errors: [{ key: "CouldNotFindCard" }] }, "generic.erroroccured"],
  [{ Errors: [] }, "generic.erroroccured"],
  [undefined, "generic.erroroccured"],
])("a refusal with the body %j is told as %s", (data, key) => {
  expect(cardErrorKey({ response: { status: 400, data } } as HttpFailure)).toBe(key);
});
