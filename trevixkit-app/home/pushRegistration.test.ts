/*
 * Checks what reaches the notification hub and what the platform hears afterwards. The hub and
 * NotificationOperation are mocks, while the rest of platform-client stays real, including the
 * queue that keeps registrations in order. The table runs one registration for each answer of the
 * phone; the last test overlaps several.
 */
import { Application, Managers } from "framework";
import { NotificationOperation, type User } from "platform-client";
import { KitManagers } from "../Common/Registries/KitManagers";
import { Startup } from "../Common/Startup";
import { registerForPush, registerWithoutCard } from "./pushRegistration";

jest.mock("platform-client", () => ({
  ...jest.requireActual("platform-client"),
  NotificationOperation: jest.fn(),
}));

// `sent` lists the values given to Put. Success passes `onceRegistered` on, or nothing if it is
// undefined. A refusal sends false only for a member who had accepted: the fourth row gives
// [false], the fifth nothing.
test.each([
  { phone: "allows", accepts: false, onceRegistered: true, sent: [true] },
  { phone: "allows", accepts: false, onceRegistered: false, sent: [false] },
  { phone: "allows", accepts: true, onceRegistered: undefined, sent: [] },
  { phone: "refuses", accepts: true, onceRegistered: true, sent: [false] },
  { phone: "refuses", accepts: false, onceRegistered: true, sent: [] },
  { phone: "answers after the sign-out", accepts: false, onceRegistered: true, sent: [] },
])("a phone that $phone, a member who accepts: $accepts; sent: $sent", async (row) => {
  const Put = jest.fn();
  jest.mocked(NotificationOperation).mockImplementation(() => ({ Put }) as never);
  const app = new Application({});
  const initManager = jest.fn(async () => {
    if (row.phone === "refuses") throw new Error("No permission");
    // Raises the session while the registration is still running, as a sign-out would. The result
    // then belongs to a former session and must not be sent.
    if (row.phone !== "allows") app.resolve(Managers.AUTH_MANAGER).session++;
  });
  app.register(KitManagers.NOTIFICATION_MANAGER, { initManager } as never);
  const user = { loyaltyCard: { code: "WM-29 01" }, acceptPushNotifications: row.accepts } as User;
  await registerForPush(user, row.onceRegistered);
  // Only the digits are left of "WM-29 01": letters, dash and space are dropped.
  expect(initManager).toHaveBeenCalledWith(["2901"]);
  expect(Put.mock.calls.map(([value]) => value)).toEqual(row.sent);
});

test("a guest's phone leaves the former member's card, once, and the next member's comes last", async () => {
  let answer = () => {};
  const slow = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const initManager = jest.fn<Promise<void>, [string[]]>(async () => {});
  // The first call hangs until `answer` runs, the second fails, and later ones fall back to the
  // resolving default.
  initManager.mockReturnValueOnce(slow).mockRejectedValueOnce(new Error("The hub is out of reach"));
  new Application({}).register(KitManagers.NOTIFICATION_MANAGER, { initManager } as never);
  Startup.isNotifActivated = true;
  const memberWith = (code: string) => ({ loyaltyCard: { code } }) as User;

  registerForPush(memberWith("1"));
  // The first round fails and leaves the stored mark in place, so the second tries again and
  // clears it. The third finds no mark and does not call the hub, hence two empty codes and not
  // three.
  for (const _home of ["fails", "leaves", "has nothing to leave"]) registerWithoutCard();
  const next = registerForPush(memberWith("2"));
  // Everything is queued before the first registration may finish. The expected order thus shows
  // that each one waits, even behind a failure.
  answer();
  await next;
  expect(initManager.mock.calls.flat(2)).toEqual(["1", "", "", "2"]);
});
