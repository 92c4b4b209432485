import { LaterCode } from "device/laterCode";
import { lazyView } from "framework";

/** The sheet alone rests on the animation and gesture libraries, which weigh more than the rest of the app. */
export const sheetCode = new LaterCode(() => import("./Sheet"));

export const Sheet = lazyView(sheetCode, (code) => code.Sheet);
