/*
 * Turns numbers into texts with a unit, one per language. The exported helpers each fix a unit and
 * take one number or a range; a unit given once serves all three languages.
 */
import { type Language, languages, type Texts } from "../../server/world";
import { texts } from "../texts";

/** A quantity or a range of it, written as each language writes numbers. */
function amount(unit: Texts, from: number, to: number): Texts {
  // Builds one [language, text] pair. The language doubles as the locale for the number, so it has
  // to be a valid locale tag or toLocaleString throws.
  const written = (language: Language) => {
    // The Set merges equal bounds: kg(5) has from and to both 5 and gives "5", while kg(110, 230)
    // gives "110–230". Bounds are neither sorted nor checked.
    const range = [...new Set([from, to])].map((one) => one.toLocaleString(language)).join("–");
    // The no-break space keeps the unit on the same line as its number.
    return [language, `${range}\u00a0${unit[language]}`];
  };
  return Object.fromEntries(languages.map(written));
}

/**
 * Leaving out nl or en reuses the French unit, which suits symbols such as kg; leaving out to
 * makes it equal to from.
 */
const inUnits =
  (fr: string, nl = fr, en = fr) =>
  (from: number, to = from) =>
    amount(texts(fr, nl, en), from, to);

export const kg = inUnits("kg");
export const g = inUnits("g");
export const m = inUnits("m");
export const cm = inUnits("cm");
export const mm = inUnits("mm");
export const years = inUnits("ans", "jaar", "years");
export const months = inUnits("mois", "maanden", "months");
export const weeks = inUnits("semaines", "weken", "weeks");
