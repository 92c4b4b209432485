import { translate } from "framework";

/** Texts for the cards, which have no view model. */
export class TranslationHelper {
  static translate = translate;
}
