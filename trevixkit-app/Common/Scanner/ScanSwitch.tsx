/*
 * Draws a full-width button row with a picture, a translated text and an arrow, in the colours its
 * caller gives. It keeps no state: the caller decides what a press switches to.
 */
import { Pressable, StyleSheet } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../Pictures/Icon";
import type { ImageValue } from "../Pictures/ImageHelper";
import { FontConstants } from "../Registries/FontConstants";
import { ImageConstants } from "../Registries/ImageConstants";

interface ScanSwitchProps {
  /** Key of its text. */
  label: string;
  image: ImageValue;
  color: string;
  backgroundColor: string;
  onPress: () => void;
}

/** The way from the camera to the field, and back. */
export function ScanSwitch({ label, image, color, backgroundColor, onPress }: ScanSwitchProps) {
  // The press event is dropped, so the caller's function runs without arguments.
  return (
    <Pressable role="button" style={[styles.row, { backgroundColor }]} onPress={() => onPress()}>
      <Icon of={image} size={24} />
      <TranslationView style={[styles.label, { color, fontFamily: FontConstants.FONT_BOLD }]}>
        {label}
      </TranslationView>
      <Icon of={ImageConstants.ARROW_NEXT_FLOW} size={12} />
    </Pressable>
  );
}

/**
 * The label takes the width that is left, which pushes the arrow to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: 11,
    padding: 11,
    borderRadius: 11,
  },
  label: { flex: 1, fontSize: 14 },
});
