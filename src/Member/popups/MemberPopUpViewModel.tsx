import { Application, ContentViewModel, Managers } from "framework";
import { ManagersConstants } from "platform-client";
import { AppConstants } from "../../Common/AppConstants";
import { StorageKeys } from "../../Common/StorageKeys";
import type { MemberPopUpProps } from "./MemberPopUp";
import { ScanCardPopUp } from "./ScanCardPopUp";

export class MemberPopUpViewModel extends ContentViewModel<MemberPopUpProps> {
  scanCard() {
    if (this.isSignedIn()) this.showPopUp(<ScanCardPopUp />);
    else this.askToSignIn();
  }

  /** The way to become a member: the shop's memberships, after a sign-in if need be. */
  navigateToLogin() {
    if (!this.isSignedIn()) return this.askToSignIn();
    this.closePopUp();
    // The shop's first page reads its parameter only when it is built.
    if (this.route().includes("shop/main")) {
      Application.current.resolve(Managers.STORAGE_MANAGER).store(StorageKeys.NAVIGATE_MEMBER, true);
    }
    this.navigateToModulePage(AppConstants.Shop, "main", true, "Member");
  }

  navigateToMemberPage() {
    this.navigateToModule(AppConstants.Member);
    this.closePopUp();
  }

  private isSignedIn() {
    return Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getProfile() !== undefined;
  }

  private askToSignIn() {
    this.closePopUp();
    this.navigateToModulePage(AppConstants.Member, "mainLogin");
  }
}
