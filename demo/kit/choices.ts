import { GDPRVersion, ModuleTypes, SettingServiceConstants } from "platform-client";
import { SettingConstants, TrevixKitVersionType } from "trevixkit-app";

const { VERSION_TWO, VERSION_THREE } = TrevixKitVersionType;

/** Only the items of the benefit lists have a third variant. */
const setVersion = (version: TrevixKitVersionType, listVersion = version) =>
  Object.assign(SettingConstants, {
    VERSION: version,
    BENEFITS_VERSION: version,
    BENEFITS_COINS_VERSION: version,
    BENEFITS_HEADER_VERSION: version,
    LIST_VERSION: listVersion,
    NEWS_VERSION: version,
    BASKET_ITEM_VERSION: version,
    BASKET_ITEM_VIEW_VERSION: version,
    LOGIN_VERSION: version,
    HOME_QR_VERSION: version,
    POPUP_QR_VERSION: version,
    PAYMENT_RESULT_VERSION: version,
    SUMMARY_POINTS_VERSION: version,
    VERSION_TRANSFER_CARD: version,
  });

const keepDefaults = () => {};

/** What can be set on the host's page, and what each option changes. The first one is the kit's own default. */
export const choices: Record<string, Record<string, () => void>> = {
  version: {
    V1: keepDefaults,
    V2: () => setVersion(VERSION_TWO),
    V3: () => setVersion(VERSION_TWO, VERSION_THREE),
  },
  scheme: {
    first: keepDefaults,
    second: () => {
      SettingServiceConstants.GDPR_VERSON = GDPRVersion.TWO;
    },
  },
  twoFactor: {
    no: keepDefaults,
    yes: () => {
      SettingConstants.DOUBLE_AUTHENTIFICATION_ACTIVATED = true;
      SettingConstants.DISPLAY_2FA_POPUP_REMEMBER = true;
    },
  },
  ordering: {
    no: keepDefaults,
    yes: () => {
      const { HOME, BENEFITS, ORDERS, NEWS, SETTINGS } = ModuleTypes;
      SettingConstants.DISPLAY_TABBAR_ORDER = [HOME, BENEFITS, ORDERS, NEWS, SETTINGS];
    },
  },
  inbox: {
    no: keepDefaults,
    yes: () => {
      SettingConstants.SHOW_INBOX = true;
    },
  },
  receipt: {
    groups: keepDefaults,
    free: () => {
      SettingConstants.USE_TREVIXNUMBER_4X4 = false;
    },
  },
};

const STORE = "kit-host";

/** What was chosen, by the names above. It holds from the next start. */
export const chosen: Record<string, string> = {
  ...Object.fromEntries(Object.entries(choices).map(([name, options]) => [name, Object.keys(options)[0]])),
  ...JSON.parse(localStorage.getItem(STORE) ?? "{}"),
};

export function choose(name: string, option: string) {
  chosen[name] = option;
  localStorage.setItem(STORE, JSON.stringify(chosen));
}

export function applyChoices() {
  for (const [name, options] of Object.entries(choices)) options[chosen[name]]?.();
}
