import { Application, Managers } from "framework";
import { NotificationOperation, type User } from "platform-client";
import { KitManagers } from "../Common/Registries/KitManagers";
import { registerForPush } from "./pushRegistration";

jest.mock("platform-client", () => ({
  ...jest.requireActual("platform-client"),
  NotificationOperation: jest.fn(),
}));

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
  const auth = { session: 1 };
  const initManager = jest.fn(async () => {
    if (row.phone === "refuses") throw new Error("No permission");
    if (row.phone !== "allows") auth.session++;
  });
  const app = new Application({});
  app.register(Managers.AUTH_MANAGER, auth as never);
  app.register(KitManagers.NOTIFICATION_MANAGER, { initManager } as never);
  const user = { loyaltyCard: { code: "WM-29 01" }, acceptPushNotifications: row.accepts } as User;
  await registerForPush(user, row.onceRegistered);
  expect(initManager).toHaveBeenCalledWith(["2901"]);
  expect(Put.mock.calls.map(([value]) => value)).toEqual(row.sent);
});
