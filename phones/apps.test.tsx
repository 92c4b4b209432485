import { Application, Managers } from "framework";
import type { ComponentType } from "react";
import { Platform } from "react-native";
import { openOnPhone } from "./phone";

test.each<[string, () => Promise<ComponentType>]>([
  ["gallery", async () => (await import("../demo/gallery/GalleryApplication")).default],
  ["kit's host", async () => (await import("../demo/kit/KitApplication")).default],
  ["park", async () => (await import("../src/App/ParkApplication")).ParkApplication],
])("every page of the %s opens", async (_name, load) => {
  const App = await load();
  const phone = await openOnPhone(<App />);
  await phone.tour();
});

test("a visitor looks around the park, and changes the language on the way", async () => {
  const { ParkApplication } = await import("../src/App/ParkApplication");
  const phone = await openOnPhone(<ParkApplication />);
  await phone.press("Skip");
  await phone.see("Welcome, Zuri");
  await phone.press("Shop");
  await phone.press("Map");
  await phone.see("Le Baobab");
  await phone.do(() => Application.current.resolve(Managers.LANGUAGE_MANAGER).setLanguage("nl-BE"));
  await phone.press("Dieren");
  await phone.press("Afrikaanse olifant");
  await phone.see("Beschrijving");
  if (Platform.OS === "android") await phone.pressBack();
  else await phone.press("Sluiten");
  await phone.miss("Beschrijving");
  await phone.press("Inspiratie");
  await phone.see("Welkom, Zuri");
});
