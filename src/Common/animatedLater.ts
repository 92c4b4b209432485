import { Animated } from "react-native";

/** An animated number that is made at its first use: a start that moves nothing loads no animations. */
export function animatedLater(start: number): () => Animated.Value {
  let value: Animated.Value | undefined;
  return () => {
    value ??= new Animated.Value(start);
    return value;
  };
}
