/*
 * Offers the gesture views through one shared loader, so importing them here does not pull in
 * their libraries.
 */
import { LaterCode } from "device/laterCode";
import { lazyView } from "framework";
import type * as gestureViews from "./gestureViews";

export const gestureCode = new LaterCode(() => import("./gestureViews"));

/**
 * The cast keeps the component generic in its item type.
 */
export const CardCarousel = lazyView(
  gestureCode,
  (views) => views.CardCarousel,
) as typeof gestureViews.CardCarousel;

export const Sheet = lazyView(gestureCode, (views) => views.Sheet);
