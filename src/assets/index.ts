/** The app's own pictures. `npx tsx scripts/pictures.ts` makes them anew. */
type Picture = number;

/** What stands while the app opens: the system's splash, gone on by the app. */
export const launchPicture: Picture = require("./launch.webp");
export const onboardingPictures: Picture[] = [
  require("./onboarding-animals.webp"),
  require("./onboarding-map.webp"),
  require("./onboarding-pocket.webp"),
];
export const downloadPicture: Picture = require("./download.webp");

/** Animals that look over the edge of a card, on a field of 350 × 64. */
export const peekingPicture: Picture = require("./peeking.webp");
export const lionPicture: Picture = require("./lion.webp");
export const warningPicture: Picture = require("./warning.webp");
export const giftPicture: Picture = require("./gift.webp");

/** Animals that stand faded behind a page. */
export const hippoPicture: Picture = require("./hippo.webp");
export const elephantPicture: Picture = require("./elephant.webp");
export const memberPopUpPicture: Picture = require("./member-popup.webp");

/** The kit's, in the park's colours: `npx tsx scripts/kitPictures.ts` makes it. */
export const scratchCoverPicture: Picture = require("./scratch-cover.png");
