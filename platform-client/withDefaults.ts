type Defaults<Settings> = {
  readonly [Name in keyof Settings as `DEFAULT_${Name & string}`]: Settings[Name];
};

/**
 * A registry that a host app may adjust before the start: everyone reads the entries by their own names,
 * and beside each stands, under `DEFAULT_` and its name, the value it began with.
 */
export function withDefaults<Settings extends object>(settings: Settings): Settings & Defaults<Settings> {
  const registry: Record<string, unknown> = {};
  for (const name in settings) registry[name] = registry[`DEFAULT_${name}`] = settings[name];
  return registry as Settings & Defaults<Settings>;
}
