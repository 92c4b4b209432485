import axios, { type AxiosError } from "axios";

/** A server's answer; `data` is its parsed body. */
export interface HttpResponse<T> {
  status: number;
  data: T;
}

/** A request that failed; without `response` when the server gave no answer. */
export interface HttpFailure {
  message: string;
  config: { method?: string; url?: string };
  response?: HttpResponse<unknown>;
}

export type SuccessCallback<T> = (value: T) => void;
export type ErrorCallback = (failure: HttpFailure) => void;

/**
 * The one HTTP client of the process. Its defaults hold no authorisation header: the sign-in grants go out
 * without one.
 */
export const httpClient = axios.create();

/**
 * What callers learn of a failure. Headers and body are left out: failures get printed, and those hold
 * tokens and passwords.
 */
export function failureOf(error: unknown): HttpFailure {
  const { message, config, response } = error as AxiosError;
  return {
    message,
    config: { method: config?.method, url: config?.url },
    response: response && { status: response.status, data: response.data },
  };
}
