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
 */
export class LoginService extends Service {
  private readonly _authManager = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);

  /** The endpoint reads the form in this order, and decodes the user name and the password twice. */
  async login(
    username: string,
    password: string,
    code: string,
    language: string,
    onSuccess?: OnSuccess,
    onError?: OnError,
  ) {
    const form = {
      grant_type: "password",
      username: encodeURIComponent(username),
      password: encodeURIComponent(password),
      ...this.client("app"),
      ...(code && { code }),
      ...(language && { language }),
    };
    this.genericLogin(form, onSuccess, onError);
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
    const fail = onError ?? ErrorManagementHelper.getTrevixError;
    let answer: HttpResponse<TokenResponse | undefined>;
    try {
      const headers = { "tenant-id": PlatformAddress.getTenantId() };
      answer = await formPost(`${PlatformAddress.getAppUrlConstants()}/Connect/Token`, form, headers);
    } catch (error) {
      const failure = error as HttpFailure;
      // Never the form: it holds the password and the client secret.
      console.log("catch", failure.response?.status, failure.response?.data);
      fail(failure);
      return;
    }
    if (!answer.data?.access_token) {
      // The bare body has no `response`: whoever reads it as a failure finds no error key in it.
      fail((answer.data ?? {}) as unknown as HttpFailure);
      return;
    }
    await this._authManager.setToken(answer.data);
    if (connectionMethod) {
      this._storageManager.store(this._storageManager.PREFERENCES.CONNECTION_METHOD, connectionMethod);
    }
    onSuccess?.();
  }

  private socialLogin(method: ConnectionMethod, token: string, onSuccess?: OnSuccess, onError?: OnError) {
    const form = { grant_type: `${method}Auth`, ...this.client(method), token };
    this.genericLogin(form, onSuccess, onError, method);
  }

  private client(id: string, scope = SCOPE): Form {
    return { client_id: id, client_secret: this._authManager.clientSecret, scope };
  }
}

/** The same methods, with the same arguments in the same order. */
export class LoginOperation extends LoginService {}
