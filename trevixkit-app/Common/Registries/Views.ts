import type { ComponentType } from "react";
import type { loaders } from "./viewLoaders";

type Loaders = typeof loaders;

type PropertiesOf<View> = View extends new (
  properties: infer Properties,
) => unknown
  ? Properties
  : View extends (properties: infer Properties) => unknown
    ? Properties
    : never;

/**
 * The views that registries and helpers name. Most of these views read the registries themselves, so the
 * table is filled by a file of its own, and each view is fetched when it is first drawn.
 */
export const Views = {} as {
  readonly [Name in keyof Loaders]: ComponentType<
    PropertiesOf<Awaited<ReturnType<Loaders[Name]>>[Name & keyof Awaited<ReturnType<Loaders[Name]>>]>
  >;
};
