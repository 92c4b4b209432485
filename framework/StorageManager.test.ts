/*
 * Checks what callers of the storage manager may count on: values kept as JSON text, answers in
 * order, and failures that do not block later calls. Raw texts are set or read in localStorage
 * directly, and single store methods are replaced to be slow or to fail. One manager serves all
 * the tests, so what it holds in memory outlasts the clearing between them.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { protectedStore } from "device/protectedStore";
import { StorageManager } from "./StorageManager";

const storage = new StorageManager();

let warn: jest.SpyInstance;
beforeEach(() => {
  localStorage.clear();
  warn = jest.spyOn(console, "warn").mockImplementation(() => {});
});
// Otherwise a store method made to fail in one test would still fail in the next.
afterEach(() => jest.restoreAllMocks());

test("values are kept as JSON text, made at the call", async () => {
  const basket = { lines: [1] };
  const stored = storage.store("BASKET", basket);
  // Changed before the write is awaited: a text made later would hold [1,2].
  basket.lines.push(2);
  expect(await stored).toBe(true);
  await storage.store("NAME", "abc");
  await storage.store("GONE", null);

  expect(await storage.fetch("BASKET")).toEqual({ lines: [1] });
  expect(localStorage.getItem("NAME")).toBe('"abc"');
  expect(localStorage.getItem("GONE")).toBe("");
  expect(await storage.fetch("GONE")).toBeUndefined();
  expect(await storage.fetch("NEVER")).toBeUndefined();
});

test("answers come in the order asked, also when the protected store is the slower one", async () => {
  await storage.store("LANGUAGE", "nl-BE");
  jest.spyOn(protectedStore, "read").mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    return null;
  });
  const order: string[] = [];
  // The pushes record when each fetch is answered; the result of `Promise.all` follows the input
  // order in any case.
  await Promise.all(["TOKEN", "LANGUAGE"].map((key) => storage.fetch(key).then(() => order.push(key))));
  expect(order).toEqual(["TOKEN", "LANGUAGE"]);
});

test("a stored text that is no JSON reads as nothing and is not printed", async () => {
  localStorage.setItem("TOKEN", "t0ken");
  expect(await storage.fetch("TOKEN")).toBeUndefined();
  expect(warn).toHaveBeenCalledTimes(1);
  expect(warn.mock.calls.flat().join()).not.toContain("t0ken");
});

test("a removal reports its completion first, then its success", async () => {
  const heard: string[] = [];
  const remove = () =>
    storage.remove(
      "NAME",
      () => heard.push("removed"),
      (failure) => heard.push(`completed: ${failure}`),
    );
  await remove();
  jest.spyOn(AsyncStorage, "removeItem").mockRejectedValue("disk full");
  await expect(remove()).rejects.toBe("disk full");
  // The failing removal adds only its completion, so "removed" appears once.
  expect(heard).toEqual(["completed: undefined", "removed", "completed: disk full"]);
});

test("a failed write answers false and holds up nothing", async () => {
  jest.spyOn(AsyncStorage, "setItem").mockRejectedValueOnce("disk full");
  expect(await storage.store("NAME", 1)).toBe(false);
  expect(await storage.store("NAME", 2)).toBe(true);
});

test("a long list is written when it has changed, and serves the run when the phone cannot keep it", async () => {
  const list = Array.from({ length: 1000 }, (_, id) => `animal ${id}`);
  const write = jest.spyOn(AsyncStorage, "setItem");
  for (const value of [list, [...list], list.slice(1), list]) await storage.store("ANIMALS", value);
  // The copy with equal contents is skipped; the first list, the shorter one and the return to the
  // full one are written.
  expect(write).toHaveBeenCalledTimes(3);

  // Reads fail from here on, so the lists fetched below must come from memory.
  jest.spyOn(AsyncStorage, "getItem").mockRejectedValue("Row too big to fit into CursorWindow");
  expect(await storage.fetch("ANIMALS")).toEqual(list);
  write.mockRejectedValueOnce("database or disk is full");
  expect(await storage.store("SHOPS", list)).toBe(false);
  expect(await storage.fetch("SHOPS")).toEqual(list);
  // The same list again, yet it is written: a failed write does not count as kept.
  expect(await storage.store("SHOPS", list)).toBe(true);
  expect(localStorage.getItem("SHOPS")).toBe(JSON.stringify(list));
  // Null must drop the copy in memory too, or the list would come back.
  await storage.store("SHOPS", null);
  expect(await storage.fetch("SHOPS")).toBeUndefined();
});
