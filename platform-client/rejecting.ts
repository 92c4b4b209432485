import type { ErrorCallback } from "framework";

/**
 * For callers who must learn of a failure where they wait: what the platform reports goes to `onError` and
 * ends the wait as well. A call that ends without a report gives what it gives, mostly nothing.
 */
export function rejecting<T>(call: (onError: ErrorCallback) => Promise<T>, onError?: ErrorCallback) {
  return new Promise<T>((resolve, reject) => {
    call((failure) => {
      reject(failure);
      onError?.(failure);
    }).then(resolve, reject);
  });
}
