import { createEvent } from "device/listeners";
import { DataManager, type StorageManager, type SuccessCallback } from "framework";
import { GuestHelper } from "./helpers/GuestHelper";
import type { Notifier } from "./Notifier";

/** Where a list is stored, and the call that reads it: it hands its success callback on to an operation. */
export interface Source<T> {
  key: string;
  read: (onSuccess: SuccessCallback<T>) => Promise<unknown>;
}

/** A list that guests may not see has no guest source; one that is the same for all has but one source. */
export type Sources<T> = { member: Source<T>; guest?: Source<T> } | { everyone: Source<T> };

/** What the app keeps of one list of the platform. Waiting pages read its flag and listen to its event. */
export class CachedList<T> {
  isLoading = false;
  /** Told at the end of every refresh. */
  readonly refreshed = createEvent<void>();
  private readonly everyone?: DataManager<T>;
  private readonly member?: DataManager<T>;
  private readonly guest?: DataManager<T>;

  constructor(
    readonly event: string,
    secondsForRefresh: number,
    sources: Sources<T>,
    storage: StorageManager,
    private readonly notifier: Notifier,
  ) {
    const dataOf = (source?: Source<T>) =>
      source && new DataManager(answerOnce(source.read), storage, source.key, secondsForRefresh);
    if ("everyone" in sources) this.everyone = dataOf(sources.everyone);
    else [this.member, this.guest] = [dataOf(sources.member), dataOf(sources.guest)];
  }

  /** From memory, or from the storage and then from the network: the callback may run twice. */
  get = (onData: SuccessCallback<T>, onNoAnswer?: () => void) => {
    this.current()?.getData(onData, true, onNoAnswer);
  };

  /** Always from the network; tells nobody else. */
  getFresh = (onData: SuccessCallback<T>, onNoAnswer?: () => void) => {
    this.current()?.getFreshData(onData, true, onNoAnswer);
  };

  /** Reads the list anew. Whatever comes of it, the flag goes off and the event tells the waiting pages. */
  refresh() {
    const data = this.current();
    if (!data) return;
    const end = () => {
      this.isLoading = false;
      this.notifier.emit(this.event);
      this.refreshed.tell();
    };
    this.isLoading = true;
    data.getFreshData(end, true, end);
  }

  /** Forgets the member's list at a sign-out, and what is still on its way. */
  forgetMember() {
    this.member?.resetData();
  }

  private current() {
    return this.everyone ?? (GuestHelper.getGuest() ? this.guest : this.member);
  }
}

/** An operation that fails ends without calling back, yet its data set must hear that nothing came. */
function answerOnce<T>(read: Source<T>["read"]) {
  return (onAnswer: (answer?: T) => void) => {
    let hasAnswered = false;
    read((answer) => {
      hasAnswered = true;
      onAnswer(answer);
    }).finally(() => {
      if (!hasAnswered) onAnswer();
    });
  };
}
