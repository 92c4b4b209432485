import {
  type ErrorCallback,
  type HttpFailure,
  type HttpManager,
  type HttpResponse,
  Parameter,
  type SuccessCallback,
} from "framework";

/** The body of a successful answer. */
export interface PlatformReply<T> {
  data: T;
}

/** For a failure that nobody is told of. Any other error callback is left behind as that of later calls. */
export const ignore = () => {};

type Verb = "get" | "post" | "put" | "delete";
type Segment = string | number | boolean;
type Response = HttpResponse<unknown>;

/** Address parsers resolve these to another resource, however they are encoded. */
const UNSAFE_SEGMENTS = ["", ".", ".."];

const bodyOf = (response: Response) => response.data ?? "";
const dataOf = (response: Response) => (bodyOf(response) as Partial<PlatformReply<unknown>>).data;

/**
 * One request to the platform, and what of its answer reaches the caller: the reply's `data`, unless a
 * method below says otherwise. `Answer` goes to the success callback, the call completes with `Result`.
 */
export class Call<Answer, Result = Answer> {
  private parameters: Parameter[] = [];
  private payload?: unknown;
  private isQuiet = false;
  private defaultErrorCallback?: ErrorCallback;
  private counts?: (response: Response) => boolean;
  private read: (response: Response) => unknown = dataOf;
  private result?: (response: Response) => unknown;
  private afterFailure?: null;

  constructor(
    private readonly verb: Verb,
    private readonly endpoint: string,
    private readonly segments: Segment[],
  ) {}

  body(payload: unknown) {
    this.payload = payload;
    return this;
  }

  /** Query parameters, in the order given; those without a value are left out. */
  query(parameters: Record<string, Segment | null | undefined>) {
    for (const [key, value] of Object.entries(parameters)) {
      if (value !== undefined && value !== null) this.parameters.push(new Parameter(key, value));
    }
    return this;
  }

  /** The caller gets this value for any answer: 0 where only the success counts. */
  gives<Value>(value: Value) {
    this.read = () => value;
    return this as unknown as Call<Value>;
  }

  /** The caller gets the whole body. */
  givesBody<Body = PlatformReply<Answer>>() {
    this.read = bodyOf;
    return this as unknown as Call<Body>;
  }

  /** The caller gets the whole body where it has no `data`. */
  givesDataOrBody() {
    this.read = (response) => dataOf(response) ?? bodyOf(response);
    return this;
  }

  /** For a call that gives the whole body, and completes with something else. */
  completesWith<Other>(result: (response: HttpResponse<Answer>) => Other) {
    this.result = result as (response: Response) => unknown;
    return this as unknown as Call<Answer, Other>;
  }

  /** After a failure the call completes with null. */
  orNull() {
    this.afterFailure = null;
    return this as unknown as Call<Answer, Result | null>;
  }

  /** Only status 200 is a success, with or without a body. */
  only200() {
    this.counts = ({ status }) => status === 200;
    return this;
  }

  /** Every answer is a success, with or without a body. */
  anyAnswer() {
    this.counts = () => true;
    return this;
  }

  /** Where a failure goes when the caller brings no error callback. */
  reportsTo(onError: ErrorCallback) {
    this.defaultErrorCallback = onError;
    return this;
  }

  /** A failure reaches the caller's error callback only, never the one that an earlier call has left. */
  quietly() {
    this.isQuiet = true;
    return this;
  }

  async send(
    http: HttpManager,
    onSuccess?: SuccessCallback<Answer> | null,
    onError?: ErrorCallback | null,
    needsData = false,
  ): Promise<Result | undefined> {
    const response = await this.request(http, onError ?? this.defaultErrorCallback);
    const counts = this.counts ?? (needsData ? hasData : hasBody);
    if (!response || !counts(response)) return this.afterFailure as Result | undefined;
    const answer = this.read(response) as Answer;
    onSuccess?.(answer);
    return (this.result ? this.result(response) : answer) as Result;
  }

  private request(http: HttpManager, onError?: ErrorCallback): Promise<Response | undefined> {
    const { verb, parameters, payload } = this;
    const isQuiet = this.isQuiet || onError === ignore;
    // The HTTP manager reads its hook when it is called: no wait may come between.
    if (onError && !isQuiet) http.handleSomethingWentWrong = onError;
    const report = isQuiet ? (onError ?? ignore) : http.handleSomethingWentWrong;

    const segments = this.segments.map((segment) => encodeURIComponent(segment ?? ""));
    const path = [this.endpoint, ...segments].join("/");
    if (segments.some((segment) => UNSAFE_SEGMENTS.includes(segment))) {
      return refuse(report, { message: "Not a path segment", config: { method: verb, url: path } });
    }
    if (isQuiet) return http.quiet(verb, path, parameters, payload, report);
    return verb === "post" || verb === "put"
      ? http[verb](path, parameters, payload)
      : http[verb](path, parameters);
  }
}

const hasBody = (response: Response) => bodyOf(response) !== "";
const hasData = (response: Response) => dataOf(response) !== undefined;

/** Fails after a moment, as a request does. */
async function refuse(onError: ErrorCallback, failure: HttpFailure): Promise<undefined> {
  await undefined;
  onError(failure);
}

/** The segments follow the endpoint, each encoded and after a "/" of its own. */
const verb =
  (name: Verb) =>
  <Answer = unknown>(endpoint: string, ...segments: Segment[]) =>
    new Call<Answer>(name, endpoint, segments);

export const get = verb("get");
export const post = verb("post");
export const put = verb("put");
export const remove = verb("delete");
