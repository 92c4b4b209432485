import { type AppInfo, appInfo } from "device/appInfo";
import { deviceLocale } from "device/locale";
import { EnvHelper } from "platform-client";

export class DeviceHelper {
  private static updateLabel = 0;

  /** The label counts the updates that reached the installed app over the air. */
  static init(updateLabel = 0) {
    DeviceHelper.updateLabel = updateLabel;
  }

  static getOnlyAppVersion() {
    return appInfo.version;
  }

  static getOnlyAppBuild() {
    return appInfo.build;
  }

  /** The version as users read it, such as "v2.1.0-57 (2) - staging". */
  static getAppVersion() {
    const label = DeviceHelper.updateLabel > 0 ? ` (${DeviceHelper.updateLabel})` : "";
    const environment = EnvHelper.isProd() ? "" : ` - ${EnvHelper.getTranslations().toLowerCase()}`;
    return `v${appInfo.version}-${appInfo.build}${label}${environment}`;
  }

  static getDEVICEINFO(): AppInfo {
    return appInfo;
  }

  static getDeviceLanguage() {
    return deviceLocale();
  }
}
