import { ContentShellView, ContentShellViewModel } from "framework";
import { PlaceholderView } from "trevixkit-app";
import { AppConstants } from "../Common/AppConstants";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";

export class MemberShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new MemberShellViewModel(this), new ModuleShellStyle(this));
  }
}

class MemberShellViewModel extends ContentShellViewModel {
  constructor(view: MemberShell) {
    super(view);
    this.registerEntryPoint("main");
    for (const page of [
      "main",
      "memberPass",
      "linkMyPass",
      "successfullLinking",
      "mainLogin",
      "login",
      "register",
      "forgotpassword",
      "passSoonExpired",
    ])
      this.register(<PlaceholderView title={`member/${page}`} />, page);
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Member;
  }
}
