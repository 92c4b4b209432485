import { type FieldName, type FieldOutcome, fieldNamed, ProfileHelper } from "platform-client";

/** What is typed in a form. */
export type FieldValues = Partial<Record<FieldName, string>>;

/** A field that repeats another is held against it. */
export function checkField(name: FieldName, value: string | undefined, form: FieldValues): FieldOutcome {
  const { check, repeats } = fieldNamed(name);
  switch (check) {
    case "email":
      return repeats
        ? ProfileHelper.verifyConfirmEmail(value, form[repeats])
        : ProfileHelper.verifyEmail(value);
    case "password":
      return repeats
        ? ProfileHelper.verifyConfirmPassword(value, form[repeats])
        : ProfileHelper.verifyPassword(value);
    case "code":
      return ProfileHelper.verifyCode(value);
    default:
      return ProfileHelper.verifyText(value, () => {});
  }
}

/** The key of what stands under a field whose check came out so. */
export const fieldMessage = (name: FieldName, outcome: FieldOutcome) => fieldNamed(name).messages[outcome];
