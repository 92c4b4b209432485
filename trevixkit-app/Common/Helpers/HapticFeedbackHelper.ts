/*
 * Passes the kind of pulse straight on to the device module.
 */
import { type HapticKind, hapticPulse } from "device/haptics";

export class HapticFeedbackHelper {
  static hapticFeedback(type: HapticKind) {
    hapticPulse(type);
  }
}
