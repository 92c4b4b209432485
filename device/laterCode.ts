import { useEffect, useState } from "react";

const RETRY_AFTER = 2000;

/** What the bundler reports when a script did not arrive, as against one that arrived and threw. */
const isFailedFetch = (failure: unknown) => failure instanceof Error && failure.name === "AsyncRequireError";

/**
 * Code that the start does without. A browser fetches it, and keeps trying while it has no network; a phone
 * has it already and only runs it later.
 */
export class LaterCode<Code> {
  /** Absent until it has arrived. */
  loaded?: Code;
  private loading?: Promise<Code>;

  constructor(private readonly fetch: () => Promise<Code>) {}

  load(): Promise<Code> {
    this.loading ??= this.keepFetching();
    return this.loading;
  }

  private async keepFetching() {
    for (;;) {
      try {
        this.loaded = await this.fetch();
        return this.loaded;
      } catch (failure) {
        if (!isFailedFetch(failure)) throw failure;
        await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
      }
    }
  }
}

/** The code if it is there, else nothing until it is. Code that throws does so in the drawing that needs it. */
export function useLaterCode<Code>(code: LaterCode<Code>): Code | undefined {
  const [, redraw] = useState<object>();
  const { loaded } = code;
  useEffect(() => {
    if (loaded) return;
    code.load().then(
      () => redraw({}),
      (failure) =>
        redraw(() => {
          throw failure;
        }),
    );
  }, [code, loaded]);
  return loaded;
}
