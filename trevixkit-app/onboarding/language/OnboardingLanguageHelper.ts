import { deviceLocale } from "device/locale";
import { LanguageType } from "platform-client";

/** Which of the platform's languages the phone speaks. */
export class OnboardingLanguageHelper {
  static DEFAULT_LANGUAGE: string = LanguageType.ENGB;
  /** Also languages that an app does not speak: whoever asks leaves those out. */
  static LANGUAGE_MAP = new Map<string, string>([
    ["en", LanguageType.ENGB],
    ["fr", LanguageType.FRBE],
    ["nl", LanguageType.NLBE],
    ["de", LanguageType.DEDE],
    ["it", LanguageType.ITIT],
  ]);

  static getDeviceLanguage() {
    return deviceLocale();
  }

  static getLanguage() {
    const prefix = OnboardingLanguageHelper.getDeviceLanguage()?.toLowerCase().slice(0, 2);
    return OnboardingLanguageHelper.LANGUAGE_MAP.get(prefix ?? "");
  }
}
