import { Application, type HttpFailure, Managers } from "framework";
import {
  HistoryOperation,
  hasNoAnswer,
  ignore,
  ManualEarnedPointsOperation,
  type PointsHistoryEntry,
  type PointsTransfer,
} from "platform-client";
import { oneOnAllPages } from "../../Common/Helpers/hearOut";

/** A call may end without an answer and without a failure. */
type Answer = "gone" | { failure?: HttpFailure };
/** Without the history nothing is sent. */
export type GiftEnd = Answer | "no history";

interface SentGift extends PointsTransfer {
  /** By the member of this session. */
  session: number;
  /** How many movements of its size the history listed just before. */
  listed: number;
}

/** Those whose answer was lost. */
let lostGifts: SentGift[] = [];

/**
 * Gives points to another member, once: the platform cannot tell a second press from a second gift. So a gift whose
 * answer was lost is looked up in the points history, since the balance changes for other reasons too.
 * Who presses again while it is under way, also after closing the popup, waits for the same gift.
 */
export function sendGift(gift: PointsTransfer) {
  const session = currentSession();
  return oneOnAllPages(`send ${gift.points} points to ${gift.code}`, () => sendOnce({ ...gift, session }));
}

async function sendOnce({ session, ...gift }: Omit<SentGift, "listed">): Promise<GiftEnd> {
  const history = await readHistory();
  // Another member may have signed in meanwhile, whose points these are not.
  if (!history || session !== currentSession()) return "no history";
  // What is not listed by now never went: else the next gift of this size, to whomever, would pass for it.
  lostGifts = lostGifts.filter((lost) => lost.session === session && isListed(lost, history));
  const same = lostGifts.find(({ code, points }) => code === gift.code && points === gift.points);
  if (same) {
    lostGifts = lostGifts.filter((lost) => lost !== same);
    return "gone";
  }

  const sent = { ...gift, session, listed: countGifts(gift.points, history) };
  const end = await post(gift);
  if (end === "gone" || !hasNoAnswer(end.failure)) return end;
  const newHistory = await readHistory();
  if (newHistory && isListed(sent, newHistory)) return "gone";
  lostGifts.push(sent);
  return end;
}

const currentSession = () => Application.current.resolve(Managers.AUTH_MANAGER).session;

const countGifts = (size: number, history: PointsHistoryEntry[]) =>
  history.filter(({ points }) => points === -size).length;

const isListed = ({ points, listed }: SentGift, history: PointsHistoryEntry[]) =>
  countGifts(points, history) > listed;

async function readHistory() {
  const history = await new HistoryOperation().Gets({}, ignore);
  return history === null ? [] : history;
}

async function post(gift: PointsTransfer): Promise<Answer> {
  let end: Answer = {};
  await new ManualEarnedPointsOperation().Post(
    {},
    gift,
    (failure) => {
      end = { failure };
    },
    () => {
      end = "gone";
    },
  );
  return end;
}
