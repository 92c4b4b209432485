/*
 * Asks one banner manager for the banners of two languages, the first answered by the platform
 * stub and the second failing, and counts the requests to show that each language is asked for
 * once.
 */
import { LanguageManager, Managers } from "framework";
import { OrderSources } from "../enums";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { startPlatform } from "../testPlatform";
import { BannerManager } from "./BannerManager";

test("each language keeps what came first, a failure too", async () => {
  const { application, requests } = startPlatform(({ path }) =>
    path.endsWith("fr-BE") ? { status: 200, body: { data: ["French"] } } : { status: 500 },
  );
  const showError = jest.spyOn(ErrorManagementHelper, "getTrevixError").mockImplementation();
  const languages = new LanguageManager("fr-BE", ["fr-BE", "nl-BE"]);
  application.register(Managers.LANGUAGE_MANAGER, languages);
  const manager = new BannerManager();
  expect(await manager.getBanners(1, OrderSources.APP)).toEqual(["French"]);
  languages.language = "nl-BE";
  expect(await manager.getCurrentBanners(1, OrderSources.APP, 101, "main")).toEqual([]);
  expect(showError).toHaveBeenCalledTimes(1);

  expect(await manager.getCurrentBanners(1, OrderSources.APP, 101, "main")).toEqual([]);
  languages.language = "fr-BE";
  // Store 2 gets the French banners that were fetched for store 1, as the map is keyed by language
  // alone.
  expect(await manager.getBanners(2, OrderSources.APP)).toEqual(["French"]);
  expect(requests).toHaveLength(2);
});
