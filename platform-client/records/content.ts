import type { LegalType, OrderSources } from "../enums";

export interface FaqEntry {
  title: string;
  description: string;
}

export interface LegalText {
  /** The text itself, or the address of a web page that shows it. */
  content: string;
}

export interface LegalTextRequest {
  type: LegalType;
  language: string;
}

export interface Banner {
  /** A picture or a video. */
  url: string;
  /** The first tag names the screen that shows the banner, after a dot: "banner.home". */
  tags: { label: { key: string } }[];
  timeSlots: BannerTimeSlot[];
  pages: BannerPage[];
}

/** Times are HHMM in local time; Monday is 1 and Sunday 7. */
export interface BannerTimeSlot {
  day: number;
  startTime: string;
  endTime: string;
}

export interface BannerPage {
  moduleId: number;
  key: string;
}

export interface BannerFilter {
  _storeId?: number;
  _orderSourceId?: OrderSources;
  /** For guests: members get the banners in their own language. */
  _language?: string;
}

/** The texts of one translation key. */
export interface ServerTranslation {
  key: string;
  translationValues: { languageKey: string; value?: string | null }[];
}

/** The user's opinion of the app: a vote has the rating 1, a written one the rating 0 and a message. */
export interface Feedback {
  orderSourceId: number;
  rating: 0 | 1;
  message?: string;
}

export interface AppVersion {
  os: "iOS" | "Android";
  versionNumber: string;
}
