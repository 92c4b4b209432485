// The forms whose fields the platform defines: the advanced profile and the memberships. Their records differ
// only in the names of their members. Each answer lives in its field's record, and is changed there.
import type { FieldUnit, FieldValues, MembershipMetadata, UserMetadata } from "platform-client";

export type PlatformField = UserMetadata | MembershipMetadata;
export type Answer = FieldValues["value"];

const isQuestion = (field: PlatformField): field is UserMetadata => "userMetadataType" in field;

/** A field's members, under the same names for both forms. The platform may leave any of them out. */
export function partsOf(field: PlatformField) {
  const parts = field as Partial<UserMetadata & MembershipMetadata>;
  return {
    type: (parts.userMetadataType ?? parts.membershipMetadataType)?.type?.toLowerCase(),
    choices: parts.userMetadataUnits ?? parts.membershipMetadataUnits ?? [],
    parentId: parts.parentUserMetadataId ?? parts.parentMembershipMetadataId ?? undefined,
    shownBy: parts.userMetadataUnit ?? parts.membershipMetadataUnit,
    answer: parts.userMetadataValues ?? parts.membershipMetadataValues ?? unanswered(),
  };
}

const unanswered = (): FieldValues => ({ id: -1, isCorrected: false });

function setAnswer(field: PlatformField, answer: FieldValues) {
  if (isQuestion(field)) field.userMetadataValues = answer;
  else field.membershipMetadataValues = answer;
}

/** What a text field shows of the answer. Of a list that is its only entry. */
export const textOf = (field: PlatformField) => String(partsOf(field).answer.value ?? "");

export function listOf(field: PlatformField) {
  const { value } = partsOf(field).answer;
  return Array.isArray(value) ? value : [];
}

/** Ids come as numbers or as texts. */
export const holds = (field: PlatformField, entry: string | number) =>
  listOf(field).some((held) => String(held) === String(entry));

/** Whether a change is taken at all. */
export function isAccepted(field: PlatformField, text: string) {
  const { type } = partsOf(field);
  if (type === "datetime") return /^[\d/]*$/.test(text);
  if (type === "int") return isNumber(text);
  return type === "string" || type === "listofstring";
}

export const isNumber = (text: string) => /^\d*$/.test(text);

/** Of the types on which both forms agree. Which dates count is each form's own rule. */
export function isCorrect(field: PlatformField, text: string) {
  const { type, choices } = partsOf(field);
  if (type === "string") return choices.length > 0 || text !== "";
  if (type === "int") return /^\d+$/.test(text);
  return type === "listofstring";
}

/** Puts an entry into a list of answers, or takes it out. */
export function toggle(field: PlatformField, entry: string) {
  const list = listOf(field);
  const value = holds(field, entry) ? list.filter((held) => String(held) !== entry) : [...list, entry];
  setAnswer(field, { ...partsOf(field).answer, value, isCorrected: true });
}

/** Takes a typed text or the label of a choice. `page` holds the fields that may hang under this one. */
export function answerWith(page: PlatformField[], field: PlatformField, text: string, isCorrected: boolean) {
  const { type, choices, parentId, answer } = partsOf(field);
  if (type === "listofstring") {
    if (choices.length > 0) toggle(field, text);
    else setAnswer(field, { id: answer.id, value: text ? [text] : [], isCorrected });
    return;
  }
  const id = choices.find(({ label }) => label === text)?.id ?? answer.id;
  setAnswer(field, { id, value: text, isCorrected });
  if (parentId === undefined) findRecursiveChildren(page, field);
}

/** Clears every field below this one. */
function findRecursiveChildren(page: PlatformField[], parent: PlatformField) {
  // It would pass for the parent of every root field, itself included.
  if (parent.id === undefined) return;
  for (const child of page.filter((field) => partsOf(field).parentId === parent.id)) {
    setAnswer(child, unanswered());
    findRecursiveChildren(page, child);
  }
}

/** Whether the parent stands on this page, and this is its choice. */
const isValueDisplay = (page: PlatformField[], parentId: number, choice?: FieldUnit | null) =>
  page.some((parent) => parent.id === parentId && choice && partsOf(parent).answer.id === choice.id);

export function isShown(page: PlatformField[], field: PlatformField) {
  const { parentId, shownBy } = partsOf(field);
  return parentId === undefined || isValueDisplay(page, parentId, shownBy);
}

/** Nobody can answer a hidden field: it does not count. */
export const isComplete = (page: PlatformField[]) =>
  page.every((field) => !field.isMandatory || !isShown(page, field) || partsOf(field).answer.isCorrected);

/** Every field counts as correct afterwards, also one without a stored answer. No choice shows its children. */
export function prefill(page: PlatformField[], stored: Record<string, unknown> | null | undefined) {
  for (const field of page) {
    const value = (stored?.[field.name] ?? undefined) as Answer;
    const isDate = partsOf(field).type === "datetime";
    setAnswer(field, { id: -1, value: isDate ? shownDate(value) : value, isCorrected: true });
  }
}

/** What is sent: the answers by the names of their fields. No answer, and a date that is none, have no member. */
export function answersOf(pages: PlatformField[][]) {
  const entries = pages.flat().map((field) => {
    const { type, answer } = partsOf(field);
    return [field.name, type === "datetime" ? storedDate(answer.value) : answer.value] as const;
  });
  return Object.fromEntries(
    Object.entries(Object.fromEntries(entries)).filter(([, value]) => value !== undefined),
  );
}

const DATE = /^(\d\d?)[/-](\d\d?)[/-](\d{4})$/;

/** "DD/MM/YYYY" with a day up to 31 and a month up to 12, whether the calendar has that day or not. */
export function looksLikeDate(text: string) {
  const [, day, month] = DATE.exec(text)?.map(Number) ?? [];
  return day >= 1 && day <= 31 && month >= 1 && month <= 12;
}

/** A day as a number that sorts like it: 19900724. `years` moves it. */
export const dayOf = (date: Date, years = 0) =>
  (date.getFullYear() + years) * 10000 + (date.getMonth() + 1) * 100 + date.getDate();

/** The day of a typed date, if the calendar has it: `Date` by itself rolls 31/02 into March. */
export function typedDay(text: string) {
  const [, day, month, year] = DATE.exec(text)?.map(Number) ?? [];
  const built = dayOf(new Date(year, month - 1, day));
  return built === year * 10000 + month * 100 + day ? built : undefined;
}

/** Visitors write the day first, the platform the month. */
function turned(value: Answer) {
  const [, first, second, year] = DATE.exec(String(value)) ?? [];
  return year ? `${second.padStart(2, "0")}/${first.padStart(2, "0")}/${year}` : "";
}

const shownDate = (stored: Answer) => (typedDay(turned(stored)) ? turned(stored) : undefined);
const storedDate = (typed: Answer) => (typedDay(String(typed)) ? turned(typed) : undefined);
