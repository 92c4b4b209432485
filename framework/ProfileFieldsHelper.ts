/*
 * Maps the text of a form field to one code from ErrorFields. Where several rules apply they run
 * in a fixed order, and the first one broken decides the code. The advanced password check builds
 * on the plain one and on four small character tests. The patterns carry no g flag, so `test`
 * keeps no position between calls.
 */
import { type ErrorField, ErrorFields } from "./ErrorFields";

/** Checks of form fields. They classify a text and say nothing to the user. */
export class ProfileFieldsHelper {
  static ZERO_LENGTH = 0;
  /**
   * Inclusive, and shared by passwords and plain text fields: 100 characters pass, 101 do not.
   */
  static MAXIMUM_LENGTH = 100;
  static PASSWORD_MINIMUM_LENGTH = 8;
  /**
   * Before the @ comes either dotted runs without spaces or a quoted text; after it, four
   * bracketed numbers or an ASCII domain whose last label has at least two letters.
   */
  static EMAIL_REGEX =
    /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})$/;
  static NUMBER_REGEX = /^\d*$/;
  static IBAN_REGEX = /[a-zA-Z]{2}\d{2}[a-zA-Z\d]{4}\d{7}/;
  static DATE_REGEX = /^(?:[0-2]\d|3[01])\/(?:0\d|1[0-2])\/\d{4}$/;

  static isFilled(text?: string): ErrorField {
    return text ? ErrorFields.FILLED_CORRECT : ErrorFields.FILLED_ERROR;
  }

  static verifyEmail(text?: string): ErrorField {
    if (!text) return ErrorFields.EMAIL_NULL_OR_EMPTY;
    return ProfileFieldsHelper.EMAIL_REGEX.test(text) ? ErrorFields.EMAIL_CORRECT : ErrorFields.EMAIL_REGEX;
  }

  static verifyPassword(text?: string): ErrorField {
    if (!text) return ErrorFields.PASSWORD_NULL_OR_EMPTY;
    if (text.length > ProfileFieldsHelper.MAXIMUM_LENGTH) return ErrorFields.PASSWORD_MAXIMUM_LENGTH;
    if (text.length < ProfileFieldsHelper.PASSWORD_MINIMUM_LENGTH) return ErrorFields.PASSWORD_MINIMUM_LENGTH;
    return ErrorFields.PASSWORD_CORRECT;
  }

  static verifyPasswordAdvanced(text?: string): ErrorField {
    const plain = ProfileFieldsHelper.verifyPassword(text);
    // `verifyPassword` has already turned away a missing text; `!text` is repeated so that the
    // compiler knows it is a string below.
    if (!text || plain !== ErrorFields.PASSWORD_CORRECT) return plain;
    if (!ProfileFieldsHelper.hasAtLeastOneLowercase(text)) return ErrorFields.PASSWORD_AT_LEAST_ONE_LOWERCASE;
    if (!ProfileFieldsHelper.hasAtleastOneUppercase(text)) return ErrorFields.PASSWORD_AT_LEAST_ONE_UPPERCASE;
    if (!ProfileFieldsHelper.hasAtLeastOneNumber(text)) return ErrorFields.PASSWORD_AT_LEAST_ONE_NUMBER;
    if (!ProfileFieldsHelper.hasAtLeastOneSpecialChar(text)) {
      return ErrorFields.PASSWORD_AT_LEAST_ONE_SPECIAL_CHARACTER;
    }
    return ErrorFields.PASSWORD_CORRECT;
  }

  static verifyTextFields(text?: string): ErrorField {
    if (!text) return ErrorFields.FIELDS_NULL_OR_EMPTY;
    return text.length > ProfileFieldsHelper.MAXIMUM_LENGTH
      ? ErrorFields.FIELDS_MAXIMUM_MENGTH
      : ErrorFields.FIELDS_CORRECT;
  }

  /**
   * A text without characters passes, since the pattern asks for zero or more digits; undefined
   * does not.
   */
  static verifyOnlyNumber(text?: string): ErrorField {
    return text !== undefined && ProfileFieldsHelper.NUMBER_REGEX.test(text)
      ? ErrorFields.ONLY_NUMBERS
      : ErrorFields.ONLY_NUMBERS_ERROR;
  }

  static IBANCorrect(text?: string): ErrorField {
    return text && ProfileFieldsHelper.IBAN_REGEX.test(text)
      ? ErrorFields.IBAN_CORRECT
      : ErrorFields.IBAN_REGEX_ERROR;
  }

  static BICCorrect(text: string): ErrorField {
    return text.length === 8 || text.length === 11 ? ErrorFields.BIC_CORRECT : ErrorFields.BIC_LENGTH_ERROR;
  }

  static hasAtLeastOneLowercase(text: string) {
    // Only letters with an uppercase form change, so "é" counts, while "A1" stays equal and gives
    // false.
    return text.toUpperCase() !== text;
  }

  static hasAtleastOneUppercase(text: string) {
    return text.toLowerCase() !== text;
  }

  static hasAtLeastOneNumber(text: string) {
    return /\d/.test(text);
  }

  /** ASCII punctuation, without the grave accent and the tilde. */
  static hasAtLeastOneSpecialChar(text: string) {
    // The third range runs from [ to _, which is why the underscore counts.
    return /[!-/:-@[-_{-}]/.test(text);
  }
}
