import {
  Application,
  ConnectionMethod,
  type ErrorCallback,
  formPost,
  type HttpFailure,
  type HttpResponse,
  Managers,
  Service,
  type TokenResponse,
} from "framework";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { PlatformAddress } from "../PlatformAddress";

type Form = Record<string, string>;
type OnSuccess = (() => void) | null;
type OnError = ErrorCallback | null;

const SCOPE = "ordering_api app_api identity_api payment_api offline_access openid";
const KIOSK_SCOPE = "ordering_api kiosk_api app_api identity_api payment_api openid";

/**
 * Signs a user in by a grant of the token endpoint. Every method ends as soon as the grant is sent: only
 * the callbacks tell what came of it.
 *
 * None of them runs, and nobody is signed in, when the answer comes after another user has signed in, or when
 * nobody awaits it any more: the visitor has left the page that asked.
 */
export class LoginService extends Service {
  private readonly _authManager = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(private readonly isAwaited = () => true) {
    super();
  }

  async login(
    username: string,
    password: string,
    code: string,
    language: string,
    onSuccess?: OnSuccess,
    onError?: OnError,
  ) {
    this.genericLogin(this.passwordForm(username, password, code, language), onSuccess, onError);
  }

  /** The user who is signed in proves who they are: by a new token, which takes the place of the one held. */
  async confirmPassword(
    username: string,
    password: string,
    language: string,
    onSuccess: () => void,
    onError: ErrorCallback,
  ) {
    const isSameUser = this._authManager.noteSession();
    const form = this.passwordForm(username, password, "", language);
    const token = await this.askToken(form, isSameUser, onError);
    if (!token) return;
    this._authManager.renewToken(token);
    onSuccess();
  }

  async loginWithKiosk(username: string, password: string, onSuccess?: OnSuccess, onError?: OnError) {
    const form = { grant_type: "password", username, password, ...this.client("kiosk", KIOSK_SCOPE) };
    this.genericLogin(form, onSuccess, onError);
  }

  async loginWithFacebook(token: string, onSuccess?: OnSuccess, onError?: OnError) {
    this.socialLogin(ConnectionMethod.FACEBOOK, token, onSuccess, onError);
  }

  async loginWithApple(token: string, onSuccess?: OnSuccess, onError?: OnError) {
    this.socialLogin(ConnectionMethod.APPLE, token, onSuccess, onError);
  }

  async loginWithGoogle(token: string, onSuccess?: OnSuccess, onError?: OnError) {
    this.socialLogin(ConnectionMethod.GOOGLE, token, onSuccess, onError);
  }

  async loginWithWeb(identifier: string, onSuccess?: OnSuccess, onError?: OnError) {
    const form = { grant_type: "webIdentifierAuth", ...this.client("web"), identifier };
    // The connection methods have no value of its own for this one.
    this.genericLogin(form, onSuccess, onError, ConnectionMethod.GOOGLE);
  }

  async genericLogin(
    form: Form,
    onSuccess?: OnSuccess,
    onError?: OnError,
    connectionMethod?: ConnectionMethod,
  ) {
    const isSameSession = this._authManager.noteSession();
    const isNobodyElse = () => isSameSession() || this._authManager.isSignedOut;
    const token = await this.askToken(form, isNobodyElse, onError ?? ErrorManagementHelper.getTrevixError);
    if (!token) return;
    await this._authManager.setToken(token);
    // A password has none, and takes away that of the sign-in before.
    this._storageManager.store(this._storageManager.PREFERENCES.CONNECTION_METHOD, connectionMethod);
    onSuccess?.();
  }

  private async askToken(
    form: Form,
    isStillRight: () => boolean,
    onError: ErrorCallback,
  ): Promise<TokenResponse | undefined> {
    const fail = (failure: HttpFailure) => {
      if (isStillRight() && this.isAwaited()) onError(failure);
      return undefined;
    };
    let answer: HttpResponse<TokenResponse | undefined>;
    try {
      const headers = { "tenant-id": PlatformAddress.getTenantId() };
      answer = await formPost(`${PlatformAddress.getAppUrlConstants()}/Connect/Token`, form, headers);
    } catch (error) {
      const failure = error as HttpFailure;
      // Never the form: it holds the password and the client secret.
      console.log("catch", failure.response?.status, failure.response?.data);
      return fail(failure);
    }
    // The bare body has no `response`: whoever reads it as a failure finds no error key in it.
    if (!answer.data?.access_token) return fail((answer.data ?? {}) as unknown as HttpFailure);
    return isStillRight() && this.isAwaited() ? answer.data : undefined;
  }

  private socialLogin(method: ConnectionMethod, token: string, onSuccess?: OnSuccess, onError?: OnError) {
    const form = { grant_type: `${method}Auth`, ...this.client(method), token };
    this.genericLogin(form, onSuccess, onError, method);
  }

  /** The endpoint reads the form in this order, and decodes the user name and the password twice. */
  private passwordForm(username: string, password: string, code: string, language: string): Form {
    return {
      grant_type: "password",
      username: encodeURIComponent(username),
      password: encodeURIComponent(password),
      ...this.client("app"),
      ...(code && { code }),
      ...(language && { language }),
    };
  }

  private client(id: string, scope = SCOPE): Form {
    return { client_id: id, client_secret: this._authManager.clientSecret, scope };
  }
}

/** The same methods, with the same arguments in the same order. */
export class LoginOperation extends LoginService {}
