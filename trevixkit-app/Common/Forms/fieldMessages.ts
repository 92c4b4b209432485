import { type FieldOutcome, ProfileHelper } from "platform-client";

/** What is typed in a form, by the names that `ProfileHelper.getName` gives the fields. */
export type FieldValues = Partial<Record<FieldName, string>>;

interface FieldRule {
  check: (
    value: string | undefined,
    form: { email?: string; password?: string; newpassword?: string },
  ) => FieldOutcome;
  /** Keys of the texts. Some failures have none. */
  messages: Partial<Record<FieldOutcome, string>>;
}

const text = (value?: string) => ProfileHelper.verifyText(value, () => {});
const code: FieldRule = {
  check: (value) => ProfileHelper.verifyCode(value),
  messages: { empty: "error.confirm.code.message.empty" },
};

const RULES = {
  firstname: {
    check: text,
    messages: { empty: "error.firstname.message.empty", max: "error.firstname.message.max" },
  },
  lastname: {
    check: text,
    messages: { empty: "error.lastname.message.empty", max: "error.lastname.message.max" },
  },
  phonenumber: {
    check: text,
    messages: { empty: "error.phonenumber.message.empty", max: "error.phonenumber.message.max" },
  },
  email: {
    check: (value) => ProfileHelper.verifyEmail(value),
    messages: { empty: "error.email.message.empty", regex: "error.email.message.regex" },
  },
  confirmemail: {
    check: (value, { email }) => ProfileHelper.verifyConfirmEmail(value, email),
    messages: { empty: "error.confirm.email.message.empty", notsame: "error.confirm.email.message.notsame" },
  },
  password: {
    check: (value) => ProfileHelper.verifyPassword(value),
    messages: { empty: "error.password.message.empty", min: "error.password.message.min" },
  },
  confirmpassword: {
    check: (value, { password }) => ProfileHelper.verifyConfirmPassword(value, password),
    messages: {
      empty: "error.confirm.password.message.empty",
      min: "error.confirm.password.message.min",
      notsame: "error.confirm.password.message.notsame",
    },
  },
  newpassword: {
    check: (value) => ProfileHelper.verifyPassword(value),
    messages: { empty: "error.newpassword.message.empty", min: "error.newpassword.message.min" },
  },
  confirmnewpassword: {
    check: (value, { newpassword }) => ProfileHelper.verifyConfirmPassword(value, newpassword),
    messages: {
      empty: "error.confirm.new.password.message.empty",
      min: "error.confirm.new.password.message.min",
      notsame: "error.confirm.new.password.message.notsame",
    },
  },
  code,
  friendLoyaltyCode: code,
} satisfies Record<string, FieldRule>;

export type FieldName = keyof typeof RULES;

export const isFieldName = (name: string): name is FieldName => Object.hasOwn(RULES, name);

/** A confirmation is held against the form's other fields. */
export const checkField = (name: FieldName, value: string | undefined, form: FieldValues): FieldOutcome =>
  (RULES[name] as FieldRule).check(value, form);

/** The key of what stands under a field whose check came out so. */
export const fieldMessage = (name: FieldName, outcome: FieldOutcome): string | undefined =>
  (RULES[name] as FieldRule).messages[outcome];
