/*
 * Draws a coloured block and runs a sheen across it from left to right, over and over. The block's
 * measured width sets how far the sheen travels, and one animated value drives it until the
 * component is unmounted or the cycle changes.
 */
import { Gradient } from "device/gradient";
import { useEffect, useRef, useState } from "react";
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { onNativeDriver } from "velmora-ui";

/** Holds the place of what is still loading, with a sheen that runs over it. */
export function Shimmer({ style, cycle = 1600 }: { style?: StyleProp<ViewStyle>; cycle?: number }) {
  const [width, setWidth] = useState(0);
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: cycle,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: onNativeDriver,
    });
    const endless = Animated.loop(run);
    endless.start();
    return () => endless.stop();
  }, [progress, cycle]);
  // Both ends lie outside the block, where the hidden overflow cuts the sheen off: a block 200
  // wide moves it from -200 to 200, so the jump back is not seen. Until the first layout the width
  // is 0 and nothing moves.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View
      aria-hidden
      style={[styles.place, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <Gradient colors={SHEEN} to="right" style={styles.sheen} />
      </Animated.View>
    </View>
  );
}

const SHEEN = ["#F4F0E600", "#F4F0E6CC", "#F4F0E600"] as const;

const styles = StyleSheet.create({
  place: { overflow: "hidden", borderRadius: 10, backgroundColor: "#D9D3C4" },
  sheen: { flex: 1 },
});
