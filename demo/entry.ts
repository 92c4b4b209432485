import { registerRootComponent } from "expo";
import type { ComponentType } from "react";

/** What else the demo build can start with, by the first segment of the address. */
const roots: Record<string, () => Promise<{ default: ComponentType }>> = {
  gallery: () => import("./gallery/GalleryApplication"),
  kit: () => import("./kit/KitApplication"),
};

export async function openDemo(openPark: () => void) {
  const { pathname = "", search } = globalThis.location ?? {};
  // The framework reads this when it is loaded.
  if (new URLSearchParams(search).has("web-branch")) Object.assign(globalThis, { velmoraWebBranch: true });
  const load = roots[pathname.split("/")[1]];
  if (load) registerRootComponent(await withTexts(load));
  else openPark();
  const { offerApp }: typeof import("./bench") = require("./bench");
  offerApp();
}

async function withTexts(load: (typeof roots)[string]) {
  const [{ default: Root }, { DemoApplication }, { serverTranslations }, { ownTexts }] = await Promise.all([
    load(),
    import("./DemoApplication"),
    import("./data/translations"),
    import("./data/messages"),
  ]);
  DemoApplication.platformTexts = { ...ownTexts, ...serverTranslations };
  return Root;
}
