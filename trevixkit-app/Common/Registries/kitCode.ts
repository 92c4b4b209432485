import { LaterCode } from "device/laterCode";
import { illustrationCode } from "../Pictures/Illustration";
import { sheetCode } from "../Widgets/lazySheet";

export const kitCode = new LaterCode(() => import("./kitViews"));

/** Fetches all of the kit's pages and popups, so that they open at once, and also when the network has gone. */
export const loadKitViews = () => Promise.all([kitCode.load(), sheetCode.load(), illustrationCode.load()]);
