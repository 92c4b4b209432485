/** Ends what it was returned for. */
export interface Subscription {
  remove(): void;
}

/**
 * One event of the phone with any number of listeners. The same function may be added several times:
 * views of one class share their methods.
 */
export function createEvent<Value>() {
  const entries = new Set<{ handler: (value: Value) => void }>();
  return {
    add(handler: (value: Value) => void): Subscription {
      const entry = { handler };
      entries.add(entry);
      return { remove: () => void entries.delete(entry) };
    },
    /** Tells those who listen now, except the ones that an earlier listener removes meanwhile. */
    tell(value: Value): void {
      for (const entry of [...entries]) {
        if (entries.has(entry)) entry.handler(value);
      }
    },
  };
}
