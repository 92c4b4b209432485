import { ResponsiveHelper } from "platform-client";
import { type ReactNode, useDeferredValue, useLayoutEffect, useRef, useState } from "react";
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface SlidingLayerProps {
  /** From 0, one window height below its place, to 1, in its place. */
  position: Animated.Value;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Slides over a page from below. While it waits there, no finger, key or screen reader finds it; it is built
 * right after its page, which does not wait for it, and is not drawn anew with it.
 */
export function SlidingLayer({ position, style, children }: SlidingLayerProps) {
  const [isAway, setAway] = useState(true);
  const isBuilt = useDeferredValue(true, false) || !isAway;
  const drawn = useRef(children);
  if (!isAway) drawn.current = children;
  useLayoutEffect(() => {
    const listener = position.addListener(({ value }) => setAway(value === 0));
    return () => position.removeListener(listener);
  }, [position]);
  const translateY = position.interpolate({
    inputRange: [0, 1],
    outputRange: [ResponsiveHelper.getHeight("100%"), 0],
  });
  return (
    <Animated.View style={[styles.layer, style, { transform: [{ translateY }] }, isAway && styles.away]}>
      {isBuilt && drawn.current}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  away: { display: "none" },
});
