import { registerRootComponent } from "expo";
import type { ComponentType } from "react";

// What the demo build starts with: the address picks the root.
const roots: Record<string, () => Promise<{ default: ComponentType }>> = {
  gallery: () => import("./gallery/GalleryApplication"),
};

const [, name = ""] = (globalThis.location?.pathname ?? "").split("/");

// The framework reads this when it is loaded.
if (new URLSearchParams(globalThis.location?.search).has("web-branch")) {
  Object.assign(globalThis, { velmoraWebBranch: true });
}

(roots[name] ?? roots.gallery)().then((root) => registerRootComponent(root.default));
