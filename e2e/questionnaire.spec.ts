/*
 * Drives the member questionnaire through the browser: filling its three pages, sending,
 * reopening, and the ways in from a push, the profile page, a registration and an invitation. A
 * test opens the app as a new member, moves between pages with `turn`, and compares the screen
 * with the recorded requests or the profile the platform holds. Holds, faults and watchers are set
 * up before the step that triggers the request.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { answerBriefly, heldFor, openAsNewMember, openKitAsNewMember, turn } from "./steps/account";
import { fill } from "./steps/signIn";
import {
  bodiesBy,
  box,
  button,
  deliverPush,
  expectRoute,
  field,
  heading,
  hold,
  openLink,
  press,
  radio,
  setFault,
  stored,
  watchRequests,
} from "./visit";

const BIRTH = "Quand êtes-vous né ?";

async function send(page: Page) {
  await press(page, "Envoyer");
  const thanks = page.getByRole("dialog", { name: "Merci !" });
  await press(thanks, "Fermer");
  await expect(thanks).toBeHidden();
}

test("the questionnaire is filled, sent, shown again and changed", async ({ page, request }) => {
  test.slow();
  const member = await openAsNewMember(page, request, "advanced/main");
  const sent = watchRequests(page, E.PUT_L_ADVANCED_PROFILE);
  await expect(button(page, "Précédent")).toBeHidden();
  await radio(page, "Oui").click();
  // The letter is dropped and the slashes are put in while typing: 31a021990 becomes 31/02/1990.
  // February has no 31st, and the number of children is still open, so the next page cannot be
  // reached yet.
  await field(page, BIRTH).pressSequentially("31a021990");
  await expect(field(page, BIRTH)).toHaveValue("31/02/1990");
  await expect(button(page, "Suivant")).toBeDisabled();
  await fill(page, { [BIRTH]: "03041990", "Nombre d’enfants": "5" });

  // A child question goes with its parent's answer, and comes back empty.
  await radio(page, "Non").click();
  await expect(field(page, "Nombre d’enfants")).toBeHidden();
  await radio(page, "Oui").click();
  await field(page, "Nombre d’enfants").pressSequentially("2x");
  await expect(field(page, "Nombre d’enfants")).toHaveValue("2");

  await turn(page, "Suivant", "Quels animaux");
  // Manchots is pressed twice, which takes it out again: lion and lemur remain to be sent.
  for (const animal of ["Lions", "Manchots", "Lémuriens", "Manchots"]) await box(page, animal).click();
  await turn(page, "Suivant", "Où mangez-vous");
  await expect(page.getByRole("progressbar")).toHaveText("3/3");
  await expect(button(page, "Envoyer")).toBeDisabled();
  await expect(button(page, "Envoyer")).toBeInViewport();
  await box(page, "Café du Portail").click();
  // The search ignores case and matches part of a name, so BAOB leaves one box. The café ticked
  // before is out of sight by then and must still be sent.
  await page.getByRole("searchbox").pressSequentially("BAOB");
  await expect(page.getByRole("checkbox")).toHaveCount(1);
  await box(page, "Le Baobab").click();
  await send(page);
  await expectRoute(page, "home/main");

  await openLink(page, "advanced/main");
  await expect(field(page, BIRTH)).toHaveValue("03/04/1990");
  await expect(radio(page, "Oui")).toBeChecked();
  await radio(page, "Non").click();
  await fill(page, { "Visites par an": "12" });
  await turn(page, "Suivant", "Quels animaux");
  await expect(page.getByRole("checkbox", { checked: true })).toHaveText(["Lions", "Lémuriens"]);
  await turn(page, "Suivant", "Où mangez-vous");
  await expect(page.getByRole("checkbox", { checked: true })).toHaveText([/Café du Portail/, /Le Baobab/]);
  await send(page);

  // The birth date is shown day first but sent month first: 03/04/1990 on screen is 04/03/1990 in
  // the body. Lists are compared in order, so the second send must keep the order of the first.
  const kept = { BirthDate: "04/03/1990", FavouriteAnimals: ["lion", "lemur"], FavoriteStores: ["5", "3"] };
  const changed = { ...kept, HasChildren: "no", Visits: "12" };
  expect(bodiesBy(sent, "PUT")).toEqual([{ ...kept, HasChildren: "yes", Children: "2" }, changed]);
  // With the answer changed to no, Children has to vanish from the held profile too; merging the
  // new body into the old one would leave the 2 behind.
  expect((await heldFor(request, member)).advancedProfile).toEqual(changed);
});

test("who has come by the booster ends on the home, not on its card", async ({ page, request }) => {
  await openAsNewMember(page, request, "settings/faq");
  await deliverPush(page, { actionType: ActionTypes.OPENBOOSTER, actionId: "201" });
  await press(page, "Indiquer mes préférences");
  await answerBriefly(page);
  await send(page);
  await expectRoute(page, "home/main");
});

test("no question is asked before the member's stored answers are known", async ({ page, request }) => {
  // Both waits are set up before the app opens. The questions arrive in full while the profile is
  // held back, so a missing field can be put down to the profile alone.
  const profile = await hold(page, E.GET_TX_USER, "GET");
  const pages = page.waitForResponse(`**/${E.GET_L_ADVANCED_PROFILE_PAGES}`);
  await openAsNewMember(page, request, "advanced/main");
  await (await pages).finished();
  await expect(heading(page, "Mes préférences")).toBeVisible();
  await expect(field(page, BIRTH)).toBeHidden();
  profile.release();
  await expect(field(page, BIRTH)).toBeVisible();
});

test("the bar leads both ways, not past an open question, and sends once; the date is locked then", async ({
  page,
  request,
}) => {
  await openKitAsNewMember(page, request, { questionBar: "yes", settingsStyle: "second" });
  await openLink(page, "settings/profil");
  await page.getByRole("button", { name: "Complétez votre profil" }).click();
  await press(page, "Suivant");
  await expect(page.getByRole("progressbar")).toHaveText("1/3");
  await answerBriefly(page);
  await turn(page, "Précédent", "Quels animaux");
  await turn(page, "Suivant", "Où mangez-vous");
  // The answer is held so that the second click falls while the first send is under way. The count
  // comes after the route has changed, which gives a second request time to show up.
  const slow = await hold(page, E.PUT_L_ADVANCED_PROFILE, "PUT");
  await button(page, "Envoyer").dblclick();
  await slow.reached();
  slow.release();
  await expectRoute(page, "settings/profil");
  expect(slow.sent).toHaveLength(1);
  await expect(page.getByText("Complétez votre profil")).toBeHidden();
  await openLink(page, "advanced/main");
  await expect(field(page, BIRTH)).not.toBeEditable();
});

test("after a registration, questions that do not load can be skipped", async ({ page, request }) => {
  await setFault(request, {
    path: `/platform/${E.GET_L_ADVANCED_PROFILE_PAGES}`,
    mode: "refuse",
    status: 500,
  });
  await openKitAsNewMember(page, request);
  await openLink(page, "onboarding/advancedprofile");
  await press(page, "Passer");
  await expectRoute(page, "home/home");
});

test("the invitation leads to the questions, or asks never again", async ({ page, request }) => {
  await openKitAsNewMember(page, request);
  await press(page, "Les fenêtres");
  await press(page, "Profil à compléter");
  await press(page, "Ne plus demander");
  await expect(page.getByRole("dialog")).toBeHidden();
  // The stored value is text, hence the string and not a boolean. The kit's button still opens the
  // invitation after this, so the test can go on to the other answer.
  expect(await stored(page, "ADVANCED_PROFILE_REMEMBER_DISPLAY_KEY")).toBe("false");
  await press(page, "Profil à compléter");
  await press(page, "C’est parti");
  await expect(field(page, BIRTH)).toBeVisible();
  await expect(page.getByRole("dialog")).toBeHidden();
});
