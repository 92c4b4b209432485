/*
 * Runs each tab through the four questions a tab bar asks of ModuleHelper: whether it is current,
 * its label, its picture and its module.
 */
import { ModuleTypes } from "platform-client";
import { ImageConstants } from "../Registries/ImageConstants";
import { ModulesConstants } from "../Registries/ModulesConstants";
import { ModuleHelper } from "./ModuleHelper";

const MAP = 903;
/**
 * Never described, so it has no path. On the map route it must still be unselected: an undefined
 * path made into a pattern would match every route.
 */
const UNKNOWN = 950;
const { HOME, NEWS, Payments } = ModuleTypes;
const { HOME_SELECTED_IMAGE, NEWS_SELECTED_IMAGE } = ImageConstants;

test.each([
  ["the first kit tab", HOME, "/fr-BE/onboarding/home", true, "home.title", HOME_SELECTED_IMAGE, 101],
  ["another kit tab", NEWS, "/fr-BE/home/main", false, "news.title", NEWS_SELECTED_IMAGE, 104],
  ["a host's tab", MAP, "/fr-BE/map/main", true, "menu.Map", "map.svg", MAP],
  ["a host's tab elsewhere", MAP, "/fr-BE/home/main", false, "menu.Map", "map.svg", MAP],
  ["an undescribed tab", UNKNOWN, "/fr-BE/map/main", false, "no.translation", HOME_SELECTED_IMAGE, UNKNOWN],
  ["the payment", Payments, "/fr-BE/payment", false, "no.translation", HOME_SELECTED_IMAGE, 111],
])("%s", (_, tab, route, isSelected, label, picture, module) => {
  // The registry is shared by all cases; setting the same key again just replaces the entry.
  ModulesConstants.MODULE_CUSTOM.set(MAP, { translation: "menu.Map", path: "map", imageSelected: "map.svg" });
  expect(ModuleHelper.isSelected(route, tab)).toBe(isSelected);
  expect(ModuleHelper.getTranslations(tab)).toBe(label);
  // Asks for the selected picture even where the tab is not selected.
  expect(ModuleHelper.getImages(tab, true)).toBe(picture);
  expect(ModuleHelper.getModules(tab)).toBe(module);
});
