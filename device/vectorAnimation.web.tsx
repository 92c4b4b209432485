/*
 * Draws a vector animation as SVG into the element of a view. An effect calls play, which waits
 * for the player's code and the data together, and the effect's cleanup destroys what that promise
 * gave. A change of source, loop or resizeMode therefore starts a new animation, while a new size
 * does not.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { LaterCode } from "./laterCode";
import type * as phone from "./vectorAnimation";
import type { VectorAnimationProps } from "./vectorAnimation";

/** How the drawing fits its place, as SVG says it. */
const FITTING = { cover: "xMidYMid slice", contain: "xMidYMid meet", center: "xMidYMid meet" };

const playerCode = new LaterCode(() => import("lottie-web/build/player/lottie_light"));

export const loadAnimationPlayer: typeof phone.loadAnimationPlayer = () => playerCode.load();

async function play(box: Element, { source, loop, resizeMode }: VectorAnimationProps) {
  const [{ default: player }, data] = await Promise.all([
    playerCode.load(),
    typeof source === "function" ? source() : source,
  ]);
  return player.loadAnimation({
    container: box,
    renderer: "svg",
    loop: loop ?? false,
    autoplay: true,
    // The player writes into the data, which other views may be playing too.
    animationData: structuredClone(data),
    rendererSettings: { preserveAspectRatio: FITTING[resizeMode ?? "contain"] },
  });
}

export const VectorAnimation: typeof phone.VectorAnimation = ({
  source,
  loop,
  width,
  height,
  resizeMode,
  onEnd,
}) => {
  const box = useRef<View>(null);
  // Calls the newest onEnd without being a dependency of the effect, so a new callback does not
  // restart the animation.
  const end = useEffectEvent(() => onEnd?.());
  useEffect(() => {
    const animation = play(box.current as unknown as Element, { source, loop, resizeMode });
    animation.then((shown) => shown.addEventListener("complete", end), console.warn);
    return () => {
      // Goes through the promise, so an animation still loading is destroyed once it arrives. A
      // failure has been warned of above.
      animation.then(
        (shown) => shown.destroy(),
        () => {},
      );
    };
  }, [source, loop, resizeMode]);
  return <View ref={box} aria-hidden style={{ width: width ?? "100%", height: height ?? "100%" }} />;
};
