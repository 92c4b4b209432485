/*
 * Builds one manager for each provider, registers it under its key and ties the button's click
 * function to that same instance. This has to run before a page with social sign-in is built,
 * since such a page looks the managers up to put its handlers in place.
 */
import { Application } from "framework";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { AppleLoginManager } from "./AppleLoginManager";
import { FacebookLoginManager } from "./FacebookLoginManager";
import { GoogleLoginManager } from "./GoogleLoginManager";
import { LibraryManager } from "./LibraryManager";

/** For a host's start: registers the three providers, and lets their buttons start a sign-in. */
export function startProviders(googleClientId: string) {
  const { current } = Application;
  const facebook = new FacebookLoginManager();
  current.register(LibraryManager.FACEBOOK_LOGIN_MANAGER, facebook);
  FunctionConstants.CLICK_FACEBOOK = () => facebook.attemptFacebookLogin(["email", "public_profile"]);
  const apple = new AppleLoginManager();
  current.register(LibraryManager.APPLE_LOGIN_MANAGER, apple);
  FunctionConstants.CLICK_APPLE = () => apple.attemptAppleLogin();
  const google = new GoogleLoginManager(googleClientId);
  // `SocialSignIn` replaces only Google's success handler, so failures keep ending here.
  google.onLoginFailed = (failure) => console.log("google, error", failure);
  current.register(LibraryManager.GOOGLE_LOGIN_MANAGER, google);
  FunctionConstants.CLICK_GOOGLE = () => google.attemptGoogleLogin();
}
