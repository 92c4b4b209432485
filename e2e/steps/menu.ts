// The way to a restaurant's menu, and what a visitor does on it.
import { type APIRequestContext, expect, type Page } from "@playwright/test";
import { ApiEndpoints as E } from "../../platform-client/ApiEndpoints";
import type { BaseProduct } from "../../platform-client/records/ordering";
import { expectRoute, openHomeOfMember, openLink, tab } from "../visit";
import { newCustomer } from "./orders";

type Customer = Awaited<ReturnType<typeof newCustomer>>;

/** Cards and tiles are named by their title and their price. */
const starting = (title: string) => ({ name: new RegExp(`^(ÉPUISÉ )?${title}`) });

export const card = (page: Page, title: string) => page.getByRole("button", starting(title));
export const tile = (page: Page, title: string) => page.getByRole("checkbox", starting(title));
export const basketBar = (page: Page) => page.getByRole("button", { name: /Mon panier/ });

/** From the list of restaurants: take-away from the one that never closes. */
export async function chooseRestaurant(page: Page) {
  await page.getByRole("searchbox").fill("Lodges");
  await card(page, "Le Comptoir des Lodges").click();
  await page.getByRole("button", { name: /À emporter/ }).click();
}

/** A new member with 250 points, on the menu. */
export async function openMenu(page: Page, request: APIRequestContext) {
  const customer = await newCustomer(request);
  await customer.spend(200);
  await openHomeOfMember(page, request, customer.member);
  await openLink(page, "ordering");
  await chooseRestaurant(page);
  await expectRoute(page, "ordering/menu");
  return customer;
}

/** The runner's own click scrolls sideways to a card that still moves, which would turn the page. */
export async function pressCard(page: Page, title: string) {
  await expect(card(page, title)).toBeEnabled();
  await card(page, title).dispatchEvent("click");
}

export async function openCard(page: Page, category: string, title: string) {
  await tab(page, category).click();
  await pressCard(page, title);
}

const written = ({ posId, quantity, productLink }: BaseProduct): string =>
  productLink.length > 0
    ? `${posId}(${productLink.map(written).join(" ")})`
    : `${quantity > 1 ? `${quantity}x` : ""}${posId}`;

/** The lines that the platform holds, such as "waffle(topping(2xsugar))". */
export const expectOrdered = ({ ask }: Customer, ...lines: string[]) =>
  expect.poll(async () => ((await ask(E.GET_MO_BASKETS))[0]?.products ?? []).map(written)).toEqual(lines);
