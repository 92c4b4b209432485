import type { AppleAccount } from "../appleLogin";
import type { AppState } from "../appState";
import type { FacebookAccount } from "../facebookLogin";
import type { GoogleAccount } from "../googleLogin";
import type { PushPayload } from "../push";

/** What the outside services say in a browser. */
export interface BenchAnswers {
  facebook?: FacebookAccount | "cancelled" | "failed";
  apple?: AppleAccount | "cancelled" | "failed";
  google?: GoogleAccount | "cancelled" | "failed";
  /** Without an outcome the download stops where it is. */
  update?: { mandatory: boolean; received: number; total: number; outcome?: "installed" | "failed" };
  launchNotification?: PushPayload;
}

export interface BenchEvent {
  service: string;
  name: string;
  parameters?: Record<string, unknown>;
}

/**
 * By `window.bench` a person or a check does in a browser what only a phone can do. Only the demo build
 * has it; each facility adds its members when it loads.
 */
export interface Bench {
  readonly route: string;
  openLink(url: string): void;
  pressBack(): void;
  setAppState(state: AppState): void;
  deliverPush(payload: PushPayload): void;
  scan(text: string): void;
  setLanguage(code: string): void;
  answers: BenchAnswers;
  readonly opened: string[];
  readonly events: BenchEvent[];
}

/** A phone has no bench. */
export const hasBench: boolean = false;

export function offer(_members: Partial<Bench>): void {}

export function benchAnswer<Name extends keyof BenchAnswers>(_name: Name): BenchAnswers[Name] {
  return undefined;
}
