import { Application, Managers } from "framework";
import { GuestHelper } from "platform-client";
import { demoAccounts } from "../demo/data/accounts";
import { openOnPhone } from "./phone";

async function signIn() {
  const { EXPO_PUBLIC_CLIENT_ID, EXPO_PUBLIC_CLIENT_SECRET, EXPO_PUBLIC_TENANT_ID } = process.env;
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  const answer = await fetch(auth.urlToken, {
    method: "POST",
    headers: {
      "content-type": "application/x-www-form-urlencoded",
      "tenant-id": EXPO_PUBLIC_TENANT_ID ?? "",
    },
    body: new URLSearchParams({
      grant_type: "password",
      client_id: EXPO_PUBLIC_CLIENT_ID ?? "",
      client_secret: EXPO_PUBLIC_CLIENT_SECRET ?? "",
      scope: "ordering_api app_api identity_api payment_api offline_access openid",
      username: demoAccounts[0].email,
      password: demoAccounts[0].password,
    }).toString(),
  });
  await auth.setToken(await answer.json());
  GuestHelper.setGuest(false);
}

test("a member confirms a day, fills a basket, and looks at the wallet, the wizard and the scanner", async () => {
  const { ParkApplication } = await import("../src/App/ParkApplication");
  const phone = await openOnPhone(<ParkApplication />);
  const open = (path: string) =>
    phone.do(() => Application.current.resolve(Managers.NAVIGATION_MANAGER).navigate(path));
  await phone.rest();
  await phone.do(signIn);

  await open("/shop");
  await phone.press("Family tickets");
  await phone.press("Change date");
  await phone.see("Mo");
  await phone.press("Confirm");
  await phone.press("iFamily day ticket2 adults and 2 children132,00€");
  await phone.press("Add to basket");
  await phone.press("Continue without");
  await phone.press("My shopping cart (1)");
  await phone.press("Go to payement132,00 €");
  await phone.see("Enter your postal code");
  await phone.press("Close");

  await open("/member");
  await phone.see("Valid on");
  await phone.press("Manage my Membership Cards");
  await phone.press("Link the pass to an account");
  await phone.rest();
  await phone.press("Next");
  await phone.press("Next");
  await phone.press("Next");
  await phone.see("janvier");

  await open("/shop");
  await phone.press("Members");
  await phone.press("Add my membership card");
  await phone.see("Scan your membership card");
});
