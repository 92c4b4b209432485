/*
 * Runs the errand helpers against a started test platform, with sends and readings whose answers
 * the test itself releases. Most cases follow one pattern: start, wait a turn with `later` so that
 * the deferred call has begun, then answer and look at what was heard. The order matters, since an
 * answer given before that turn would reach nobody.
 */
import { Application, type AuthManager, type ErrorCallback, type HttpFailure, Managers } from "framework";
import { ErrorManagementHelper } from "platform-client";
import { startPlatform } from "../../../platform-client/testPlatform";
import { hearEach, hearOut, rereading } from "./hearOut";

const failure: HttpFailure = { message: "No connection", config: {} };
const page = {};
/**
 * A timer fires only after the pending promise steps, and `oneAtATime` begins its errand in such a
 * step.
 */
const later = () => new Promise((resolve) => setTimeout(resolve));

/** A send whose answer comes when the test says so. */
function send() {
  const heard: string[] = [];
  let answer = (_isRefused?: boolean) => {};
  const call = jest.fn(
    (onError: ErrorCallback, onSuccess: (value: number) => void) =>
      new Promise<void>((resolve) => {
        answer = (isRefused) => {
          if (isRefused) onError(failure);
          else onSuccess(1);
          resolve();
        };
      }),
  );
  const start = (from: object = page, errand = "send") =>
    hearOut<number>(
      from,
      errand,
      call,
      () => heard.push("failure"),
      () => heard.push("success"),
    );
  // Wrapped, since `answer` is replaced at each call: handed out directly, it would stay the empty
  // function from the start.
  return { start, call, heard, answer: (isRefused?: boolean) => answer(isRefused) };
}

beforeEach(() => {
  localStorage.clear();
  startPlatform(() => ({ status: 400 }));
});

test("the failure of a later call gets the usual alert, not the page's own handling", async () => {
  const alert = jest.spyOn(ErrorManagementHelper, "getTrevixError").mockImplementation(() => {});
  const own = jest.fn();
  let leftBehind: ErrorCallback = () => {};
  await hearEach<number>(
    async (onError, onSuccess) => {
      leftBehind = onError;
      onSuccess(1);
    },
    own,
    () => {},
  );
  // `hearEach` has ended by now, so its error callback passes the failure on to the alert.
  leftBehind(failure);
  expect(own).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith(failure);
});

test("two presses in one step send once, and the next one after the answer again", async () => {
  const { start, call, heard, answer } = send();
  const presses = [start(), start()];
  await later();
  answer(true);
  await Promise.all(presses);
  expect(call).toHaveBeenCalledTimes(1);
  const again = start();
  await later();
  answer();
  await again;
  expect(heard).toEqual(["failure", "success"]);
});

test("neither another errand of the page waits for one that hangs, nor another page for the same", async () => {
  const { start, call } = send();
  const left = {};
  start(left);
  start(left, "other");
  start({});
  await later();
  expect(call).toHaveBeenCalledTimes(3);
});

test("what is asked for while a reading runs is read once more afterwards, however often", async () => {
  const answers: (() => void)[] = [];
  const read = rereading(() => new Promise<void>((answer) => answers.push(answer)));
  const reading = read();
  read();
  await later();
  expect(answers).toHaveLength(1);
  // Two more requests during the first reading only set the same flag, so one further reading
  // serves both.
  read();
  read();
  answers[0]();
  await later();
  expect(answers).toHaveLength(2);
  answers[1]();
  await reading;
  expect(answers).toHaveLength(2);
});

// The session is noted at the press. A new member or a sign-out silences the answer; a session
// ended by the platform is still heard while nobody is signed in.
test.each([
  ["another member has signed in", (auth: AuthManager) => auth.setToken({ access_token: "next" }), []],
  ["the member has signed out", (auth: AuthManager) => auth.clearToken(), []],
  [
    "the platform has ended the session",
    (auth: AuthManager) => auth.refreshToken("old").catch(() => {}),
    ["success"],
  ],
])("an answer after %s", async (_, change, expected) => {
  const { start, heard, answer } = send();
  const errand = start();
  await later();
  await change(Application.current.resolve(Managers.AUTH_MANAGER));
  answer();
  await errand;
  expect(heard).toEqual(expected);
});
