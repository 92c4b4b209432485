import { Application, type ErrorCallback, type HttpFailure, Managers, type SuccessCallback } from "framework";
import { ErrorManagementHelper } from "platform-client";

type Call<Answer> = (onError: ErrorCallback, onSuccess: SuccessCallback<Answer>) => Promise<unknown>;

/** Calls `release` when its answer has come, so that what follows may begin the next one. */
type Errand<Answer> = (release: () => void) => Promise<Answer>;

/** Those under way, by the page that has begun them and by their name. */
const errands = new WeakMap<object, Map<string, Promise<unknown>>>();

/**
 * One errand of a page at a time: a second start, such as that of a double tap, sends nothing and only waits for the
 * first. Whoever leaves and comes back has a new page, which waits for nothing of the old one.
 */
export function oneAtATime<Answer>(page: object, name: string, errand: Errand<Answer>): Promise<Answer> {
  const ofPage = errands.get(page) ?? new Map<string, Promise<unknown>>();
  errands.set(page, ofPage);
  const underWay = ofPage.get(name);
  // One name stands for one kind of answer.
  if (underWay) return underWay as Promise<Answer>;
  const release = () => {
    if (ofPage.get(name) === started) ofPage.delete(name);
  };
  const started: Promise<Answer> = Promise.resolve()
    .then(() => errand(release))
    .finally(release);
  ofPage.set(name, started);
  return started;
}

const allPages = {};

/**
 * For what must not be done twice whichever page asks: one opened anew waits for the errand of the page before it, and
 * gets its answer. The name says what is done, and to what: "order again 17". The next member waits for none of it.
 */
export function oneOnAllPages<Answer>(name: string, errand: Errand<Answer>) {
  const { session } = Application.current.resolve(Managers.AUTH_MANAGER);
  return oneAtATime(allPages, `${session} ${name}`, errand);
}

/** For what a visitor waits for, one press at a time. */
export const hearOut = <Answer>(
  page: object,
  errand: string,
  call: Call<Answer>,
  onError: (failure?: HttpFailure) => void,
  onSuccess: SuccessCallback<Answer>,
) => oneAtATime(page, errand, (release) => hearEach(call, onError, onSuccess, release));

/**
 * Whoever asks now gets a function that tells later whether they are still to hear of it: not once they have signed
 * out, or another has signed in.
 */
export function noteAsker() {
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  const { session } = auth;
  // Whose session the platform has ended still wants to know what has come of their press.
  return () => session === auth.session || (session === auth.endedSession && auth.isSignedOut);
}

/**
 * The same for calls that may run side by side. A call to the platform may end without calling back: the answer 404
 * and a guest's 401 go elsewhere. `onError` then runs without a failure, which its message tells as a general error.
 *
 * The answer is the member's who has asked: after a sign-out, or once another has signed in, neither callback runs.
 */
export async function hearEach<Answer>(
  call: Call<Answer>,
  onError: (failure?: HttpFailure) => void,
  onSuccess: SuccessCallback<Answer>,
  onAnswered = () => {},
): Promise<void> {
  const isAwaited = noteAsker();
  let hasCalledBack = false;
  const noting =
    <Value>(callback: (value: Value) => void) =>
    (value: Value) => {
      hasCalledBack = true;
      onAnswered();
      if (isAwaited()) callback(value);
    };
  let hasEnded = false;
  // A later call without an error callback reports to this one's. Its failure is not this page's to handle.
  const report: ErrorCallback = (failure) =>
    hasEnded ? ErrorManagementHelper.getTrevixError(failure) : noting(onError)(failure);
  await call(report, noting(onSuccess));
  hasEnded = true;
  if (!hasCalledBack) noting(onError)(undefined);
}

/**
 * A reading that may be asked for at any time. What has changed while it runs may be missing from its answer: asked
 * for meanwhile, it runs once more afterwards.
 */
export function rereading(read: () => Promise<unknown>) {
  let isReading = false;
  let isAskedFor = false;
  return async () => {
    isAskedFor = true;
    if (isReading) return;
    isReading = true;
    try {
      // What is asked for in one step is one reading.
      await undefined;
      while (isAskedFor) {
        isAskedFor = false;
        await read();
      }
    } finally {
      isReading = false;
    }
  };
}
