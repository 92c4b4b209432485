import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from "react";
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
} from "react-native";

export interface SnapRowHandle {
  goTo(place: number): void;
}

export interface SnapRowProps {
  ref?: Ref<SnapRowHandle>;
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
export function SnapRow({ ref, places, step, firstPlace, offset, onScroll, children }: SnapRowProps) {
  const row = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ goTo: (place) => row.current?.scrollTo({ x: place * step }) }));
  const [start] = useState({ x: firstPlace * step, y: 0 });
  // iOS stops at the very next place only with an interval. Android cuts that down to whole pixels, which adds up.
  const stops = useMemo(
    () =>
      Platform.OS === "ios"
        ? { snapToInterval: step }
        : { snapToOffsets: Array.from({ length: places }, (_, place) => place * step) },
    [places, step],
  );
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
      ref={row}
      horizontal
      contentOffset={start}
      {...stops}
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
