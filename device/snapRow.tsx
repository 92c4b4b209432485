import { type ReactNode, useMemo, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";

export interface SnapRowProps {
  /** The row comes to rest at so many places, `step` apart. */
  places: number;
  step: number;
  /** Read once. */
  firstPlace: number;
  /** Follows the row's position in points. */
  offset: Animated.Value;
  /** The same function at each drawing. */
  onScroll: (offset: number) => void;
  /** As wide as all the places need. */
  children: ReactNode;
}

/** Scrolls sideways, and comes to rest on one of its places. */
export function SnapRow({ places, step, firstPlace, offset, onScroll, children }: SnapRowProps) {
  const [start] = useState({ x: firstPlace * step, y: 0 });
  // Android cuts an interval down to whole pixels, which adds up along the row.
  const stops = useMemo(() => Array.from({ length: places }, (_, place) => place * step), [places, step]);
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: true,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          onScroll(nativeEvent.contentOffset.x),
      }),
    [offset, onScroll],
  );
  return (
    <Animated.ScrollView
      horizontal
      contentOffset={start}
      snapToOffsets={stops}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
    >
      {children}
    </Animated.ScrollView>
  );
}
