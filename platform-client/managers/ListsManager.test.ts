/*
 * Exercises the list base class through a small subclass with one list for members and guests and
 * one for members alone. Each test starts a faked platform whose callback decides the answer to a
 * request, triggers refreshes and lets pending work finish. It then looks at what a page receives,
 * what is stored or how many requests went out.
 */
import { get } from "../Call";
import { GuestHelper } from "../helpers/GuestHelper";
import { operation } from "../PlatformOperation";
import { service } from "../PlatformService";
import { type Answer, startPlatform } from "../testPlatform";
import { ListsManager } from "./ListsManager";

class BirdOperation extends operation(
  service({
    Gets: (_params?: unknown) => get<string[]>("birds"),
    GetsAnonymous: (language: string) => get<string[]>("birds", language),
  }),
) {}

class BirdManager extends ListsManager {
  readonly birds = this.list<string[]>("birds", 60, {
    member: { key: "BIRDS", read: (onSuccess) => new BirdOperation().Gets({}, null, onSuccess) },
    guest: {
      key: "GUEST_BIRDS",
      // The language is read when the request is made, not when the list is declared.
      read: (onSuccess) => new BirdOperation().GetsAnonymous(this._languageManager.language, null, onSuccess),
    },
  });
  /**
   * Without a guest source, a refresh by a guest sends nothing and the list does not count as
   * loading.
   */
  readonly nests = this.list<string[]>("nests", 60, {
    member: { key: "NESTS", read: (onSuccess) => new BirdOperation().Gets({}, null, onSuccess) },
  });
}

/**
 * Real timers are in use: 5 ms leave the faked answers and their callbacks time to run.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

// Stored lists and the guest flag outlive a single test and would otherwise change the outcome of
// the next one.
beforeEach(() => {
  localStorage.clear();
  GuestHelper.setGuest(false);
});

// The third column is what a page gets after the second refresh. An actual list replaces the
// stored one even when it is empty; the other four outcomes leave "owl" in place.
test.each<[string, Answer | undefined, string[]]>([
  ["a list", { status: 200, body: { data: ["crane"] } }, ["crane"]],
  ["an empty list", { status: 200, body: { data: [] } }, []],
  ["null", { status: 200, body: { data: null } }, ["owl"]],
  ["a reply without data", { status: 200, body: {} }, ["owl"]],
  ["a refusal", { status: 400 }, ["owl"]],
  ["no answer", undefined, ["owl"]],
])("a refresh that brings %s ends once", async (_case, answer, held) => {
  let reply: Answer | undefined = { status: 200, body: { data: ["owl"] } };
  startPlatform(() => reply);
  const manager = new BirdManager();
  const { birds } = manager;
  birds.refresh();
  await settle();

  reply = answer;
  // The inner check runs at the moment of the notification: loading must already be over, so that
  // a listener can read the list straight away.
  const ended = jest.fn(() => expect(birds.isLoading).toBe(false));
  manager.setListerner("birds", ended);
  birds.refresh();
  expect(birds.isLoading).toBe(true);
  await settle();
  expect(ended).toHaveBeenCalledTimes(1);
  const onData = jest.fn();
  birds.get(onData);
  expect(onData.mock.calls).toEqual([[held]]);
});

test("what was on its way at a sign-out reaches nobody, but the waiting pages go on", async () => {
  // Two requests are answered and the third is not. The first fills the list, the second is under
  // way at the sign-out, and the third is sent when the waiting page reads a list that has just
  // been emptied.
  const { requests } = startPlatform(() =>
    requests.length < 3 ? { status: 200, body: { data: ["the first member's"] } } : undefined,
  );
  const manager = new BirdManager();
  manager.birds.refresh();
  await settle();

  manager.birds.refresh();
  const onData = jest.fn();
  manager.whenLoaded("birds", () => manager.birds.get(onData));
  manager.forgetMember();
  await settle();
  expect(requests).toHaveLength(3);
  expect(manager.birds.isLoading).toBe(false);
  expect(onData).not.toHaveBeenCalled();
  // The answer to the second request arrived after forgetMember and must not be written back.
  expect(localStorage.getItem("BIRDS")).toBeNull();
});

test("pages that wait for the same list all get it, though the first removes all listeners", async () => {
  const { requests } = startPlatform(() => ({ status: 200, body: { data: ["owl"] } }));
  const manager = new BirdManager();
  const pages = [jest.fn(), jest.fn()];
  manager.birds.refresh();
  for (const page of pages) manager.whenLoaded("birds", () => manager.birds.get(page));
  expect(pages[0]).not.toHaveBeenCalled();
  await settle();
  for (const page of pages) expect(page.mock.calls).toEqual([[["owl"]]]);
  // One refresh serves both pages; neither read sends a request of its own.
  expect(requests).toHaveLength(1);
});

test("a guest gets the guests' list, and nothing of a members' list", async () => {
  const { requests } = startPlatform(() => ({ status: 200, body: { data: ["owl"] } }));
  const manager = new BirdManager();
  GuestHelper.setGuest(true);
  const onData = jest.fn();
  manager.nests.refresh();
  manager.nests.get(onData);
  manager.birds.refresh();
  expect(manager.nests.isLoading).toBe(false);
  await settle();
  // The single request is the guests' one for birds, with the faked platform's language as the
  // last part of its path.
  expect(requests.map(({ path }) => path)).toEqual(["birds/fr-BE"]);
  expect(onData).not.toHaveBeenCalled();
});
