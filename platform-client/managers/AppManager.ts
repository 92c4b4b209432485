/*
 * Serves the questions and answers, the banners and the legal texts from cached lists. Each list
 * is built once, as a field, with the key of its data and a function that reads it from the
 * platform. Callers use the `get` functions and the loading flags, while `getFreshData` refreshes
 * the lists in groups. For the legal texts, the settings decide which of them are refreshed.
 */
import type { CachedList } from "../CachedList";
import { type LegalType, OrderSources } from "../enums";
import { ManagersConstants } from "../ManagersConstants";
import type { Banner, FaqEntry, LegalText } from "../records/content";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { BannerOperation, FAQOperation, LegalTextOperation } from "../services/content";
import { ListsManager } from "./ListsManager";

/**
 * Five minutes, shared by all the lists here.
 */
const SECONDS_FOR_REFRESH = 300;

/**
 * Only settings whose name starts with TEXT_ are accepted, so a misspelt name does not compile.
 */
type TextSetting = Extract<keyof typeof SettingServiceConstants, `TEXT_${string}`>;

/** The questions and answers, the legal texts and the banners. */
export class AppManager extends ListsManager {
  private readonly faq = this.list<FaqEntry[]>("faq", SECONDS_FOR_REFRESH, {
    everyone: {
      key: ManagersConstants.DATA_FAQ,
      // The language is looked up at each read, not when the list is built, so a later change of
      // language counts for the next read.
      read: (onSuccess) => new FAQOperation().Gets(this._languageManager.language, undefined, onSuccess),
    },
  });
  /**
   * Members and guests have their own key and their own request, which keeps the two sets of
   * banners apart.
   */
  private readonly banners = this.list<Banner[]>("banners", SECONDS_FOR_REFRESH, {
    member: {
      key: "TREVIX_KIT_DATA_BANNERS",
      read: (onSuccess) =>
        new BannerOperation().Gets({ _orderSourceId: OrderSources.APP }, undefined, onSuccess),
    },
    guest: {
      key: "TREVIX_KIT_DATA_BANNERS_ANONYMOUS",
      read: (onSuccess) => {
        // The guest's request names the language; the member's request does not.
        const filter = { _orderSourceId: OrderSources.APP, _language: this._languageManager.language };
        return new BannerOperation().GetsAnonymous(filter, undefined, onSuccess);
      },
    },
  });

  /**
   * The first name picks the text to ask for, the second the key of its data. The two must be
   * changed together, or a text would go under another one's key.
   */
  private readonly legal = this.text("TEXT_TERMS", "DATA_LEGAL");
  private readonly legalCC = this.text("TEXT_CC_TERMS", "DATA_CC_LEGAL");
  private readonly legalLoyalty = this.text("TEXT_LOYALTY_TERMS", "DATA_LOYALTY_LEGAL");
  private readonly legalTracking = this.text("TEXT_TRACKING_TERMS", "DATA_TRACKING_LEGAL");
  private readonly privacy = this.text("TEXT_PRIVACY", "DATA_PRIVACY");
  private readonly privacyCC = this.text("TEXT_CC_PRIVACY", "DATA_CC_PRIVACY");
  private readonly privacyLoyalty = this.text("TEXT_LOYALTY_PRIVACY", "DATA_LOYALTY_PRIVACY");
  private readonly sales = this.text("TEXT_SALES", "DATA_SALES");
  private readonly salesCC = this.text("TEXT_CC_SALES", "DATA_CC_SALES");
  private readonly salesLoyalty = this.text("TEXT_LOYALTY_SALES", "DATA_LOYALTY_SALES");

  /**
   * Fields are set from top to bottom, so these must stay below the lists they read. The function
   * is called on the manager, not on its list, so `get` must not depend on its caller for `this`.
   */
  getFAQ = this.faq.get;
  getBanner = this.banners.get;
  getLegal = this.legal.get;
  getLegalCC = this.legalCC.get;
  getLegalLoyalty = this.legalLoyalty.get;
  getLegalTracking = this.legalTracking.get;
  getPrivacy = this.privacy.get;
  getPrivacyCC = this.privacyCC.get;
  getPrivacyLoyalty = this.privacyLoyalty.get;
  getSales = this.sales.get;
  getSalesCC = this.salesCC.get;
  getSalesLoyalty = this.salesLoyalty.get;

  /**
   * Takes what to skip, so an empty array refreshes all groups. With ["faq", "terms"] the banners
   * and the shown privacy and sales texts are refreshed. Nothing is awaited or returned.
   */
  getFreshData(leftOut: ("faq" | "banners" | "terms" | "privacy" | "sales")[]) {
    // Read at each call, so a changed order counts from the next refresh on.
    const { TERMS_ORDER, PRIVACY_ORDER, SALES_ORDER } = SettingServiceConstants;
    if (!leftOut.includes("faq")) this.faq.refresh();
    if (!leftOut.includes("banners")) this.banners.refresh();
    if (!leftOut.includes("terms")) {
      refreshShown(TERMS_ORDER, [this.legal, this.legalCC, this.legalLoyalty, this.legalTracking]);
    }
    if (!leftOut.includes("privacy")) {
      refreshShown(PRIVACY_ORDER, [this.privacy, this.privacyCC, this.privacyLoyalty]);
    }
    if (!leftOut.includes("sales")) {
      refreshShown(SALES_ORDER, [this.sales, this.salesCC, this.salesLoyalty]);
    }
  }

  /**
   * A getter, as the flag changes over time; a field would keep the value it had when the manager
   * was built.
   */
  get isLoadingFaq() {
    return this.faq.isLoading;
  }

  get isLoadingBanner() {
    return this.banners.isLoading;
  }

  get isLoadingLegal() {
    return this.legal.isLoading;
  }

  get isLoadingCCLegal() {
    return this.legalCC.isLoading;
  }

  get isLoadingLoyaltyLegal() {
    return this.legalLoyalty.isLoading;
  }

  get isLoadingTrackingLegal() {
    return this.legalTracking.isLoading;
  }

  get isLoadingPrivacy() {
    return this.privacy.isLoading;
  }

  get isLoadingCCPrivacy() {
    return this.privacyCC.isLoading;
  }

  get isLoadingLoyaltyPrivacy() {
    return this.privacyLoyalty.isLoading;
  }

  get isLoadingSales() {
    return this.sales.isLoading;
  }

  get isLoadingCCSales() {
    return this.salesCC.isLoading;
  }

  get isLoadingLoyaltySales() {
    return this.salesLoyalty.isLoading;
  }

  /** A host app may let the platform send another text, yet the event stays that of the text replaced. */
  private text(setting: TextSetting, key: keyof typeof ManagersConstants) {
    // For "TEXT_TERMS" this reads `DEFAULT_TEXT_TERMS`. `refreshShown` finds the list by this
    // value, so it must stay the default type even when another text is sent.
    const event = SettingServiceConstants[`DEFAULT_${setting}` as const];
    return this.list<LegalText>(event, SECONDS_FOR_REFRESH, {
      everyone: {
        key: ManagersConstants[key],
        // The type is read from the settings at each request, so a replacement made after the
        // manager was built is still followed.
        read: (onSuccess) => {
          const request = {
            type: SettingServiceConstants[setting],
            language: this._languageManager.language,
          };
          return new LegalTextOperation().Get(request, undefined, onSuccess);
        },
      },
    });
  }
}

/** Only the texts that the group's page shows. Each has its type for an event. */
function refreshShown(shown: LegalType[], group: CachedList<LegalText>[]) {
  // The lists are refreshed in the order of `shown`, not of `group`. A type without a list in the
  // group is passed over, and a type listed twice is refreshed twice.
  for (const type of shown) group.find(({ event }) => event === type)?.refresh();
}
