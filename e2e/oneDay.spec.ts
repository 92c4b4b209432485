/*
 * Plays one member's day in a single browser page, signs that member out, and checks that a second
 * member on the same page meets nothing of the first. The steps share the page and its stored
 * state, so they work in this order only. Along the way traces collects the first member's
 * address, names, card codes and tokens. After the sign-out the screen, the requests and
 * localStorage are searched for those texts. Labels are French up to the change of language and
 * English after it.
 */
import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { card, openCard, tile } from "./steps/menu";
import {
  addPhoto,
  answerPayment,
  choose,
  fillNames,
  group,
  openBasket,
  openPaymentPage,
  openProduct,
  openProducts,
  pickBirthDate,
  readCodes,
} from "./steps/shopping";
import { fill, follow, registerForm, tick } from "./steps/signIn";
import {
  button,
  deliverPush,
  dialog,
  expectRoute,
  field,
  heading,
  newAddress,
  newMember,
  openLink,
  press,
  pressBack,
  tab,
  watchRequests,
} from "./visit";

// Fixes the browser's time zone, so that dates worked out in the page do not depend on the machine
// that runs the check.
test.use({ timezoneId: "Europe/Brussels" });

const next = (page: Page) => press(page, "Suivant");

async function becomeMember(page: Page) {
  await tab(page, "Membres").click();
  await press(dialog(page), "Devenir membre");
}

/** The number under the card's code, which is also what a gate reads from the screen. */
async function codeOn(page: Page, name: RegExp) {
  const code = await page
    .getByRole("group", { name })
    .getByText(/^\d{16}$/)
    .innerText();
  // Polled, because the drawn code may come later than its number. The list must hold this one
  // code, so a second code still readable on the screen fails the check.
  await expect.poll(() => readCodes(page)).toEqual([code]);
  return code;
}

const basketBar = (page: Page) => page.getByRole("button", { name: /My basket/ });

async function openMenuOfLodges(page: Page) {
  await page.getByRole("searchbox").fill("Lodges");
  await card(page, "Le Comptoir des Lodges").click();
  await page.getByRole("button", { name: "Takeaway" }).click();
}

async function addWaffle(page: Page) {
  await openCard(page, "Desserts", "Brussels waffle");
  await tile(page, "Icing sugar").click();
  await press(page, "Add");
  await expect(basketBar(page)).toBeVisible();
}

test("one day in the park, and the next member on the same phone finds nothing of it", async ({
  page,
  request,
}) => {
  // A step has no limit of its own here: the three minutes cover the whole day.
  test.setTimeout(180_000);
  const email = newAddress();
  /** What tells of the first member. It grows with the day. */
  const traces = [email, "Camille", "Zoé", "Leroy"];
  // Uncaught errors of the page are collected and compared with an empty list at the very end. The
  // listener is in place before the first goto, so errors at start-up count too.
  const crashes: Error[] = [];
  page.on("pageerror", (error) => crashes.push(error));

  await test.step("welcome and registration", async () => {
    await page.goto("/");
    for (const title of ["Trouvez votre chemin", "Tout dans votre poche"]) {
      await next(page);
      // Ratio 1 asks for the whole title inside the viewport, so the next press waits until the
      // page has arrived.
      await expect(page.getByText(title)).toBeInViewport({ ratio: 1 });
    }
    await next(page);
    await becomeMember(page);
    await page.getByRole("button", { name: /e-?mail/i }).click();
    await fill(page, registerForm(email));
    await tick(page, /J'accepte/);
    await press(page, "S’inscrire");
    await expect(heading(page, "Bienvenue Camille !")).toBeVisible();
  });

  await test.step("a ticket and a child's pass", async () => {
    await tab(page, "Shop").click();
    await openProducts(page, "Billets", "Entrées d’un jour");
    await openProduct(page, "mobilité réduite");
    await press(page, "Ajouter au panier");
    await expect(button(page, "Mon panier (1)")).toBeVisible();
    await press(page, "Retour");
    await openProducts(page, "Membres", "Cartes membre");
    await openProduct(page, "Carte membre enfant");
    await press(page, "Ajouter au panier");
    await press(page.getByRole("dialog", { name: "Vous venez souvent ?" }), "Fermer");
    await openBasket(page);
    await answerPayment(await openPaymentPage(page), "pay");
    await press(page, "Gérer mes cartes de membre");
  });

  await test.step("the beneficiary", async () => {
    await press(page, "Lier la carte à un compte");
    await expect(page.getByRole("radio").first()).toBeVisible();
    // A hidden progress bar proves nothing before loading has begun, hence the wait for a radio
    // first.
    await expect(page.getByRole("progressbar")).toBeHidden();
    await next(page);
    await fillNames(page, { firstName: "Zoé", lastName: "Leroy" });
    await next(page);
    await choose(page, "Femme");
    await next(page);
    await pickBirthDate(page, 7);
    await next(page);
    await field(page, "Code postal").fill("7940");
    await next(page);
    await addPhoto(page);
    await next(page);
    await press(page, "Enregistrer le bénéficiaire");
  });

  await test.step("both codes in the wallet", async () => {
    await press(page, "Voir mon QR code");
    traces.push(await codeOn(page, /mobilité réduite/));
    await follow(page, "Gérer mes cartes de membre");
    await page.getByRole("button", { name: /Bénéficiaire déjà enregistré.*Zoé Leroy/ }).click();
    await expect(group(page, "Carte membre 365 enfant (3-11 ans)")).toContainText("Zoé Leroy");
    traces.push(await codeOn(page, /enfant/));
  });

  await test.step("the map", async () => {
    await tab(page, "Carte").click();
    await expect(button(page, "Ara rouge")).toBeVisible();
  });

  await test.step("another language", async () => {
    await tab(page, "Inspirations").click();
    // The order is the way through the menus: Paramètres is pressed twice, before and after the
    // further options.
    for (const name of ["Paramètres", "Plus d’options", "Paramètres", "Langue Français"])
      await press(page, name);
    await choose(page, "English");
    await expect(button(page, "Log out")).toBeVisible();
  });

  await test.step("a push opens a reward", async () => {
    const reward = "A coffee, a tea or a hot chocolate";
    // The lists follow the change of language.
    await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain(reward);
    await deliverPush(page, { actionType: ActionTypes.OPENREWARD, actionId: "101" });
    await expectRoute(page, "benefits/details");
    await expect(page.getByText(reward)).toBeInViewport();
    // The push took the visitor away from the settings, and one step back has to land there again.
    await pressBack(page);
    await expect(button(page, "Log out")).toBeVisible();
  });

  await test.step("a meal in the basket", async () => {
    await openLink(page, "ordering");
    await openMenuOfLodges(page);
    // The waffle stays unpaid, so a basket is still open at the sign-out. The next member's check
    // for a hidden basket bar depends on it.
    await addWaffle(page);
  });

  await test.step("sign-out", async () => {
    // The tokens are read while the member is still signed in, as the last check fails if
    // localStorage still holds them. With them traces has eight texts: four from the start, two
    // codes and two tokens.
    traces.push(
      ...(await page.evaluate(() => {
        const { access_token, refresh_token } = JSON.parse(localStorage.TOKEN);
        return [access_token, refresh_token];
      })),
    );
    await tab(page, "Inspirations").click();
    for (const name of ["Settings", "More options", "Log out"]) await press(page, name);
    await expectRoute(page, "home/main");
  });

  // Watching starts after the sign-out, so the first member's own requests do not count. The list
  // fills during the next step and is read after it.
  const sent = watchRequests(page, "/");
  // Compares the traces found with an empty list, so a failure prints the very text that survived.
  const expectNoTrace = (text: string) => expect(traces.filter((trace) => text.includes(trace))).toEqual([]);
  // The markup includes hidden elements and attributes, but not what a field holds as its current
  // value. The profile's Email is therefore read by value further on.
  const expectCleanScreen = async () => expectNoTrace(await page.locator("body").innerHTML());

  await test.step("the next member", async () => {
    await expectCleanScreen();
    await tab(page, "Members").click();
    await press(dialog(page), "Become a member");
    await follow(page, "Log in");
    const other = await newMember(request);
    await fill(page, { Email: other.email, Password: other.password });
    await press(page, "Log in");
    await expect(page.getByText("Welcome Alex")).toBeVisible();
    await expectCleanScreen();

    await openLink(page, "member");
    await expect(page.getByText("Please link a membership card")).toBeVisible();
    await tab(page, "Shop").click();
    await expect(button(page, "My shopping cart (0)")).toBeVisible();
    await openLink(page, "settings/profil");
    await expect(field(page, "Email")).toHaveValue(other.email);
    await expectCleanScreen();

    await openLink(page, "ordering");
    await openMenuOfLodges(page);
    // The tab shows that the menu has loaded. On a page still empty, the hidden basket bar would
    // pass at once.
    await expect(tab(page, "Desserts")).toBeVisible();
    await expect(basketBar(page)).toBeHidden();
    // The wait is set up before the waffle is added and awaited afterwards, since a request sent
    // earlier than the wait would be missed.
    const saving = page.waitForRequest(`**/${ApiEndpoints.POST_MO_BASKET}`);
    await addWaffle(page);
    // The array must match in length as well, so a waffle left from the first member would fail
    // here as a second product or a quantity of 2, and a kept basket as another id.
    expect((await saving).postDataJSON()).toMatchObject({ id: 0, products: [{ quantity: 1 }] });
  });

  for (const one of sent) expectNoTrace(JSON.stringify([one.url(), one.headers(), one.postData()]));
  expectNoTrace(await page.evaluate(() => JSON.stringify(localStorage)));
  expect(crashes).toEqual([]);
});
