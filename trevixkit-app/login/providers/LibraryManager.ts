import type { Key } from "framework";
import type { AppleLoginManager } from "./AppleLoginManager";
import type { FacebookLoginManager } from "./FacebookLoginManager";
import type { GoogleLoginManager } from "./GoogleLoginManager";

/** Container keys of the social sign-ins, which the host app registers. */
export const LibraryManager = {
  FACEBOOK_LOGIN_MANAGER: "FACEBOOK_LOGIN_MANAGER" as Key<FacebookLoginManager>,
  APPLE_LOGIN_MANAGER: "APPLE_LOGIN_MANAGER" as Key<AppleLoginManager>,
  GOOGLE_LOGIN_MANAGER: "GOOGLE_LOGIN_MANAGER" as Key<GoogleLoginManager>,
};
