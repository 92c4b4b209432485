import {
  type CSSProperties,
  type PointerEvent,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
} from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import type * as phone from "./snapRow";

/** From so many points sideways on, a touch moves the row and is no press. */
const SLACK = 10;
/** A shorter drag springs back. */
const SWIPE = 30;
const SLOWING = { duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver: false };

interface Press {
  x: number;
  y: number;
  /** Where the row would stand with the finger back at `x`. Absent until the finger has moved it. */
  from?: number;
}

/**
 * Moved by hand: a browser's own scrolling follows no mouse, and flies over a stop after a long swipe. By pointer
 * events, since those of a touch end unheard when what lay under the finger is taken away.
 */
export const SnapRow: typeof phone.SnapRow = ({
  ref,
  places,
  step,
  firstPlace,
  offset,
  onScroll,
  children,
}) => {
  const frame = useRef<HTMLDivElement>(null);
  const at = useRef(firstPlace * step);
  const press = useRef<Press>(undefined);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      at.current = value;
      onScroll(value);
    });
    return () => offset.removeListener(listener);
  }, [offset, onScroll]);
  useEffect(() => {
    // Unless told so, a browser lets a swipe run on unseen for a second, and takes the next tap for its end.
    const claim = (touch: TouchEvent) =>
      press.current?.from !== undefined && touch.cancelable && touch.preventDefault();
    frame.current?.addEventListener("touchmove", claim, { passive: false });
  }, []);

  const withinRow = (x: number) => Math.max(0, Math.min((places - 1) * step, x));
  const goTo = (place: number) =>
    Animated.timing(offset, { toValue: withinRow(place * step), ...SLOWING }).start();
  useImperativeHandle(ref, () => ({ goTo }));

  const drag = ({ buttons, clientX, clientY, currentTarget, pointerId }: PointerEvent) => {
    if (!buttons || !press.current) return;
    const way = press.current.x - clientX;
    if (press.current.from === undefined) {
      if (Math.abs(way) <= Math.max(SLACK, Math.abs(press.current.y - clientY))) return;
      press.current.from = at.current;
      currentTarget.setPointerCapture(pointerId);
    }
    offset.setValue(withinRow(press.current.from + way));
  };
  const glideOn = () => {
    const from = press.current?.from;
    press.current = undefined;
    if (from === undefined) return;
    const way = at.current - from;
    const passed = Math.abs(way) < SWIPE ? 0 : Math.max(1, Math.round(Math.abs(way) / step));
    goTo(Math.round(from / step) + Math.sign(way) * passed);
  };

  const moved = useMemo(() => ({ transform: [{ translateX: Animated.multiply(offset, -1) }] }), [offset]);
  return (
    <div
      ref={frame}
      data-snap-row
      style={FRAME}
      onPointerDownCapture={({ clientX, clientY }) => {
        press.current = { x: clientX, y: clientY };
      }}
      onPointerMove={drag}
      onPointerUp={glideOn}
      onPointerCancel={glideOn}
    >
      <style href="snap-row" precedence="default">
        {ONLY_UP_AND_DOWN}
      </style>
      <Animated.View style={[styles.row, moved]}>{children}</Animated.View>
    </div>
  );
};

/** For all inside too: each scroll view would give sideways touches back to the browser. */
const ONLY_UP_AND_DOWN = "[data-snap-row], [data-snap-row] * { touch-action: pan-y }";

const FRAME: CSSProperties = { position: "relative", flex: 1, overflow: "clip", userSelect: "none" };

const styles = StyleSheet.create({ row: { ...StyleSheet.absoluteFill, flexDirection: "row" } });
