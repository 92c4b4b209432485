import { Animated, Dimensions, StyleSheet, View } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { activeDot, DOT, getNumberPage, MARGIN, STEP } from "./steps";

interface StepDotsProps {
  pages: number;
  /** The pager's. */
  offset: Animated.Value;
  isHollow?: boolean;
}

/** A dot for each page, and one that follows the swipe. */
export function StepDots({ pages, offset, isHollow }: StepDotsProps) {
  const { COLOR_STEPS_ACTIVATED: active, COLOR_STEPS_NOTACTIVATED: resting } = ColorConstants;
  const look = isHollow ? { borderWidth: 1, borderColor: resting } : { backgroundColor: resting };
  const moving = activeDot(offset, pages, Dimensions.get("window").width);
  return (
    <View aria-hidden style={{ width: STEP * pages, height: DOT }}>
      {getNumberPage(pages, STEP, true).map((left) => (
        <View key={left} style={[styles.dot, look, { left: MARGIN + left }]} />
      ))}
      <Animated.View style={[styles.dot, moving, { backgroundColor: active }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { position: "absolute", width: DOT, height: DOT, borderRadius: DOT / 2 },
});
