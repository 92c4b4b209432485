/*
 * Collects the names and the choice for a scanned card, has the service link it and keeps the
 * outcome in the state. The three handlers fill the form, validate reads it back and sends it with
 * the scanned code, and the answer ends in showCard or refuse. Both of these lower isLoading
 * again, so another way out of the request must do so too.
 */
import { showAlert } from "device/alert";
import { Application, ContentViewModel, type HttpFailure, Managers } from "framework";
import { hearOut } from "trevixkit-app";
import { AppConstants } from "../../Common/AppConstants";
import { DateFormatHelper } from "../../Common/DateFormatHelper";
import { StorageKeys } from "../../Common/StorageKeys";
import { type MemberCard, MemberCardService, type ScannedProfile } from "../../Services/MemberCardService";
import { linkToMe } from "../linkedToMe";
import { holderName } from "../passTexts";
import { cardErrorKey } from "./MemberCardErrors";
import type { NamePopUp, NamePopUpProps } from "./NamePopUp";

export interface NamePopUpState {
  lastName: string;
  firstName: string;
  /** Whether the card is the member's own. Absent until they have said. */
  linkToMe?: boolean;
  isLoading: boolean;
  showMemberCard: boolean;
  user?: MemberCard;
}

export class NamePopUpViewModel extends ContentViewModel<NamePopUpProps, NamePopUpState> {
  private readonly service = new MemberCardService();

  constructor(view: NamePopUp) {
    super(view);
    this.initialState({ lastName: "", firstName: "", isLoading: false, showMemberCard: false });
  }

  handleLastNameChanged(lastName: string) {
    this.setField({ lastName });
  }

  handleFirstNameChanged(firstName: string) {
    this.setField({ firstName });
  }

  setLinkCardToMe(isMine: boolean) {
    this.setField({ linkToMe: isMine });
  }

  validate() {
    const { lastName, firstName, linkToMe: linkCardToMe } = this.state();
    if (!lastName || !firstName) return showAlert(this.translate("invalidName"));
    // False is a real answer, for somebody else's card, so only undefined is turned away.
    if (linkCardToMe === undefined) return showAlert(this.translate("popup.ask.error.selecttypelink"));
    this.setField({ isLoading: true });
    const card = { lastName, firstName, code: this.props().cardId, linkCardToMe };
    // An answer without a profile counts as a refusal too, since there would be no card to show.
    return hearOut<ScannedProfile>(
      this,
      "link pass",
      (onError, onSuccess) => this.service.linkMyMembershipCard(card, onSuccess, onError),
      (failure) => this.refuse(failure),
      (profile) => (profile ? this.showCard(profile, linkCardToMe) : this.refuse()),
    );
  }

  navigateToMember() {
    this.closePopUp();
    this.navigateToModule(AppConstants.Member);
  }

  /**
   * Builds the card from the answer; without an end date it has no validity text. Only the
   * member's own card is stored under the user's key, so linking another person's does not replace
   * it.
   */
  private showCard(profile: ScannedProfile, isMine: boolean) {
    const { subscriptionEndDate: end } = profile;
    const ValidityDateAsString = end ? DateFormatHelper.dateToString(end) : undefined;
    const user: MemberCard = { ...profile, Name: holderName(profile), ValidityDateAsString };
    if (isMine) Application.current.resolve(Managers.STORAGE_MANAGER).store(StorageKeys.USER, user);
    // The answer does not name the card's id, so every pass of the account counts as linked from now on.
    this.service.getMyBarcodes(
      (barcodes) => linkToMe(...(barcodes ?? []).map(({ id }) => id)),
      () => {},
    );
    // This stands outside the callback above, so the card appears without waiting for the
    // barcodes, and also when they fail.
    this.setField({ isLoading: false, showMemberCard: true, user });
  }

  /**
   * The names and the choice stay in the state, so the member can correct them and try again.
   */
  private refuse(failure?: HttpFailure) {
    showAlert(this.translate("attention"), this.translate(cardErrorKey(failure)));
    this.setField({ isLoading: false });
  }
}
