/*
 * Carries a password sign-in from the form's fields to its result, leaving the result to
 * subclasses. A press on the button checks the fields, turns the spinner on and sends the
 * credentials held in the state. The answer then reaches one of two abstract handlers, which
 * decide where the user goes next.
 */
import type { HttpFailure } from "framework";
import { type FieldName, SocialNetworkType } from "platform-client";
import { type FormErrors, FormViewModel } from "../Common/Forms/FormViewModel";
import { type Credentials, signInWithPassword } from "./passwordSignIn";

export interface LoginFormState extends FormErrors {
  login: Credentials;
  isDefaultLoading: boolean;
}

export const emptyLoginForm = (): LoginFormState => ({
  login: { email: "", password: "" },
  isDefaultLoading: false,
});

/** The sign-in with a password, which both login pages have. */
export abstract class LoginFormViewModel<State extends LoginFormState> extends FormViewModel<object, State> {
  abstract handleSuccessAuthentification(type: SocialNetworkType): unknown;

  abstract handleFailureAuthentification(failure?: HttpFailure): void;

  login() {
    if (!this.checkfields()) return;
    this.showSpinner(true);
    signInWithPassword(
      this,
      this.state().login,
      () => this.handleSuccessAuthentification(SocialNetworkType.NORMAL),
      (failure) => {
        // The spinner goes off before the handler runs, so the button is usable again whatever the
        // handler opens.
        this.showSpinner(false);
        this.handleFailureAuthentification(failure);
      },
    );
  }

  checkfields() {
    return this.verifyAll(["email", "password"]);
  }

  handleForgotPassword() {
    this.navigate("forgotpassword");
  }

  protected values() {
    return this.state().login;
  }

  /** Only new passwords have limits to their length. */
  protected check(name: FieldName, value?: string) {
    return name === "password" && value ? "correct" : super.check(name, value);
  }

  protected openEmailVerification() {
    this.navigate("emailverification", true, { ...this.state().login });
  }

  private showSpinner(isDefaultLoading: boolean) {
    // The cast is needed because TypeScript can't prove that this one key fits a Partial of a
    // generic State.
    this.setField({ isDefaultLoading } as Partial<State>);
  }
}
