import type { ReactNode } from "react";
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { screenEdges } from "../systemBars";
import { CloseButton } from "./RoundButton";
import { Veil } from "./Veil";

interface DimmedCardProps {
  name?: string;
  /** The cross and the phone's back button. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card in the middle of a dimmed screen. It scrolls where the screen is low or the keyboard is up. */
export function DimmedCard({ name, onClose, style, children }: DimmedCardProps) {
  return (
    <Veil name={name} onClose={onClose}>
      <KeyboardAvoidingView behavior={Platform.OS === "ios" ? "padding" : "height"} style={styles.full}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.middle}>
          {/* The cross reaches over the card's corner, and Android takes no press outside a parent. */}
          <View style={styles.frame}>
            <View style={[styles.card, style]}>{children}</View>
            <View style={styles.close}>
              <CloseButton onPress={onClose} />
            </View>
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </Veil>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  middle: {
    flexGrow: 1,
    justifyContent: "center",
    paddingTop: screenEdges.top + 6,
    paddingBottom: screenEdges.bottom + 20,
    paddingHorizontal: 10,
  },
  frame: { paddingTop: 15, paddingHorizontal: 10 },
  card: {
    padding: 20,
    paddingTop: 32,
    gap: 16,
    borderRadius: 25,
    overflow: "hidden",
    backgroundColor: "white",
  },
  close: { position: "absolute", top: 0, right: 0 },
});
