// The phone's form, over a protected store that refuses long values as the system's does.
const kept = new Map<string, string>();
/**
 * Infinity less one is still Infinity, so no change fails unless a test sets a number.
 */
let changesLeft = Number.POSITIVE_INFINITY;

/**
 * With 2 left, two changes pass and the third throws before it touches the store, as do those
 * after it.
 */
function change(apply: () => void): void {
  if (changesLeft-- <= 0) throw new Error("the app was closed");
  apply();
}

jest.doMock("expo-secure-store", () => ({
  getItemAsync: async (name: string) => kept.get(name) ?? null,
  setItemAsync: async (name: string, value: string) =>
    change(() => {
      // Counts bytes, not characters: "🦒é" takes 4 + 2 = 6 in UTF-8, so 1500 of them make 9000.
      if (Buffer.byteLength(value) > 2048) throw new Error("too long");
      kept.set(name, value);
    }),
  deleteItemAsync: async (name: string) => change(() => void kept.delete(name)),
}));

/**
 * Loads the module anew, which drops what it held in memory, while both stores keep their contents
 * as over a restart.
 */
function startApp() {
  jest.resetModules();
  changesLeft = Number.POSITIVE_INFINITY;
  return (require("./protectedStore.ts") as typeof import("./protectedStore")).protectedStore;
}

beforeEach(() => {
  kept.clear();
  localStorage.clear();
});

test("a value of any length and script comes back whole, and its removal leaves nothing", async () => {
  const store = startApp();
  for (const value of ["", "token ".repeat(1500), "🦒é".repeat(1500)]) {
    // Not awaited yet, since a read that starts during the write must already give the new value.
    const writing = store.write("TOKEN", value);
    expect(await store.read("TOKEN")).toBe(value);
    await writing;
  }
  await store.remove("TOKEN");
  expect(await store.read("TOKEN")).toBeNull();
  expect(kept.size).toBe(0);
});

test("a write cut short at any point leaves the old value or the new one", async () => {
  const [old, fresh] = ["o".repeat(9000), "n".repeat(5000)];
  const found = new Set<string | null>();
  // The write is cut after 0 to 11 changes. The set must end up with both values, so the range has
  // to reach the count at which the new one holds.
  for (let changes = 0; changes < 12; changes++) {
    let store = startApp();
    await store.write("TOKEN", old);
    changesLeft = changes;
    await store.write("TOKEN", fresh).catch(() => {});
    store = startApp();
    found.add(await store.read("TOKEN"));
    await store.remove("TOKEN");
    // Pieces left by the interrupted write must go too.
    expect(kept.size).toBe(0);
  }
  expect(found).toEqual(new Set([old, fresh]));
});

test("what an earlier installation left is not read", async () => {
  await startApp().write("TOKEN", "the token of an earlier owner");
  localStorage.clear(); // goes with the app, the protected store may stay
  expect(await startApp().read("TOKEN")).toBeNull();
  expect(kept.size).toBe(0);
});
