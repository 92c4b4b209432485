import type { Texts } from "../server/world";

export const texts = (french: string, dutch: string, english: string): Texts => ({
  "fr-BE": french,
  "nl-BE": dutch,
  "en-GB": english,
});

/** A day counted from today, so that offers and news never grow old. UTC, without a zone. */
export const inDays = (days: number) =>
  new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString().slice(0, 19);

/** The two pictures that a benefit or a news item carries: one for lists, one for its own page. */
export const pictures = (scene: string) => ({
  thumbnail: `/img/scene/${scene}.webp`,
  image: `/img/scene/${scene}.webp`,
});
