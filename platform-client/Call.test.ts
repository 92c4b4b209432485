/*
 * Checks what callers of the platform's operations get back: which callback runs, with what, and
 * how often, and what the promise gives. startPlatform answers requests from the function it is
 * given, so a test calls it before the operation. It also hands out the requests made, by which
 * the last tests show that a refused call sent nothing.
 */
import { get } from "./Call";
import { HistoryOperation, TrackingCookieOperation } from "./services/app";
import { ManualEarnedPointsOperation } from "./services/consumptions";
import { MembershipConsumptionOperation, MembershipService } from "./services/memberships";
import { UserOperation } from "./services/user";
import { type Answer, startPlatform } from "./testPlatform";

type OnSuccess = (answer?: unknown) => void;

const readUser = (onSuccess: OnSuccess) => new UserOperation().Get({}, null, onSuccess);
const readHistory = (onSuccess: OnSuccess) => new HistoryOperation().Gets({}, null, onSuccess);
const deleteProfile = (onSuccess: OnSuccess) => new UserOperation().DeleteProfile(null, onSuccess);
const saveCookies = (onSuccess: OnSuccess) => new TrackingCookieOperation().Put([], onSuccess);

// The last column lists the expected calls of the success callback, each as its arguments: []
// means that it did not run, [[undefined]] that it ran once without data, and [[0]] that a falsy
// answer still came through.
test.each<[string, (onSuccess: OnSuccess) => unknown, Answer, unknown[][]]>([
  ["0 and false are answers", readUser, { status: 200, body: { data: 0 } }, [[0]]],
  ["a reply without data", readUser, { status: 200, body: {} }, [[undefined]]],
  ["an empty reply", readUser, { status: 200 }, []],
  ["no data where it is needed", readHistory, { status: 200, body: {} }, []],
  ["null where data is needed", readHistory, { status: 200, body: { data: null } }, [[null]]],
  ["204 where only 200 counts", deleteProfile, { status: 204 }, []],
  ["an empty 200 where only 200 counts", deleteProfile, { status: 200 }, [[undefined]]],
  ["an empty reply where any counts", saveCookies, { status: 204 }, [[undefined]]],
])("the success callback after %s", async (_case, call, answer, expected) => {
  startPlatform(() => answer);
  const onSuccess = jest.fn();
  await call(onSuccess);
  expect(onSuccess.mock.calls).toEqual(expected);
});

// The promise resolves even after a 500, so a caller has to look at the value; a catch would not
// run.
test("a call completes with nothing after a failure, with null where that is the answer", async () => {
  startPlatform(() => ({ status: 500 }));
  expect(await new UserOperation().Get()).toBeUndefined();
  expect(await new UserOperation().isEmailExists("jan@example.be")).toBeNull();
});

// Each call has an operation of its own, so the callback outlives the object it was given to. The
// count of 2 is one report for the first call and one for the second.
test("a call without error callback reports to the one that the call before it has brought", async () => {
  startPlatform(() => undefined);
  const onError = jest.fn();
  await new UserOperation().Get({}, onError);
  await new UserOperation().Get();
  expect(onError).toHaveBeenCalledTimes(2);
});

// One function stands in both hooks, so a single check covers them. The second send brings no
// callback, and the count staying at 1 shows that the first one's is not used again.
test("a quiet call reports to nobody else, and leaves the hook as it is", async () => {
  const { http } = startPlatform(() => ({ status: 404 }));
  const hook = jest.fn();
  http.handleSomethingWentWrong = hook;
  http.handleNotFound = hook;
  const onError = jest.fn();
  await get("a").quietly().send(http, null, onError);
  await get("a").quietly().send(http);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(hook).not.toHaveBeenCalled();
  expect(http.handleSomethingWentWrong).toBe(hook);
});

// As a part of a path, "." and ".." are resolved away and an empty code adds nothing, so the
// address would be that of a resource higher up. The caller still hears of it through onError.
test.each(["", ".", ".."])("a scanned code %j never leaves: it would call another resource", async (code) => {
  const { requests } = startPlatform(() => ({ status: 200, body: { data: [] } }));
  const [onSuccess, onError] = [jest.fn(), jest.fn()];
  await new MembershipConsumptionOperation().GetMembershipConsumptionFromScan(code, onSuccess, onError);
  expect(requests).toEqual([]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(onError).toHaveBeenCalledTimes(1);
});

test("a verb that the resource lacks is refused before any request", async () => {
  const { requests } = startPlatform(() => ({ status: 200 }));
  // The type has no Post, hence the cast. It throws at once and so is wrapped in a function below,
  // while the two Get calls return a promise that rejects.
  const history = new HistoryOperation() as unknown as { Post(): void };
  expect(() => history.Post()).toThrow("Method not implemented.");
  await expect(new ManualEarnedPointsOperation().Get()).rejects.toThrow("Method not implemented.");
  await expect(new MembershipService().Get()).rejects.toThrow("Method not implemented.");
  expect(requests).toEqual([]);
});
