/*
 * Takes the visitor from the card box to one of two pages of the same module, the main one or the
 * pass list, and holds no state.
 */
import { ContentViewModel } from "framework";
import { AppConstants } from "../AppConstants";
import type { MemberCardBox, MemberCardBoxProps } from "./MemberCardBox";

export class MemberCardBoxViewModel extends ContentViewModel<MemberCardBoxProps> {
  constructor(view: MemberCardBox) {
    super(view);
    this.initialState({});
  }

  navigateToMembers() {
    this.navigateToModulePage(AppConstants.Member, "main");
  }

  navigateToPassList() {
    this.navigateToModulePage(AppConstants.Member, "memberPass");
  }
}
