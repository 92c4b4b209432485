import type { HttpManager } from "./HttpManager";

/** Base of what screens and managers call; it forwards to a service, so most give no HTTP manager. */
export class Operation {
  constructor(protected _httpClient?: HttpManager) {}
}
