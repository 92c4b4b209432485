import { LegalType } from "platform-client";
import { openModule } from "../Helpers/openModule";
import { ModulesConstants } from "../Registries/ModulesConstants";

const PRIVACY = [LegalType.CORE_PRIVACYPOLICY, LegalType.CC_PRIVACYPOLICY, LegalType.LOYALTY_PRIVACYPOLICY];
const SALES = [LegalType.CORE_SALES, LegalType.CC_SALES, LegalType.LOYALTY_SALES];

/** The page of the settings on which a legal text has its tab. */
export function legalPageOf(type: LegalType) {
  if (PRIVACY.includes(type)) return "privacy";
  return SALES.includes(type) ? "sales" : "terms";
}

/** A link that names no text opens nothing. The text hands back what was `kept` for the page that has opened it. */
export function openLegalText(type?: LegalType, kept: object = {}) {
  if (type) openModule(ModulesConstants.MODULE_SETTINGS, `/${legalPageOf(type)}`, { ...kept, type });
}
