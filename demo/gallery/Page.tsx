/*
 * Gives the gallery's screens one common look: a scrolling frame with a translated title, a green
 * button, and a label with a value behind it. Titles and labels are passed as translation keys,
 * while a value is printed as it comes.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ButtonView, TranslationView } from "velmora-ui";

/** A page of the gallery: a title, then whatever it shows. */
export function Page({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <TranslationView style={styles.title}>{title}</TranslationView>
      {children}
    </ScrollView>
  );
}

export function Choice({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <ButtonView
      animation="Bounce"
      borders="Little"
      backgroundColor="#2f6b3c"
      isLoading={false}
      handleClick={onPress}
    >
      <TranslationView>{text}</TranslationView>
    </ButtonView>
  );
}

/** A text that continues with a value. */
export function Labelled({ text, value }: { text: string; value: ReactNode }) {
  // The value sits in a plain Text and is not looked up as a key. A count of 0 shows as "0"; an
  // empty string leaves the label alone.
  return (
    <View style={styles.labelled}>
      <TranslationView>{text}</TranslationView>
      <Text>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#f6f3ea" },
  content: { padding: 20, gap: 12 },
  title: { fontSize: 26, fontWeight: "bold", color: "#2f6b3c" },
  labelled: { flexDirection: "row" },
});
