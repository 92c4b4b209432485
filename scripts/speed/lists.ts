/*
 * Finds the longest task that blocks the page while lists of 500 entries are scrolled, and while
 * the animals are searched. Each measure gets a fresh phone page and first routes one server
 * answer through an edit that makes its list long. Only then does it open the app, because a
 * request sent before the route is set would bring the short list. The results are printed and
 * compared with no limit.
 */
import type { Browser, Page } from "@playwright/test";
import { openMenu } from "../../e2e/steps/menu";
import { newMember, openHome, openHomeOfMember, openLink, press } from "../../e2e/visit";
import { ApiEndpoints } from "../../platform-client/ApiEndpoints";
import { ms, newPhone } from "./phone";

const LENGTH = 500;

// biome-ignore lint/suspicious/noExplicitAny: the answers of both backends, as they come
type Answer = any;

/** Whether the long lists keep up with a finger. */
export async function measureLists(browser: Browser, park: string) {
  for (const measure of [animals, benefits, dishes]) {
    const page = await newPhone(browser, park);
    await measure(page);
    await page.close();
  }
}

async function animals(page: Page) {
  // Each copy needs a slug of its own, but names repeat, so the waits below pick one match with
  // `first` or `last`.
  await change(page, "park/api/animals", (answer) => {
    answer.ServiceResultData = many(answer.ServiceResultData, (index) => ({ Slug: `animal-${index}` }));
  });
  await openHome(page);
  await openLink(page, "animals");
  await page.getByRole("button", { name: "Ara rouge" }).first().waitFor();
  await scroll(page, "animals");
  await press(page, "Rechercher");
  const typing = await longestTask(page, () =>
    page.getByRole("textbox").pressSequentially("girafe", { delay: 80 }),
  );
  await page.getByText("Girafe").last().waitFor();
  console.log(`Longest task while they are searched: ${typing}`);
}

async function benefits(page: Page) {
  await change(page, ApiEndpoints.GET_L_REWARD, (answer) => {
    answer.data = many(answer.data, (id) => ({ id, title: `Cadeau ${id}` }));
  });
  await openHomeOfMember(page, page.request, await newMember(page.request));
  await openLink(page, "benefits");
  await page.getByText("Cadeau 0").waitFor();
  await scroll(page, "benefits");
}

async function dishes(page: Page) {
  // The copies of the first eight items are added behind the existing ones, and the first category
  // then lists only them. Copy 8 is item 0 again, as "Plat 8" with the id "dish-8".
  await change(page, ApiEndpoints.GET_MO_PRODUCT_MENU, ({ data }) => {
    const added = many(data.items.slice(0, 8), (index) => ({ id: `dish-${index}`, title: `Plat ${index}` }));
    data.items.push(...added);
    data.categories[0].entities = added.map(({ id }) => ({ id, type: 2 }));
  });
  await openMenu(page, page.request);
  await page.getByText("Plat 0").first().waitFor();
  await scroll(page, "dishes");
}

/** The records of a list again and again, each with something of its own. */
const many = <Own>(records: object[], own: (index: number) => Own) =>
  Array.from({ length: LENGTH }, (_, index) => ({ ...records[index % records.length], ...own(index) }));

/**
 * The request still reaches the server. `edit` must change the parsed answer in place, since what
 * it returns is ignored.
 */
const change = (page: Page, path: string, edit: (answer: Answer) => void) =>
  page.route(
    (url) => url.pathname.endsWith(path),
    async (route) => {
      const json = await (await route.fetch()).json();
      edit(json);
      await route.fulfill({ json });
    },
  );

async function scroll(page: Page, what: string) {
  // By then the code of the other pages has come too.
  await page.waitForTimeout(4000);
  const longest = await longestTask(page, async () => {
    // The wheel acts on what lies under the pointer, so it is first moved over the list. Sixty
    // turns of 400 ask for 24,000 points in all.
    await page.mouse.move(195, 500);
    for (let step = 0; step < 60; step += 1) await page.mouse.wheel(0, 400);
  });
  // Printed as proof that the list moved: a distance near 0 would make the time beside it
  // meaningless.
  const farthest = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll("div")].map(({ scrollTop }) => scrollTop)),
  );
  console.log(`Longest task while ${LENGTH} ${what} are scrolled (${farthest} points): ${longest}`);
}

/** The longest time in which the page could not answer, while something is done to it. */
async function longestTask(page: Page, act: () => Promise<void>) {
  // Each call puts a new array on the window. An observer from an earlier call goes on filling its
  // own array, so tasks from scrolling do not count towards the search that follows.
  await page.evaluate(() => {
    const tasks: number[] = [];
    Object.assign(window, { tasks });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) tasks.push(duration);
    }).observe({ type: "longtask" });
  });
  await act();
  // Entries reach the observer after their task has ended, so the last ones get half a second to
  // arrive.
  await page.waitForTimeout(500);
  // The 0 covers an empty array, for which Math.max alone would give -Infinity.
  const longest = await page.evaluate(() => Math.max(0, ...(window as unknown as { tasks: number[] }).tasks));
  // A browser tells only of tasks above 50 ms.
  return longest ? ms(longest) : "below 50 ms";
}
