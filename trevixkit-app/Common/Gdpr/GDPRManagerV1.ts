import { Application, Manager, Managers } from "framework";
import { GDPRType, LegalType } from "platform-client";
import type { ReactElement } from "react";
import { LinkTextHelper } from "../Helpers/LinkTextHelper";

const TEXT_NAMES = new Map([
  [GDPRType.CORE, "core"],
  [GDPRType.LOYALTY, "loyalty"],
  [GDPRType.CC, "cc"],
  [GDPRType.TRACKING, "tracking"],
  [GDPRType.MARKETING, "marketing"],
]);

/**
 * The first consent scheme: a consent is a sentence whose links open legal texts. The sentence holds a
 * placeholder for each link ("{0}"); the link's label is a translation of its own.
 */
export class GDPRManagerV1 extends Manager {
  private readonly _languageManager = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  private readonly _translationManager = Application.current.resolve(Managers.TRANSLATION_MANAGER);

  private readonly legalTexts = new Map<GDPRType, LegalType[]>([
    [GDPRType.CORE, [LegalType.CORE_TERMSCONDITIONS, LegalType.CORE_PRIVACYPOLICY]],
    [GDPRType.LOYALTY, [LegalType.LOYALTY_TERMSCONDITIONS, LegalType.LOYALTY_PRIVACYPOLICY]],
    [GDPRType.CC, [LegalType.CC_TERMSCONDITIONS, LegalType.CC_PRIVACYPOLICY]],
    [GDPRType.TRACKING, [LegalType.TRACKING_TERMSCONDITIONS]],
    [GDPRType.MARKETING, []],
  ]);

  setMap(type: GDPRType, legalTexts: LegalType[]) {
    this.legalTexts.set(type, legalTexts);
  }

  setCore(legalTexts: LegalType[]) {
    this.setMap(GDPRType.CORE, legalTexts);
  }

  setLoyalty(legalTexts: LegalType[]) {
    this.setMap(GDPRType.LOYALTY, legalTexts);
  }

  setCC(legalTexts: LegalType[]) {
    this.setMap(GDPRType.CC, legalTexts);
  }

  setTracking(legalTexts: LegalType[]) {
    this.setMap(GDPRType.TRACKING, legalTexts);
  }

  setMarketing(legalTexts: LegalType[]) {
    this.setMap(GDPRType.MARKETING, legalTexts);
  }

  isMandatory(type: GDPRType) {
    return type === GDPRType.CORE;
  }

  /** Key of the sentence. */
  getTranslationFromGDPR(type: GDPRType) {
    const name = TEXT_NAMES.get(type);
    return name ? `gdpr.${name}.text` : "no translations";
  }

  getErrorMessagesByType(type: GDPRType) {
    const name = TEXT_NAMES.get(type);
    return name ? `gdpr.${name}.error.text` : "no translations";
  }

  getMatches(text: string): string[] {
    return text.match(/\{.\}/g) ?? [];
  }

  /** The labels of the links. */
  getValues(placeholders: string[], key: string) {
    return placeholders.map((placeholder) => this.translate(`${key}.${placeholder}`));
  }

  /** The empty text for a consent that has no list of legal texts at all. */
  getLegal(type: GDPRType, index: number): LegalType | "" | undefined {
    const legalTexts = this.legalTexts.get(type);
    return legalTexts ? legalTexts[index] : "";
  }

  /** The sentence as a view. The handler gets the legal text behind the link that was pressed. */
  getValueClickable(type: GDPRType, onLink: (legal: LegalType | "" | undefined) => void): ReactElement {
    const key = this.getTranslationFromGDPR(type);
    const sentence = this.translate(key);
    const placeholders = this.getMatches(sentence);
    const labels = this.getValues(placeholders, key);
    return LinkTextHelper.transform(sentence, placeholders, labels, (placeholder) =>
      onLink(this.getLegal(type, Number.parseInt(placeholder.slice(1), 10) || 0)),
    );
  }

  getLegalByTypeAndString(type: GDPRType, pattern: RegExp | string) {
    return this.legalTexts.get(type)?.find((legal) => legal.search(pattern) !== -1);
  }

  private translate(key: string) {
    return this._translationManager.translate(key, this._languageManager.language);
  }
}
