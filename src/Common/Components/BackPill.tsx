/*
 * Draws a white pill with an arrow and the translated word "back", fixed over the upper left
 * corner of whatever contains it. It lies outside the layout flow, so a page that uses it must
 * keep its own top free, by BACK_PILL_ROOM.
 */
import { Pressable, StyleSheet } from "react-native";
import { TranslationView } from "velmora-ui";
import { BackArrowDrawing } from "../../assets/drawings";
import { AppStyleManager } from "../AppStyleManager";
import { titleText } from "../parkText";
import { screenEdges } from "../systemBars";

/**
 * Read once when the module loads: with a top edge of 24 the pill starts at 36 and ends at 72.
 */
const ABOVE = screenEdges.top + 12;
const HEIGHT = 36;

/** From the top of the screen to the pill's lower edge. */
export const BACK_PILL_ROOM = ABOVE + HEIGHT;

/** The way back, over the upper left corner of a page. */
export function BackPill({ onPress }: { onPress: () => void }) {
  const { PRIMARY_COLOR } = AppStyleManager.current;
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <BackArrowDrawing width={18} height={18} fill={PRIMARY_COLOR} />
      <TranslationView style={titleText(15, { color: PRIMARY_COLOR })}>back</TranslationView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    top: ABOVE,
    left: 16,
    height: HEIGHT,
    paddingLeft: 10,
    paddingRight: 16,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: HEIGHT / 2,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.18)",
  },
  pressed: { backgroundColor: "#F1ECDF" },
});
