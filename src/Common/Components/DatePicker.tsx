/*
 * Runs the library's picker without its header and sets a header of its own above it, with
 * translated arrow names. The state it steers is read from the element the picker returns, so
 * header and grid share one source. Arrows leaf through what is in sight, while the month and year
 * buttons switch the view.
 */
import { translate } from "framework";
import { Pressable, StyleSheet, Text, View } from "react-native";
import usePicker from "react-native-ui-datepicker";

type Props = Extract<Parameters<typeof usePicker>[0], { mode: "single" }>;
type Leaf = "day" | "month" | "year";

/** What the picker hands to its own parts. */
interface PickerState {
  calendarView: Leaf;
  setCalendarView: (leaf: Leaf) => void;
  /** Its month is in sight. */
  currentDate: { year(): number; format(pattern: string): string };
  onChangeMonth: (step: number) => void;
  /** Of the list of years: one of those in sight. */
  currentYear: number;
  onChangeYear: (year: number) => void;
}

const YEARS_IN_SIGHT = 12;

/** Under a header of our own: the picker's calls its arrows "Prev" and "Next" in every language. */
export function DatePicker(props: Props) {
  const { styles: look, components } = props;
  // Called as a function, not drawn as an element: its hooks count as this component's own, so the
  // call must stay unconditional, and the element it returns must carry the state in its value
  // prop.
  const calendar = usePicker({ ...props, hideHeader: true });
  const state: PickerState = calendar.props.value;
  const { calendarView, currentDate, currentYear, onChangeYear } = state;
  const isYears = calendarView === "year";
  // Years stand in blocks that start at a multiple of 12: for 2025 the remainder is 9, so the list
  // reads 2016 - 2027, and a step forward to 2037 gives 2028 - 2039.
  const firstYear = currentYear - (currentYear % YEARS_IN_SIGHT);

  // In the list of months a step is a whole year, hence 12 months.
  const turn = (step: number) => {
    if (isYears) onChangeYear(currentYear + step * YEARS_IN_SIGHT);
    else state.onChangeMonth(calendarView === "month" ? 12 * step : step);
  };
  const arrow = (name: string, step: number) => (
    <Pressable role="button" aria-label={translate(name)} onPress={() => turn(step)}>
      <View style={step < 0 ? look?.button_prev : look?.button_next}>
        {step < 0 ? components?.IconPrev : components?.IconNext}
      </View>
    </Pressable>
  );
  const choice = (leaf: "month" | "year", text: string) => (
    <Pressable
      role="button"
      onPress={() => {
        state.setCalendarView(calendarView === leaf ? "day" : leaf);
        // Puts the list of years back to the block of the month in sight, wherever the arrows had
        // left it.
        onChangeYear(currentDate.year());
      }}
      style={look?.[`${leaf}_selector`]}
    >
      <Text style={look?.[`${leaf}_selector_label`]}>{text}</Text>
    </Pressable>
  );

  return (
    <>
      <View style={[styles.header, look?.header]}>
        {arrow("spoken.dates.earlier", -1)}
        <View style={styles.choices}>
          {!isYears && choice("month", currentDate.format("MMMM"))}
          {choice(
            "year",
            isYears ? `${firstYear} - ${firstYear + YEARS_IN_SIGHT - 1}` : String(currentDate.year()),
          )}
        </View>
        {arrow("spoken.dates.later", 1)}
      </View>
      {calendar}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", padding: 5 },
  choices: { flexDirection: "row", gap: 5 },
});
