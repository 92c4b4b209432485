import type { VectorAnimationProps } from "device/vectorAnimation";
import { withDefaults } from "platform-client";
import { CoinRainAnimation, ScratchWinnerAnimation } from "../Pictures/animations";

/** The motion of kit pages and popups. */
export const AnimationConstants = withDefaults({
  /** The side from which rows of lists slide in: "left", "right", "bottom"; any other means the top. */
  ANIMATION_SETTINGS: "left",
  /** Behind the number of coins just earned. */
  LOTTIE_COINS: CoinRainAnimation as VectorAnimationProps["source"],
  /** Over a scratch game that was won. */
  SCRATCH_WINNER: ScratchWinnerAnimation as VectorAnimationProps["source"],
});
