/*
 * Checks the rules behind the platform's forms: which texts each form's `validateField` takes, and
 * how answers are set, cleared, prefilled and sent. The records are small hand-made ones, and the
 * rules change them in place, so the steps inside a test build on each other and their order
 * counts.
 */
import type { MembershipMetadata, UserMetadata } from "platform-client";
import { AdvancedProfileFieldHelper } from "../../advanced/questions/AdvancedProfileFieldHelper";
import { MembershipFieldHelper } from "../../settings/membership/form/MembershipFieldHelper";
import { answersOf, answerWith, holds, isComplete, isShown, prefill, textOf, toggle } from "./formRules";

/**
 * The cast lets a record leave out members; `partsOf` fills in for those it reads.
 */
const question = (name: string, type: string, more: Partial<UserMetadata> = {}) =>
  ({ name, userMetadataType: { type }, ...more }) as UserMetadata;

const field = (name: string, type: string) =>
  ({ name, membershipMetadataType: { type } }) as MembershipMetadata;

/**
 * Months count from 0, so this is 15 March 2026. The hour is there to show that only the day
 * matters.
 */
const today = new Date(2026, 2, 15, 18, 30);

// Against that day, a birth date passes from exactly 14 years ago (15/03/2012) back to exactly 110
// (15/03/1916); one day beyond either end fails. Other dates need only look like one, so
// 31/02/2000 passes for "Wedding" but month 13 doesn't.
test.each([
  ["BirthDate", "DateTime", "15/03/2012", true],
  ["BirthDate", "datetime", "16/03/2012", false],
  ["birthdate", "datetime", "15-3-1916", true],
  ["birthdate", "datetime", "14/03/1916", false],
  ["birthdate", "datetime", "31/02/2000", false],
  ["Wedding", "datetime", "31/02/2000", true],
  ["Wedding", "datetime", "01/13/2000", false],
  ["Wedding", "datetime", "01/02/20", false],
  ["Visits", "int", "0", true],
  ["Visits", "int", "", false],
  ["Town", "string", "", false],
  ["Pets", "listofobject", "cat", false],
])("the question %s (%s) takes %j: %s", (name, type, text, isCorrect) => {
  expect(AdvancedProfileFieldHelper.validateField(question(name, type), text, today)).toBe(isCorrect);
});

// A membership's date must exist and lie after today; today itself is refused.
test.each([
  ["datetime", "15/03/2026", false],
  ["datetime", "16/03/2026", true],
  ["datetime", "31/02/2099", false],
  ["boolean", "true", true],
  ["boolean", "false", false],
])("a membership's %s takes %j: %s", (type, text, isCorrect) => {
  expect(MembershipFieldHelper.validateField(field("Any", type), text, today)).toBe(isCorrect);
});

test("a new answer clears two levels below it, and what is hidden is not asked for", () => {
  // The ids are the indexes, so "yes" has id 0: a falsy id must still match as a choice.
  const [yes, no, dog] = ["yes", "no", "dog"].map((label, id) => ({ id, label }));
  const page = [
    question("Pets", "string", { id: 1, userMetadataUnits: [yes, no] }),
    question("Kind", "string", {
      id: 2,
      userMetadataUnits: [dog],
      parentUserMetadataId: 1,
      userMetadataUnit: yes,
    }),
    question("Breed", "string", { id: 3, isMandatory: true, parentUserMetadataId: 2, userMetadataUnit: dog }),
  ];
  const [pets, kind, breed] = page;
  const shown = () => page.filter((one) => isShown(page, one)).map(({ name }) => name);

  answerWith(page, pets, "yes", true);
  answerWith(page, kind, "dog", true);
  expect([shown(), isComplete(page)]).toEqual([["Pets", "Kind", "Breed"], false]);
  answerWith(page, breed, "Beagle", true);
  expect(answersOf([page])).toEqual({ Pets: "yes", Kind: "dog", Breed: "Beagle" });

  // "no" has id 1, so "Kind", shown by id 0, disappears. "Pets" is a root field, so its answer
  // also clears "Kind" and, through it, "Breed", which is mandatory but hidden and no longer
  // blocks the page.
  answerWith(page, pets, "no", true);
  expect([shown(), isComplete(page)]).toEqual([["Pets"], true]);
  expect(answersOf([page])).toStrictEqual({ Pets: "no" });
});

test("stored answers are shown and sent back, and the member's own record stays as it is", () => {
  const page = [
    question("Born", "datetime"),
    question("Unreadable", "datetime"),
    question("Missing", "string"),
    question("Stores", "listofstring"),
  ];
  // Stored dates have the month first: 03/04/1990 is 4 March and is shown as 04/03/1990. A year in
  // front doesn't fit the pattern and shows as empty.
  const stored = { Born: "03/04/1990", Unreadable: "1990-03-04", Missing: null, Stores: [3, "5"] };
  prefill(page, stored);
  expect(page.slice(0, 3).map(textOf)).toEqual(["04/03/1990", "", ""]);
  expect([holds(page[3], "3"), holds(page[3], 5)]).toEqual([true, true]);

  // Entries are compared as texts, so "3" takes out the number 3. The list is rebuilt rather than
  // changed, which keeps `stored` whole.
  toggle(page[3], "3");
  expect(answersOf([page])).toStrictEqual({ Born: "03/04/1990", Stores: ["5"] });
  expect(stored.Stores).toEqual([3, "5"]);
});

test.each([
  ["datetime", "31/02/2000", {}],
  ["datetime", "03/04", {}],
  ["listofstring", "otters", { Any: ["otters"] }],
  ["listofstring", "", { Any: [] }],
])("a typed %s %j is sent as %j", (type, text, sent) => {
  // A list field without choices holds the typed text as its only entry, so the second answer
  // replaces "1". Emptied, it still sends an empty list, while an impossible date sends nothing.
  const page = [field("Any", type)];
  answerWith(page, page[0], "1", true);
  answerWith(page, page[0], text, true);
  expect(answersOf([page, [field("NeverShown", "string")]])).toStrictEqual(sent);
});
