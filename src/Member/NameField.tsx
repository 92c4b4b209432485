import { translate } from "framework";
import { Keyboard } from "react-native";
import { FloatingLabelInput } from "../Common/Components/FloatingLabelInput";

interface NameFieldProps {
  /** Key of its title. */
  title: string;
  value: string;
  returnKeyType: "next" | "done";
  onChange: (text: string) => void;
}

/** A name as it stands on a card: the phone corrects nothing in it. */
export const NameField = ({ title, value, returnKeyType, onChange }: NameFieldProps) => (
  <FloatingLabelInput
    title={translate(title)}
    placeholder={translate(title)}
    value={value}
    width="100%"
    autoCapitalize="words"
    autoCorrect={false}
    returnKeyType={returnKeyType}
    handleTextChanged={onChange}
    handleOnSubmit={Keyboard.dismiss}
  />
);
