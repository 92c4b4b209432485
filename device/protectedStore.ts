import AsyncStorage from "@react-native-async-storage/async-storage";
import * as SecureStore from "expo-secure-store";

// The system's protected store takes about 2048 bytes a value, so a longer one lies there in pieces, under
// one of two slots. The entry under the key itself names the slot that holds; it is written last. A write
// that was cut short thus leaves the old value whole.
type Slot = "a" | "b";

/** In bytes; a character of another script than ours takes up to four. */
const PIECE = 2000;

/** Also readable when a notification starts the app on a locked phone. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

const get = (name: string) => SecureStore.getItemAsync(name, options);
const set = (name: string, value: string) => SecureStore.setItemAsync(name, value, options);
const drop = (name: string) => SecureStore.deleteItemAsync(name, options);

function cut(value: string): string[] {
  const length = /^[\0-\x7f]*$/.test(value) ? PIECE : PIECE / 4;
  return value.match(new RegExp(`[^]{1,${length}}`, "gu")) ?? [];
}

/** From the last piece on, so that one cut short leaves no gap at which the next one would stop. */
async function dropSlot(key: string, slot: Slot): Promise<void> {
  let count = 0;
  while ((await get(`${key}.${slot}${count}`)) !== null) count++;
  while (count > 0) await drop(`${key}.${slot}${--count}`);
}

async function readWhole(key: string): Promise<string | null> {
  const entry = await get(key);
  if (entry === null) return null;
  const slot = entry[0] as Slot;
  const pieces = await Promise.all(
    Array.from({ length: Number(entry.slice(1)) }, (_, place) => get(`${key}.${slot}${place}`)),
  );
  return pieces.includes(null) ? null : pieces.join("");
}

async function writeWhole(key: string, value: string): Promise<void> {
  const old: Slot = (await get(key))?.[0] === "a" ? "a" : "b";
  const slot: Slot = old === "a" ? "b" : "a";
  const pieces = cut(value);
  await dropSlot(key, slot);
  for (const [place, piece] of pieces.entries()) await set(`${key}.${slot}${place}`, piece);
  await set(key, slot + pieces.length);
  await dropSlot(key, old);
}

async function removeWhole(key: string): Promise<void> {
  await drop(key);
  await dropSlot(key, "a");
  await dropSlot(key, "b");
}

const checked = new Set<string>();

/**
 * iOS can keep the protected store when the app is deleted, the ordinary one goes with the app. A value
 * without its mark there is thus an earlier owner's.
 */
async function dropLeftover(key: string): Promise<void> {
  if (checked.has(key)) return;
  const mark = `PROTECTED_${key}`;
  if ((await AsyncStorage.getItem(mark)) === null) {
    await removeWhole(key);
    await AsyncStorage.setItem(mark, "1");
  }
  checked.add(key);
}

let last: Promise<unknown> = Promise.resolve();

/** One after the other, in the order asked: a read must not fall between the pieces of a write. */
function inTurn<Result>(key: string, task: () => Promise<Result>): Promise<Result> {
  const result = last.then(() => dropLeftover(key)).then(task);
  last = result.catch(() => {});
  return result;
}

/** Secrets such as the access token. A key holds letters, digits, ".", "-" and "_" only. */
export const protectedStore: {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
} = {
  read: (key) => inTurn(key, () => readWhole(key)),
  write: (key, value) => inTurn(key, () => writeWhole(key, value)),
  remove: (key) => inTurn(key, () => removeWhole(key)),
};
