import type { Bench } from "device/bench";
import { benchControls } from "./controls";
import { look } from "./look";

/** For a wide window: the app in a frame of a phone's size, and the bench beside it. */
export function openDesk() {
  const phone = Object.assign(document.createElement("iframe"), { title: "Wildmere", src: location.href });
  Object.defineProperty(window, "bench", { configurable: true, get: () => phone.contentWindow?.bench });
  document.head.append(Object.assign(document.createElement("style"), { textContent: look }));
  document.getElementById("root")?.replaceChildren(
    phone,
    benchControls(() => window.bench as Bench),
  );
}
