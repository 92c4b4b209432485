import { loadMap } from "device/map";
import { loadAnimationPlayer } from "device/vectorAnimation";
import { pickerCode } from "../Common/Components/pickerCode";

/** The heavy libraries under the park's later pages, each of which comes in a script of its own. */
export const loadLibraries = () => Promise.all([loadMap(), loadAnimationPlayer(), pickerCode.load()]);
