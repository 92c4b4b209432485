/*
 * Draws the button for a kind of places, as a checkbox among the map's filters and as a tab below
 * the lists. It holds no state: a press only calls onPress, and the look changes when the parent
 * passes another isOn.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import type { PlaceKind } from "./placeKinds";

interface KindButtonProps {
  kind: PlaceKind;
  role: "checkbox" | "tab";
  isOn: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/** Switches a kind of places: its drawing on a disc of its own colour, and its name below. */
export function KindButton({ kind, role, isOn, style, titleStyle, onPress }: KindButtonProps) {
  const { title, colour, Icon } = kind;
  // A tab is announced as selected and a checkbox as checked, so the role decides which of the two
  // attributes is set.
  return (
    <Pressable
      role={role}
      {...(role === "tab" ? { "aria-selected": isOn } : { "aria-checked": isOn })}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <View style={styles.rim}>
        <View style={[styles.disc, { backgroundColor: colour }, !isOn && styles.off]}>
          <Icon width={24} height={24} fill="white" />
        </View>
      </View>
      <TranslationView style={titleStyle}>{title}</TranslationView>
    </Pressable>
  );
}

/**
 * Half the size as radius makes a circle. The disc of 40 centred in the rim of 45 leaves a white
 * ring of 2.5.
 */
const round = (size: number): ViewStyle => ({
  width: size,
  height: size,
  alignItems: "center",
  justifyContent: "center",
  borderRadius: size / 2,
});

const styles = StyleSheet.create({
  button: { alignItems: "center" },
  off: { opacity: 0.6 },
  rim: { ...round(45), backgroundColor: "white", boxShadow: "0 2px 6px rgba(0, 0, 0, 0.2)" },
  disc: round(40),
});
