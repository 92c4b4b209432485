import { Application, Manager, Managers } from "framework";
import { CachedList, type Sources } from "../CachedList";
import { Notifier } from "../Notifier";

/** Base of the managers that keep lists of the platform. Such a manager is a table over `list`. */
export class ListsManager extends Manager {
  private readonly notifier = new Notifier();
  private readonly lists: CachedList<unknown>[] = [];
  protected readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);
  protected readonly _languageManager = Application.current.resolve(Managers.LANGUAGE_MANAGER);

  setListerner(event: string, listener: () => void) {
    this.notifier.add(event, listener);
  }

  /** Removes the listeners of every page that waits for this event. */
  removeLoadingListener(event: string) {
    this.notifier.removeAll(event);
  }

  /** How a page reads a list: at once, or as soon as the refresh now under way has ended. */
  whenLoaded(event: string, read: () => void) {
    const readNow = () => {
      this.removeLoadingListener(event);
      read();
    };
    if (this.lists.some((list) => list.event === event && list.isLoading)) this.setListerner(event, readNow);
    else readNow();
  }

  /** For a page that stays open: it reads now, or when the list has come, and again after every later refresh. */
  follow(event: string, read: () => void) {
    const list = this.lists.find((known) => known.event === event);
    if (!list?.isLoading) read();
    return list?.refreshed.add(read);
  }

  /** For the sign-out: the next person on this phone must not see the lists of the one before. */
  forgetMember() {
    for (const list of this.lists) list.forgetMember();
  }

  protected list<T>(event: string, secondsForRefresh: number, sources: Sources<T>) {
    const list = new CachedList(event, secondsForRefresh, sources, this._storageManager, this.notifier);
    this.lists.push(list as CachedList<unknown>);
    return list;
  }
}
