import { withDefaults } from "platform-client";
import type { ImageValue } from "../Pictures/ImageHelper";

/** The tab of a host's own module. The tab bars read it when they draw, so a host may change a field later. */
export interface CustomModuleEntry {
  imageSelected?: ImageValue;
  imageNotSelected?: ImageValue;
  /** Key of the tab's label. */
  translation: string;
  /** A pattern: the tab is the current one on every route in which it is found. */
  path: string;
}

/** The ids by which kit pages name modules. A host registers a route name under each that it offers. */
export const ModulesConstants = withDefaults({
  MODULE_HOME: 101,
  MODULE_BENEFITS: 102,
  MODULE_STORES: 103,
  MODULE_NEWS: 104,
  MODULE_SETTINGS: 105,
  MODULE_ONBOARDING: 106,
  MODULE_ORDERS: 107,
  MODULE_ADVANCED_PROFILE: 108,
  MODULE_WEB: 109,
  MODULE_REORDER: 110,
  MODULE_PAYMENT: 111,
  MODULE_INBOX: 112,
  MODULE_PRIORITY: 113,
  MODULE_2FA: 114,
  /** By module id. */
  MODULE_CUSTOM: new Map<number, CustomModuleEntry>(),
});
