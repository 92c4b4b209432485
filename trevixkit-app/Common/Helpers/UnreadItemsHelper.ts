import { Application, Managers } from "framework";

/** Which items of a list the user has not opened yet; one list for each storage key. */
export class UnreadItemsHelper {
  /** The messages that the park sends to its members. */
  static INBOX_KEY = "INBOX_KEY";
  static unReadedItemsPerKey = new Map<string, Set<number>>();

  /** Takes the ids of all items that there are now. */
  static async init(ids: number[], key: string) {
    const unread = new Set<number>();
    UnreadItemsHelper.unReadedItemsPerKey.set(key, unread);
    const read = await UnreadItemsHelper.fetchRead(key);
    for (const id of ids) if (!read.includes(id)) unread.add(id);
  }

  static async readItems(id: number, key: string) {
    const unread = UnreadItemsHelper.getUnread(key);
    if (!unread) return;
    const read = await UnreadItemsHelper.fetchRead(key);
    if (read.includes(id)) return;
    unread.delete(id);
    await Application.current.resolve(Managers.STORAGE_MANAGER).store(key, [...read, id]);
  }

  static countUnreadedItems(key: string) {
    return UnreadItemsHelper.getUnread(key)?.size ?? 0;
  }

  static isUnreaded(id: number, key: string) {
    return UnreadItemsHelper.getUnread(key)?.has(id) ?? false;
  }

  private static getUnread(key: string) {
    const unread = UnreadItemsHelper.unReadedItemsPerKey.get(key);
    if (!unread) console.warn(`Helper not intialized for key ${key}`);
    return unread;
  }

  private static async fetchRead(key: string): Promise<number[]> {
    return (await Application.current.resolve(Managers.STORAGE_MANAGER).fetch(key)) ?? [];
  }
}
