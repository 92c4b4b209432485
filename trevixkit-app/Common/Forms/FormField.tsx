/*
 * Joins one text field to a form: the kind gives its title, type, keyboard and name, and the name
 * ties its value, checks and errors to the form. Typing goes to the form, which hands the value
 * back at the next drawing; leaving the field has that value checked.
 */
import { type ExtendedTextTypes, ProfileHelper } from "platform-client";
import { RoundedConstants } from "../Registries/RoundedConstants";
import { FormTextInput, type FormTextInputProps } from "./FormTextInput";
import type { FormErrors, FormViewModel } from "./FormViewModel";

interface FormFieldProps extends Partial<FormTextInputProps> {
  /**
   * Any form with these five handlers will do, whatever its other members.
   */
  form: Pick<
    FormViewModel<object, FormErrors>,
    "handleValue" | "handleChangeText" | "handleVerification" | "handleShowError" | "handleMessageError"
  >;
  kind: ExtendedTextTypes;
}

/** The text field of this kind, bound to its form. */
export function FormField({ form, kind, ...own }: FormFieldProps) {
  // The key under which the form keeps this field; the handlers below must all get the same one.
  const name = ProfileHelper.getName(kind);
  // The owner's properties are spread last and replace those set here: a given onChangeText, for
  // instance, cuts the form's own off unless it calls it.
  return (
    <FormTextInput
      title={ProfileHelper.getTranslations(kind)}
      type={ProfileHelper.getType(kind)}
      keyboardType={ProfileHelper.inputType(kind)}
      rounded={RoundedConstants.ROUNDED_INPUT}
      value={form.handleValue(name)}
      onChangeText={(text) => form.handleChangeText(text, name)}
      onEndEditing={() => form.handleVerification(form.handleValue(name), name)}
      isError={form.handleShowError(name)}
      errorText={form.handleMessageError(name)}
      {...own}
    />
  );
}
