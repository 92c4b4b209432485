import AsyncStorage from "@react-native-async-storage/async-storage";
import { protectedStore } from "device/protectedStore";
import { Manager } from "./Manager";
import { parseJson } from "./parseJson";

const openStore: typeof protectedStore = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, value) => AsyncStorage.setItem(key, value),
  remove: (key) => AsyncStorage.removeItem(key),
};

/** Shorter texts are written faster than they are worth remembering. */
const LONG = 10_000;

interface LongText {
  text: string;
  /** Absent once it has failed: the text is then written when it comes again. */
  writing?: Promise<void>;
}

/** Keeps values across starts, as JSON text. The token lies in the phone's protected store. */
export class StorageManager extends Manager {
  readonly PREFERENCES = { TOKEN: "TOKEN", CONNECTION_METHOD: "CONNECTION_METHOD" };

  private last: Promise<unknown> = Promise.resolve();
  /**
   * As they were stored last in this run. Most lists come again as they were, and need no second writing. Others
   * are only here: Android never gives back a text of more than 2 MB, and takes none once it holds 6 MB.
   */
  private readonly longTexts = new Map<string, LongText>();

  /** Answers whether the value was written; no value empties the key. */
  async store(key: string, value: unknown): Promise<boolean> {
    try {
      const text = value == null ? "" : JSON.stringify(value);
      const last = this.longTexts.get(key);
      await ((last?.text === text && last.writing) || this.write(key, text));
      return true;
    } catch (failure) {
      console.warn(`"${key}" could not be stored:`, failure);
      return false;
    }
  }

  async fetch<T>(key: string): Promise<T | undefined> {
    return this.read<T>(key).catch(() => undefined);
  }

  /** Like `fetch`, but fails when the phone does not give the value: only who hears nothing knows that there is none. */
  async read<T>(key: string): Promise<T | undefined> {
    const known = this.longTexts.get(key)?.text;
    const text = await this.inOrder(async () => known ?? this.storeOf(key).read(key)).catch((failure) => {
      console.warn(`"${key}" could not be read:`, failure);
      throw failure;
    });
    try {
      return text ? parseJson<T>(text) : undefined;
    } catch {
      // Not the error, which quotes the text: that may be the token.
      console.warn(`"${key}" could not be read: not JSON`);
      return undefined;
    }
  }

  /** `completed` runs first, with the failure if there is one; `removed` only after a success. */
  async remove(
    key: string,
    removed: () => void = () => {},
    completed: (failure: unknown) => void = () => {},
  ): Promise<void> {
    this.longTexts.delete(key);
    try {
      await this.inOrder(() => this.storeOf(key).remove(key));
    } catch (failure) {
      console.warn(`"${key}" could not be removed:`, failure);
      completed(failure);
      throw failure;
    }
    completed(undefined);
    removed();
  }

  private write(key: string, text: string) {
    const writing = this.inOrder(() => this.storeOf(key).write(key, text));
    if (text.length < LONG) this.longTexts.delete(key);
    else {
      const last: LongText = { text, writing };
      this.longTexts.set(key, last);
      writing.catch(() => {
        last.writing = undefined;
      });
    }
    return writing;
  }

  private storeOf(key: string) {
    return key === this.PREFERENCES.TOKEN ? protectedStore : openStore;
  }

  /** The two stores differ in speed, yet callers rely on answers in the order in which they asked. */
  private inOrder<T>(operation: () => Promise<T>): Promise<T> {
    const result = this.last.then(operation);
    this.last = result.catch(() => {});
    return result;
  }
}
