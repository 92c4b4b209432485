import { deviceLocale } from "device/locale";
import { LanguageType } from "platform-client";

export class DeviceLanguageHelper {
  static DEFAULT_LANGUAGE: string = LanguageType.FRBE;
  /** Also languages that the app does not speak: whoever asks leaves those out. */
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
    const prefix = DeviceLanguageHelper.getDeviceLanguage()?.toLocaleLowerCase().slice(0, 2);
    return DeviceLanguageHelper.LANGUAGE_MAP.get(prefix ?? "");
  }
}
