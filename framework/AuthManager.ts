import { encodeForm, formHeaders } from "./formPost";
import { Manager } from "./Manager";
import type { StorageManager } from "./StorageManager";

/** The token endpoint's answer, kept whole. */
export interface TokenResponse {
  access_token: string;
  refresh_token?: string;
  [field: string]: unknown;
}

/** Holds the signed-in user's token, in memory and in the storage, and refreshes it. */
export class AuthManager extends Manager {
  token?: TokenResponse;
  /** Runs when the token cannot be refreshed. */
  handleNoTokenFound: () => void = () => {};

  /**
   * Grows with every sign-in and sign-out. What began under an earlier number (a request, a refresh, a
   * write, a read) belongs to another user and changes nothing any more.
   */
  session = 0;
  /** The session that `token` belongs to: it stays in memory until a newer one is stored. */
  private tokenSession = 0;
  private knowsDisk = false;

  constructor(
    readonly urlToken: string,
    readonly clientId: string,
    readonly clientSecret: string,
    readonly storage: StorageManager,
    readonly tenantId?: string,
  ) {
    super();
    this.clearToken = this.clearToken.bind(this);
    this.getTokenFromDisk = this.getTokenFromDisk.bind(this);
    this.refreshToken = this.refreshToken.bind(this);
  }

  /** Signs a user in. `done` learns whether the token was stored; it is in force either way. */
  async setToken(answer: TokenResponse, done: (stored: boolean) => void = () => {}): Promise<void> {
    this.session++;
    this.knowsDisk = false;
    done(await this.keep(answer));
  }

  /** Signs the user out. */
  async clearToken(removed?: () => void, completed?: (failure: unknown) => void): Promise<void> {
    this.session++;
    this.token = undefined;
    this.knowsDisk = true;
    const { TOKEN, CONNECTION_METHOD } = this.storage.PREFERENCES;
    const removals = [this.storage.remove(CONNECTION_METHOD), this.storage.remove(TOKEN, removed, completed)];
    await Promise.all(removals.map((removal) => removal.catch(() => {})));
  }

  async getTokenFromDisk(): Promise<TokenResponse | undefined> {
    if (this.token || this.isSignedOut) return this.token;
    const { session } = this;
    const stored = await this.storage.fetch<TokenResponse>(this.storage.PREFERENCES.TOKEN);
    if (session !== this.session) return this.token;
    if (stored?.access_token && !this.token) this.hold(stored);
    this.knowsDisk = true;
    return this.token;
  }

  /** Nobody is signed in, and that is known without waiting for the storage. */
  get isSignedOut() {
    return this.knowsDisk && !this.token;
  }

  /** Gives a new access token for a request of the given session that was answered 401, or fails. */
  async handleUnauthorized(session = this.session): Promise<string> {
    this.requireSession(session);
    if (!this.token) {
      this.handleNoTokenFound();
      throw new Error("Nobody is signed in.");
    }
    this.requireSession(this.tokenSession);
    const { refresh_token = "" } = this.token;
    const method = await this.storage.fetch<string>(this.storage.PREFERENCES.CONNECTION_METHOD);
    this.requireSession(session);
    return this.refreshToken(refresh_token, method);
  }

  async refreshToken(refreshToken: string, clientId = this.clientId): Promise<string> {
    const { session } = this;
    const body = encodeForm({
      grant_type: "refresh_token",
      client_id: clientId,
      client_secret: this.clientSecret,
      refresh_token: refreshToken,
    });
    const headers = { ...formHeaders, "tenant-id": this.tenantId ?? "" };
    const answer: Partial<TokenResponse> | null = await fetch(this.urlToken, {
      method: "POST",
      headers,
      body,
    })
      .then((response) => response.json())
      .catch(() => null);
    this.requireSession(session);
    if (!answer?.access_token) {
      this.handleNoTokenFound();
      throw new Error("The token was not refreshed.");
    }
    this.keep(answer as TokenResponse);
    return answer.access_token;
  }

  private async keep(answer: TokenResponse): Promise<boolean> {
    const { session } = this;
    const stored = await this.storage.store(this.storage.PREFERENCES.TOKEN, answer);
    if (session === this.session) this.hold(answer);
    return stored;
  }

  private hold(answer: TokenResponse) {
    this.token = answer;
    this.tokenSession = this.session;
  }

  private requireSession(session: number) {
    if (session !== this.session) throw new Error("The user has signed out or in since.");
  }
}
