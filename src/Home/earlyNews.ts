import { contentBackend } from "../Services/backends";
import { InspirationsService } from "../Services/content";
import type { Inspiration } from "../Services/records";

interface EarlyNews {
  /** Undefined until they have arrived, and when they were lost. */
  list?: Inspiration[];
  ended: Promise<void>;
}

let early: EarlyNews | undefined;

/** Asks for the news before anything else, so that they travel while the app starts. */
export function askForNews() {
  const ended = new InspirationsService(contentBackend).get((list) => {
    asked.list = list;
  });
  const asked: EarlyNews = { ended };
  early = asked;
}

/** For the first home alone: every later one shows what is new by then. */
export function takeEarlyNews() {
  const taken = early;
  early = undefined;
  return taken;
}
