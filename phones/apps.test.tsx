import { Application, Managers } from "framework";
import type { ComponentType } from "react";
import { AppRegistry, Platform } from "react-native";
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
  // Through the entry, which must have named the root by the time it ends.
  const register = jest.spyOn(AppRegistry, "registerComponent");
  require("../index");
  const roots = new Map(register.mock.calls.map(([name, root]) => [name, root()]));
  expect([...roots.keys()]).toEqual(["Wildmere", "main"]);
  const Root = roots.get("Wildmere") as ComponentType;
  const phone = await openOnPhone(<Root />);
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
