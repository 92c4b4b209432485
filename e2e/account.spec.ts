/*
 * Takes members through their account in a browser: profile, e-mail address, password, deletion
 * and sign-out. The tests find fields and buttons by their visible texts, then compare what the
 * page shows with what was sent and with what the platform holds or lets sign in. Where the order
 * of events matters, hold keeps a request waiting while the visitor goes on, and the test may
 * release it later.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { heldFor, openAsNewMember, prepareDeletion, signsIn } from "./steps/account";
import { fill } from "./steps/signIn";
import {
  bodiesBy,
  button,
  expectAlert,
  expectRoute,
  field,
  heading,
  hold,
  newAddress,
  newMember,
  opened,
  openHome,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  stored,
  watchRequests,
} from "./visit";

/**
 * Finds the role alert alone: a pop-up with the role alertdialog is not counted among a form's
 * errors.
 */
const errors = (page: Page) => page.getByRole("alert");

/**
 * The repeat equals the new password unless a third value is given, so a mismatch has to be asked
 * for.
 */
const passwords = (old: string, fresh: string, again = fresh) => ({
  "Mot de passe": old,
  "Nouveau mot de passe": fresh,
  "Répéter le mot de passe": again,
});

test("the Enter key follows each kind of link once, and the space bar none", async ({ page }) => {
  await openHome(page);
  await openLink(page, "member/register");
  const inText = page.getByRole("link", { name: "Termes & Conditions" });
  await inText.press("Space");
  await inText.press("Enter");
  await expectRoute(page, "settings/terms");
  // One step back reaches the register page only if the link was followed once, by Enter and not
  // by the space bar too.
  await pressBack(page);
  await expectRoute(page, "member/register");

  await openLink(page, "home/settings");
  const button = page.getByRole("link", { name: "Facebook" });
  await button.press("Space");
  await button.press("Enter");
  // Exactly one address may have been opened; a second handling of Enter would add another.
  await expect.poll(() => opened(page)).toEqual([expect.stringContaining("facebook")]);
});

test("a name is checked, saved with the rest of the record, and read on the home", async ({
  page,
  request,
}) => {
  const member = await openAsNewMember(page, request, "settings/profil");
  // Read before anything is typed, to be compared with the whole body that is sent.
  const before = await heldFor(request, member);
  const sent = watchRequests(page, E.PUT_TX_USER);
  await fill(page, { Nom: "", Prénom: "x".repeat(101) });
  await press(page, "Enregistrer");
  await expect(errors(page)).toHaveText(["Indiquez votre nom", "Ce prénom est trop long"]);

  await fill(page, { Nom: "Dupont", Prénom: "Zoé" });
  await press(page, "Enregistrer");
  await expectAlert(page, "Votre profil est à jour");
  await expect(heading(page, "Bienvenue Zoé !")).toBeVisible();
  // One PUT in all: the refused form sent nothing, and the saved one carries the untouched fields
  // as they were.
  expect(bodiesBy(sent, "PUT")).toEqual([{ ...before, firstName: "Zoé", lastName: "Dupont" }]);
});

test("with a slow platform, unsaved typing stays on its page and a save keeps the new language", async ({
  page,
  request,
}) => {
  const member = await newMember(request);
  await openHomeOfMember(page, request, member);
  // The record must have arrived by now, since its next fetch is held back and not released in
  // this test.
  await expect(heading(page, "Bienvenue Alex !")).toBeVisible();
  await hold(page, E.GET_TX_USER, "GET");
  await openLink(page, "settings/profil");
  // Typed but not saved. The later save, after other pages have been open, must not carry this
  // address.
  await fill(page, { "E-mail": newAddress() });
  await press(page, "Supprimer mon compte");
  await prepareDeletion(page, member);

  await openLink(page, "settings/language");
  await page.getByRole("radio", { name: "Nederlands" }).click();
  await openLink(page, "settings/profil");
  // The language has changed by now, so the button is found by its Dutch name.
  await press(page, "Opslaan");
  await expect(page.getByRole("alertdialog")).toBeVisible();
  // The address is still the old one, and the save has not put back the language that the record
  // had before.
  expect(await heldFor(request, member)).toMatchObject({ email: member.email, language: "nl-BE" });
});

test("a new address is asked about, and ends in a sign-out", async ({ page, request }) => {
  const member = await openAsNewMember(page, request, "settings/profil");
  const sent = watchRequests(page, E.PUT_TX_USER);
  const popup = page.getByRole("dialog", { name: "Changer d’adresse e-mail ?" });
  await fill(page, { "E-mail": "pas une adresse" });
  await press(page, "Enregistrer");
  await press(popup, "Fermer");
  await expect(popup).toBeHidden();
  await press(page, "Enregistrer");
  await press(popup, "Confirmer");
  await expect(errors(page)).toHaveText(["Cette adresse e-mail n’est pas valable"]);
  // Closing the question sends nothing, and confirming it does not carry an invalid address past
  // the check.
  expect(bodiesBy(sent, "PUT")).toEqual([]);

  await fill(page, { "E-mail": "lena@wildmere.example" });
  // The question was confirmed above; this save and the next go on without another confirmation.
  await press(page, "Enregistrer");
  await expectAlert(page, "appartient à un autre compte");

  const email = newAddress();
  await fill(page, { "E-mail": email });
  await press(page, "Enregistrer");
  await expectAlert(page, "Votre profil est à jour");
  await expectRoute(page, "home/main");
  expect(await stored(page, "TOKEN")).toBeNull();
  // The sign-in has moved with the address: the old one is refused and the new one accepted, with
  // the same password.
  expect([await signsIn(request, member), await signsIn(request, { ...member, email })]).toEqual([
    false,
    true,
  ]);
});

test("a password is changed, and only the new one signs in", async ({ page, request }) => {
  const member = await openAsNewMember(page, request, "settings/password");
  const sent = watchRequests(page, E.POST_TX_USER_CHANGEPASSWORD);
  const password = "Manchot-2026";
  // Breaks three rules at once: "court" has 5 characters of the 8 wanted, the new password is
  // empty, and the repeat differs from it.
  await fill(page, passwords("court", "", password));
  await press(page, "Enregistrer");
  await expect(errors(page)).toHaveText([
    "Au moins 8 caractères",
    "Indiquez votre nouveau mot de passe",
    "Les deux mots de passe sont différents",
  ]);
  expect(sent).toEqual([]);

  // Long enough to pass the form's check, so this wrong password is sent and refused by the
  // platform.
  await fill(page, passwords("pas le bon", password));
  await press(page, "Enregistrer");
  await expectAlert(page, "n’a pas été changé");
  // Only the old password is typed again: the new one and its repeat must have stayed in their
  // fields after the refusal.
  await fill(page, { "Mot de passe": member.password });
  await press(page, "Enregistrer");
  await expectAlert(page, "Votre mot de passe a été changé");
  // The last POST is the one that succeeded; the refused attempt comes before it.
  expect(bodiesBy(sent, "POST").at(-1)).toEqual({ OldPassword: member.password, Password: password });
  expect([await signsIn(request, member), await signsIn(request, { ...member, password })]).toEqual([
    false,
    true,
  ]);
});

test("a deletion wants the password, also by link, and every tick; it has no way back", async ({
  page,
  request,
}) => {
  // The link claims that the password has been confirmed, and must lead to the question for it all
  // the same.
  const member = await openAsNewMember(page, request, "settings/deleteaccount?isPasswordConfirmed=true");
  await expectRoute(page, "settings/confirmpassword");
  await press(page, "Confirmer");
  await expect(errors(page)).toHaveText(["Indiquez votre mot de passe"]);
  await fill(page, { "Mot de passe": "non" });
  await press(page, "Confirmer");
  await expectAlert(page, "La connexion a échoué");

  await prepareDeletion(page, member);
  // The boxes are ticked at this point. This click takes one tick away, which is enough to disable
  // the button, and the second click puts it back.
  await page.getByRole("checkbox").first().click();
  await expect(button(page, "Supprimer mon compte")).toBeDisabled();
  await page.getByRole("checkbox").first().click();
  await press(page, "Supprimer mon compte");
  await expectAlert(page, "Votre compte a été supprimé");
  await pressBack(page);
  await expect(button(page, "Passer")).toBeVisible();
  expect(await signsIn(request, member)).toBe(false);
});

test("a password that is accepted after a sign-out signs nobody in again", async ({ page, request }) => {
  const member = await openAsNewMember(page, request, "settings/confirmpassword");
  const grant = await hold(page, "Connect/Token");
  await fill(page, { "Mot de passe": member.password });
  await press(page, "Confirmer");
  // The request must be under way before the sign-out, so that its answer comes afterwards.
  await grant.reached();
  await openLink(page, "settings");
  await press(page, "Se déconnecter");
  await expectRoute(page, "home/main");
  grant.release();
  // Waits until the answer has arrived in full; otherwise the checks below could pass before the
  // app had anything to act on.
  await (await grant.sent[0].response())?.finished();
  await openLink(page, "settings/profil");
  await expect(field(page, "Prénom")).not.toBeEditable();
  expect(await stored(page, "TOKEN")).toBeNull();
});

test("without the member's record nothing can be typed or sent", async ({ page, request }) => {
  // Set before the app opens, so that the first request for the record fails too.
  await page.route(`**/${E.GET_TX_USER}`, (route) => route.fulfill({ status: 404 }));
  const member = await openAsNewMember(page, request, "settings/profil");
  await expect(field(page, "Prénom")).not.toBeEditable();
  await press(page, "Supprimer mon compte");
  await fill(page, { "Mot de passe": member.password });
  await press(page, "Confirmer");
  await expectAlert(page, "Une erreur est survenue");
  // The failed attempt must not leave the page waiting: the button can be pressed again.
  await expect(button(page, "Confirmer")).toBeEnabled();
});

test("an answer that comes after the page was left is told, and moves nobody", async ({ page, request }) => {
  await openAsNewMember(page, request, "settings/profil");
  await fill(page, { Prénom: "Zoé" });
  // Holds the save alone, so that the visitor can leave between the request and its answer.
  const slow = await hold(page, E.PUT_TX_USER, "PUT");
  await press(page, "Enregistrer");
  await slow.reached();
  await openLink(page, "settings/faq");
  slow.release();
  await expectAlert(page, "Votre profil est à jour");
  // The alert appears here too, but the page that was opened meanwhile must stay.
  await expectRoute(page, "settings/faq");
});
