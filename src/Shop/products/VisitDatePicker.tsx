/*
 * Lets the visitor try days on a calendar in a card and reports one only on confirmation. The
 * draft lives in local state: a change in the calendar replaces it, the confirm button hands it to
 * `onConfirm`, and both the cancel button and closing the card call `onCancel` without it.
 */
import { translate } from "framework";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { Calendar } from "../../Common/Components/Calendar";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { TextButton } from "../../Common/Components/TextButton";

interface VisitDatePickerProps {
  date: Date;
  minimumDate: Date;
  locale: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** The calendar over the products. A day counts once it is confirmed. */
export function VisitDatePicker({ date, minimumDate, locale, onConfirm, onCancel }: VisitDatePickerProps) {
  // `date` only seeds the draft. A later value of the prop does not move the choice while this
  // stays mounted.
  const [picked, pick] = useState(date);
  // The calendar would leaf back under the visitor's finger when another day begins.
  const [earliest] = useState(minimumDate);
  const title = translate("datePicker.Title");
  return (
    <DimmedCard name={title} onClose={onCancel} style={styles.card}>
      <BarredTitle>{title}</BarredTitle>
      <Calendar date={picked} minimumDate={earliest} locale={locale} onChange={pick} />
      <View style={styles.buttons}>
        <TextButton text="cancel" isOutlined onPress={onCancel} style={styles.button} />
        <TextButton text="generic.confirm" onPress={() => onConfirm(picked)} style={styles.button} />
      </View>
    </DimmedCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12 },
  buttons: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 8 },
  button: { flex: 1 },
});
