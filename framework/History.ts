/** One visited page: its path and whatever the page was handed as parameters. */
interface HistoryEntry {
  path: string;
  state?: unknown;
}

/** The visited paths, as the navigation manager moves through them and the router draws them. */
export interface History {
  /** The entry now shown. A new object after every move, also to the path already shown. */
  readonly entry: HistoryEntry;
  readonly length: number;
  push(path: string, state?: unknown): void;
  replace(path: string, state?: unknown): void;
  /** Moves by so many entries, at most to either end; a given state replaces that of the entry reached. */
  go(steps: number, state?: { value: unknown }): void;
  /** Gives what the page now shown was handed, and forgets it. */
  takeState(): unknown;
  /** Forgets every entry but the one now shown. */
  clear(): void;
  subscribe(listener: () => void): () => void;
}

abstract class Listened {
  private listeners = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  protected tell() {
    for (const listener of [...this.listeners]) listener();
  }
}

export class MemoryHistory extends Listened implements History {
  private entries: HistoryEntry[] = [{ path: "/" }];
  private index = 0;

  get entry() {
    return this.entries[this.index];
  }

  get length() {
    return this.entries.length;
  }

  push(path: string, state?: unknown) {
    this.entries = [...this.entries.slice(0, this.index + 1), { path, state }];
    this.index += 1;
    this.tell();
  }

  replace(path: string, state?: unknown) {
    this.entries[this.index] = { path, state };
    this.tell();
  }

  go(steps: number, state?: { value: unknown }) {
    this.index = Math.min(Math.max(this.index + steps, 0), this.entries.length - 1);
    const { path, state: own } = this.entry;
    this.entries[this.index] = { path, state: state ? state.value : own };
    this.tell();
  }

  takeState() {
    const { state } = this.entry;
    this.entry.state = undefined;
    return state;
  }

  clear() {
    this.entries = [this.entry];
    this.index = 0;
  }
}

/**
 * The browser's own history. It can only keep values that can be cloned, and a page's parameters may
 * be anything: so it keeps a number, and the parameters stay here.
 */
export class BrowserHistory extends Listened implements History {
  private states = new Map<number, unknown>();
  /** Above the numbers of an earlier load, which the browser's entries still hold. */
  private last = Date.now();
  private pending?: { value: unknown };
  entry: HistoryEntry = { path: window.location.pathname };

  constructor() {
    super();
    window.addEventListener("popstate", ({ state }: PopStateEvent) => {
      const id = typeof state === "number" ? state : 0;
      if (this.pending) this.states.set(id, this.pending.value);
      this.pending = undefined;
      this.entry = { path: window.location.pathname, state: this.states.get(id) };
      this.tell();
    });
  }

  get length() {
    return window.history.length;
  }

  push(path: string, state?: unknown) {
    this.write("pushState", path, state);
  }

  replace(path: string, state?: unknown) {
    this.write("replaceState", path, state);
  }

  go(steps: number, state?: { value: unknown }) {
    this.pending = state;
    window.history.go(steps);
  }

  takeState() {
    const { state } = this.entry;
    this.entry.state = undefined;
    this.states.delete(window.history.state);
    return state;
  }

  /** A browser keeps its entries: no page may take them away. */
  clear() {}

  private write(how: "pushState" | "replaceState", path: string, state: unknown) {
    this.last += 1;
    this.states.set(this.last, state);
    window.history[how](this.last, "", path);
    this.entry = { path, state };
    this.tell();
  }
}
