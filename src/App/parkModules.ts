import { LaterCode } from "device/laterCode";
import { lazyView } from "framework";
import type { ComponentType } from "react";
import { loadKitViews, WaitingView } from "trevixkit-app";

export const parkCode = new LaterCode(() => import("./parkViews"));

type ParkViews = NonNullable<typeof parkCode.loaded>;

const parkView = (pick: (views: ParkViews) => ComponentType) => lazyView(parkCode, pick, WaitingView);

export const OthersView = parkView((views) => views.OthersView);
export const OtherPageView = parkView((views) => views.OtherPageView);

/** Modules that the home does without, by the path segment after the language. */
export const parkModules: [name: string, Module: ComponentType][] = [
  ["payment", parkView((views) => views.BasketView)],
  ["shop", parkView((views) => views.ShopShell)],
  ["member", parkView((views) => views.MemberShell)],
  ["map", parkView((views) => views.MapShell)],
  ["animals", parkView((views) => views.AnimalsShell)],
];

/** Fetches every page and popup, so that they open at once, and also when the network has gone. */
export function loadParkModules() {
  Promise.all([parkCode.load().then((views) => views.loadLibraries()), loadKitViews()]).catch(console.warn);
}
