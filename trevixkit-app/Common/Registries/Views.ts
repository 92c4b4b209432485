import type { ComponentProps, ComponentType } from "react";
import type * as kitViews from "./kitViews";
import type { viewNames } from "./viewLoaders";

/**
 * The views that registries, helpers and hosts name. Most of these views read the registries themselves, so the
 * table is filled by a file of its own.
 */
export const Views = {} as {
  readonly [Name in (typeof viewNames)[number]]: ComponentType<ComponentProps<(typeof kitViews)[Name]>>;
};
