import type { HttpManager } from "./HttpManager";

/** Base of the backend clients. One that sends nothing through an HTTP manager gives none. */
export class Service {
  protected _httpClient: HttpManager;

  constructor(httpClient?: HttpManager) {
    this._httpClient = httpClient as HttpManager;
  }
}
