/*
 * Describes the read calls for texts and banners shown in the app and wraps them in operations.
 * Language is an explicit argument where a call needs it, as a part of the path or as a query
 * value.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get } from "../Call";
import { operation } from "../PlatformOperation";
import { service, type Unused } from "../PlatformService";
import type {
  Banner,
  BannerFilter,
  FaqEntry,
  LegalText,
  LegalTextRequest,
  ServerTranslation,
} from "../records/content";

export class FAQService extends service({
  Gets: (language: string) => get<FaqEntry[]>(ApiEndpoints.GET_TX_FAQS, language),
}) {}
export class FAQOperation extends operation(FAQService) {}

export class LegalTextService extends service({
  // The path takes the type first and then the language; the names in the request object prevent a
  // swap.
  Get: ({ type, language }: LegalTextRequest) =>
    get<LegalText>(ApiEndpoints.GET_TX_LEGAL_TEXT, type, language),
}) {}
export class LegalTextOperation extends operation(LegalTextService) {}

export class BannerService extends service({
  // Does not read _language, so setting it has no effect here.
  Gets: ({ _storeId, _orderSourceId }: BannerFilter) =>
    get<Banner[]>(ApiEndpoints.GET_TX_BANNERS).query({ storeId: _storeId, orderSourceId: _orderSourceId }),
  // Sends the language as well, under the lower-case name languagekey.
  GetsAnonymous: ({ _storeId, _orderSourceId, _language }: BannerFilter) =>
    get<Banner[]>(ApiEndpoints.GET_TX_BANNERS_ANONYMOUS).query({
      storeId: _storeId,
      orderSourceId: _orderSourceId,
      languagekey: _language,
    }),
}) {}
export class BannerOperation extends operation(BannerService) {}

/** Texts that the platform changes without a new version of the app. Without them the app has its own. */
export class TranslationNonContentService extends service({
  // Takes no language, so callers cannot ask for one here.
  Gets: (_params?: Unused) => get<ServerTranslation[]>(ApiEndpoints.GET_TX_TRANSLATIONS).quietly(),
}) {}
export class TranslationNonContentOperation extends operation(TranslationNonContentService) {}
