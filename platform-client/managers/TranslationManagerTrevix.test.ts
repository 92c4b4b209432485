/*
 * Drives lookups through the three sources of texts (just sent, stored, the app's own) with keys
 * that stop at different steps, then checks that sent texts reach the storage.
 */
import { Managers } from "framework";
import { StorageConstants } from "../StorageConstants";
import { startPlatform } from "../testPlatform";
import { TranslationManagerTrevix } from "./TranslationManagerTrevix";

const entry = (key: string, value: string | null, languageKey = "nl-BE") => ({
  key,
  translationValues: [{ languageKey, value }],
});

test.each([
  ["lynx", "new lynx", "NEW LYNX"],
  ["otter", "stored otter", "STORED OTTER"],
  ["wolf", "own wolf", "OWN WOLF"],
  ["bear", "own bear", "OWN BEAR"],
  ["crane", "", "crane"],
  ["stork", "[stork]", "[STORK]"],
  ["bison", "[bison]", "[BISON]"],
  ["constructor", "[constructor]", "[CONSTRUCTOR]"],
  ["@lynx", "new lynx", "NEW LYNX"],
  ["@wolf", "wolf", "WOLF"],
])("%s reads %p", (key, text, upperCase) => {
  startPlatform(() => undefined);
  const manager = new TranslationManagerTrevix({
    lynx: { "nl-BE": "own lynx" },
    otter: { "nl-BE": "own otter" },
    wolf: { "nl-BE": "own wolf" },
    bear: { "nl-BE": "own bear" },
    bison: { "nl-BE": "own bison" },
    crane: { "fr-BE": "grue" },
    stork: { "nl-BE": "" },
  });
  // Wolf's null leads on to "own wolf", but bison, without translationValues, makes the lookup
  // throw and ends as "[bison]" although the app has its own text. Bear's first entry knows only
  // fr-BE and hides the second, so "own bear" wins.
  manager.setServiceTranslations([
    entry("lynx", "new lynx"),
    entry("otter", ""),
    entry("wolf", null),
    entry("bear", "ours", "fr-BE"),
    entry("bear", "second entry"),
    { key: "bison" } as never,
  ]);
  manager.setPersistanceTranslations([entry("lynx", "stored lynx"), entry("otter", "stored otter")]);
  expect(manager.translate(key, "nl-BE")).toBe(text);
  // Crane has no nl-BE text: translate gives "", and the upper-case call falls back to the key
  // unchanged, "crane".
  expect(manager.translateUpperCase(key, "nl-BE")).toBe(upperCase);
});

test("what the platform has sent is kept for the next start", async () => {
  const { application } = startPlatform(() => undefined);
  const translations = [entry("lynx", "new lynx")];
  new TranslationManagerTrevix({}).setServiceTranslations(translations);
  const storage = application.resolve(Managers.STORAGE_MANAGER);
  // The array is stored as it came, not the map built from it.
  expect(await storage.fetch(StorageConstants.CURRENT_TRANSLATIONS_KEY)).toEqual(translations);
});
