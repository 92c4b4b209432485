import * as Haptics from "expo-haptics";
import { Vibration } from "react-native";

const pulses = {
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  selection: () => Haptics.selectionAsync(),
  soft: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Soft),
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  notificationError: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error),
};

export type HapticKind = keyof typeof pulses;

/** Felt also where the phone's settings turn the feedback of touches off. */
export function hapticPulse(kind: HapticKind): void {
  // A phone without the motor for it is no fault.
  pulses[kind]().catch(() => {});
}

export function vibrate(milliseconds: number): void {
  Vibration.vibrate(milliseconds);
}
