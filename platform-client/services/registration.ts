/*
 * Sends sign-up requests to the platform, and reads and changes a user's consents. Each way of
 * registering has its own endpoint, while one helper builds the post, with the request as its body
 * and the reporter for errors. The service classes are made from tables of such calls, and from
 * each service an operation class is derived.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put } from "../Call";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { operation } from "../PlatformOperation";
import { onService, service, successFirst, type Unused } from "../PlatformService";
import type {
  AppleRegisterRequest,
  FacebookRegisterRequest,
  GoogleRegisterRequest,
  Optin,
  Optins,
  RegisterRequest,
} from "../records/account";

/**
 * Takes the endpoint as a value, so the service can offer it as it stands beside the calls that
 * fix one, such as POST_TX_REGISTER_APPLE.
 */
const genericRegister = (request: object, endpoint: string) =>
  post(endpoint).body(request).reportsTo(ErrorManagementHelper.getTrevixError);

export class RegisterService extends service({
  genericRegister: successFirst(genericRegister),
  /** "mailExistInPalvern" asks whether the account of an outside member system is the user's. */
  register: successFirst((request: RegisterRequest) =>
    genericRegister(request, ApiEndpoints.POST_TX_REGISTER),
  ),
  registerWithFacebook: successFirst((request: FacebookRegisterRequest) =>
    genericRegister(request, ApiEndpoints.POST_TX_REGISTER_FACEBOOK),
  ),
  registerWithApple: successFirst((request: AppleRegisterRequest) =>
    genericRegister(request, ApiEndpoints.POST_TX_REGISTER_APPLE),
  ),
  registerWithGoogle: successFirst((request: GoogleRegisterRequest) =>
    genericRegister(request, ApiEndpoints.POST_TX_REGISTER_GOOGLE),
  ),
  registerWebIdentifier: onService(
    "registerWithWebIdentifier",
    successFirst((request: object) => genericRegister(request, ApiEndpoints.POST_TX_REGISTER_WEBIDENTIFIER)),
  ),
}) {}
export class RegisterOperation extends operation(RegisterService) {}

/** The consents of the second scheme. */
export class OptinService extends service({
  Get: (_params?: Unused) => get<Optins>(ApiEndpoints.GET_TX_OPTIN),
  GetAnonymous: (_params?: Unused) => get<Optins>(ApiEndpoints.GET_TX_OPTIN_ANONYMOUS),
  // The new state travels beside the endpoint, id first and then isChecked, and the body stays an
  // empty object.
  Put: ({ id, isChecked }: Pick<Optin, "id" | "isChecked">) =>
    put(ApiEndpoints.PUT_TX_OPTIN, id, isChecked).body({}).gives(0),
}) {}
export class OptinOperation extends operation(OptinService) {}
