import type * as phone from "./index";
import type { Bench, BenchAnswers } from "./index";

declare global {
  interface Window {
    bench?: Bench;
  }
}

/** The answers lie in the browser's storage, so that they stand before the app starts. */
const ANSWERS = "bench";

// The bundler writes the setting in as a constant and drops what it rules out. So each place asks by itself.
export const hasBench = process.env.EXPO_PUBLIC_DEMO === "1";

export const offer: typeof phone.offer = (members) => {
  if (process.env.EXPO_PUBLIC_DEMO === "1") {
    window.bench ??= {} as Bench;
    // Copied with their getters: a route read now would stay the first one.
    Object.defineProperties(window.bench, Object.getOwnPropertyDescriptors(members));
  }
};

export const benchAnswer: typeof phone.benchAnswer = (name) => {
  if (process.env.EXPO_PUBLIC_DEMO === "1") return readAnswers()[name];
  return undefined;
};

function readAnswers(): BenchAnswers {
  const text = localStorage.getItem(ANSWERS);
  if (!text) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch {
    console.warn(`The text under "${ANSWERS}" in the browser's storage is not JSON: ${text}`);
    return {};
  }
}

offer({
  get answers() {
    return readAnswers();
  },
  set answers(answers) {
    localStorage.setItem(ANSWERS, JSON.stringify(answers));
  },
});
