/*
 * Shows a month grid in which one day can be picked, and a spinner in the same room until the
 * picker's code has arrived. A chosen date goes in at noon and comes back out as local midnight
 * through one unchanging callback. The look is put together at render from the current park style.
 */
import { useLaterCode } from "device/laterCode";
import { useCallback, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { DatePickerBaseProps, DateType } from "react-native-ui-datepicker";
import { ChevronIcon } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";
import { startOfDay } from "../calendarDay";
import { plainText } from "../parkText";
import { pickerCode } from "./pickerCode";
import { Spinner } from "./Spinner";

interface CalendarProps {
  date: Date;
  minimumDate?: Date;
  /** A language code, such as "fr-BE". */
  locale: string;
  /** Gets the day's local midnight. */
  onChange: (day: Date) => void;
}

const MONDAY = 1;
/**
 * Together with HEADER it gives the room's least height, 44 + 252 = 296, so the room follows when
 * either of them changes.
 */
const GRID = 252;
const HEADER = 44;

/** Picks a day. Its room stands while its code is on the way. */
export function Calendar({ date, minimumDate, locale, onChange }: CalendarProps) {
  // Undefined until the code is loaded, which is what brings up the spinner.
  const Picker = useLaterCode(pickerCode)?.DatePicker;
  // The picker leafs back to the chosen month whenever a date or this function is another object.
  const latest = useRef(onChange);
  latest.current = onChange;
  // The empty dependency list keeps this function the same object; it reads the ref when called,
  // so it still reaches the newest onChange.
  const pick = useCallback(
    ({ date: day }: { date: DateType }) => latest.current(startOfDay(day as Date)),
    [],
  );
  const arrow = <ChevronIcon width={9} height={16} fill={AppStyleManager.current.PRIMARY_COLOR} />;

  // Dates are handed over as numbers, which stay equal from render to render where new Date
  // objects would not. Of the locale the first two letters go on, so "fr-BE" becomes "fr".
  return (
    <View style={styles.room}>
      {Picker ? (
        <Picker
          mode="single"
          // Noon: some engines tell the picker that midnight is 24:00, which it takes for the next day.
          date={startOfDay(date).setHours(12)}
          minDate={minimumDate && startOfDay(minimumDate).getTime()}
          onChange={pick}
          locale={locale.slice(0, 2)}
          firstDayOfWeek={MONDAY}
          containerHeight={GRID}
          components={{ IconPrev: <View style={styles.mirrored}>{arrow}</View>, IconNext: arrow }}
          styles={parkLook()}
        />
      ) : (
        <Spinner />
      )}
    </View>
  );
}

function parkLook(): DatePickerBaseProps["styles"] {
  const { PRIMARY_COLOR } = AppStyleManager.current;
  const cell = { borderRadius: 12 };
  const chosen = { backgroundColor: PRIMARY_COLOR };
  const onChosen = { color: "white" };
  const selector = {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: "#F1ECDF",
  };
  return {
    header: { height: HEADER },
    month_selector: selector,
    year_selector: selector,
    month_selector_label: plainText(15),
    year_selector_label: plainText(15),
    button_prev: { padding: 12 },
    button_next: { padding: 12 },
    weekday_label: plainText(12, { color: "#6B6558" }),
    day: cell,
    month: cell,
    year: cell,
    day_label: plainText(15),
    month_label: plainText(14),
    year_label: plainText(15),
    today: { borderWidth: 1, borderColor: PRIMARY_COLOR },
    disabled_label: { opacity: 0.25 },
    selected: chosen,
    selected_month: chosen,
    selected_year: chosen,
    selected_label: onChosen,
    selected_month_label: onChosen,
    selected_year_label: onChosen,
  };
}

const styles = StyleSheet.create({
  room: { minHeight: HEADER + GRID },
  mirrored: { transform: [{ scaleX: -1 }] },
});
