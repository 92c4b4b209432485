/** One analytics service. Its calls neither fail nor make their caller wait. */
export interface Analytics {
  /** Runs for every view that mounts, hundreds at a time; a route that repeats the one before is left out. */
  logScreen(route: string): void;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  /** Whether anything is collected at all. */
  setCollection(on: boolean): Promise<void>;
}

export function withoutRepeats(tell: (route: string) => void): (route: string) => void {
  let last: string | undefined;
  return (route) => {
    if (route === last) return;
    last = route;
    tell(route);
  };
}
