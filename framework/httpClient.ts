import { parseJson } from "./parseJson";

export interface HttpRequest {
  method: "get" | "post" | "put" | "delete";
  url: string;
  headers: Record<string, string>;
  body?: string;
}

/** A server's answer; `data` is its parsed body, or its text when that is no JSON. */
export interface HttpResponse<T> {
  status: number;
  data: T;
}

/**
 * A request that failed; without `response` when the server gave no answer. Headers and body are left out:
 * failures get printed, and those hold tokens and passwords.
 */
export interface HttpFailure {
  message: string;
  config: { method?: string; url?: string };
  response?: HttpResponse<unknown>;
}

export type SuccessCallback<T> = (value: T) => void;
export type ErrorCallback = (failure: HttpFailure) => void;

/** What a proxy or the sign-in page of a network sends in the server's place, with status 200. */
const WEB_PAGE = /^\s*</;

/** The one HTTP client of the process. It adds no authorisation: the sign-in grants go out without one. */
export const httpClient = {
  /** Milliseconds until the whole answer must have arrived; 0 waits for ever. */
  timeout: 0,

  /** Gives an answer with a status of 2xx, and fails with an `HttpFailure` otherwise. */
  async request<T>(request: HttpRequest): Promise<HttpResponse<T>> {
    const failure = (message: string, response?: HttpResponse<T>): HttpFailure => ({
      message,
      config: { method: request.method, url: request.url },
      response,
    });
    const { status, text } = await httpClient.exchange(request).catch(({ message }: Error) => {
      throw failure(message);
    });
    const response = { status, data: parse(text) as T };
    if (status < 200 || status >= 300) throw failure(`Answered with status ${status}`, response);
    if (WEB_PAGE.test(text)) throw failure("Answered with a web page", response);
    return response;
  },

  /**
   * The network itself: fails only when no whole answer arrives. Not `fetch`, which hands an answer over in
   * several turns, each of which waits for whatever is being drawn.
   */
  exchange({ method, url, headers, body }: HttpRequest): Promise<{ status: number; text: string }> {
    const { timeout } = httpClient;
    return new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.open(method.toUpperCase(), url);
      request.timeout = timeout;
      request.setRequestHeader("Accept", "application/json, text/plain, */*");
      for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
      request.onload = () => resolve({ status: request.status, text: request.responseText });
      request.ontimeout = () => reject(new Error(`No answer within ${timeout}ms`));
      request.onerror = request.onabort = () => reject(new Error("No connection"));
      request.send(body);
    });
  },
};

function parse(text: string): unknown {
  try {
    return parseJson(text);
  } catch {
    return text;
  }
}
