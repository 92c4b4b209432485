import AsyncStorage from "@react-native-async-storage/async-storage";
import { SettingServiceConstants } from "platform-client";
import * as kit from "trevixkit-app";
import { openKitHost, tourKitHost } from "./kitHost";

const { ColorConstants, FeaturesConstants, FunctionConstants, RenderConstants, SettingConstants } = kit;

// A host makes its choices once, at its start, and has no way to take them back.
const defaults = [ColorConstants, FeaturesConstants, FunctionConstants, RenderConstants, SettingConstants, SettingServiceConstants].map(
  (registry) => [registry, Object.getOwnPropertyDescriptors(registry)] as const,
);
beforeEach(async () => {
  for (const [registry, values] of defaults) Object.defineProperties(registry, values);
  await AsyncStorage.clear();
});

// Between them these take every option of every choice. The host's defaults are in `apps.test.tsx`.
test.each([
  ["V1, with every last option", -1, { version: "V1" }],
  ["V2, with every second option", 1, { firstBenefitsPage: "no" }],
  ["V3, with vouchers", 0, { version: "V3", ordering: "yes", firstBenefitsPage: "yes", allBenefits: "yes" }],
])("the kit's host in %s: every page and popup opens, and a meal is paid", async (_name, place, choices) => {
  const phone = await openKitHost(place, choices);
  await tourKitHost(phone);

  await phone.open("/ordering");
  await phone.press(/Le Comptoir des Lodges/, /À emporter/);
  await phone.press(/^Burger de la savane/, /^Burger seul/);
  await phone.press(/^Ajouter/, "Continuer sans supplément");
  await phone.see("Une douceur pour finir ?");
  await phone.press("Continuer sans supplément", /Mon panier/, /^(Payer|Confirmer) ?€/);
  await phone.press("Payer par carte");
  await phone.payInBrowser();
  await phone.see(/^Merci/);

  await phone.open("/host");
  await phone.press("Se déconnecter");
});
