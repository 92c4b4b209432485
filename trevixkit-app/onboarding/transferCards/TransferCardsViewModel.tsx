import { Application, type ContentView, ContentViewModel, type HttpFailure } from "framework";
import { ErrorManagementHelper, SocialNetworkType } from "platform-client";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { QRScannerView } from "../../Common/Scanner/QRScannerView";
import { endSignIn } from "../../login/endSignIn";
import { signInWithPassword } from "../../login/passwordSignIn";
import { type ProviderUser, signUp } from "../../login/providers/providerUser";
import {
  askAboutKnownAddress,
  type RegisterForm,
  registerRequest,
  sendRegistration,
} from "../../register/emailRegistration";
import { KNOWN_ADDRESS } from "../../register/registerOnce";
import { PageBeforeRegisterType } from "../PageBeforeRegisterType";

export interface TransferCardsState {
  /** "yes" or "no". */
  label: string;
  code: string;
  isLoading: boolean;
  shouldShowInput: boolean;
}

/** Whose account is about to be made. */
type Applicant = ProviderUser | { type: "register"; result: RegisterForm };

export class TransferCardsViewModel extends ContentViewModel<object, TransferCardsState> {
  private readonly applicant = this.parameters<Applicant>();
  private readonly manager = Application.current.resolve(KitManagers.REGISTER_MANAGER);
  private wasRefused = false;

  constructor(view: ContentView<object, TransferCardsState, TransferCardsViewModel>) {
    super(view);
    this.initialState({ label: "no", code: "", isLoading: false, shouldShowInput: false });
    this.manager.page = this;
    this.manager.handleSuccessAuthentification = this.handleSuccessAuthentification;
    this.manager.handleFailureAuthentification = this.handleFailureAuthentification;
  }

  handleChangeLabel(label: string) {
    this.setField({ label, shouldShowInput: label === "yes" });
  }

  handleChangeCode(code: string) {
    this.setField({ code });
  }

  getSkipButtonTranslation() {
    return this.translate("transfercards.button.skip");
  }

  showScanCard() {
    this.showPopUp(
      <PopupGenericView height={100}>
        <QRScannerView
          title={this.translate("transfer.cards.scan")}
          showAddManually
          handleQRScanned={(code) => this.handleNext(true, code)}
          handleCloseScan={() => {}}
        />
      </PopupGenericView>,
    );
  }

  /** Without `confirm` the account is made without a card. */
  handleNext(confirm: boolean, scannedCode?: string) {
    const { applicant } = this;
    const { label, code, isLoading } = this.state();
    if (!applicant?.result || isLoading) return;
    const pages = SettingConstants.DISPLAY_PAGES_BEFORE_REGISTER;
    const further = pages[pages.indexOf(PageBeforeRegisterType.TRANSFERCARDS) + 1];
    if (further) return this.navigate(further, true, { result: applicant.result });
    const cardCode = confirm ? scannedCode || (label === "yes" ? code : "") : "";
    this.setField({ isLoading: true });
    if (applicant.type !== "register") return signUp(this.manager, applicant, cardCode);
    applicant.result.code = cardCode;
    this.register(applicant.result, false);
  }

  register(form: RegisterForm, isMailConfirmed: boolean) {
    this.setField({ isLoading: true });
    sendRegistration(
      this,
      registerRequest(form, isMailConfirmed, { friendLoyaltyCode: form.friendLoyaltyCode }),
      (failure) => {
        this.wasRefused = true;
        this.handleFailureAuthentification(failure);
      },
      (answer) => {
        if (!this.isMounted) return;
        if (answer !== KNOWN_ADDRESS) {
          const enter = () => this.handleSuccessAuthentification(SocialNetworkType.NORMAL);
          return signInWithPassword(this, form, enter, this.handleFailureAuthentification);
        }
        askAboutKnownAddress(() => this.register(form, true));
        this.setField({ isLoading: false });
      },
    );
  }

  handleSuccessAuthentification = (type: SocialNetworkType) => endSignIn(this, type);

  handleFailureAuthentification = (failure?: HttpFailure) => {
    this.setField({ isLoading: false });
    ErrorManagementHelper.getTrevixError(failure);
  };

  /** The form gets its values back, but for an address that was refused. */
  goBack() {
    const { applicant } = this;
    if (this.wasRefused && applicant?.type === "register") applicant.result.email = "";
    return this.navigateToPrevious(1, applicant);
  }

  OnBackAndroidPressed() {
    return this.goBack();
  }
}
