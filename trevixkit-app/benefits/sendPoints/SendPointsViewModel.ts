/*
 * Keeps what is typed into the form for sending points, checks it and hands it to sendGift.
 * handleEnd then turns the gift's end into the success page, a text under a field or a general
 * error. The popup may be closed while the gift is under way, so the steps after it ask isMounted
 * before they touch the state.
 */
import { Application, ContentViewModel, type HttpFailure } from "framework";
import { ErrorManagementHelper, firstError, ManagersConstants } from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { followBalance } from "../coins/followBalance";
import type { SendPoints } from "./SendPointsPopup";
import { type GiftEnd, sendGift } from "./sendGift";
import { pointsError, readPoints, receiverError } from "./transfer";

export interface SendPointsState {
  points: string;
  message: string;
  loyaltyCardCodeReceiver: string;
  pageToShow: "form" | "scan" | "success";
  /** Keys of the texts under the fields; none while there is nothing to say. */
  errorPointsMessage?: string;
  errorLoyaltyCardReceiverMessage?: string;
  isButtonLoading: boolean;
}

export class SendPointsViewModel extends ContentViewModel<PopupMembers, SendPointsState> {
  private readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  private balance?: ReturnType<typeof followBalance>;

  constructor(view: SendPoints) {
    super(view);
    this.initialState({
      points: "",
      message: "",
      loyaltyCardCodeReceiver: "",
      pageToShow: "form",
      isButtonLoading: false,
    });
  }

  componentDidMount() {
    this.props().changeBackgroundColor(ColorConstants.BG_COLOR_POPUP_SEND_POINTS);
    // The balance is not part of this state, so the callback changes no field; the call is made
    // for the redraw alone.
    this.balance = followBalance(() => this.setField({}));
  }

  componentWillUnmount() {
    this.balance?.remove();
  }

  handlePointsChange = (points: string) => this.setField({ points, errorPointsMessage: undefined });

  handleMessageChange = (message: string) => this.setField({ message });

  handleLoyaltyCardCodeChange = (loyaltyCardCodeReceiver: string) =>
    this.setField({ loyaltyCardCodeReceiver, errorLoyaltyCardReceiverMessage: undefined });

  changeWhatToDisplay(pageToShow: SendPointsState["pageToShow"]) {
    this.setField({ pageToShow });
  }

  onSendPoints = () => {
    const { points, message, loyaltyCardCodeReceiver: code } = this.state();
    // Both fields are checked before anything is decided: "0" with an empty code sets both errors
    // at once, while "12.7" with the code "ANN" passes and sends 12 points.
    const errorPointsMessage = pointsError(points);
    const errorLoyaltyCardReceiverMessage = receiverError(code);
    const isValid = !errorPointsMessage && !errorLoyaltyCardReceiverMessage;
    // Both keys are written even when undefined, which clears the errors of an earlier press. Only
    // a valid form sets the button loading, and the handlers of the gift's end have to reset it.
    this.setField({ errorPointsMessage, errorLoyaltyCardReceiverMessage, isButtonLoading: isValid });
    if (!isValid) return;
    const gift = { code, message, points: readPoints(points) };
    hearOut<GiftEnd>(
      this,
      "send points",
      (_onError, onEnd) => sendGift(gift).then(onEnd),
      (failure) => this.handleError(failure),
      (end) => this.handleEnd(end),
    );
  };

  /** Who has closed the popup meanwhile must still hear that no points have gone. */
  handleError(failure?: HttpFailure) {
    // For a closed popup the key stays undefined, so even an unknown card goes to
    // ErrorManagementHelper and not to a field that is no longer on screen.
    const key = this.isMounted ? firstError(failure)?.key : undefined;
    if (key === "LoyaltyCardUnknown") {
      this.setField({ errorLoyaltyCardReceiverMessage: "popup.sendpoints.error.loyaltycard.unknown" });
    } else if (key === "NotEnoughPoints") {
      this.setField({ errorPointsMessage: "popup.sendpoints.error.points.notEnoughPoints" });
    } else ErrorManagementHelper.getTrevixError(failure);
    if (this.isMounted) this.setField({ isButtonLoading: false });
  }

  /** The fresh profile brings the new balance. */
  async handleSuccessSendPoints() {
    await this.profiles.getFreshProfile();
    if (this.isMounted) this.setField({ pageToShow: "success", isButtonLoading: false });
  }

  private handleEnd(end: GiftEnd) {
    if (end === "gone") return this.handleSuccessSendPoints();
    // With "gone" and "no history" ruled out, end is the object, whose failure may itself be
    // undefined.
    if (end !== "no history") return this.handleError(end.failure);
    ErrorManagementHelper.getErrorWithKey("popup.sendpoints.error.history");
    if (this.isMounted) this.setField({ isButtonLoading: false });
  }
}
