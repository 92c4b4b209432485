import { Application, type ErrorCallback, type HttpFailure, Managers, type SuccessCallback } from "framework";
import { ErrorManagementHelper } from "platform-client";

const errands = new WeakMap<object, Promise<unknown>>();

/**
 * One errand at a time of one sender, mostly a page: a second start, such as that of a double tap, sends nothing and
 * only waits for the first.
 * The errand calls `release` when its answer has come, so that what follows may begin the next one.
 */
export function oneAtATime(sender: object, errand: (release: () => void) => Promise<unknown>) {
  const underWay = errands.get(sender);
  if (underWay) return underWay;
  const release = () => {
    if (errands.get(sender) === started) errands.delete(sender);
  };
  const started: Promise<unknown> = Promise.resolve()
    .then(() => errand(release))
    .finally(release);
  errands.set(sender, started);
  return started;
}

/**
 * For what a visitor waits for. A call to the platform may end without calling back: the answer 404 and a guest's
 * 401 go elsewhere. `onError` then runs without a failure, which its message tells as a general error.
 *
 * The answer is the member's who has asked: after a sign-out, or once another has signed in, neither callback runs.
 */
export async function hearOut<Answer>(
  sender: object,
  call: (onError: ErrorCallback, onSuccess: SuccessCallback<Answer>) => Promise<unknown>,
  onError: (failure?: HttpFailure) => void,
  onSuccess: SuccessCallback<Answer>,
): Promise<void> {
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  const { session } = auth;
  // Whose session the platform has ended still wants to know what has come of their press.
  const isAwaited = () => session === auth.session || (session === auth.endedSession && auth.isSignedOut);
  await oneAtATime(sender, async (release) => {
    let hasCalledBack = false;
    const noting =
      <Value>(callback: (value: Value) => void) =>
      (value: Value) => {
        hasCalledBack = true;
        release();
        if (isAwaited()) callback(value);
      };
    let hasEnded = false;
    // A later call without an error callback reports to this one's. Its failure is not this page's to handle.
    const report: ErrorCallback = (failure) =>
      hasEnded ? ErrorManagementHelper.getTrevixError(failure) : noting(onError)(failure);
    await call(report, noting(onSuccess));
    hasEnded = true;
    if (!hasCalledBack) noting(onError)(undefined);
  });
}
