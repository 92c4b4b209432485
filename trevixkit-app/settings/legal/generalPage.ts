import { LegalType } from "platform-client";
import { legalPageOf } from "../../Common/Gdpr/legalPage";

/** The links of the first consent scheme lead to the pages of the two general texts, and nowhere else. */
export const generalPage = (type?: LegalType | "") =>
  type === LegalType.CORE_TERMSCONDITIONS || type === LegalType.CORE_PRIVACYPOLICY
    ? legalPageOf(type)
    : undefined;
