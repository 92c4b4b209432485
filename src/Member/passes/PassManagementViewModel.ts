import { Application, ContentViewModel, Managers } from "framework";
import { ignore } from "platform-client";
import { ModulesConstants } from "trevixkit-app";
import { AppConstants } from "../../Common/AppConstants";
import { StorageKeys } from "../../Common/StorageKeys";
import {
  type MemberBarcode,
  type MemberCard,
  MemberCardService,
  type MemberSubscription,
} from "../../Services/MemberCardService";
import { fetchLinkedToMe } from "../linkedToMe";
import type { PassManagementView } from "./PassManagementView";
import { type PassRow, passRows } from "./passRows";

export interface PassManagementState {
  pass: PassRow[];
  isLoading: boolean;
  /** The platform has not told which passes there are. */
  hasFailed: boolean;
}

export class PassManagementViewModel extends ContentViewModel<object, PassManagementState> {
  private readonly storage = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(view: PassManagementView) {
    super(view);
    this.initialState({ pass: [], isLoading: true, hasFailed: false });
  }

  async componentDidMount() {
    const user = await this.storage.fetch<MemberCard>(StorageKeys.USER);
    const linkedToMe = await fetchLinkedToMe();
    const items = Application.current.resolve(AppConstants.PRODUCT_MANAGER).getMenuResponse()?.items;
    const service = new MemberCardService();
    let barcodes: MemberBarcode[] = [];
    let subscriptions: MemberSubscription[] | undefined;
    // Both, since the wizard knows a child's pass by the name that comes with its barcode.
    await Promise.all([
      service.getMyBarcodes((list) => {
        barcodes = list ?? [];
      }, ignore),
      service.findSubscriptions((list) => {
        subscriptions = list;
        // The home has those of its last visit, and the wizard must know a pass that was bought since.
        this.storage.store(StorageKeys.SUBSCRIPTIONS, list);
      }, ignore),
    ]);
    if (!this.isMounted) return;
    const pass = passRows(subscriptions ?? [], { barcodes, linkedToMe, items, user }, new Date());
    // A visitor without an account is refused too, and has no pass indeed.
    const hasFailed = !subscriptions && !Application.current.resolve(Managers.AUTH_MANAGER).isSignedOut;
    this.setField({ pass, isLoading: false, hasFailed });
  }

  async navigateToLinkMyPass(isCompleteMyProfile: boolean, row: PassRow) {
    await this.storage.store(StorageKeys.PASS_TO_LINK, row);
    await this.storage.store(StorageKeys.IS_COMPLETE_MY_PROFILE, isCompleteMyProfile);
    if (this.isMounted) this.navigate("linkMyPass");
  }

  navigateToBarcode(row: PassRow) {
    this.navigate("main", true, row);
  }

  /**
   * A wallet behind this page starts at its first card again. A record without any field would leave it its own.
   * After a purchase and after a link nothing is behind it: the way out is the home.
   */
  back() {
    const here = this.route();
    this.navigateToPrevious(1, { Id: undefined });
    if (this.route() === here) this.navigateToModule(ModulesConstants.MODULE_HOME, false);
  }
}
