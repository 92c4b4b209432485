/*
 * Judges the value of a form's field and tells how the field is drawn. The text, email and
 * password checks put the framework's code through one table, tell the callback and return the
 * same outcome. The confirmations build on those checks and add the comparison. Questions of
 * drawing go to the records of `formFields`, with a plain fallback for a kind that has none. No
 * state is kept between calls.
 */
import { ErrorFields, ProfileFieldsHelper } from "framework";
import type { KeyboardTypeOptions } from "react-native";
import type { ExtendedTextTypes } from "../enums";
import { type FieldOutcome, fieldOf } from "./formFields";

/** `isShown` comes back as it was given: whether the form tells the user at once. */
export type FieldCallback<Value> = (value: Value, outcome: FieldOutcome, isShown: boolean) => void;

type Text = string | undefined;

/**
 * A code that is not listed counts as "correct", so each failure the framework can report needs
 * its line here.
 */
const OUTCOMES: Record<number, FieldOutcome> = {
  [ErrorFields.FIELDS_NULL_OR_EMPTY]: "empty",
  [ErrorFields.FIELDS_MAXIMUM_MENGTH]: "max",
  [ErrorFields.EMAIL_NULL_OR_EMPTY]: "empty",
  [ErrorFields.EMAIL_REGEX]: "regex",
  [ErrorFields.PASSWORD_NULL_OR_EMPTY]: "empty",
  [ErrorFields.PASSWORD_MAXIMUM_LENGTH]: "max",
  [ErrorFields.PASSWORD_MINIMUM_LENGTH]: "min",
};
const outcomeOf = (code: number) => OUTCOMES[code] ?? "correct";

/** What the forms ask about their fields: whether a value will do, and how a field is drawn. */
export class ProfileHelper {
  static verifyText<Value extends Text>(value: Value, callback: FieldCallback<Value>, isShown = true) {
    const outcome = outcomeOf(ProfileFieldsHelper.verifyTextFields(value));
    callback(value, outcome, isShown);
    return outcome;
  }

  static verifyEmail<Value extends Text>(value: Value, callback?: FieldCallback<Value>, isShown = true) {
    const outcome = outcomeOf(ProfileFieldsHelper.verifyEmail(value));
    callback?.(value, outcome, isShown);
    return outcome;
  }

  static verifyPassword<Value extends Text>(value: Value, callback?: FieldCallback<Value>, isShown = true) {
    const outcome = outcomeOf(ProfileFieldsHelper.verifyPassword(value));
    callback?.(value, outcome, isShown);
    return outcome;
  }

  static verifyConfirmPassword<Value extends Text>(
    confirmation: Value,
    password: Text,
    callback?: FieldCallback<Value>,
    isShown = true,
  ) {
    // No callback is passed on, or the form would be told twice. The check comes before the
    // comparison: two equal values of five letters give "min", while "Password" against "password"
    // gives "notsame".
    let outcome = ProfileHelper.verifyPassword(confirmation);
    if (outcome === "correct" && confirmation !== password) outcome = "notsame";
    callback?.(confirmation, outcome, isShown);
    return outcome;
  }

  /** The address itself is checked first, and handed on unless the confirmation differs from it. */
  static verifyConfirmEmail<Value extends Text>(
    confirmation: Value,
    email: Value,
    callback?: FieldCallback<Value>,
    isShown = true,
  ) {
    // A wrong address hides the comparison: with "jan@zoo" as the address the outcome is "regex",
    // whatever the confirmation. An empty confirmation of a good address is "notsame", not
    // "empty".
    const isDifferent = ProfileHelper.verifyEmail(email) === "correct" && confirmation !== email;
    // The address is checked a second time, now with the callback, which thus gets the address as
    // its value.
    if (!isDifferent) return ProfileHelper.verifyEmail(email, callback, isShown);
    callback?.(confirmation, "notsame", isShown);
    return "notsame";
  }

  /** A code of any length will do. */
  static verifyCode<Value extends Text>(
    value: Value,
    callback?: (value: Value, outcome: FieldOutcome) => void,
  ): FieldOutcome {
    // Undefined and the empty string are both "empty"; a single space is already "correct".
    const outcome = value ? "correct" : "empty";
    callback?.(value, outcome);
    return outcome;
  }

  /**
   * The same function under a second name, so its callback also gets two arguments, without
   * `isShown`.
   */
  static verifyFriendLoyaltyCode = ProfileHelper.verifyCode;

  static inputType(kind: ExtendedTextTypes): KeyboardTypeOptions {
    return fieldOf(kind)?.keyboard ?? "default";
  }

  /** The translation key of the field's title. */
  static getTranslations(kind: ExtendedTextTypes) {
    return fieldOf(kind)?.title ?? "no.translations";
  }

  static getType(kind: ExtendedTextTypes) {
    return fieldOf(kind)?.input ?? "text";
  }

  static getName(kind: ExtendedTextTypes) {
    return fieldOf(kind)?.name ?? "text";
  }

  /** Calls the function of the field with this name. */
  static switch<Result>(
    name: string,
    email?: () => Result,
    password?: () => Result,
    firstname?: () => Result,
    lastname?: () => Result,
    confirmpassword?: () => Result,
    newpassword?: () => Result,
    confirmnewpassword?: () => Result,
    code?: () => Result,
    confirmemail?: () => Result,
    friendLoyaltyCode?: () => Result,
    phonenumber?: () => Result,
  ): Result | undefined {
    // The parameters' names are the keys, so renaming one changes the text it answers to. In a Map
    // a name such as "constructor" finds nothing, where a plain object would give an inherited
    // member.
    const handlers = new Map(
      Object.entries({
        email,
        password,
        firstname,
        lastname,
        confirmpassword,
        newpassword,
        confirmnewpassword,
        code,
        confirmemail,
        friendLoyaltyCode,
        phonenumber,
      }),
    );
    // Undefined both for an unknown name and for a field whose function was left out.
    return handlers.get(name)?.();
  }
}
