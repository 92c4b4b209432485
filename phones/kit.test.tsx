/*
 * Runs the kit's host in three variants on a simulated phone, each from the tour of its pages to a
 * paid meal. The host writes its choices into registries that all runs share, so these are copied
 * once at loading and put back before each run. The order's path then branches on the variant and
 * on the settings that the host has made.
 */
import { SettingServiceConstants } from "platform-client";
import * as kit from "trevixkit-app";
import { openKitHost, tourKitHost } from "./kitHost";

const { ColorConstants, FeaturesConstants, FunctionConstants, RenderConstants, SettingConstants } = kit;

// A host makes its choices once, at its start, and has no way to take them back.
const defaults = [
  ColorConstants,
  FeaturesConstants,
  FunctionConstants,
  RenderConstants,
  SettingConstants,
  SettingServiceConstants,
].map((registry) => [registry, Object.getOwnPropertyDescriptors(registry)] as const);
beforeEach(() => {
  // Whole descriptors are put back, not values alone, so a getter remains a getter.
  for (const [registry, values] of defaults) Object.defineProperties(registry, values);
});

// Each run of the check-in's bar takes up to ten seconds, by chance.
const { random } = Math;
// Shrinks chance to between 0 and 0.02, which keeps the wait short. The original is taken out
// first, or the function would call itself.
Math.random = () => random() / 50;

// Between them these take every option of every choice. The host's defaults are in `apps.test.tsx`.
test.each([
  ["V1, with every last option", -1, { version: "V1" }],
  ["V2, with every second option", 1, { version: "V2", firstBenefitsPage: "no" }],
  ["V3, with vouchers", 0, { version: "V3", ordering: "yes", firstBenefitsPage: "yes", allBenefits: "yes" }],
])("the kit's host in %s: every page and popup opens, and a meal is paid", async (_name, place, choices) => {
  // The place picks an option from each choice, counted as in a list: -1 is the last, 1 the
  // second. The named choices are set apart from it.
  const phone = await openKitHost(place, choices);
  await tourKitHost(phone);
  const { consentPopUps, kitPopUps, scanner } = await import("./popUps");
  // Place 0 is falsy, so the third variant goes without the consent popups.
  for (const popUp of [...kitPopUps(), ...(place ? consentPopUps() : [])]) await phone.show(popUp);
  await phone.show(scanner());
  await phone.press("Saisir le code à la main");
  await phone.open("/settings/deleteaccount", { isPasswordConfirmed: true });

  await phone.open("/benefits");
  await phone.press(/Une gaufre offerte|Une boisson chaude/);

  await phone.open("/stores");
  await phone.press("Liste", /^Le Comptoir des Lodges./);
  await phone.see(/^lundi/i);

  await phone.open("/ordering");
  await phone.type(/restaurant/i, "Lodges");
  await phone.press(/^Le Comptoir des Lodges/, /À emporter/);
  // Read only now, after the host has made its choices: the step exists in some variants only.
  if (SettingConstants.SHOW_ORDERING_ONBOARDING) await phone.press("C’est parti");
  await phone.press("Cadeaux", "Coupons");
  // Here the first variant's tile is a picture alone.
  if (choices.version !== "V1") await phone.see("Formule du midi");
  await phone.press("Burgers");
  await phone.press(/^Burger de la savane/, /^Burger seul/);
  if (RenderConstants.NO_MODIFIERS_FIRST_PAGE) await phone.press("Suivant");
  await phone.press(/^Ajouter/, "Continuer sans supplément");
  await phone.see("Une douceur pour finir ?");
  // Three presses in turn: decline the dessert, open the basket, then pay the amount on the
  // button.
  await phone.press("Continuer sans supplément", /Mon panier/, /^(Payer|Confirmer) ?€/);
  if (SettingConstants.HAS_FLOW_CHECK_SUMMARY_BEFORE_PAYMENT) await phone.press(/^(Payer|Confirmer)/);
  await phone.press("Payer par carte");
  await phone.payInBrowser();
  await phone.see(/^Merci/);
  // The first variant asks for one confirmation, the others for the place and a name before the
  // order starts.
  if (choices.version === "V1") await phone.press("Oui, préparez ma commande");
  else {
    await phone.press("Je suis au restaurant");
    await phone.type(/./, "Zuri");
    await phone.press("Lancer la commande");
  }
  // The order ends with a number of exactly three digits.
  await phone.see(/^\d{3}$/);
});
