/*
 * Tries the gallery's platform page against the back end: signing in, a wrong password, a token
 * that runs out and an outage. Each test starts on that page after its first requests have
 * settled. Token life and faults are set on the shared back end, and the fixtures reset them
 * before the next test.
 */
import { expect, type Page, test } from "./park";
import { setFault, watchTraffic } from "./visit";

test.beforeEach(async ({ page }) => {
  const settled = watchTraffic(page);
  await page.goto("/gallery");
  await page.getByRole("button", { name: "La plate-forme" }).click();
  await expect(page.getByLabel("E-mail")).toBeVisible();
  // Keeps the page's opening requests from running into the faults and token lives that the tests
  // set next.
  await settled();
});

const signIn = async (page: Page, password = "Savanne-2024") => {
  await page.getByLabel("E-mail").fill("lena@wildmere.example");
  await page.getByLabel("Mot de passe").fill(password);
  await page.getByRole("button", { name: "Se connecter" }).click();
};

test("a member signs in, and every list is there", async ({ page }) => {
  await expect(page.getByRole("alertdialog")).toBeHidden();
  await signIn(page);
  await expect(page.getByText("Lena Peeters")).toBeVisible();
  for (const list of ["rewards", "coupons", "news", "stores", "faq"]) {
    // The first digit may not be 0: "news: 3" passes and "news: 0" does not.
    await expect(page.getByRole("listitem").filter({ hasText: new RegExp(`^${list}: [1-9]`) })).toBeVisible();
  }
});

test("a wrong password is refused in the visitor's language", async ({ page }) => {
  await signIn(page, "wrong");
  const alert = page.getByRole("alertdialog");
  await expect(alert).toBeVisible();
  await expect(alert).not.toContainText("[");
  await alert.getByRole("button").click();
  await expect(alert).toBeHidden();
});

test("an expired token is refreshed, and the call goes out again", async ({ page, request }) => {
  await request.post("/demo/token-life", { data: { ms: 1 } });
  // A refresh that a restart cuts short has spent its token.
  const settled = watchTraffic(page);
  await signIn(page);
  await expect.poll(() => page.evaluate(() => localStorage.getItem("TOKEN"))).toBeTruthy();
  await settled();
  // Lengthened before the page is loaded again, so that the token from the refresh lasts for the
  // calls that follow.
  await request.post("/demo/token-life", { data: { ms: 600_000 } });
  await page.goto("/gallery");
  await page.getByRole("button", { name: "La plate-forme" }).click();
  await expect(page.getByText("Lena Peeters")).toBeVisible();
  const grants = await (await request.get("/demo/requests")).json();
  // Signing in asks for a token too, so only the latest grant tells whether a refresh took place.
  const last = grants.findLast((sent: { path: string }) => sent.path.endsWith("/Connect/Token"));
  expect(last.body).toContain("grant_type=refresh_token&client_id=app&");
});

test("an outage opens one message, not a pile of them", async ({ page, request }) => {
  await setFault(request, { path: "/platform/app/api", mode: "refuse", status: 500, key: "Down" });
  const settled = watchTraffic(page);
  await signIn(page);
  await expect(page.getByRole("alertdialog")).toHaveCount(1);
  // All failing calls have ended before the message is closed, so a second message would show up
  // in the count below.
  await settled();
  await page.getByRole("alertdialog").getByRole("button").click();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});
