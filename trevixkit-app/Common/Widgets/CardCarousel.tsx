import { SnapRow, type SnapRowHandle } from "device/snapRow";
import { translate } from "framework";
import { type ReactElement, type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { Animated, Dimensions, Platform, Pressable, StyleSheet, View } from "react-native";
import { OUT_OF_REACH } from "./outOfReach";
import { restingPlace, STANDSTILL } from "./standstill";

interface CardCarouselProps {
  count: number;
  firstPlace: number;
  /** Of one card. The rest of the window shows the edges of its neighbours. */
  width: number;
  /** The size of a card beside the centre, against that of the card in it. */
  sideScale?: number;
  /** A swipe has come to rest on the card at this place. The same function at each drawing. */
  onRest: (place: number) => void;
  card: (place: number) => ReactElement;
}

const SIDE_OPACITY = Platform.OS === "ios" ? 0.7 : 1;

/** Cards side by side, one in the centre. Only that one and its neighbours are built, and only it can be used. */
export function CardCarousel({ count, firstPlace, width, sideScale = 1, onRest, card }: CardCarouselProps) {
  const row = useRef<SnapRowHandle>(null);
  const [offset] = useState(() => new Animated.Value(firstPlace * width));
  const [nearest, setNearest] = useState(firstPlace);
  const standstill = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(standstill.current), []);
  const follow = useCallback(
    (x: number) => {
      setNearest(Math.round(x / width));
      clearTimeout(standstill.current);
      const place = restingPlace(x, width);
      if (place !== undefined) standstill.current = setTimeout(() => onRest(place), STANDSTILL);
    },
    [onRest, width],
  );

  const margin = (Dimensions.get("window").width - width) / 2;
  const slot = { offset, width, margin, sideScale };
  const exists = (place: number) => place >= 0 && place < count;
  /** Over the edge of a neighbour: the way there for a key or a screen reader, which cannot swipe. */
  const edge = (place: number, name: string, left: number) =>
    exists(place) && (
      <Pressable
        role="button"
        aria-label={translate(name)}
        onPress={() => row.current?.goTo(place)}
        style={[styles.slot, { left, width: margin }]}
      />
    );
  return (
    <SnapRow ref={row} places={count} step={width} firstPlace={firstPlace} offset={offset} onScroll={follow}>
      <View style={{ width: count * width + 2 * margin }}>
        {edge(nearest - 1, "spoken.card.previous", nearest * width)}
        {[nearest - 1, nearest, nearest + 1].filter(exists).map((place) => (
          <Slot key={place} place={place} isAside={place !== nearest} {...slot}>
            {card(place)}
          </Slot>
        ))}
        {edge(nearest + 1, "spoken.card.next", margin + (nearest + 1) * width)}
      </View>
    </SnapRow>
  );
}

interface SlotProps {
  place: number;
  isAside: boolean;
  offset: Animated.Value;
  width: number;
  margin: number;
  sideScale: number;
  children: ReactNode;
}

function Slot({ place, isAside, offset, width, margin, sideScale, children }: SlotProps) {
  const look = useMemo(() => {
    const inputRange = [place - 1, place, place + 1].map((each) => each * width);
    const aside = (value: number) =>
      offset.interpolate({ inputRange, outputRange: [value, 1, value], extrapolate: "clamp" });
    return { opacity: aside(SIDE_OPACITY), transform: [{ scale: aside(sideScale) }] };
  }, [offset, place, sideScale, width]);
  return (
    <Animated.View
      {...(isAside && OUT_OF_REACH)}
      style={[styles.slot, { left: margin + place * width, width }, look]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ slot: { position: "absolute", top: 0, bottom: 0 } });
