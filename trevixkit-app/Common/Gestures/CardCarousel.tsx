import { type ReactElement, useCallback } from "react";
import { Dimensions, Platform, StyleSheet } from "react-native";
import { Easing, useSharedValue, withTiming } from "react-native-reanimated";
import { Carousel, type CarouselPanGesture } from "react-native-reanimated-carousel";
import { scheduleOnRN } from "react-native-worklets";

interface CardCarouselProps<Item> {
  data: Item[];
  firstPlace: number;
  /** Of one card. The rest of the window shows the edges of its neighbours. */
  width: number;
  /** The size of a card beside the centre, against that of the card in it. */
  sideScale?: number;
  /** A swipe has come to rest on the card at this place. The same function at each drawing. */
  onRest: (place: number) => void;
  card: (item: Item, place: number) => ReactElement;
}

const DIMMED = Platform.OS === "ios" ? 0.3 : 0;
/** For so many seconds a card would glide on at the finger's speed. */
const GLIDE = 0.4;
const SLOWING = { duration: 300, easing: Easing.out(Easing.cubic) };

/** Cards side by side, one in the centre. Only those near it are built. */
export function CardCarousel<Item>({
  data,
  firstPlace,
  width,
  sideScale = 1,
  onRest,
  card,
}: CardCarouselProps<Item>) {
  const offset = useSharedValue(-firstPlace * width);
  const margin = (Dimensions.get("window").width - width) / 2;
  const last = data.length - 1;

  const look = useCallback(
    (distance: number) => {
      "worklet";
      const away = Math.min(1, Math.abs(distance));
      return {
        opacity: 1 - DIMMED * away,
        transform: [{ translateX: margin + distance * width }, { scale: 1 - (1 - sideScale) * away }],
      };
    },
    [margin, sideScale, width],
  );

  const configure = useCallback(
    (gesture: CarouselPanGesture) => {
      // A finger that moves up or down scrolls the card's text.
      gesture.activeOffsetX([-10, 10]).failOffsetY([-20, 20]);
      gesture.config.touchAction = "pan-y";
      // In place of the library's own end, which takes a card back however far it was dragged when the finger
      // stops before it lifts.
      gesture.onEnd(({ velocityX, translationX }) => {
        "worklet";
        // The speed is read off a curve through the last touches, which points backwards after a sudden stop.
        const speed = velocityX * translationX > 0 ? velocityX : 0;
        const glide = Math.max(-0.5, Math.min(0.5, (speed * GLIDE) / width));
        const place = Math.max(0, Math.min(last, Math.round(-offset.value / width - glide)));
        offset.value = withTiming(-place * width, SLOWING, (hasArrived) => {
          if (hasArrived) scheduleOnRN(onRest, place);
        });
      });
    },
    [last, offset, onRest, width],
  );

  return (
    <Carousel
      data={data}
      defaultIndex={firstPlace}
      loop={false}
      itemSize={width}
      itemAnimation={look}
      renderWindowSize={3}
      scrollOffsetValue={offset}
      onConfigurePanGesture={configure}
      style={styles.carousel}
      renderItem={({ item, index }) => card(item, index)}
    />
  );
}

const styles = StyleSheet.create({ carousel: { flex: 1, width: "100%" } });
