import { loadMap } from "device/map";
import { loadAnimationPlayer } from "device/vectorAnimation";
import { calendarCode } from "../Common/Components/calendarCode";

/** The heavy libraries under the park's later pages, each of which comes in a script of its own. */
export const loadLibraries = () => Promise.all([loadMap(), loadAnimationPlayer(), calendarCode.load()]);
