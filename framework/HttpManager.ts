import type { AuthManager } from "./AuthManager";
import {
  type ErrorCallback,
  type HttpFailure,
  type HttpRequest,
  type HttpResponse,
  httpClient,
} from "./httpClient";
import { Manager } from "./Manager";
import type { Parameter } from "./Parameter";

type Verb = HttpRequest["method"];
type Hooks = Pick<HttpManager, "handleNotFound" | "handleUnauthorized" | "handleSomethingWentWrong">;

const nothing = () => {};

/** The authentication manager of the first HTTP manager refreshes the token for all of them. */
let refresher: AuthManager | undefined;

/** The road to one backend. A failed request gives nothing; its failure goes to one of the three hooks. */
export class HttpManager extends Manager {
  handleNotFound: ErrorCallback = nothing;
  handleUnauthorized: ErrorCallback = nothing;
  handleSomethingWentWrong: ErrorCallback = nothing;

  private readonly _url: string;
  private readonly _config: { headers: Record<string, string> } = { headers: {} };

  /** `token` gives the text of the `Authorization` header. The last time-out given holds for all. */
  constructor(
    url: string,
    private readonly _token: () => Promise<string | undefined>,
    private readonly _authManager: AuthManager,
    timeout = 0,
  ) {
    super();
    this._url = url.replace(/\/$/, "");
    httpClient.timeout = timeout;
    this.callbackRefreshToken();
  }

  addCustomHeader(name: string, value: string) {
    this._config.headers[name] = value;
  }

  get<T>(path: string, parameters: Parameter[] = []): Promise<HttpResponse<T> | undefined> {
    return this.reportToHooks(this.send<T>("get", path, parameters));
  }

  post<T>(path: string, parameters: Parameter[] = [], body?: unknown): Promise<HttpResponse<T> | undefined> {
    return this.reportToHooks(this.send<T>("post", path, parameters, body));
  }

  put<T>(path: string, parameters: Parameter[] = [], body?: unknown): Promise<HttpResponse<T> | undefined> {
    return this.reportToHooks(this.send<T>("put", path, parameters, body));
  }

  delete<T>(path: string, parameters: Parameter[] = []): Promise<HttpResponse<T> | undefined> {
    return this.reportToHooks(this.send<T>("delete", path, parameters));
  }

  /** A request that the hooks never hear of: without an answer `onFailure` runs, whatever the reason. */
  async quiet<T>(
    verb: Verb,
    path: string,
    parameters: Parameter[],
    body: unknown,
    onFailure: ErrorCallback,
  ): Promise<HttpResponse<T> | undefined> {
    let failure: HttpFailure = { message: "No answer", config: { method: verb, url: path } };
    const response = await this.send<T>(verb, path, parameters, body).catch(
      (error: HttpFailure): undefined => {
        failure = error;
      },
    );
    if (!response) onFailure(failure);
    return response;
  }

  callbackRefreshToken() {
    refresher ??= this._authManager;
  }

  async retrieveToken(): Promise<string> {
    try {
      return (await this._token()) ?? "";
    } catch {
      console.warn("For token usage, please send a string-type");
      return "";
    }
  }

  handleError(failure: HttpFailure, hooks: Hooks = this) {
    const status = failure.response?.status;
    if (status === 404) hooks.handleNotFound(failure);
    else if (status === 401) hooks.handleUnauthorized(failure);
    else hooks.handleSomethingWentWrong(failure);
  }

  /** The backends expect keys and values as they are, without escapes. */
  handleParams(parameters: Parameter[]): string {
    return parameters.map(({ key, value }, index) => `${index ? "&" : "?"}${key}=${value}`).join("");
  }

  /** Asks whether the backend can be reached: it then answers true. */
  async isConnected(
    path = "Ping",
    connected: () => void,
    notConnected: () => void = nothing,
    onError: (failure?: HttpFailure) => void = nothing,
  ): Promise<void> {
    let response: HttpResponse<unknown> | undefined;
    try {
      response = await this.send("get", path, []);
    } catch (error) {
      onError(error as HttpFailure);
      return;
    }
    if (!response) onError();
    else if (response.data === true) connected();
    else notConnected();
  }

  /** Keeps the hooks of this moment: another call may bring its own before this one has failed. */
  private async reportToHooks<T>(request: Promise<T>): Promise<T | undefined> {
    const { handleNotFound, handleUnauthorized, handleSomethingWentWrong } = this;
    try {
      return await request;
    } catch (error) {
      this.handleError(error as HttpFailure, {
        handleNotFound,
        handleUnauthorized,
        handleSomethingWentWrong,
      });
    }
  }

  /**
   * Sends a request. One answered 401 is sent once more with a refreshed token, and only an answer 200 to
   * that counts; when the token cannot be refreshed, the 401 stands.
   */
  private async send<T>(
    method: Verb,
    path: string,
    parameters: Parameter[],
    body?: unknown,
  ): Promise<HttpResponse<T> | undefined> {
    const auth = refresher ?? this._authManager;
    const { session } = auth;
    const url = `${this._url}/${path}${this.handleParams(parameters)}`;
    // Text from the start: later changes of the record do not count, and a bare true or false is sent too.
    const data: string | undefined = JSON.stringify(body);
    this._config.headers.Authorization = await this.retrieveToken();
    const { token } = auth;
    const headers = { ...this._config.headers };
    if (data !== undefined) headers["Content-Type"] = "application/json";
    const request = { method, url, headers, body: data };
    try {
      return await httpClient.request<T>(request);
    } catch (refusal) {
      if ((refusal as HttpFailure).response?.status !== 401) throw refusal;
      headers.Authorization = await auth.handleUnauthorized(session, token).then(
        (accessToken) => `Bearer ${accessToken}`,
        () => Promise.reject(refusal),
      );
    }
    const response = await httpClient.request<T>(request);
    if (response.status === 200) return response;
    auth.handleNoTokenFound();
  }
}
