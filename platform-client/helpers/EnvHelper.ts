import { EnvTypes } from "../enums";

const NAMES: Record<EnvTypes, string> = {
  [EnvTypes.DEV]: "DEV",
  [EnvTypes.STAGING]: "STAGING",
  [EnvTypes.PROD]: "",
};

/** Which of the platform's environments the app talks to, and what is switched on in the app. */
export class EnvHelper {
  /** Before the start it is none of them, production neither. */
  static currentEnv?: EnvTypes;
  static isLoyaltyActivated = false;
  static isClickCollectActivated = false;

  static init(url: string, isLoyaltyActivated: boolean, isClickCollectActivated: boolean) {
    EnvHelper.isLoyaltyActivated = isLoyaltyActivated;
    EnvHelper.isClickCollectActivated = isClickCollectActivated;
    EnvHelper.currentEnv =
      [EnvTypes.DEV, EnvTypes.STAGING].find((suffix) => url.includes(suffix)) ?? EnvTypes.PROD;
  }

  static isLoyalty() {
    return EnvHelper.isLoyaltyActivated;
  }

  static isClickCollect() {
    return EnvHelper.isClickCollectActivated;
  }

  static getCurrentEnv() {
    return EnvHelper.currentEnv;
  }

  static setCurrentEnv(env: EnvTypes) {
    EnvHelper.currentEnv = env;
  }

  static isProd() {
    return EnvHelper.currentEnv === EnvTypes.PROD;
  }

  /** What the ribbon over the app says. */
  static getTranslations() {
    return NAMES[EnvHelper.currentEnv ?? EnvTypes.PROD];
  }
}
