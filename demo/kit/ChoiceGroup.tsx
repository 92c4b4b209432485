/*
 * Draws one foldable card of choices, each with a bar of options. It keeps no state: the parent
 * says whether the card is open and is told of each toggle and choice, while the current options
 * are read from the shared object chosen. Closed, the card sums up the choices that were changed.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { SwitchBar } from "../../trevixkit-app/Common/Forms/SwitchBar";
import { chosen, defaultOf, type Options } from "./choices";

interface ChoiceGroupProps {
  /**
   * Names the group and forms the end of its translation key.
   */
  name: string;
  choices: Record<string, Options>;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * The name passed here is that of the choice, not of the group.
   */
  onChoose: (name: string, option: string) => void;
  translate: (key: string) => string;
}

/** Choices that belong together. Folded, it tells those that differ from the kit's defaults. */
export function ChoiceGroup({ name, choices, isOpen, onToggle, onChoose, translate }: ChoiceGroupProps) {
  const title = translate(`kit.group.${name}`);
  const all = Object.entries(choices);
  // Each changed choice becomes its translated name with the translated option in brackets, as in
  // "Name (Option)". With nothing changed the list is empty and the summary is left out.
  const changed = all
    .filter(([choice, options]) => chosen[choice] !== defaultOf(options))
    .map(([choice]) => `${translate(`kit.${choice}`)} (${translate(`kit.option.${chosen[choice]}`)})`);
  // Since chosen is not React state, a new option shows only after the parent has rendered the
  // card again.
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        style={styles.row}
        onPress={onToggle}
      >
        <View style={styles.label}>
          <Text style={styles.title}>{title}</Text>
          {!isOpen && changed.length > 0 && <Text style={styles.changed}>{changed.join(", ")}</Text>}
        </View>
        <Text style={styles.title}>{isOpen ? "−" : "+"}</Text>
      </Pressable>
      {isOpen &&
        all.map(([choice, options]) => (
          <View key={choice} role="group" aria-label={translate(`kit.${choice}`)} style={styles.choice}>
            <Text>{translate(`kit.${choice}`)}</Text>
            <SwitchBar
              allLabels={Object.keys(options).map((label) => ({
                label,
                title: translate(`kit.option.${label}`),
              }))}
              selectedLabel={chosen[choice]}
              changeLabel={(option) => onChoose(choice, option)}
            />
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: "white" },
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 6 },
  label: { flex: 1 },
  title: { fontSize: 16, fontWeight: "bold", color: "#2f6b3c" },
  changed: { fontSize: 12, color: "#555555" },
  choice: { gap: 6, paddingBottom: 12 },
});
