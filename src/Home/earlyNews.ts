import { contentBackend } from "../Services/backends";
import { InspirationsService } from "../Services/content";
import type { Inspiration } from "../Services/records";

interface EarlyNews {
  /** Undefined until they have arrived, and when they were lost. */
  list?: Inspiration[];
  ended: Promise<void>;
  /** Lost only after a long wait: another request would double it. */
  hasHung?: boolean;
  askedAt: number;
}

/** The welcome pages may stay open for a day, and a request that has hung so long will not end soon. */
const GOOD_FOR = 5000;

let early: EarlyNews | undefined;

/** Before anything else, so that they travel while the app starts. */
export function askForNews() {
  const service = new InspirationsService(contentBackend);
  const request = service.get((list) => {
    asked.list = list;
  });
  const ended = request.then(() => {
    asked.hasHung = !asked.list && isOld(asked);
  });
  const asked: EarlyNews = { ended, askedAt: Date.now() };
  early = asked;
}

/** For the first home alone: every later one shows what is new by then. */
export function takeEarlyNews() {
  const taken = early;
  early = undefined;
  return taken && !isOld(taken) ? taken : undefined;
}

const isOld = ({ askedAt }: EarlyNews) => Date.now() - askedAt >= GOOD_FOR;
