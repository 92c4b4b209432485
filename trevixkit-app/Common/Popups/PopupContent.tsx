import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { POPUP_TITLE } from "./PopupContext";

/** Spreads its children over a popup's sheet. They scroll where a long text or the keyboard leaves no room. */
export function PopupContent({ children }: { children: ReactNode }) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

/** Names the popup. The text is a key. */
export function PopupTitle({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const look = { color: ColorConstants.COLOR_TEXT, fontFamily: FontConstants.FONT_BOLD };
  return (
    <View id={POPUP_TITLE} role="heading">
      <TranslationView style={[styles.title, look, style]}>{text}</TranslationView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 14,
    paddingHorizontal: 28,
    paddingVertical: 20,
  },
  title: { fontSize: 20, textAlign: "center" },
});
