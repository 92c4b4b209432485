/*
 * Keeps the ticks of the consent popup and decides what its two ways out do. Yes needs a complete
 * list of ticks, then closes the popup and runs `callBackYes`. A tap on a legal text closes it
 * too, runs `callBackNo` and opens the text in the settings module, with the consent's subject as
 * parameters. Both ways pass through `leave()`, which lets just the first through.
 */
import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { type ContentView, ContentViewModel } from "framework";
import type { LegalType } from "platform-client";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Provider } from "../../login/providers/providerUser";
import { generalPage } from "../../settings/legal/generalPage";

/** Who is asked. It travels to a legal text and back. */
export interface ConsentSubject {
  type?: Provider;
  /** Pages stand between the consent and the sign-up. */
  hasPageAfterLog?: boolean;
  result?: FacebookAccount | GoogleAccount;
  /** Facebook's. */
  token?: string;
  response?: AppleAccount;
}

export interface PrivacyConsentProps extends ConsentSubject, PopupMembers {
  callBackYes?: () => void;
  /** The popup is left for a legal text. */
  callBackNo?: () => void;
}

export interface PrivacyConsentState {
  checkboxTickedList: number[];
  showError: boolean;
  isLoading: boolean;
}

/**
 * Compares lengths only, so which numbers are ticked plays no part: with one configured checkbox,
 * one tick is complete and `[]` is not.
 */
const isComplete = (ticked: number[]) => ticked.length === SettingConstants.PRIVACY_CHECKBOX_LIST.length;

export class PrivacyConsentPopupViewModel extends ContentViewModel<PrivacyConsentProps, PrivacyConsentState> {
  private isLeaving = false;

  constructor(view: ContentView<PrivacyConsentProps, PrivacyConsentState, PrivacyConsentPopupViewModel>) {
    super(view);
    this.initialState({ checkboxTickedList: [], showError: false, isLoading: false });
  }

  /**
   * Can clear the error but never raise it: unticking a box later stays silent until yes is
   * pressed again.
   */
  handleCheckboxTicked(checkboxTickedList: number[]) {
    this.setField({
      checkboxTickedList,
      showError: this.state().showError && !isComplete(checkboxTickedList),
    });
  }

  handleButtonYesPressed() {
    // Comes before `leave()`, so an incomplete list does not use up the one exit and the user can
    // tick and press again.
    if (!isComplete(this.state().checkboxTickedList)) return this.setField({ showError: true });
    if (!this.leave()) return;
    this.setField({ isLoading: true });
    this.props().callBackYes?.();
  }

  handleTextClick(legal?: LegalType | "") {
    const page = generalPage(legal);
    // The page is checked first: a text without a page neither closes the popup nor blocks a later
    // yes.
    if (!page || !this.leave()) return;
    const { callBackNo, type, result, token, response, hasPageAfterLog } = this.props();
    callBackNo?.();
    const parameters = { fromPopUpPrivacy: true, type, result, token, response, hasPageAfterLog };
    this.navigateToModulePage(ModulesConstants.MODULE_SETTINGS, page, true, parameters);
  }

  /** Answers whether it is the first tap: a busy phone hands over two in one step, and each would make an account. */
  private leave() {
    if (this.isLeaving) return false;
    this.isLeaving = true;
    this.props().closePopup();
    return true;
  }
}
