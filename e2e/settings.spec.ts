/*
 * Walks through the app's settings in a browser, as a member and as a guest, and checks both what
 * the pages show and what they ask of the platform. A test first makes its own visitor, then finds
 * its way by the visible labels, so a change of wording or of the starting language breaks the
 * steps. Requests are watched, held or replaced before the tap that causes them, because a watcher
 * set up later would miss them. The last tests are generated from a table that pairs a page with
 * the request it depends on.
 */
import type { Locator } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { heldFor, openAsNewMember, openKitAsNewMember } from "./steps/account";
import {
  button,
  expectRoute,
  heading,
  hold,
  newMember,
  openHome,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  radio,
  store,
  stored,
  tokenOf,
  watchRequests,
} from "./visit";

/** The rows stand in one list with the version line. */
const rows = (page: Page) =>
  page
    .getByText(/^v\d+\.\d+/)
    .locator("..")
    .getByRole("button");

/**
 * Works from a page that has an entry "Paramètres", and while the interface is French, since both
 * labels and the checked radio are French. It ends on the open list of languages.
 */
async function openLanguages(page: Page) {
  await press(page, "Paramètres");
  await press(page, "Langue Français");
  await expect(page.getByRole("radio", { name: "Français" })).toBeChecked();
}

test("a member switches to Dutch and signs out: the language stays, nothing else of theirs does", async ({
  page,
  request,
}) => {
  test.slow();
  const member = await newMember(request);
  await openHomeOfMember(page, request, member);
  await press(page, "Paramètres");
  await press(page, "Plus d’options");
  await expect(rows(page)).toHaveText([
    "Paramètres",
    "Mon profil",
    "Changer mon mot de passe",
    "Politique de vie privée",
    "Conditions générales",
    "Se déconnecter",
  ]);
  await openLanguages(page);

  // A member's lists come in the account's language: they wait for the change, the page does not.
  const change = await hold(page, E.POST_TX_USER_CHANGELANGUAGE);
  const [questions, offers] = [watchRequests(page, E.GET_TX_FAQS), watchRequests(page, E.GET_L_REWARD)];
  await page.getByRole("radio", { name: "Nederlands" }).click();
  await expect(heading(page, "Meer opties")).toBeVisible();
  await change.reached();
  // While the change is held, the FAQ has been fetched once, already in Dutch, and the member's
  // rewards not at all. They follow after the release, one request and no more.
  await expect.poll(() => questions.map((sent) => sent.url())).toEqual([expect.stringContaining("nl-BE")]);
  expect(offers).toEqual([]);
  change.release();
  await expect.poll(() => offers.length).toBe(1);
  // The language is looked up with the request fixture, apart from the page, so a page that merely
  // looks Dutch does not pass.
  expect(await heldFor(request, member)).toMatchObject({ language: "nl-BE" });
  await press(page, "Terug");
  await expectRoute(page, "home/settings");

  await press(page, "Meer opties");
  // These keys need a value before the sign-out, or the check that they are gone would pass
  // without anything having been removed. The text "[]" is truthy, so a key that is left behind
  // fails that check.
  await page.evaluate(() => {
    for (const key of ["CURRENT_BASKET_ID_KEY", "CURRENT_TRANSACTION_KEY", "TICKETS"]) {
      localStorage.setItem(key, "[]");
    }
  });
  await press(page, "Uitloggen");
  // Watching starts after the tap on sign-out, so the member's earlier requests, which carry a
  // token, are not counted.
  const later = watchRequests(page, "/platform/");
  await expectRoute(page, "home/main");
  await pressBack(page);
  await press(page, "Instellingen");
  await press(page, "Meer opties");
  // Of the member's six rows, the profile, the password and the sign-out are gone. The Dutch
  // labels show that the language has stayed.
  await expect(rows(page)).toHaveText(["Instellingen", "Privacybeleid", "Algemene voorwaarden"]);
  for (const key of ["TOKEN", "CURRENT_BASKET_ID_KEY", "CURRENT_TRANSACTION_KEY", "TICKETS"]) {
    expect(await stored(page, key), key).toBeFalsy();
  }

  await page.reload();
  await expect(button(page, "Overslaan")).toBeVisible();
  // There must be requests to look at, otherwise the filter below would pass on an empty list.
  await expect.poll(() => later.length).toBeGreaterThan(0);
  // A header with a scheme and a token, such as "Bearer abc", has a space inside. After trimming,
  // a bare "Bearer " has none, and a request without the header gives undefined, so neither is
  // counted.
  expect(later.filter((sent) => sent.headers().authorization?.trim().includes(" "))).toEqual([]);
});

test("a guest's language is not sent; the back button leads from the languages to the menu", async ({
  page,
}) => {
  await openHome(page);
  await openLink(page, "settings");
  await openLanguages(page);
  await pressBack(page);
  await expectRoute(page, "settings/settings");

  const [changes, offers] = [
    watchRequests(page, E.POST_TX_USER_CHANGELANGUAGE),
    watchRequests(page, E.GET_L_REWARD_ANONYMOUS),
  ];
  await openLanguages(page);
  await page.getByRole("radio", { name: "English" }).click();
  await expect(rows(page).first()).toHaveText("Settings");
  // The guest's rewards are awaited first. By then the page has reacted to the new language, so an
  // empty list of changes is not just a check made too early.
  await expect.poll(() => offers.map((sent) => sent.url())).toEqual([expect.stringContaining("en-GB")]);
  expect(changes).toEqual([]);
});

test("after a social sign-in nothing asks for a password, and the address is locked", async ({
  page,
  request,
}) => {
  // The sign-in is written into storage before the app is opened. The inner quotes make the method
  // a JSON string.
  await store(page, {
    TOKEN: await tokenOf(request, await newMember(request)),
    CONNECTION_METHOD: '"google"',
  });
  await page.goto("/");
  await expectRoute(page, "home/main");
  await openLink(page, "settings");
  // One row fewer than the six of the first test. Waiting for the count also keeps the next check
  // from passing on a page that has no rows yet.
  await expect(rows(page)).toHaveCount(5);
  await expect(button(page, "Changer mon mot de passe")).toBeHidden();
  await press(page, "Mon profil");
  await expect(page.getByRole("textbox", { name: "E-mail" })).not.toBeEditable();
  await press(page, "Supprimer mon compte");
  await expect(page.getByRole("checkbox")).toHaveCount(3);
});

test("a thumb finds what saves a page and what answers a question", async ({ page, request }) => {
  await openAsNewMember(page, request, "settings/profil");
  // A control that is not drawn has no box, which gives undefined and fails the comparison instead
  // of passing it.
  const height = async (control: Locator) => (await control.boundingBox())?.height;
  expect(await height(button(page, "Enregistrer"))).toBeGreaterThanOrEqual(44);
  await openLink(page, "advanced");
  expect(await height(radio(page, "Oui"))).toBeGreaterThanOrEqual(44);
});

test("one question of the FAQ is open at a time", async ({ page, request }) => {
  await openAsNewMember(page, request, "settings/faq");
  // The locator is evaluated anew at each use, so it means whichever question is open at that
  // moment. The list with one text below therefore also proves that the first question has closed.
  const open = page.getByRole("button", { expanded: true });
  await press(page, "Puis-je venir avec mon chien ?");
  await expect(page.getByText("Les chiens ne peuvent pas entrer")).toBeInViewport();
  await press(page, "Où montrer mon billet ?");
  await expect(open).toHaveText(["Où montrer mon billet ?"]);
  await open.click();
  await expect(open).toHaveCount(0);
});

test("each row of the kit's menu leads to its page, and back", async ({ page, request }) => {
  test.slow();
  await openKitAsNewMember(page, request, { allSettings: "yes", contactPage: "yes" });
  await openLink(page, "settings");
  for (const [row, route] of Object.entries({
    "Mes préférences": "advanced/main",
    "Mes points": "settings/historic",
    "Questions fréquentes": "settings/faq",
    Actualités: "news/news",
    Restaurants: "stores/stores",
    "Conditions générales": "settings/terms",
    "Politique de vie privée": "settings/privacy",
    "Cartes de membre": "settings/membershipcards",
    Cookies: "settings/trackingCookie",
    "Saisir un ticket de caisse": "home/manually",
  })) {
    // The click needs exactly one match, so the text must fit a single row.
    await rows(page).filter({ hasText: row }).click();
    await expectRoute(page, route);
    await pressBack(page);
  }
  // The card opens a dialog and not a page, so it has no route to check and stands outside the
  // loop.
  await press(page, "Ma carte de fidélité");
  await expect(page.getByRole("dialog")).toContainText(/29[\d ]{11}/);
  await pressBack(page);
  await press(page, "Contact");
  await expect(page.frameLocator("iframe").getByText("Objets trouvés")).toBeVisible();
});

const reads = [
  { link: "settings/faq", path: E.GET_TX_FAQS },
  { link: "settings/membershipcards", path: E.GET_TX_MEMBERSHIP_CONSUMPTION },
  { link: "settings/membershipform", path: E.GET_TX_MEMBERSHIP },
  { link: "advanced/main", path: E.GET_L_ADVANCED_PROFILE_PAGES },
  { link: "reorder/main", path: E.GET_MO_BASKETS },
];

for (const { link, path } of reads) {
  test(`${link}: what could not be fetched is told, and leaves the way back`, async ({ page, request }) => {
    // Three kinds of failure: an error status, a successful answer without the expected content,
    // and a connection that breaks off, for which undefined stands.
    const answers = [{ status: 500 }, { json: {} }, undefined];
    // The pattern takes the path alone or with one more segment. The handler looks up the first
    // answer at every request, so one route serves all rounds.
    await page.route(`**/${path}{,/*}`, (route) => {
      const [answer] = answers;
      return answer ? route.fulfill(answer) : route.abort();
    });
    await openAsNewMember(page, request, "settings");
    // The round ends by dropping its answer. The loop counts by length, since the last entry is
    // undefined and would end a loop that tests the value.
    for (; answers.length > 0; answers.shift()) {
      await openLink(page, link);
      await expect(page.getByText("Une erreur est survenue. Vérifiez votre connexion")).toBeVisible();
      await pressBack(page);
      await expectRoute(page, "settings/settings");
    }
  });
}
