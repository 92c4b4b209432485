import { Application, Managers } from "framework";

// The platform does not say what kind of thing the shop sells: words in the titles do.

/** The keys name words in lower case. Those of every language count: a basket keeps the titles it was filled with. */
function hasWordOf(title: string | undefined, keys: string[]) {
  const { acceptedLanguages } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  const texts = Application.current.resolve(Managers.TRANSLATION_MANAGER);
  const words = keys.flatMap((key) => acceptedLanguages.map((language) => texts.translate(key, language)));
  return words.some((word) => word && title?.toLowerCase().includes(word));
}

/** A sub-category for which the visitor picks a day. */
export const takesVisitDate = (title?: string) => !hasWordOf(title, ["member", "parkingCard"]);

/** A line of the basket that is good for one day. */
export const isDatedProduct = ({ title }: { title?: string }) =>
  hasWordOf(title, ["card", "parking", "parkingCamping"]);

export const isMemberPass = ({ title }: { title?: string }) => hasWordOf(title, ["member"]);
