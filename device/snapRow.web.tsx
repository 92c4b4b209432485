import { type CSSProperties, useEffect, useMemo, useRef } from "react";
import {
  Animated,
  Easing,
  PanResponder,
  type PanResponderGestureState,
  StyleSheet,
  View,
} from "react-native";
import type * as phone from "./snapRow";

/** From so many points sideways on, a touch moves the row and is no press. */
const SLACK = 10;
/** A shorter drag springs back. */
const SWIPE = 30;
const SLOWING = { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver: false };

/** Moved by hand: a browser's own scrolling follows no mouse, and flies over a stop after a long swipe. */
export const SnapRow: typeof phone.SnapRow = ({ places, step, firstPlace, offset, onScroll, children }) => {
  const at = useRef(firstPlace * step);
  const wasDragged = useRef(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      at.current = value;
      onScroll(value);
    });
    return () => offset.removeListener(listener);
  }, [offset, onScroll]);

  const { panHandlers } = useMemo(() => {
    let from = 0;
    const withinRow = (x: number) => Math.max(0, Math.min((places - 1) * step, x));
    const glideOn = (_: unknown, { dx }: PanResponderGestureState) => {
      const place = Math.round(from / step) - (Math.abs(dx) < SWIPE ? 0 : Math.sign(dx));
      Animated.timing(offset, { toValue: withinRow(place * step), ...SLOWING }).start();
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(SLACK, Math.abs(dy)),
      onPanResponderGrant: () => {
        wasDragged.current = true;
        from = at.current;
      },
      onPanResponderMove: (_, { dx }) => offset.setValue(withinRow(from - dx)),
      onPanResponderRelease: glideOn,
      onPanResponderTerminate: glideOn,
    });
  }, [offset, places, step]);
  const moved = useMemo(() => ({ transform: [{ translateX: Animated.multiply(offset, -1) }] }), [offset]);

  return (
    <div
      style={FRAME}
      onPointerDownCapture={() => {
        wasDragged.current = false;
      }}
      // A mouse ends its drag with a click. A press by key has no detail.
      onClickCapture={(click) => click.detail && wasDragged.current && click.stopPropagation()}
    >
      <View style={StyleSheet.absoluteFill} {...panHandlers}>
        <Animated.View style={[styles.row, moved]}>{children}</Animated.View>
      </View>
    </div>
  );
};

const FRAME: CSSProperties = {
  position: "relative",
  flex: 1,
  overflow: "clip",
  touchAction: "pan-y",
  userSelect: "none",
};

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: "row" } });
