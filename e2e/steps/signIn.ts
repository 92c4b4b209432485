// What the checks of the park's sign-in and of the kit's onboarding share.
import { randomUUID } from "node:crypto";
import type { Page } from "@playwright/test";
import { box, field, type Member, newAddress, password, press } from "../visit";

export const follow = (page: Page, name: string) => page.getByRole("link", { name }).click();

/** On the box: the middle of its row may be a link. */
export const tick = (page: Page, name: string | RegExp) =>
  box(page, name).click({ position: { x: 10, y: 12 } });

export async function fill(page: Page, values: object) {
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(value);
}

export const registerForm = (email = newAddress()) => ({
  Prénom: "Camille",
  Nom: "Leroy",
  "E-mail": email,
  "Mot de passe": password,
  "Confirmer le mot de passe": password,
});

export async function signIn(page: Page, member: Member) {
  await fill(page, { "E-mail": member.email, "Mot de passe": member.password });
  await press(page, "Se connecter");
}

/** What the providers will say. */
export const answer = (page: Page, answers: object) =>
  page.evaluate((all) => localStorage.setItem("bench", JSON.stringify(all)), answers);

/** Somebody whom the platform does not know yet, at each provider. */
export function stranger(name = "Robin") {
  const id = randomUUID();
  const email = newAddress();
  return {
    facebook: { id, email, first_name: name, last_name: "Faure" },
    apple: {
      user: id,
      email,
      fullName: { givenName: name, familyName: "Faure" },
      identityToken: `apple-${id}`,
    },
    google: { user: { id, email, givenName: name, familyName: "Faure" }, idToken: `google-${id}` },
  };
}
