import type { APIRequestContext, Page } from "@playwright/test";

/** The app that is opened next finds the demo's first member signed in. */
export async function signIn(page: Page, request: APIRequestContext) {
  const form = {
    grant_type: "password",
    client_id: "app",
    username: "lena@wildmere.example",
    password: "Savanne-2024",
  };
  const answer = await (await request.post("/platform/app/Connect/Token", { form })).text();
  await page.addInitScript((token) => {
    // The frames of cards and web pages have no storage.
    if (window === window.top) localStorage.setItem("TOKEN", token);
  }, answer);
}
