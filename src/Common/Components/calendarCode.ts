import { LaterCode } from "device/laterCode";

/** The calendar brings a date library and its languages along. */
export const calendarCode = new LaterCode(() => import("react-native-ui-datepicker"));
