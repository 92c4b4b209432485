/*
 * Adds consents and tracking to the sign-up of the parent class. After a sign-up the parent calls
 * the handlers overridden here, so the registration is tracked first and the sign-in follows,
 * whether or not that succeeds.
 */
import type { AppleAccount } from "device/appleLogin";
import { Application } from "framework";
import { ManagersConstants, type Optin } from "platform-client";
import { RegisterManager } from "./RegisterManager";

export const trackRegistration = (method: string) =>
  Application.current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER).Registration(method);

/** A provider's sign-up that carries the visitor's consents. Every grant here follows a new account. */
export class ConsentedSignUp extends RegisterManager {
  /**
   * A function, so that the consents are read when a sign-up is built and not when the page is.
   */
  constructor(private readonly optins: () => Optin[]) {
    super();
  }

  handleFacebookUserExists(token: string) {
    trackRegistration("Facebook");
    super.handleFacebookUserExists(token);
  }

  handleAppleUserExists(account: AppleAccount) {
    trackRegistration("Apple");
    super.handleAppleUserExists(account);
  }

  handleGoogleUserExists(token: string) {
    trackRegistration("Google");
    super.handleGoogleUserExists(token);
  }

  protected extras() {
    return { optins: this.optins() };
  }
}
