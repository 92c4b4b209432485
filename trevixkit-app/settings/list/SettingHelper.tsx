import { Application, Managers, translate } from "framework";
import { LanguageHelper, ManagersConstants, SettingTypes } from "platform-client";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";

/** In place of a module's id: the page is one of the settings. */
export const OWN_MODULE = -1;

export interface SettingDirection {
  module: number;
  page?: string;
  /** Opens the phone's own settings of the app. */
  action?: "settings";
  /** The parameters of a page of another module. */
  data?: string;
}

interface Row {
  title: string;
  description: () => string;
  direction?: () => Partial<SettingDirection>;
}

const language = () => Application.current.resolve(Managers.LANGUAGE_MANAGER).language;

const ROWS: Partial<Record<SettingTypes, Row>> = {
  [SettingTypes.LANGUAGE]: {
    title: "language.title",
    description: () => LanguageHelper.getLanguage(language()),
    direction: () => ({ page: "language" }),
  },
  [SettingTypes.NOTIFICATION]: {
    title: "notifications.title",
    description: () => "notifications.description",
    direction: () => ({ action: "settings" }),
  },
  [SettingTypes.TRANSFERCARD]: {
    title: "transfercards.more.title",
    description: () => "transfercards.more.description",
    direction: () => ({ module: ModulesConstants.MODULE_ONBOARDING, page: "transfercard", data: "frommenu" }),
  },
  [SettingTypes.OPTIN]: {
    title: "optin.title",
    description: () => "optin.more.description",
    direction: () => ({ page: "optin" }),
  },
  [SettingTypes.DOUBLEAUTH]: {
    title: "doubleauth.title",
    description: () =>
      Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getProfile()?.isTwoFactorEnabled
        ? "doubleauth.disable.description"
        : "doubleauth.activate.description",
  },
};

/** What each row of the settings list shows, and where it leads. */
export class SettingHelper {
  /** The key of the title. */
  static getTranslations(setting: SettingTypes) {
    return ROWS[setting]?.title ?? "no.translation";
  }

  /** Already translated. */
  static getDescription(setting: SettingTypes) {
    const key = ROWS[setting]?.description();
    return key ? translate(key) : "";
  }

  static getDirections(setting: SettingTypes): SettingDirection {
    return { module: OWN_MODULE, ...ROWS[setting]?.direction?.() };
  }

  /** The element at the end of the row. The value and its action are for a control there; an arrow needs neither. */
  static getMore(setting: SettingTypes, _value?: boolean, _onChangeValue?: () => void) {
    return ROWS[setting]?.direction && <Icon of={ImageConstants.ARROW_MORE_IMAGE} size={22} />;
  }
}
