import { translate } from "framework";
import { StyleSheet, View } from "react-native";
import { FormTextInput } from "../Forms/FormTextInput";
import { SwitchBar } from "../Forms/SwitchBar";
import { DateInput } from "./DateInput";
import { holds, type PlatformField, partsOf, textOf } from "./formRules";
import { UnitCardView } from "./UnitCardView";

/** Gets the typed text, or the label of the choice that was pressed. */
export type OnChange = (text: string) => void;

/** The field's name is the key of its floating label. */
export const textInput = (field: PlatformField, onChange: OnChange, hasLabel = true) => (
  <FormTextInput
    type="text"
    title={hasLabel ? field.name : undefined}
    aria-label={field.title ?? field.name}
    keyboardType={partsOf(field).type === "int" ? "numeric" : "default"}
    value={textOf(field)}
    onChangeText={onChange}
  />
);

/** The hint and the error are keys. */
export function dateInput(
  field: PlatformField,
  onChange: OnChange,
  { hint, error, isEditable }: { hint: string; error?: string; isEditable?: boolean },
) {
  return (
    <DateInput
      label={field.title ?? field.name}
      value={textOf(field)}
      onChange={onChange}
      hint={hint}
      error={error && translate(error)}
      isEditable={isEditable}
    />
  );
}

/** A bar for one choice, cards for several. */
export function choiceInput(field: PlatformField, onChange: OnChange) {
  const { type, choices } = partsOf(field);
  if (type === "string")
    return <SwitchBar allLabels={choices} selectedLabel={textOf(field)} changeLabel={onChange} />;
  if (type !== "listofstring") return null;
  return (
    <View style={styles.cards}>
      {choices.map((choice) => (
        <UnitCardView
          key={choice.id}
          usermetadataunit={choice}
          isSelected={holds(field, choice.label)}
          onPress={() => onChange(choice.label)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-evenly", rowGap: 16 },
});
