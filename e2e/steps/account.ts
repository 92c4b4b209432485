// What the checks of the settings, the questionnaire and the memberships share.
import { randomUUID } from "node:crypto";
import { type APIRequestContext, expect, type Page } from "@playwright/test";
import { ApiEndpoints as E } from "../../platform-client/ApiEndpoints";
import {
  box,
  expectRoute,
  headersOf,
  type Member,
  newMember,
  openHomeOfMember,
  openKit,
  openLink,
  password,
  press,
  radio,
  tokenOf,
} from "../visit";
import { fill, registerForm, tick } from "./signIn";

/** The demo's platform gives the accounts of some domains an obstacle of that name. */
export const addressAt = (domain: "twofactor" | "unconfirmed" | "olduser") =>
  `${randomUUID().slice(0, 8)}@${domain}.example`;

/** A page of the park, with the home behind it, for an account that the check may change. */
export async function openAsNewMember(page: Page, request: APIRequestContext, path: string) {
  const member = await newMember(request);
  await openHomeOfMember(page, request, member);
  await openLink(page, path);
  return member;
}

export async function openKitAsNewMember(page: Page, request: APIRequestContext, choices = {}) {
  const member = await newMember(request);
  await openKit(page, choices, await tokenOf(request, member));
  await expect(page.getByText("Alex Martin")).toBeVisible();
  return member;
}

/** What the platform holds for this member. */
export async function heldFor(request: APIRequestContext, member: Member, path: string = E.GET_TX_USER) {
  const headers = headersOf(await tokenOf(request, member));
  return (await (await request.get(`/platform/${path}`, { headers })).json()).data;
}

export const signsIn = (request: APIRequestContext, member: Member) =>
  tokenOf(request, member).then(
    () => true,
    () => false,
  );

/** The texts of the e-mails to this address, the newest last. */
export async function mailsTo(request: APIRequestContext, address: string) {
  const mails: { to: string; text: string }[] = await (await request.get("/demo/mails")).json();
  return mails.filter(({ to }) => to === address).map(({ text }) => text);
}

/** From the page of the password to a button that deletes. */
export async function prepareDeletion(page: Page, { password }: Member) {
  await fill(page, { "Mot de passe": password });
  await press(page, "Confirmer");
  await expectRoute(page, "settings/deleteaccount");
  for (const loss of ["mes points", "mes achats", "données personnelles"]) await tick(page, loss);
}

/** The least that lets the questionnaire be sent. */
export async function answerBriefly(page: Page) {
  await fill(page, { "Quand êtes-vous né ?": "03041990" });
  await radio(page, "Non").click();
  await turn(page, "Suivant", "Quels animaux");
  await turn(page, "Suivant", "Où mangez-vous");
  await box(page, "Le Baobab").click();
}

export async function turn(page: Page, control: string, question: string) {
  await press(page, control);
  await expect(page.getByText(question)).toBeInViewport({ ratio: 1 });
}

/** The mandatory fields of the membership's form. */
export async function fillMembership(page: Page) {
  await fill(page, { École: "Athénée", "Jusqu’à quand vaut votre carte d’élève ?": "31122099" });
  await tick(page, "J’accepte");
}

/** On the kit's second register page. */
export async function registerInPages(page: Page, email: string): Promise<Member> {
  const { Prénom, Nom, "E-mail": _, ...passwords } = registerForm();
  await openLink(page, "onboarding/register");
  for (const values of [{ Prénom, Nom }, { "E-mail": email }, passwords] as Record<string, string>[]) {
    await fill(page, values);
    await press(page, "Suivant");
  }
  await press(page, "Créer mon compte");
  return { email, password };
}
