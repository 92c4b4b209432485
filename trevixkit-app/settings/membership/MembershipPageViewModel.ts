import { Application, type ContentView, ContentViewModel } from "framework";
import {
  ErrorManagementHelper,
  ManagersConstants,
  type MembershipConsumptionEntry,
  MembershipConsumptionOperation,
  type MembershipDefinition,
  type MembershipMetadata,
  MembershipOperation,
} from "platform-client";
import { Keyboard } from "react-native";
import { hearOut } from "../../Common/Helpers/hearOut";
import { answersOf, prefill } from "../../Common/PlatformForms/formRules";
import type { MembershipParameters } from "./form/MembershipFormViewModel";

export interface MembershipPageState {
  isLoading: boolean;
  /** The platform has not told what the form needs. */
  hasFailed?: boolean;
  isButtonLoading: boolean;
  membershipList: MembershipDefinition[];
  /** Holds the member's current one, if there is one. */
  membershipConsumption: MembershipConsumptionEntry[];
  isAlmostExpired: boolean;
}

/** Loads a membership's form, fills it with the member's last answers, and sends it. */
export abstract class MembershipPageViewModel extends ContentViewModel<object, MembershipPageState> {
  private readonly consumptions = new MembershipConsumptionOperation();

  constructor(view: ContentView<object, MembershipPageState>) {
    super(view);
    this.initialState({
      isLoading: true,
      isButtonLoading: false,
      membershipList: [],
      membershipConsumption: [],
      isAlmostExpired: false,
    });
  }

  /** Back from a legal text, the form stands as it was left: its answers lie in the records of the list. */
  componentDidMount() {
    const { state } = this.parameters<MembershipParameters>() ?? {};
    if (state) this.setField({ ...state, isButtonLoading: false });
    else this.GetMembershipInfos();
  }

  /** Such a membership is renewed with an empty form. */
  protected abstract endsSoon(current: MembershipConsumptionEntry): boolean;

  /** The form has arrived, and the member's profile is fresh. */
  protected abstract handleJoined(): void;

  GetMembershipInfos() {
    hearOut<MembershipDefinition[]>(
      this,
      "read form",
      (onError, onSuccess) => new MembershipOperation().Gets(onSuccess, onError),
      () => this.fail("Error _membershipOperation"),
      (list) =>
        this.isMounted &&
        this.setField({ membershipList: list ?? [] }, () => this.GetMembershipConsumptionInfos()),
    );
  }

  GetMembershipConsumptionInfos() {
    hearOut<MembershipConsumptionEntry[]>(
      this,
      "read answers",
      (onError, onSuccess) => this.consumptions.GetAllWithMetaData(onSuccess, onError),
      () => this.fail("Error _membershipConsumptionOperation"),
      (list) => this.isMounted && this.handleSuccesMembershipConsumption(list ?? []),
    );
  }

  handleSuccesMembershipConsumption(list: MembershipConsumptionEntry[]) {
    const membershipConsumption = list.slice(-1);
    const isAlmostExpired = membershipConsumption.some((current) => this.endsSoon(current));
    this.setField({ membershipConsumption, isAlmostExpired }, () => this.handleGetPages());
  }

  handleGetPages() {
    const { membershipList, membershipConsumption } = this.state();
    const pages = membershipList[0]?.pages ?? [];
    if (membershipConsumption.length > 0) for (const page of pages) this.fillMembership(page);
    this.setField({ isLoading: false });
  }

  fillMembership(page: MembershipMetadata[]) {
    const { isAlmostExpired, membershipConsumption } = this.state();
    prefill(page, isAlmostExpired ? undefined : membershipConsumption[0].json);
  }

  handleFinish(index: number) {
    const { membership, pages } = this.state().membershipList[index];
    const request = { membershipConsumption: { membershipId: membership?.id }, json: answersOf(pages ?? []) };
    Keyboard.dismiss();
    this.setField({ isButtonLoading: true });
    hearOut(
      this,
      "join",
      (onError, onSuccess) => this.consumptions.Post(undefined, request, onError, onSuccess),
      (failure) => {
        this.releaseButton();
        ErrorManagementHelper.getTrevixError(failure);
      },
      () => this.handleSent(),
    );
  }

  /** The button spins until the page goes: a second press would join a second time. */
  private async handleSent() {
    const { current } = Application;
    current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
    await current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
    this.releaseButton();
    this.handleJoined();
  }

  private fail(message: string) {
    console.log(message);
    if (this.isMounted) this.setField({ isLoading: false, hasFailed: true });
  }

  private releaseButton() {
    if (this.isMounted) this.setField({ isButtonLoading: false });
  }
}
