/*
 * Plays the backend by hand against a `DataManager` with a real storage. Its service call only
 * queues the answer function, so a test decides when and with what each request ends, and `heard`
 * keeps data and errors in the order they were reported. The clock stands still unless a test
 * moves `now`.
 */
import { DataManager } from "./DataManager";
import { StorageManager } from "./StorageManager";

const storage = new StorageManager();
let now: number;
/** What the backend answers, in the order asked; each answer is given by the test. */
let requests: ((answer?: string[] | null) => void)[];
let heard: unknown[];
let news: DataManager<string[]>;

const onData = (data: string[]) => heard.push(data);
const onError = () => heard.push("error");
const create = (window?: number) =>
  new DataManager<string[]>((ask) => requests.push(ask), storage, "NEWS", window);

beforeEach(() => {
  localStorage.clear();
  now = 1_000_000;
  jest.spyOn(Date, "now").mockImplementation(() => now);
  requests = [];
  heard = [];
  news = create(5);
});

test("the first read answers with the stored copy, then with the fresh one", async () => {
  await storage.store("NEWS", ["stored"]);
  await news.getData(onData, true, onError);
  requests[0](["fresh"]);
  expect(heard).toEqual([["stored"], ["fresh"]]);
  expect(await storage.fetch("NEWS")).toEqual(["fresh"]);
});

// Age is cut to whole seconds: 5900 ms gives 5, still within the window, while 6000 ms gives 6 and
// sends a request. The empty list counts as data, so it is heard in each case.
test.each([
  [5, 5900, 0],
  [5, 6000, 1],
  [undefined, 9e9, 0],
])("with a window of %s s, %d ms after an answer a read sends %d requests", async (window, age, expected) => {
  news = create(window);
  // This request is popped when answered, so the count below holds only what the read itself
  // sends.
  news.getFreshData(undefined, true);
  requests.pop()?.([]);
  now += age;
  await news.getData(onData, true, onError);
  expect(heard).toEqual([[]]);
  expect(requests).toHaveLength(expected);
});

test("an answer without data runs the error callback and keeps the copy", async () => {
  await news.getFreshData(onData, false, onError);
  expect(requests).toHaveLength(0);
  news.getFreshData(onData, true, onError);
  requests[0](["fresh"]);
  news.getFreshData(onData, true, onError);
  requests[1](null);
  await news.getData(onData, true, onError);
  expect(heard).toEqual([["fresh"], "error", ["fresh"]]);
});

// The reading takes its reset count before it waits for the storage, so its request, sent after
// the reset, is as outdated as the direct one.
test("an answer asked for before a reset counts as none", async () => {
  await storage.store("NEWS", ["previous member"]);
  const reading = news.getData(onData, true, onError);
  news.getFreshData(onData, true, onError);
  news.resetData();
  await reading;
  for (const answer of requests) answer(["previous member"]);
  expect(heard).toEqual(["error", "error"]);
  expect(await storage.fetch("NEWS")).toBeUndefined();

  await news.getData(onData, true, onError);
  requests[2](["next member"]);
  expect(heard.slice(2)).toEqual([["next member"]]);
});
