/*
 * Gathers the pages of the member module under the names that `navigate` takes. The shell itself
 * only binds its view model, whose constructor registers the wallet, the pass pages and the
 * sign-in pages, then starts the shell.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { LoginView, MainOnboardingView, OnboardingForgotPasswordView, RegisterView } from "trevixkit-app";
import { AppConstants } from "../Common/AppConstants";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";
import { PassManagementView } from "./passes/PassManagementView";
import { SuccessfulLinkingView } from "./passes/SuccessfulLinkingView";
import { MemberCardsView } from "./wallet/MemberCardsView";
import { PassSoonExpiredView } from "./wallet/PassSoonExpiredView";
import { LinkMyPassView } from "./wizard/LinkMyPassView";

export class MemberShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new MemberShellViewModel(this), new ModuleShellStyle(this));
  }
}

class MemberShellViewModel extends ContentShellViewModel {
  constructor(view: MemberShell) {
    super(view);
    // Names the page to start with, so it must match one of the names registered below.
    this.registerEntryPoint("main");
    this.register(<MemberCardsView />, "main");
    this.register(<PassManagementView />, "memberPass");
    this.register(<LinkMyPassView backhandler />, "linkMyPass");
    // The name is spelt with a double l, and whoever navigates here must write it the same way.
    this.register(<SuccessfulLinkingView />, "successfullLinking");
    this.register(<MainOnboardingView />, "mainLogin");
    this.register(<LoginView />, "login");
    this.register(<RegisterView />, "register");
    this.register(<OnboardingForgotPasswordView />, "forgotpassword");
    this.register(<PassSoonExpiredView />, "passSoonExpired");
    // Comes last, when all the pages above are registered.
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Member;
  }
}
