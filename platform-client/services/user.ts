/*
 * Reads, changes and deletes a user's account, and covers its passwords, e-mail checks, two-factor
 * codes and device details. Each entry of the service builds one request, and the end of its chain
 * settles what the caller receives: the platform's answer, or a fixed value such as 0. The class
 * holds no state between calls.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put, remove } from "../Call";
import { operation } from "../PlatformOperation";
import { errorFirst, onService, service, type Unused } from "../PlatformService";
import type {
  DeviceInfo,
  ForgottenEmailRequest,
  OpenIdExistRequest,
  PasswordChange,
  User,
} from "../records/account";

export class UserService extends service({
  Get: (_params?: Unused) => get<User>(ApiEndpoints.GET_TX_USER),
  Put: (user: User) => put(ApiEndpoints.PUT_TX_USER).body(user).gives(0),
  /** 1 or true: the provider's user has an account. */
  itOpenIdExist: onService("isExisting", (request: OpenIdExistRequest) =>
    post<boolean | number>(ApiEndpoints.POST_TX_USER_OPENIDEXIST).body(request).quietly().orNull(),
  ),
  isEmailExists: (email: string) =>
    post<boolean>(ApiEndpoints.POST_TX_USER_EMAILEXISTS).body({ email }).quietly().orNull(),
  checkEmailVerified: () => get<boolean>(ApiEndpoints.GET_TX_USER_CHECKEMAILVERIFIED).orNull(),
  sendVerificationEmail: (email: string) =>
    post(ApiEndpoints.POST_SEND_VERIFICATION_EMAIL).body({ email }).orNull(),
  // The platform's field names differ from those of PasswordChange: newPassword is sent as
  // Password, and oldPassword as OldPassword.
  changePassword: ({ oldPassword, newPassword }: PasswordChange) =>
    post(ApiEndpoints.POST_TX_USER_CHANGEPASSWORD)
      .body({ OldPassword: oldPassword, Password: newPassword })
      .gives(0),
  // The language goes beside the endpoint, so this put has no body.
  changeLanguage: (language: string) =>
    put(ApiEndpoints.POST_TX_USER_CHANGELANGUAGE, language).quietly().gives(0),
  // The field is Email with a capital here, while isEmailExists and sendVerificationEmail send
  // email.
  forgotPassword: (email: string) =>
    post(ApiEndpoints.POST_TX_USER_FORGETPASSWORD).body({ Email: email }).gives(0),
  /** The reply holds the former e-mail of that person, or null once the platform has sent a message. */
  forgotEmail: (request: ForgottenEmailRequest) =>
    post<string | null>(ApiEndpoints.POST_TX_USER_FORGETEMAIL)
      .body(request)
      .givesBody()
      .completesWith((response) => response),
  // Gives undefined, like the two-factor calls, and not the 0 that Put and changePassword give.
  DeleteProfile: () => remove(ApiEndpoints.DELETE_TX_USER).only200().gives(undefined),
  EnableTwoFactor: errorFirst((enable: boolean, code: string) =>
    put(ApiEndpoints.PUT_TX_USER_2FA).body({ enable, code }).only200().gives(undefined),
  ),
  SendTwoFactorCode: errorFirst((email: string) =>
    post(ApiEndpoints.POST_TX_USER_SENDTWOFACTORCODE).body({ email }).only200().gives(undefined),
  ),
  sendDeviceInfo: (info: DeviceInfo) => put(ApiEndpoints.PUT_TX_USER_SENDDEVICEINFO).body(info).quietly(),
}) {}
export class UserOperation extends operation(UserService) {}
