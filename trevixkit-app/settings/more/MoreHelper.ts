import { GDPRModules, MoreTypes, SettingServiceConstants } from "platform-client";
import { NewsHelper } from "../../Common/Helpers/NewsHelper";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";

export interface MoreDirection {
  /** The page lies in another module, which `getModules` names. */
  module: boolean;
  page?: string;
  /** The parameters of a page of another module, or what the row does in place of opening one. */
  action?: object | "logout";
  /** Whose consent the destination needs. */
  gdpr?: GDPRModules;
}

interface Row extends Omit<MoreDirection, "module"> {
  label?: string;
  icon?: ImageValue;
  moduleId?: number;
}

/** Made at each use: a host may change pictures, ids and texts, and the priority news come late. */
function rows(): Record<MoreTypes, Row> {
  const { PROFILE_IMAGE, HISTORY_IMAGE, FAQ_IMAGE, TERMS_IMAGE, LOGOUT_IMAGE } = ImageConstants;
  const { MODULE_ADVANCED_PROFILE, MODULE_NEWS, MODULE_WEB, MODULE_STORES, MODULE_HOME } = ModulesConstants;
  const { TEXT_TERMS, TEXT_PRIVACY } = SettingServiceConstants;
  const news = NewsHelper.getNewsPriority()?.[0];
  return {
    [MoreTypes.MYPROFILE]: { label: "profile.title", icon: PROFILE_IMAGE, page: "profil" },
    [MoreTypes.CHANGEPASSWORD]: { label: "changepassword.title", page: "password" },
    [MoreTypes.ADVANCEDPROFILE]: {
      label: "advanced.profile.title",
      moduleId: MODULE_ADVANCED_PROFILE,
      page: "main",
      gdpr: GDPRModules.Loyalty,
    },
    [MoreTypes.SETTINGS]: { label: "settings.title", page: "more" },
    [MoreTypes.POINTSHISTORY]: { label: "history.title", icon: HISTORY_IMAGE, page: "historic" },
    [MoreTypes.FAQ]: { label: "faq.title", icon: FAQ_IMAGE, page: "faq" },
    [MoreTypes.NEWS]: { label: "news.title", moduleId: MODULE_NEWS, page: "news" },
    [MoreTypes.NEWSPRIORITY]: {
      label: news?.title,
      moduleId: MODULE_WEB,
      page: "web",
      action: { url: news?.url, title: news?.title ?? "", isTitleTranslation: false },
    },
    [MoreTypes.STORES]: { label: "stores.title", moduleId: MODULE_STORES, page: "stores" },
    [MoreTypes.TERMS]: { label: "terms.title", icon: TERMS_IMAGE, page: TEXT_TERMS },
    [MoreTypes.PRIVACY]: { label: "privacy.title", icon: TERMS_IMAGE, page: TEXT_PRIVACY },
    [MoreTypes.LOGOUT]: { label: "logout.title", icon: LOGOUT_IMAGE, action: "logout" },
    [MoreTypes.LOGOUTGUEST]: { label: "logoutguest.title", icon: LOGOUT_IMAGE, action: "logout" },
    [MoreTypes.MEMBERSHIPCARD]: { label: "membership.title", page: "membershipcards" },
    [MoreTypes.TRACKINGCOOKIE]: { label: "trackingcookie.title", page: "trackingCookie" },
    [MoreTypes.MEMBERSHIPFORM]: { label: "membership.title", page: "membershipform" },
    [MoreTypes.QRCODE]: { label: "qrcode.title", page: "qrcode" },
    [MoreTypes.ENTERMANUALLY]: { label: "entermanually.title", moduleId: MODULE_HOME, page: "manually" },
    [MoreTypes.CONTACT]: { label: "contact.title", page: "contact" },
  };
}

/** What each row of the more menu shows, and where it leads. */
export class MoreHelper {
  static getImage(more: MoreTypes) {
    return rows()[more].icon ?? ImageConstants.SETTINGS_IMAGE;
  }

  /** Whether the label is the key of a text. */
  static isATranslations(more: MoreTypes) {
    return more !== MoreTypes.NEWSPRIORITY;
  }

  static getTranslations(more: MoreTypes) {
    return rows()[more].label ?? "";
  }

  static getDirections(more: MoreTypes): MoreDirection {
    const { moduleId, page, action, gdpr } = rows()[more];
    return { module: moduleId !== undefined, page, action, gdpr };
  }

  static getModules(more: MoreTypes) {
    return rows()[more].moduleId;
  }
}
