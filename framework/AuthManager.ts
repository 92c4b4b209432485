import { formPost } from "./formPost";
import type { HttpFailure } from "./httpClient";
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
  /** Runs when the platform has ended the session: the user is signed out by then. */
  handleSessionEnded: () => void = () => {};

  /**
   * Grows with every sign-in and sign-out, not when the same user gets a new token. What began under an earlier
   * number (a request, a refresh, a write, a read) belongs to another user and changes nothing any more.
   */
  session = 0;
  /** The one that the platform has ended last: nobody has asked for that, and the user still looks at the page. */
  endedSession?: number;
  /** The session that `token` belongs to: it stays in memory until a newer one is stored. */
  private tokenSession = 0;
  private knowsDisk = false;
  /** The refresh under way, for which all requests refused meanwhile wait: its token may count only once. */
  private refreshing?: Promise<string>;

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
    this.beginSession();
    const isSameSession = this.noteSession();
    this.knowsDisk = false;
    const stored = await this.write(answer);
    if (isSameSession()) this.hold(answer);
    done(stored);
  }

  /** Takes a new token of the user who is signed in. What waits for an answer goes on waiting. */
  renewToken(answer: TokenResponse): Promise<boolean> {
    this.hold(answer);
    return this.write(answer);
  }

  /** Signs the user out. */
  async clearToken(removed?: () => void, completed?: (failure: unknown) => void): Promise<void> {
    this.beginSession();
    this.token = undefined;
    this.knowsDisk = true;
    const { TOKEN, CONNECTION_METHOD } = this.storage.PREFERENCES;
    const removals = [this.storage.remove(CONNECTION_METHOD), this.storage.remove(TOKEN, removed, completed)];
    await Promise.all(removals.map((removal) => removal.catch(() => {})));
  }

  async getTokenFromDisk(): Promise<TokenResponse | undefined> {
    if (this.token || this.isSignedOut) return this.token;
    const isSameSession = this.noteSession();
    const { TOKEN } = this.storage.PREFERENCES;
    let stored: TokenResponse | undefined;
    try {
      stored = await this.storage.read<TokenResponse>(TOKEN);
    } catch {
      // Whether somebody is signed in is still to be learnt: the next one to ask reads again.
      return this.token;
    }
    if (!isSameSession()) return this.token;
    if (stored?.access_token && !this.token) this.hold(stored);
    this.knowsDisk = true;
    return this.token;
  }

  /** For who is about to wait: tells afterwards whether nobody has signed in or out meanwhile. */
  noteSession() {
    const { session } = this;
    return () => session === this.session;
  }

  /** Nobody is signed in, and that is known without waiting for the storage. */
  get isSignedOut() {
    return this.knowsDisk && !this.token;
  }

  /**
   * Gives a new access token for a request of the given session that was answered 401, or fails. `sentWith` is the
   * token that the request carried: where another has followed it since, that one will do.
   */
  async handleUnauthorized(session = this.session, sentWith = this.token): Promise<string> {
    this.requireSession(session);
    if (!this.token) {
      this.handleNoTokenFound();
      throw new Error("Nobody is signed in.");
    }
    this.requireSession(this.tokenSession);
    if (sentWith && sentWith !== this.token) return this.token.access_token;
    if (!this.refreshing) {
      const refreshing = this.refreshHeldToken(this.token).finally(() => {
        if (this.refreshing === refreshing) this.refreshing = undefined;
      });
      this.refreshing = refreshing;
    }
    return this.refreshing;
  }

  async refreshToken(refreshToken: string, clientId = this.clientId): Promise<string> {
    const { session } = this;
    const form = {
      grant_type: "refresh_token",
      client_id: clientId,
      client_secret: this.clientSecret,
      refresh_token: refreshToken,
    };
    let answer: Partial<TokenResponse> | null = null;
    let refusal: number | undefined;
    try {
      const headers = { "tenant-id": this.tenantId ?? "" };
      answer = (await formPost<Partial<TokenResponse> | null>(this.urlToken, form, headers)).data;
    } catch (failure) {
      refusal = (failure as HttpFailure).response?.status;
    }
    this.requireSession(session);
    if (answer?.access_token) {
      // An answer without a refresh token leaves the old one in force.
      this.renewToken({ refresh_token: refreshToken, ...(answer as TokenResponse) });
      return answer.access_token;
    }
    // A server in trouble or a lost connection signs nobody out.
    if (refusal === 400 || refusal === 401) {
      this.endedSession = session;
      this.clearToken();
      this.handleSessionEnded();
    }
    this.handleNoTokenFound();
    throw new Error("The token was not refreshed.");
  }

  private async refreshHeldToken({ refresh_token = "" }: TokenResponse): Promise<string> {
    const { session } = this;
    const { CONNECTION_METHOD } = this.storage.PREFERENCES;
    const method = await this.storage.read<string>(CONNECTION_METHOD).catch((failure) => {
      // Under another client the platform would refuse the token, which ends the session.
      this.requireSession(session);
      this.handleNoTokenFound();
      throw failure;
    });
    this.requireSession(session);
    return this.refreshToken(refresh_token, method);
  }

  private beginSession() {
    this.session++;
    this.refreshing = undefined;
  }

  private write(answer: TokenResponse) {
    return this.storage.store(this.storage.PREFERENCES.TOKEN, answer);
  }

  private hold(answer: TokenResponse) {
    this.token = answer;
    this.tokenSession = this.session;
  }

  private requireSession(session: number) {
    if (session !== this.session) throw new Error("The user has signed out or in since.");
  }
}
