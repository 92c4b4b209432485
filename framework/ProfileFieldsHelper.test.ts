/*
 * Feeds tables of texts to three of the checks and compares the exact code that comes back, which
 * pins the order of the rules as well as the verdict.
 */
import { ErrorFields } from "./ErrorFields";
import { ProfileFieldsHelper } from "./ProfileFieldsHelper";

describe("field checks", () => {
  // A quoted local part may hold a space, and a bracketed address is judged by its digit counts; a
  // leading space, two dots in a row or a one-letter ending fails.
  test.each([
    [undefined, ErrorFields.EMAIL_NULL_OR_EMPTY],
    ["jan+zoo@example.be", ErrorFields.EMAIL_CORRECT],
    ["andré@example.be", ErrorFields.EMAIL_CORRECT],
    ['"jan jansen"@example.be', ErrorFields.EMAIL_CORRECT],
    ["jan@[999.1.1.1]", ErrorFields.EMAIL_CORRECT],
    [" jan@example.be", ErrorFields.EMAIL_REGEX],
    ["jan..zoo@example.be", ErrorFields.EMAIL_REGEX],
    ["jan@exämple.be", ErrorFields.EMAIL_REGEX],
    ["jan@example.b", ErrorFields.EMAIL_REGEX],
  ])("e-mail %s", (text, code) => {
    expect(ProfileFieldsHelper.verifyEmail(text)).toBe(code);
  });

  // "ABCDEFGH" lacks a lowercase letter, a digit and punctuation; the lowercase code comes back
  // because that rule runs first.
  test.each([
    ["", ErrorFields.PASSWORD_NULL_OR_EMPTY],
    ["abc", ErrorFields.PASSWORD_MINIMUM_LENGTH],
    ["a".repeat(101), ErrorFields.PASSWORD_MAXIMUM_LENGTH],
    ["abcdefgh", ErrorFields.PASSWORD_AT_LEAST_ONE_UPPERCASE],
    ["ABCDEFGH", ErrorFields.PASSWORD_AT_LEAST_ONE_LOWERCASE],
    ["Abcdefgh", ErrorFields.PASSWORD_AT_LEAST_ONE_NUMBER],
    ["Abcdefg1~`", ErrorFields.PASSWORD_AT_LEAST_ONE_SPECIAL_CHARACTER],
    ["Abcdefg1_", ErrorFields.PASSWORD_CORRECT],
  ])("password %s", (text, code) => {
    expect(ProfileFieldsHelper.verifyPasswordAdvanced(text)).toBe(code);
  });

  // The pattern wants fifteen characters in a row, so spaces between groups break it.
  test.each([
    ["BE68539007547034", ErrorFields.IBAN_CORRECT],
    ["BE68 5390 0754 7034", ErrorFields.IBAN_REGEX_ERROR],
  ])("IBAN %s", (text, code) => {
    expect(ProfileFieldsHelper.IBANCorrect(text)).toBe(code);
  });
});
