/*
 * Holds what the forms need to know of each kind of field, and finds a record by kind or by name.
 * The types of names and errors are derived from the records, so a new record widens them by
 * itself. `satisfies` demands an entry for each kind while the literal texts stay known to the
 * compiler. A lookup without a result gives undefined, for which `ProfileHelper` has its
 * fallbacks.
 */
import type { KeyboardTypeOptions } from "react-native";
import { ExtendedTextTypes } from "../enums";

/**
 * Only "correct" is a success. "notsame" comes from comparing a confirmation with the field it
 * repeats.
 */
export type FieldOutcome = "empty" | "max" | "min" | "regex" | "notsame" | "correct";

interface FormField {
  /** Of what is typed, in the record of a form. */
  name: string;
  /** The end of the two names by which a form's state keeps the field's error. */
  error: string;
  /**
   * A translation key, not the text itself.
   */
  title: string;
  /**
   * Left out for plain text: `ProfileHelper.getType` then answers "text".
   */
  input?: "email" | "password";
  /**
   * Left out where the default keyboard will do.
   */
  keyboard?: KeyboardTypeOptions;
  /**
   * Separate from the keyboard: a phone number is typed on a phone pad but checked as text.
   */
  check: "text" | "email" | "password" | "code";
  /** The name of the field that this one repeats. */
  repeats?: "email" | "password" | "newpassword";
  /** Keys of the texts that tell what is wrong. Some failures have none. */
  messages: Partial<Record<FieldOutcome, string>>;
}

/**
 * Shared parts are spread first in a record, so a key that the record sets itself would win. `as
 * const` keeps "email" a literal, which `FormField` asks for; a plain string would not fit.
 */
const email = { input: "email", keyboard: "email-address", check: "email" } as const;
const password = { input: "password", check: "password" } as const;
/**
 * One message is enough, since `verifyCode` has no failure but "empty".
 */
const code = { check: "code", messages: { empty: "error.confirm.code.message.empty" } } as const;

/** All that is to be said of a form's fields. A new kind begins here, and each form that keeps it adds its value. */
export const formFields = {
  [ExtendedTextTypes.FIRSTNAME]: {
    name: "firstname",
    error: "Firstname",
    title: "generic.firstname.title",
    check: "text",
    messages: { empty: "error.firstname.message.empty", max: "error.firstname.message.max" },
  },
  [ExtendedTextTypes.LASTTNAME]: {
    name: "lastname",
    error: "Lastname",
    title: "generic.lastname.title",
    check: "text",
    messages: { empty: "error.lastname.message.empty", max: "error.lastname.message.max" },
  },
  [ExtendedTextTypes.PHONENUMBER]: {
    name: "phonenumber",
    error: "Phonenumber",
    title: "generic.phonenumber.title",
    keyboard: "phone-pad",
    check: "text",
    messages: { empty: "error.phonenumber.message.empty", max: "error.phonenumber.message.max" },
  },
  [ExtendedTextTypes.EMAIL]: {
    ...email,
    name: "email",
    error: "Email",
    title: "generic.email.title",
    messages: { empty: "error.email.message.empty", regex: "error.email.message.regex" },
  },
  [ExtendedTextTypes.CONFTIRMEMAIL]: {
    ...email,
    name: "confirmemail",
    error: "ConfirmEmail",
    title: "generic.confirmemail.title",
    repeats: "email",
    messages: { empty: "error.confirm.email.message.empty", notsame: "error.confirm.email.message.notsame" },
  },
  [ExtendedTextTypes.PASSWORD]: {
    ...password,
    name: "password",
    error: "Password",
    title: "generic.password.title",
    messages: { empty: "error.password.message.empty", min: "error.password.message.min" },
  },
  [ExtendedTextTypes.CONFIRMPASSWORD]: {
    ...password,
    name: "confirmpassword",
    error: "ConfirmPassword",
    title: "generic.confirmpassword.title",
    repeats: "password",
    messages: {
      empty: "error.confirm.password.message.empty",
      min: "error.confirm.password.message.min",
      notsame: "error.confirm.password.message.notsame",
    },
  },
  [ExtendedTextTypes.NEWPASSWORD]: {
    ...password,
    name: "newpassword",
    error: "NewPassword",
    title: "generic.newpassword.title",
    messages: { empty: "error.newpassword.message.empty", min: "error.newpassword.message.min" },
  },
  [ExtendedTextTypes.CONFIRMNEWPASSWORD]: {
    ...password,
    name: "confirmnewpassword",
    error: "ConfirmNewPassword",
    title: "generic.confirmnewpassword.title",
    repeats: "newpassword",
    messages: {
      empty: "error.confirm.new.password.message.empty",
      min: "error.confirm.new.password.message.min",
      notsame: "error.confirm.new.password.message.notsame",
    },
  },
  [ExtendedTextTypes.CODE]: { ...code, name: "code", error: "Code", title: "generic.code.title" },
  [ExtendedTextTypes.FRIENDLOYALTYCODE]: {
    ...code,
    name: "friendLoyaltyCode",
    error: "FriendLoyaltyCheck",
    title: "generic.friendLoyaltyCode.title",
  },
  /** No form has it. */
  [ExtendedTextTypes.PHONENUMBER_VERIFICATION]: undefined,
} as const satisfies Record<ExtendedTextTypes, FormField | undefined>;

/**
 * The kind without a record adds undefined to the union, which must go before `name` and `error`
 * can be read from it.
 */
type Known = NonNullable<(typeof formFields)[keyof typeof formFields]>;
export type FieldName = Known["name"];
export type FieldError = Known["error"];

/**
 * Widened to `FormField` so that optional parts such as `repeats` can be read from any record; the
 * union of the literal records does not allow that.
 */
export const fieldOf = (kind: ExtendedTextTypes): FormField | undefined => formFields[kind];

type NamedField = FormField & { name: FieldName; error: FieldError };

/**
 * For a name known to the compiler the result needs no check. This overload must stay first: a
 * known name is a string too, and the one below would then answer with a possible undefined.
 */
export function fieldNamed(name: FieldName): NamedField;
export function fieldNamed(name: string): NamedField | undefined;
export function fieldNamed(name: string): NamedField | undefined {
  // The match is exact, so "Email" finds nothing. The first match wins, so names must stay unique.
  // `?.` steps over the kind whose entry is undefined.
  return Object.values(formFields).find((field) => field?.name === name);
}
