import { Application, type ErrorCallback, HttpManager, Managers } from "framework";
import { httpClient } from "../framework/httpClient";

export interface Request {
  method: string;
  /** From the base address on, with the query. */
  path: string;
  body?: string;
  headers: Record<string, string>;
}

export interface Answer {
  status: number;
  body?: unknown;
}

const ADDRESS = "https://platform.test";

/**
 * For unit tests: a fresh app with the framework's managers, whose requests go to `answer`. No answer
 * means that the platform cannot be reached.
 */
export function startPlatform(
  answer: (request: Request) => Answer | undefined | Promise<Answer | undefined>,
) {
  const requests: Request[] = [];
  httpClient.exchange = async ({ method, url, ...rest }) => {
    const request = { method: method.toUpperCase(), path: url.replace(`${ADDRESS}/`, ""), ...rest };
    requests.push(request);
    const { status, body } = (await answer(request)) ?? {};
    if (status === undefined) throw new Error("Network Error");
    return { status, text: typeof body === "string" ? body : (JSON.stringify(body) ?? "") };
  };
  const application = new Application({});
  const auth = application.resolve(Managers.AUTH_MANAGER);
  const http = new HttpManager(ADDRESS, async () => "", auth);
  application.register(Managers.HTTP_MANAGER, http);
  return { application, http, requests };
}

type Call = (onError: ErrorCallback, onSuccess: (answer?: unknown) => void) => unknown;

/**
 * One test for each call: the request it sends ("PUT path body"), what its success callback gets when the
 * platform answers `{data: "answer"}`, and that a refusal reaches the error callback alone.
 */
export function testCalls(table: Record<string, [call: Call, request: string, received?: unknown]>) {
  test.each(Object.entries(table))("%s", async (_name, [call, expected, ...received]) => {
    const onError = jest.fn();
    const onSuccess = jest.fn();
    const { requests } = startPlatform(() => ({ status: 200, body: { data: "answer" } }));
    await call(onError, onSuccess);
    expect(requests.map(({ method, path, body }) => [method, path, body].filter(Boolean).join(" "))).toEqual([
      expected,
    ]);
    expect(onSuccess.mock.calls).toEqual([received.length ? received : ["answer"]]);
    expect(onError).not.toHaveBeenCalled();

    startPlatform(() => ({ status: 500 }));
    await call(onError, onSuccess);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(onError.mock.calls).toEqual([[expect.objectContaining({ response: { status: 500, data: "" } })]]);
  });
}
