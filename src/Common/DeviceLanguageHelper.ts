import { LanguageType } from "platform-client";
import { OnboardingLanguageHelper } from "trevixkit-app";

/** The kit's table, with the park's own language where that has none. */
export class DeviceLanguageHelper extends OnboardingLanguageHelper {
  static DEFAULT_LANGUAGE: string = LanguageType.FRBE;
}
