import type { ErrorCallback, HttpFailure } from "framework";
import { ErrorManagementHelper } from "./helpers/ErrorManagementHelper";

/**
 * The answer of a call beside the failure that it has reported. Later calls that bring no error callback report to the
 * one that this leaves behind: those failures are told by the usual alert.
 */
export async function withFailure<Answer>(call: (onError: ErrorCallback) => Promise<Answer>) {
  let failure: HttpFailure | undefined;
  let hasEnded = false;
  const answer = await call((reported) => {
    if (hasEnded) ErrorManagementHelper.getTrevixError(reported);
    else failure = reported;
  });
  hasEnded = true;
  return { answer, failure };
}
