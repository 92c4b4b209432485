/*
 * Offers each animation as a function that imports its JSON and yields the default export, which
 * is the data itself. `ImageHelper.switchImage` takes such a function uncalled and hands it to
 * LottieView as the source.
 */
import type { AnimationData } from "device/vectorAnimation";

/**
 * A function and not a promise, so that naming a loader in a registry starts no import; only
 * calling it does.
 */
type Loader = () => Promise<AnimationData>;

// With their pictures inside these are large, so each is loaded when it is first drawn.
export const OrderHistoryEmptyAnimation: Loader = async () =>
  (await import("../Assets/OrderHistoryEmptyAnimation.json")).default;
export const CheckinWaitingAnimation: Loader = async () =>
  (await import("../Assets/CheckinWaitingAnimation.json")).default;
export const PaymentSuccessAnimation: Loader = async () =>
  (await import("../Assets/PaymentSuccessAnimation.json")).default;
export const CoinRainAnimation: Loader = async () =>
  (await import("../Assets/CoinRainAnimation.json")).default;
export const OrderNumberAnimation: Loader = async () =>
  (await import("../Assets/OrderNumberAnimation.json")).default;
export const OrderPaidAnimation: Loader = async () =>
  (await import("../Assets/OrderPaidAnimation.json")).default;
export const OrderPreparingAnimation: Loader = async () =>
  (await import("../Assets/OrderPreparingAnimation.json")).default;
export const ScratchWinnerAnimation: Loader = async () =>
  (await import("../Assets/ScratchWinnerAnimation.json")).default;
