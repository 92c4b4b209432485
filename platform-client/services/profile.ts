import { Application, Managers, type TokenResponse } from "framework";
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put } from "../Call";
import { operation, PlatformOperation } from "../PlatformOperation";
import { PlatformService, service, type Unused } from "../PlatformService";
import type { AdvancedProfileAnswers } from "../records/account";
import type { UserMetadata } from "../records/forms";

export class AdvancedProfileService extends service({
  Get: (_params?: Unused) => get(ApiEndpoints.GET_L_ADVANCED_PROFILE),
  GetPages: (_params?: Unused) => get<UserMetadata[][]>(ApiEndpoints.GET_L_ADVANCED_PROFILE_PAGES),
  Put: (answers: AdvancedProfileAnswers) => put(ApiEndpoints.PUT_L_ADVANCED_PROFILE).body(answers),
  /** Takes a record with one answer. */
  UpdateSingleProperty: (answer: AdvancedProfileAnswers) =>
    put(ApiEndpoints.PUT_L_ADVANCED_PROFILE_SINGLE_PROPERTY).body(answer),
}) {}
export class AdvancedProfileOperation extends operation(AdvancedProfileService) {}

type Callback = (() => void) | null;

/** Signs somebody in by a code. */
export class ImpersonationService extends PlatformService {
  private readonly _authManager = Application.current.resolve(Managers.AUTH_MANAGER);

  /** Without a success callback nobody is signed in. */
  async ExchangeToken(code: string, onSuccess?: Callback, onError?: Callback) {
    const token = await post<TokenResponse | null>(ApiEndpoints.POST_MO_EXCHANGETOKEN, code)
      .body({})
      .send(this._httpClient, null, onError && (() => onError()), true);
    if (token === undefined || !onSuccess) return;
    if (token?.access_token) {
      await this._authManager.setToken(token);
      onSuccess();
    } else {
      (onError ?? onSuccess)();
    }
  }
}

export class ImpersonationOperation extends PlatformOperation<ImpersonationService> {
  constructor() {
    super(new ImpersonationService());
  }

  ExchangeToken(code: string, onError?: Callback, onSuccess?: Callback) {
    return this._service.ExchangeToken(code, onSuccess, onError);
  }
}
