import { Application, ContentViewModel, Managers } from "framework";
import { MemberCardService, passesToLink } from "../../Services/MemberCardService";
import { AppConstants } from "../AppConstants";
import { StorageKeys } from "../StorageKeys";
import type { MemberCardBox, MemberCardBoxProps } from "./MemberCardBox";

export class MemberCardBoxViewModel extends ContentViewModel<MemberCardBoxProps> {
  constructor(view: MemberCardBox) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    if (this.props().displayedOnHP) this.countPassesToLink();
  }

  navigateToMembers() {
    this.navigateToModulePage(AppConstants.Member, "main");
  }

  navigateToPassList() {
    this.navigateToModulePage(AppConstants.Member, "memberPass");
  }

  private async countPassesToLink() {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    const linked = (await storage.fetch<string[]>(StorageKeys.PASS_LINK_TO_ME)) ?? [];
    await new MemberCardService().findSubscriptions(
      (subscriptions) => {
        this.props().user.numberOfNotLinkedPasses = passesToLink(subscriptions ?? [], linked).length;
        this.setField({});
      },
      () => {},
    );
  }
}
