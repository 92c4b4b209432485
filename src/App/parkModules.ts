import { lazyView } from "framework";
import type { ComponentType } from "react";

const loaders: Record<"payment" | "shop" | "member" | "map" | "animals", () => Promise<ComponentType>> = {
  payment: async () => (await import("../Shop/BasketView")).BasketView as ComponentType,
  shop: async () => (await import("../Shop/ShopShell")).ShopShell,
  member: async () => (await import("../Member/MemberShell")).MemberShell,
  map: async () => (await import("../Map/MapShell")).MapShell,
  animals: async () => (await import("../Animals/AnimalsShell")).AnimalsShell,
};

/** Modules that the home does without, by the path segment after the language. */
export const parkModules = Object.entries(loaders).map(([name, load]) => [name, lazyView(load)] as const);

/** Fetches them all, and the home's other pages, so that they open also when the network has gone. */
export function loadParkModules() {
  const homePages = [() => import("../Home/OthersView"), () => import("../Home/OtherPageView")];
  for (const load of [...Object.values(loaders), ...homePages]) load().catch(console.warn);
}
