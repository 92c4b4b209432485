import {
  Application,
  ContentViewModel,
  type ErrorCallback,
  type HttpFailure,
  type SuccessCallback,
} from "framework";
import {
  ErrorManagementHelper,
  firstError,
  hasNoAnswer,
  ManagersConstants,
  ManualEarnedPointsOperation,
  type PointsTransfer,
} from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { followBalance } from "../coins/followBalance";
import type { SendPoints } from "./SendPointsPopup";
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
  /** What the balance falls to with the transfer that was sent last, unless the platform has refused it. */
  private balanceIfSent?: number;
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
    const errorPointsMessage = pointsError(points);
    const errorLoyaltyCardReceiverMessage = receiverError(code);
    const isValid = !errorPointsMessage && !errorLoyaltyCardReceiverMessage;
    this.setField({ errorPointsMessage, errorLoyaltyCardReceiverMessage, isButtonLoading: isValid });
    if (!isValid) return;
    const transfer = { code, message, points: readPoints(points) };
    hearOut(
      this,
      "send points",
      (onError, onSuccess) => this.send(transfer, onError, onSuccess),
      (failure) => this.handleError(failure),
      () => this.handleSuccessSendPoints(),
    );
  };

  /** Who has closed the popup meanwhile must still hear that no points have gone. */
  async handleError(failure?: HttpFailure) {
    if (hasNoAnswer(failure) && (await this.haveGone(() => {}))) return this.handleSuccessSendPoints();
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

  /** Not before it is known what has become of a transfer whose answer was lost. */
  private async send(
    transfer: PointsTransfer,
    onError: ErrorCallback,
    onSuccess: SuccessCallback<unknown>,
  ): Promise<unknown> {
    const haveGone = this.balanceIfSent !== undefined && (await this.haveGone(onError));
    if (haveGone !== false) return haveGone && onSuccess(undefined);
    this.balanceIfSent = (this.profiles._user?.loyaltyCard?.points ?? 0) - transfer.points;
    const refuse: ErrorCallback = (failure) => {
      if (!hasNoAnswer(failure)) this.balanceIfSent = undefined;
      onError(failure);
    };
    return new ManualEarnedPointsOperation().Post({}, transfer, refuse, onSuccess);
  }

  /** Unknown when the platform does not tell the balance. */
  private async haveGone(onError: ErrorCallback) {
    const user = await this.profiles.getFreshProfile(undefined, onError);
    return user && (user.loyaltyCard?.points ?? 0) <= Number(this.balanceIfSent);
  }
}
