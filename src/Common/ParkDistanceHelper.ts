/*
 * Measures the way from the visitor to a place and puts distances into words. The phrases need
 * `init` to have run, since it stores the two managers they are translated with; the plain number
 * of kilometres works without it.
 */
import {
  Application,
  DistanceHelper,
  type LanguageManager,
  Managers,
  type Position,
  type Translator,
} from "framework";
import type { MapPlace } from "../Services/records";

/** How far the park's places are from the visitor. */
export class ParkDistanceHelper extends DistanceHelper {
  static translationManager: Translator;
  static languageManager: LanguageManager;

  /** Before the first text. */
  static init() {
    ParkDistanceHelper.translationManager = Application.current.resolve(Managers.TRANSLATION_MANAGER);
    ParkDistanceHelper.languageManager = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  }

  /** "1.2", or nothing for a place that the park has not put anywhere. */
  static kilometresFrom(visitor: Position, { Lat, Long }: MapPlace) {
    // An empty text parses to NaN, which carries through the distance and ends as undefined.
    const place = { latitude: Number.parseFloat(String(Lat)), longitude: Number.parseFloat(String(Long)) };
    const metres = ParkDistanceHelper.distanceBetweenTwoPoints(place, visitor);
    return Number.isNaN(metres) ? undefined : (metres / 1000).toFixed(1);
  }

  static MetersToTextsConverters(metres?: number | null) {
    // An unknown distance gives the word "null" as text, not the value.
    if (metres == null || metres < 0) return "null";
    const { translationManager, languageManager } = ParkDistanceHelper;
    const translate = (key: string) => translationManager.translate(key, languageManager.language);
    if (metres < 1000) return translate("distance.less.one");
    const kilometres = (metres / 1000).toFixed(1);
    // Drops a trailing ".0" only: 10000 metres become "10", 2500 stay "2.5".
    return translate("prefix.distance").replace("{1}", kilometres.replace(/\.0$/, ""));
  }
}
