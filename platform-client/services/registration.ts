import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put } from "../Call";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { operation } from "../PlatformOperation";
import { onService, service, successFirst } from "../PlatformService";
import type {
  AppleRegisterRequest,
  FacebookRegisterRequest,
  GoogleRegisterRequest,
  Optin,
  Optins,
  RegisterRequest,
} from "../records/account";

const registration = (endpoint: string, request: object) =>
  post(endpoint).body(request).reportsTo(ErrorManagementHelper.getTrevixError);

export class RegisterService extends service({
  /** "mailExistInPalvern" asks whether the account of an outside member system is the user's. */
  register: successFirst((request: RegisterRequest) => registration(ApiEndpoints.POST_TX_REGISTER, request)),
  registerWithFacebook: successFirst((request: FacebookRegisterRequest) =>
    registration(ApiEndpoints.POST_TX_REGISTER_FACEBOOK, request),
  ),
  registerWithApple: successFirst((request: AppleRegisterRequest) =>
    registration(ApiEndpoints.POST_TX_REGISTER_APPLE, request),
  ),
  registerWithGoogle: successFirst((request: GoogleRegisterRequest) =>
    registration(ApiEndpoints.POST_TX_REGISTER_GOOGLE, request),
  ),
  registerWebIdentifier: onService(
    "registerWithWebIdentifier",
    successFirst((request: object) => registration(ApiEndpoints.POST_TX_REGISTER_WEBIDENTIFIER, request)),
  ),
}) {}
export class RegisterOperation extends operation(RegisterService) {}

/** The consents of the second scheme. */
export class OptinService extends service({
  Get: (_params?: unknown) => get<Optins>(ApiEndpoints.GET_TX_OPTIN),
  GetAnonymous: (_params?: unknown) => get<Optins>(ApiEndpoints.GET_TX_OPTIN_ANONYMOUS),
  Put: ({ id, isChecked }: Pick<Optin, "id" | "isChecked">) =>
    put(ApiEndpoints.PUT_TX_OPTIN, id, isChecked).body({}).gives(0),
}) {}
export class OptinOperation extends operation(OptinService) {}
