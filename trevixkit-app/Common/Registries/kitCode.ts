import { LaterCode } from "device/laterCode";
import { gestureCode } from "../Gestures/lazyGestures";
import { illustrationCode } from "../Pictures/Illustration";

export const kitCode = new LaterCode(() => import("./kitViews"));

/** Fetches all of the kit's pages and popups, so that they open at once, and also when the network has gone. */
export const loadKitViews = () => Promise.all([kitCode.load(), gestureCode.load(), illustrationCode.load()]);
