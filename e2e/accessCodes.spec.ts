/*
 * Walks through the app where the platform wants more than a password: a code by e-mail, or an
 * address that has been confirmed. Tests open the app with the platform's settings they need, act
 * as a visitor would, and read the code or link from the member's mailbox. E-mails are taken by
 * their number, so a test has to count those it caused earlier, also the ones it did not use.
 */
import type { APIRequestContext } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { addressAt, heldFor, mailsTo, openKitAsNewMember, registerInPages } from "./steps/account";
import { fill, follow, signIn } from "./steps/signIn";
import {
  button,
  expectRoute,
  field,
  loseAnswer,
  newMember,
  openKit,
  openLink,
  press,
  pressBack,
  stored,
} from "./visit";

const PAGED = { version: "V2", twoFactor: "yes", emailValidation: "yes" };
const CODE = "Vérification en deux étapes";

/** Waits until the platform has sent so many e-mails. */
async function mail(request: APIRequestContext, address: string, count: number) {
  // The length must match exactly: a mailbox that already holds more fails as one that holds too
  // few.
  await expect.poll(() => mailsTo(request, address)).toHaveLength(count);
  // The count starts at 1, so 2 reads index 1, the last of the list.
  return (await mailsTo(request, address))[count - 1];
}

async function enter(page: Page, code: string) {
  await field(page, CODE).fill(code);
  await press(page, "Confirmer");
}

test("a sign-in takes only the newest code, also while another member is cached", async ({
  page,
  request,
}) => {
  const member = await newMember(request, { email: addressAt("twofactor"), firstName: "Hugo" });
  // The app opens as some other new member, whose data Hugo's sign-in has to replace; his name on
  // the home shows that it did.
  await openKitAsNewMember(page, request, { version: "V2", twoFactor: "yes" });
  // Entered by this page, the onboarding does not take a member home.
  await openLink(page, "onboarding/advancedprofile");
  await expect(button(page, "Passer")).toBeVisible();
  await openLink(page, "onboarding/login");
  await signIn(page, member);
  await expect(page.getByText(`un code à ${member.email}.`)).toBeVisible();
  // Read while it is the only e-mail. The next code makes this one out of date, and it must then
  // be refused.
  const first = await mail(request, member.email, 1);
  await follow(page, "Renvoyer le code");
  await expect(page.getByText("Un nouveau code est en route")).toBeVisible();
  await page.getByRole("alertdialog").getByRole("button").click();

  await enter(page, first);
  await expect(page.getByText("Ce code n’est pas correct")).toBeVisible();
  await expect(field(page, CODE)).toBeEmpty();
  await enter(page, await mail(request, member.email, 2));
  await expectRoute(page, "home/home");
  await expect(page.getByText("Hugo")).toBeVisible();
});

test("the code after a registration leads on to the questions", async ({ page, request }) => {
  await openKit(page, { ...PAGED, questionsAfterRegister: "yes" });
  const { email } = await registerInPages(page, addressAt("twofactor"));
  await enter(page, await mail(request, email, 1));
  // A code entered at a sign-in ends at home/home; after a registration the same step goes to the
  // questions.
  await expectRoute(page, "onboarding/advancedprofile");
});

test("the second factor is switched on, also when no answer says so, and off; who leaves the page is not taken home", async ({
  page,
  request,
}) => {
  // Installed before the app opens, so that the app's timers follow this clock and runFor can move
  // them.
  await page.clock.install();
  const member = await openKitAsNewMember(page, request, { twoFactor: "yes" });
  await openLink(page, "settings/more");
  await page.getByRole("button", { name: "Activer la vérification" }).click();
  await press(page, "Activer");
  // Set just before the code is entered, so that the lost answer is the one to the change itself.
  // The page must still lead home.
  await loseAnswer(page, E.PUT_TX_USER_2FA, 504);
  await enter(page, await mail(request, member.email, 1));
  await expectRoute(page, "home/home");

  // Who types the right password is asked for no code, though the platform sends one.
  await openLink(page, "settings/confirmpassword");
  await fill(page, { "Mot de passe": member.password });
  await press(page, "Confirmer");
  await expectRoute(page, "settings/deleteaccount");

  await openLink(page, "settings/more");
  await page.getByRole("button", { name: "Désactiver la vérification" }).click();
  await press(page, "Désactiver");
  await expect(page.getByRole("dialog")).toBeHidden();
  // The wait begins before the code is entered, since an answer that came before the wait would be
  // missed.
  const refreshed = page.waitForResponse("**/tx/faqs/**");
  // The third e-mail: the first switched the factor on, and the second came with the password
  // above.
  await enter(page, await mail(request, member.email, 3));
  await refreshed;
  await openLink(page, "settings/faq");
  // Four seconds pass on the page's clock, so a delayed move to the home would show in the route
  // by now.
  await page.clock.runFor(4000);
  await expectRoute(page, "settings/faq");
  expect(await heldFor(request, member)).toMatchObject({ isTwoFactorEnabled: false });
  expect(await stored(page, "DOUBLE_AUTHENTIFICATION_NUMBER_DISPLAY_VALUE")).toBe("0");
});

// Each road brings its member to the page that waits for the confirmation, and returns the record
// whose e-mail is read. The texts of the first failure differ.
for (const [road, { failure, open }] of Object.entries({
  "after a refused registration": {
    failure: "Votre compte n’est pas encore activé.",
    open: (page: Page) => openKit(page, PAGED).then(() => registerInPages(page, addressAt("unconfirmed"))),
  },
  "for a member who is signed in": {
    failure: "Votre adresse n’est pas encore confirmée.",
    open: async (page: Page) => {
      const member = await newMember(page.request);
      await openKit(page, { emailValidation: "yes" });
      await openLink(page, "onboarding/login");
      await signIn(page, member);
      return member;
    },
  },
})) {
  test(`an address is confirmed ${road}`, async ({ page, request }) => {
    const { email } = await open(page);
    // Not true yet: the claim must be refused as long as the link in the e-mail has not been
    // opened.
    await follow(page, "J’ai confirmé mon adresse");
    await expect(page.getByText(failure)).toBeVisible();
    await press(page, "Renvoyer l’e-mail");
    await expect(page.getByText("Un nouvel e-mail est en route")).toBeVisible();
    // The e-mail gives a link here, not a code. It is opened outside the page, which learns of it
    // only when asked again.
    await request.get(await mail(request, email, 1));
    await follow(page, "J’ai confirmé mon adresse");
    await expectRoute(page, "home/home");
    // Both roads must end with a token, also the one on which the registration was refused at
    // first.
    expect(await stored(page, "TOKEN")).toContain("access_token");
  });
}

test("the cross of the verification page signs out", async ({ page, request }) => {
  await openKit(page, { emailValidation: "yes" });
  await openLink(page, "onboarding/login");
  await signIn(page, await newMember(request));
  await expectRoute(page, "onboarding/emailverification");
  await press(page, "Fermer");
  await pressBack(page);
  await expectRoute(page, "home/home");
  // Polled, because the token may be removed a moment after the route has changed.
  await expect.poll(() => stored(page, "TOKEN")).toBeNull();
});
