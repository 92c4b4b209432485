/*
 * Runs real operations against a platform with a prepared answer and looks at what reaches the
 * mocked alert. Each test starts the platform, lets a call fail or calls the helper itself, then
 * reads the alerts. Texts of open alerts are remembered across tests in the helper's module, so a
 * test has to close what it has shown, or the same text would stay silent in the next one.
 */
import { showAlert } from "device/alert";
import { Managers, TranslationManager } from "framework";
import { RegisterOperation } from "../services/registration";
import { UserOperation } from "../services/user";
import { type Answer, startPlatform } from "../testPlatform";
import { ErrorManagementHelper, hasNoAnswer } from "./ErrorManagementHelper";

jest.mock("device/alert");
const alerts = jest.mocked(showAlert).mock;

const TEXTS = {
  "generic.error": { "fr-BE": "Une erreur est survenue" },
  NotEnoughPoints: { "fr-BE": "Pas assez de points" },
  "account.deleted": { "fr-BE": "Compte supprimé" },
};

/**
 * It carries both a key and the server's own message, so a test can tell which of the two was
 * shown.
 */
const item = { key: "NotEnoughPoints", errors: [{ message: "12 points left" }] };

function start(answer?: Answer) {
  const { application } = startPlatform(() => answer);
  // Takes its place after the platform has started and before a text is looked up, so that the
  // keys above have their texts.
  application.register(Managers.TRANSLATION_MANAGER, new TranslationManager(TEXTS));
}

/** What the alerts said since the last look; the user closes them all. */
function read() {
  const shown = alerts.calls.map(([title, message]) => [title, message]);
  // Taking the calls out lets the next look begin at zero. Pressing the first button frees the
  // text in the helper, which would otherwise hold back the next alert that says the same.
  for (const [, , buttons] of alerts.calls.splice(0)) buttons?.[0].onPress?.();
  return shown;
}

// No message in the last column means that no alert may appear, as for 401 and 404 even though
// their bodies hold a known key. A key without a text is shown in brackets.
test.each<[string, Answer | undefined, string | undefined]>([
  ["400 with Errors", { status: 400, body: { Errors: [item] } }, "Pas assez de points"],
  ["400 with errors", { status: 400, body: { errors: [item] } }, "Pas assez de points"],
  ["400 with an unknown key", { status: 400, body: { Errors: [{ key: "New" }] } }, "[New]"],
  ["500 with nonsense", { status: 500, body: "<html>" }, "Une erreur est survenue"],
  ["an empty list", { status: 400, body: { Errors: [] } }, "Une erreur est survenue"],
  ["no answer", undefined, "Une erreur est survenue"],
  ["401", { status: 401, body: { Errors: [item] } }, undefined],
  ["404", { status: 404, body: { Errors: [item] } }, undefined],
])("a call that ends with %s", async (_case, answer, message) => {
  start(answer);
  await new UserOperation().Get({}, ErrorManagementHelper.getTrevixError);
  expect(read()).toEqual(message ? [["Error", message]] : []);
});

// A status from 400 to 499 settles the matter even without a body. Outside that range only a list
// of errors does: the 500 with a list is an answer, while the 200 with a page of HTML is not.
test.each<[string, Answer | undefined, boolean]>([
  ["no reply", undefined, true],
  ["a gateway's 504", { status: 504, body: "<html>" }, true],
  ["a gateway's 502 in a form of its own", { status: 502, body: { message: "Bad gateway" } }, true],
  ["a Wi-Fi's sign-in page", { status: 200, body: "<html>" }, true],
  ["a refusal", { status: 400, body: { Errors: [item] } }, false],
  ["a refusal without a word", { status: 403 }, false],
  ["the platform's own error", { status: 500, body: { errors: [item] } }, false],
])("whether it is open what the platform has done: %s", async (_case, answer, expected) => {
  start(answer);
  const onError = jest.fn();
  await new UserOperation().Get({}, onError);
  expect(hasNoAnswer(onError.mock.calls[0]?.[0])).toBe(expected);
});

test("calls that fail together show one alert for each text, and show it again once it is closed", async () => {
  start({ status: 500 });
  // Three calls fail with the same general text and give one alert. The key below has another text
  // and gives the second, hence two. Reading closes both, so the next three calls give one again.
  const failTogether = () =>
    Promise.all([1, 2, 3].map(() => new UserOperation().Get({}, ErrorManagementHelper.getTrevixError)));
  await failTogether();
  ErrorManagementHelper.getErrorWithKey("NotEnoughPoints");
  expect(read()).toHaveLength(2);
  await failTogether();
  expect(read()).toHaveLength(1);
});

test("a registration without an error callback reports to whatever stands for the alert now", async () => {
  start({ status: 400, body: { Errors: [item] } });
  // The callback is a static member that the other tests use too, so it is put back, and before
  // the checks, so that a failing check cannot leave the toast in place.
  const original = ErrorManagementHelper.getTrevixError;
  const toast = jest.fn();
  ErrorManagementHelper.getTrevixError = toast;
  await new RegisterOperation().registerWebIdentifier({});
  ErrorManagementHelper.getTrevixError = original;
  expect(toast).toHaveBeenCalledTimes(1);
  expect(read()).toEqual([]);
});

test("only an error is titled so", () => {
  start();
  // Taken off the class and called alone, which works because these functions do not use `this`.
  const { getErrorWithKey, successColor } = ErrorManagementHelper;
  getErrorWithKey("account.deleted", "#cc0000", "notificationError");
  expect(read()).toEqual([["Error", "Compte supprimé"]]);
  getErrorWithKey("account.deleted", undefined, "notificationSuccess");
  getErrorWithKey("account.deleted", "#4bb543");
  // One alert for two calls: the second has the same text and comes while the first is still open.
  expect(read()).toEqual([[undefined, "Compte supprimé"]]);
  // The colour is asked for at each call, so a replacement counts at once. It is restored before
  // the check.
  ErrorManagementHelper.successColor = () => "#123456";
  getErrorWithKey("account.deleted", "#123456");
  ErrorManagementHelper.successColor = successColor;
  expect(read()).toEqual([[undefined, "Compte supprimé"]]);
});

test("the server's own text, where it is wanted and there is one", () => {
  start();
  // The shape of a failed call, with only the body left to choose.
  const failure = (data: unknown) => ({ message: "", config: {}, response: { status: 400, data } });
  ErrorManagementHelper.getTrevixError(failure({ Errors: [item] }), true);
  // Without an inner message the raw form falls back to the general text, not to the text of the
  // key.
  ErrorManagementHelper.getTrevixError(failure({ Errors: [{ key: "NotEnoughPoints" }] }), true);
  expect(read()).toEqual([
    ["Error", "12 points left"],
    ["Error", "Une erreur est survenue"],
  ]);
});

test("a message whose alert the system has closed can be shown again", () => {
  start();
  ErrorManagementHelper.getTrevixError();
  // No button is pressed here, so it is the dismissal alone that frees the text.
  const [[, , , options]] = alerts.calls.splice(0);
  options?.onDismiss?.();
  ErrorManagementHelper.getTrevixError();
  expect(read()).toHaveLength(1);
});
