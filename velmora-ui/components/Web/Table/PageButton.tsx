import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { INK } from "./TableViewStyle";

/** What both page selectors are given. */
export interface PagerProps {
  /** The number of pages. */
  numberDisplays: number;
  currentPage: number;
  handleChangingPage: (page: number) => void;
  styleOfChoosenButton?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

interface PageButtonProps {
  title: string;
  /** For a screen reader, where the title is no number. */
  name?: string;
  isChosen?: boolean;
  chosenStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function PageButton({ title, name, isChosen, chosenStyle, onPress }: PageButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-current={isChosen && "page"}
      onPress={onPress}
      style={[styles.page, isChosen && [styles.chosen, chosenStyle]]}
    >
      <Text style={[styles.title, { color: isChosen ? "white" : INK }]}>{title}</Text>
    </Pressable>
  );
}

const ACCENT = "#508ff4";

const styles = StyleSheet.create({
  page: {
    width: 27,
    height: 27,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 13.5,
    borderColor: ACCENT,
  },
  chosen: { borderWidth: 0, backgroundColor: ACCENT },
  // A number of three digits would else leave the blank before it on a line of its own.
  title: { fontSize: 12, whiteSpace: "nowrap" } as TextStyle,
});
