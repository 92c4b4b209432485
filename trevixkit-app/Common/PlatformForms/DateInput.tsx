import { StyleSheet, View } from "react-native";
import MaskInput from "react-native-mask-input";
import { TranslationView } from "velmora-ui";
import { FormTextInputStyle } from "../Forms/FormTextInputStyle";
import { InputErrorLine } from "../Forms/InputErrorLine";

interface DateInputProps {
  /** The field's name for a screen reader. */
  label: string;
  value: string;
  /** Gets the text with its slashes. */
  onChange: (text: string) => void;
  /** Key of the text under the field. */
  hint: string;
  /** Already translated. */
  error?: string;
  isEditable?: boolean;
}

/** Reads on white and on sand. */
const GREY = "#5F5F5F";
const FORMAT = "DD/MM/YYYY";
const MASK = [...FORMAT].map((sign) => (sign === "/" ? sign : /\d/));

/** A date that is typed: its slashes come by themselves. */
export function DateInput({ label, value, onChange, hint, error, isEditable = true }: DateInputProps) {
  const style = new FormTextInputStyle(undefined);
  return (
    <View>
      <MaskInput
        aria-label={label}
        mask={MASK}
        placeholder={FORMAT}
        placeholderTextColor={GREY}
        keyboardType="number-pad"
        value={value}
        editable={isEditable}
        allowFontScaling={false}
        onChangeText={(masked) => masked !== value && onChange(masked)}
        style={[style.box, !isEditable && styles.locked]}
      />
      <TranslationView style={[style.helper, styles.hint]}>{hint}</TranslationView>
      {error ? <InputErrorLine isError errorText={error} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { color: GREY },
  locked: { opacity: 0.2, backgroundColor: "grey" },
});
