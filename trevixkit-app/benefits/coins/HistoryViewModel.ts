/*
 * Loads the history for a member and reads it again whenever the balance changes. Mounting
 * subscribes to the balance and starts the first read; answers go into the state, and unmounting
 * ends the subscription.
 */
import { ContentViewModel, type HttpFailure } from "framework";
import {
  ErrorManagementHelper,
  GuestHelper,
  HistoryOperation,
  type PointsHistoryEntry,
} from "platform-client";
import { hearEach, rereading } from "../../Common/Helpers/hearOut";
import { followBalance } from "./followBalance";
import type { History, HistoryProps, HistoryState } from "./HistoryView";

export class HistoryViewModel extends ContentViewModel<HistoryProps, HistoryState> {
  private balance?: { remove(): void };

  constructor(view: History) {
    super(view);
    // A guest starts without the waiting view, since no request will follow to end it.
    this.initialState({ historic: [], isLoading: !GuestHelper.getGuest() });
  }

  componentDidMount() {
    if (GuestHelper.getGuest()) return;
    this.balance = followBalance(() => this.handleNewBalance());
    this.readHistory();
  }

  componentWillUnmount() {
    this.balance?.remove();
  }

  handleSuccessHistory(historic: PointsHistoryEntry[] | null) {
    // An answer may come after the page has closed, hence the check. A null history becomes an
    // empty list.
    if (this.isMounted) this.setField({ historic: historic ?? [], isLoading: false });
  }

  handleFailureHistory(failure?: HttpFailure) {
    ErrorManagementHelper.getTrevixError(failure);
    // Entries from an earlier read stay on screen when a later one fails.
    if (this.isMounted) this.setField({ isLoading: false });
  }

  onPressBack() {
    if (this.props().isPopup) this.props().closePopup();
    else this.navigateToPrevious();
  }

  private readHistory = rereading(async () => {
    // The end of a session changes the balance too, and leaves a guest on this page.
    if (GuestHelper.getGuest()) return this.handleSuccessHistory([]);
    return hearEach<PointsHistoryEntry[]>(
      (onError, onSuccess) => new HistoryOperation().Gets({}, onError, onSuccess),
      (failure) => this.handleFailureHistory(failure),
      (historic) => this.handleSuccessHistory(historic),
    );
  });

  /** What has changed it belongs to the history. */
  private handleNewBalance() {
    // No field changes: this is for the header, which reads the balance while rendering.
    this.setField({});
    this.readHistory();
  }
}
