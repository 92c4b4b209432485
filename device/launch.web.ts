import { registerRootComponent } from "expo";
import type * as phone from "./launch";

/**
 * Right after the script, not inside it. The toolkit's styles throw and catch an error when they load, and to
 * tell where that happened a browser that is being inspected parses every running script once more.
 */
export const launch: typeof phone.launch = (start) => queueMicrotask(start);

/** A page has one root, which is drawn at once. */
export const registerRoot: typeof phone.registerRoot = (_name, Root) => registerRootComponent(Root);
