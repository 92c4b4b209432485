import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { openDesk } from "./desk/desk";

/** What else the demo build can start with, by the first segment of the address. */
const roots: Record<string, () => Promise<{ default: ComponentType }>> = {
  gallery: () => import("./gallery/GalleryApplication"),
  kit: () => import("./kit/KitApplication"),
};

/** On the web branch the address is the page's own path, which begins with its language. Only the gallery opens there. */
const pageOfGallery = /^\/[a-z]{2}-[A-Z]{2}\//;

/** No phone is as wide: the app then lies in a frame, in which it starts again. */
const WIDE = 760;

export async function openDemo(openPark: () => void) {
  const { pathname = "", search } = globalThis.location ?? {};
  const isReloaded = pageOfGallery.test(pathname);
  // The framework reads this when it is loaded.
  if (isReloaded || new URLSearchParams(search).has("web-branch"))
    Object.assign(globalThis, { velmoraWebBranch: true });
  const root = isReloaded ? "gallery" : pathname.split("/")[1];
  if (root !== "gallery" && globalThis.innerWidth >= WIDE) return openDesk();
  const load = roots[root];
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
