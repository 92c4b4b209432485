import { LanguageType, OrderTypes } from "../../../platform-client/enums";
import { type Fields, Refusal } from "./calls";

/** What the app always sends must be there, spelt as the platform spells it. An empty text is a value. */
export function needs(body: Fields, ...members: string[]) {
  const missing = members.filter((name) => body[name] === undefined || body[name] === null);
  if (missing.length > 0) throw new Refusal("MemberMissing", `The body lacks ${missing.join(", ")}`);
}

/** A list that may be empty, of records with these members. */
export function needsList(body: Fields, name: string, ...members: string[]) {
  const list = body[name];
  if (!Array.isArray(list)) throw new Refusal("MemberMissing", `The body lacks the list ${name}`);
  for (const entry of list) needs(entry ?? {}, ...members);
}

/** The platform knows more languages than the park speaks. */
export function needsLanguage(code: unknown) {
  if (!Object.values<unknown>(LanguageType).includes(code)) {
    throw new Refusal("LanguageUnknown", `No language "${code}"`);
  }
}

export function orderTypeFrom(value: unknown): OrderTypes {
  if (typeof value !== "number" || !(value in OrderTypes)) {
    throw new Refusal("OrderTypeUnknown", `No order type ${value}`);
  }
  return value;
}

export function needsRegistration(body: Fields) {
  needs(body, "firstName", "lastName", "confirmPassword", "isMailConfirmed", "acceptPushNotifications");
  if (!body.email || !body.password) throw new Refusal("MemberMissing", "The body lacks email or password");
  if (body.confirmPassword !== body.password)
    throw new Refusal("PasswordsDiffer", "Two passwords were given");
  needsLanguage(body.language);
}
