// The phone's form, over notifications as both systems hand them out.
type Told = (event: unknown) => void;
/**
 * The listeners that the hub registers, caught here so that a test can play the system.
 */
let receive: Told;
let press: Told;

const notification = (identifier: string, date = 1) => ({
  date,
  request: {
    identifier,
    content: {},
    trigger: { payload: { aps: { actionType: "5", actionId: "4" } } },
  },
});
const pressedAtStart = notification("1");
/**
 * Read at each load of the module, so a test can choose what the next start finds.
 */
let startedBy = pressedAtStart;

let isGranted = false;
const askVisitor = jest.fn(async () => ({ granted: false }));

/**
 * Stands for the content of the file. It lies outside the module under test and so outlasts a
 * reload, as a file outlasts the app.
 */
let kept: string | undefined;
let isFull = false;
jest.doMock("expo-file-system", () => ({
  Paths: {},
  File: class {
    /**
     * Set when the `File` is made, thus from what earlier starts have written.
     */
    exists = kept !== undefined;
    textSync = () => kept;
    write(text: string) {
      if (isFull) throw new Error("No space left");
      kept = text;
    }
  },
}));

jest.doMock("expo-notifications", () => ({
  getLastNotificationResponse: () => ({ notification: startedBy }),
  clearLastNotificationResponse: () => {},
  addNotificationReceivedListener: (listener: Told) => {
    receive = listener;
  },
  addNotificationResponseReceivedListener: (listener: Told) => {
    press = listener;
  },
  getPermissionsAsync: async () => ({ granted: isGranted }),
  requestPermissionsAsync: askVisitor,
  getDevicePushTokenAsync: async () => ({ type: "ios", data: "token" }),
}));

const { PushHub } = require("./index.ts") as typeof import("./index");

test("each notification is told once, the one that started the app only when asked for", () => {
  const told = jest.fn();
  const hub = new PushHub("", "prod", "", told);
  expect(hub.initialNotification()).toMatchObject({ actionType: "5", actionId: "4" });
  // It carries the identifier of the launch notification, so the listener must pass over it.
  press({ notification: pressedAtStart });
  expect(told).not.toHaveBeenCalled();

  // Android's form: the fields lie in the remote message, and "50" must arrive as the number 50.
  const data = { actionType: "6", points: "50" };
  receive({ request: { identifier: "2", content: {}, trigger: { remoteMessage: { data } } } });
  // Without a trigger the fields come from the content's own data.
  press({
    notification: { request: { identifier: "3", content: { data: { actionType: "7" } }, trigger: null } },
  });
  expect(told.mock.calls).toEqual([[{ actionType: "6", points: 50 }], [{ actionType: "7" }]]);
});

test("a visitor who allows no notifications is asked once, and may still allow them in the settings", async () => {
  const hub = new PushHub("", "prod", "");
  for (const _home of ["first", "next"]) await expect(hub.initManager([""])).rejects.toThrow("allows no");
  expect(askVisitor).toHaveBeenCalledTimes(1);
  // The permission is looked up before the remembered refusal is used, so a change in the settings
  // counts.
  isGranted = true;
  // It fails all the same, now on the empty connection string; hence the check of the reason
  // alone.
  await expect(hub.initManager([""])).rejects.not.toThrow("allows no");
});

// Needs `isGranted` as the test before left it: true.
test("a phone registers again under its first id, and an empty tag is left out", async () => {
  const send = jest.fn(async (_address: string, _request: RequestInit) => ({ ok: true }));
  global.fetch = send as unknown as typeof fetch;
  const hub = new PushHub("Endpoint=sb://park.example/;SharedAccessKeyName=a;SharedAccessKey=b", "prod", "");
  await hub.initManager([""]);
  await hub.initManager(["123"]);
  const [first, second] = send.mock.calls.map(([, request]) => JSON.parse(String(request.body)));
  expect(first).toMatchObject({ platform: "apns", pushChannel: "token", tags: [] });
  // The id is drawn at random when none is stored, so equal ids show that the second call found
  // the first one's.
  expect(second).toEqual({ ...first, tags: ["123"] });
});

test("a start by the icon, to which Android hands the last pressed notification again, shows nothing", () => {
  // Clearing the module registry makes `require` run the module afresh, which is what a new start
  // of the app does.
  const isShown = (next: typeof startedBy) => {
    startedBy = next;
    jest.resetModules();
    return (require("./index.ts") as typeof import("./index")).launchNotification() !== undefined;
  };
  const [first, second, taggedAlike] = [notification("a"), notification("b"), notification("b", 2)];
  // The file goes from "a 1" to "b 1" to "b 2". Each name is new once and known the second time;
  // the date alone tells the last two notifications apart.
  const starts = [first, first, second, second, taggedAlike, taggedAlike];
  expect(starts.map(isShown)).toEqual([true, false, true, false, true, false]);

  // When the name can't be written down, the notification is shown rather than lost.
  isFull = true;
  jest.spyOn(console, "warn").mockImplementation();
  expect(isShown(first)).toBe(true);
});
