/*
 * A postcode input whose text the parent holds.
 */
import { translate } from "framework";
import { Keyboard } from "react-native";
import { FloatingLabelInput } from "../Components/FloatingLabelInput";

/**
 * The value stays text, so a leading zero as in "01190" is kept while typing. The numeric keyboard
 * is no check: pasted text can still hold letters.
 */
export function PostalCodeField({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const title = translate("passPage.linkPass.form.postalCode");
  return (
    <FloatingLabelInput
      title={title}
      placeholder={title}
      value={value}
      width="100%"
      keyboardType="numeric"
      autoComplete="postal-code"
      handleTextChanged={onChange}
      handleOnSubmit={Keyboard.dismiss}
    />
  );
}
