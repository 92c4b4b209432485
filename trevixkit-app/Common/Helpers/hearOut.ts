import { Application, type ErrorCallback, type HttpFailure, Managers, type SuccessCallback } from "framework";
import { ErrorManagementHelper } from "platform-client";

type Call<Answer> = (onError: ErrorCallback, onSuccess: SuccessCallback<Answer>) => Promise<unknown>;

/** Those under way, by the page that has begun them and by their name. */
const errands = new WeakMap<object, Map<string, Promise<unknown>>>();

/**
 * One errand of a page at a time: a second start, such as that of a double tap, sends nothing and only waits for the
 * first. Whoever leaves and comes back has a new page, which waits for nothing of the old one.
 * The errand calls `release` when its answer has come, so that what follows may begin the next one.
 */
export function oneAtATime(page: object, name: string, errand: (release: () => void) => Promise<unknown>) {
  const ofPage = errands.get(page) ?? new Map<string, Promise<unknown>>();
  errands.set(page, ofPage);
  const underWay = ofPage.get(name);
  if (underWay) return underWay;
  const release = () => {
    if (ofPage.get(name) === started) ofPage.delete(name);
  };
  const started: Promise<unknown> = Promise.resolve()
    .then(() => errand(release))
    .finally(release);
  ofPage.set(name, started);
  return started;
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
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  const { session } = auth;
  // Whose session the platform has ended still wants to know what has come of their press.
  const isAwaited = () => session === auth.session || (session === auth.endedSession && auth.isSignedOut);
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
