import { LaterCode } from "device/laterCode";

/** The calendar and the drop-down list, with a date library and its languages. */
export const pickerCode = new LaterCode(() => import("./pickers"));
