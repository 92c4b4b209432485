/*
 * Shows the number of articles and the total in a bar that slides up from below the screen. The
 * parent passes both in; the component keeps nothing but the animated offset. Whenever either
 * value changes, the effect puts the bar back below and starts the slide again. With an empty
 * basket nothing is drawn, though the hooks still run.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, Pressable, StyleSheet, Text, View } from "react-native";
import { onNativeDriver, TranslationView } from "velmora-ui";
import { ShopDrawing } from "../../assets/drawings";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { ParkGradient } from "../../Common/Components/ParkGradient";
import { plainText, titleText } from "../../Common/parkText";
import { screenEdges } from "../../Common/systemBars";

interface BasketBarProps {
  /**
   * Already written out as text. It is compared as text too, so a mere change of its format also
   * restarts the slide.
   */
  total: string;
  numberOfArticlesInBasket: number;
  onPress: () => void;
}

/**
 * Far enough to hide the bar: its top edge rests 30 + 52 = 82 above the lower inset, so a shift of
 * 100 plus that inset leaves it 18 below the edge.
 */
const BELOW = 100 + screenEdges.bottom;

/** The way to the basket, afloat over the foot of the products. It jumps up anew when what it tells has changed. */
export function BasketBar({ total, numberOfArticlesInBasket: count, onPress }: BasketBarProps) {
  // Made by a function, so that one value is created and then kept through all renders.
  const [translateY] = useState(() => new Animated.Value(BELOW));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new total starts the slide too
  useEffect(() => {
    translateY.setValue(BELOW);
    // The offset has been reset by now, so the first article finds the bar below and lets it rise.
    if (count === 0) return;
    const easing = Easing.elastic(1);
    const slide = Animated.timing(translateY, { toValue: 0, easing, useNativeDriver: onNativeDriver });
    slide.start();
    // Ends a slide that is still running before the next one starts, or when the bar is unmounted.
    return () => slide.stop();
  }, [count, total, translateY]);

  // This must stay below the hooks, which React needs in the same order at each render.
  if (count === 0) return null;
  const { GRADIANT_START_COLOR } = AppStyleManager.current;
  return (
    <Animated.View
      style={[styles.place, { backgroundColor: GRADIANT_START_COLOR, transform: [{ translateY }] }]}
    >
      <Pressable role="button" onPress={() => onPress()}>
        <ParkGradient style={styles.bar}>
          <ShopDrawing width={22} height={22} fill="white" />
          <TranslationView style={titleText(15, { flexShrink: 1, color: "white" })}>MyBasket</TranslationView>
          <View style={styles.badge}>
            <Text
              style={plainText(13, { color: GRADIANT_START_COLOR, fontWeight: "700" })}
              allowFontScaling={false}
            >
              {count}
            </Text>
          </View>
          <Text style={[plainText(16), styles.total]} allowFontScaling={false}>
            {total}
          </Text>
        </ParkGradient>
      </Pressable>
    </Animated.View>
  );
}

/**
 * Half of it rounds both the outer place and the gradient inside. The two must agree, or the
 * place's own background would show at the corners.
 */
const HEIGHT = 52;

const styles = StyleSheet.create({
  place: {
    position: "absolute",
    left: 20,
    right: 20,
    bottom: 30 + screenEdges.bottom,
    borderRadius: HEIGHT / 2,
    elevation: 5,
  },
  bar: {
    height: HEIGHT,
    paddingHorizontal: 16,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: HEIGHT / 2,
  },
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 5,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "white",
  },
  total: { flexGrow: 1, flexShrink: 0, color: "white", fontWeight: "700", textAlign: "right" },
});
