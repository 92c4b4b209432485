import { ModuleTypes } from "platform-client";
import type { ImageValue } from "../Pictures/ImageHelper";
import { ImageConstants } from "../Registries/ImageConstants";
import { ModulesConstants } from "../Registries/ModulesConstants";
import { SettingConstants } from "../Registries/SettingConstants";

interface KitTab {
  /** As the registries of pictures and modules call it. */
  name: "HOME" | "BENEFITS" | "STORES" | "NEWS" | "SETTINGS" | "ORDERS" | "REORDER";
  title: string;
  /** Patterns of the routes on which the tab is the current one. */
  paths: () => string[];
}

const kitTabs = new Map<number, KitTab>([
  [ModuleTypes.HOME, { name: "HOME", title: "home.title", paths: () => ["home"] }],
  [ModuleTypes.BENEFITS, { name: "BENEFITS", title: "benefits.title", paths: () => ["benefits"] }],
  [ModuleTypes.STORES, { name: "STORES", title: "stores.title", paths: () => SettingConstants.PATH_STORES }],
  [ModuleTypes.NEWS, { name: "NEWS", title: "news.title", paths: () => SettingConstants.PATH_NEWS }],
  [
    ModuleTypes.SETTINGS,
    { name: "SETTINGS", title: "more.title", paths: () => SettingConstants.PATH_SETTINGS },
  ],
  [ModuleTypes.ORDERS, { name: "ORDERS", title: "orders.title", paths: () => ["ordering"] }],
  [ModuleTypes.REORDER, { name: "REORDER", title: "reorder.title", paths: () => ["reorder"] }],
]);

/**
 * What a tab bar needs to know of a tab: a value of `ModuleTypes`, or the id of a module that the host has
 * described in `MODULE_CUSTOM`.
 */
export class ModuleHelper {
  static isSelected(route: string, tab: number): boolean {
    const paths = kitTabs.get(tab)?.paths() ?? [ModulesConstants.MODULE_CUSTOM.get(tab)?.path];
    return ModuleHelper.find(
      paths.filter((path) => path !== undefined),
      route,
    );
  }

  /** Each path is a pattern, searched anywhere in the route. */
  static find(paths: string[], route: string): boolean {
    return paths.some((path) => new RegExp(path).test(route));
  }

  static getImages(tab: number, isSelected: boolean): ImageValue {
    const custom = ModulesConstants.MODULE_CUSTOM.get(tab);
    const name = kitTabs.get(tab)?.name;
    if (isSelected) {
      return name
        ? ImageConstants[`${name}_SELECTED_IMAGE`]
        : (custom?.imageSelected ?? ImageConstants.HOME_SELECTED_IMAGE);
    }
    return name
      ? ImageConstants[`${name}_NOTSELECTED_IMAGE`]
      : (custom?.imageNotSelected ?? ImageConstants.HOME_NOTSELECTED_IMAGE);
  }

  /** Key of the label. */
  static getTranslations(tab: number): string {
    return (
      kitTabs.get(tab)?.title || ModulesConstants.MODULE_CUSTOM.get(tab)?.translation || "no.translation"
    );
  }

  /** Id of the module that the tab opens. */
  static getModules(tab: number): number {
    if (tab === ModuleTypes.Payments) return ModulesConstants.MODULE_PAYMENT;
    const name = kitTabs.get(tab)?.name;
    return name ? ModulesConstants[`MODULE_${name}`] : tab;
  }
}
