import type { ErrorCallback, HttpFailure, SuccessCallback } from "framework";
import { ErrorManagementHelper } from "platform-client";

/**
 * For pages that show that they wait. A call to the platform may end without calling back: the answer 404 and
 * a guest's 401 go elsewhere. `onError` then runs without a failure, which its message tells as a general error.
 */
export async function hearOut<Answer>(
  call: (onError: ErrorCallback, onSuccess: SuccessCallback<Answer>) => Promise<unknown>,
  onError: (failure?: HttpFailure) => void,
  onSuccess: SuccessCallback<Answer>,
): Promise<void> {
  let hasCalledBack = false;
  const noting =
    <Value>(callback: (value: Value) => void) =>
    (value: Value) => {
      hasCalledBack = true;
      callback(value);
    };
  let hasEnded = false;
  // A later call without an error callback reports to this one's. Its failure is not this page's to handle.
  const report: ErrorCallback = (failure) =>
    hasEnded ? ErrorManagementHelper.getTrevixError(failure) : noting(onError)(failure);
  await call(report, noting(onSuccess));
  hasEnded = true;
  if (!hasCalledBack) onError();
}
