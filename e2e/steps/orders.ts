// An order that waits on the platform, and the way to its summary.
import { type APIRequestContext, expect, type Page } from "@playwright/test";
import { ApiEndpoints as E } from "../../platform-client/ApiEndpoints";
import { BasketStatus } from "../../platform-client/enums";
import type { Basket } from "../../platform-client/records/ordering";
import {
  atTheTill,
  expectRoute,
  firstMember,
  headersOf,
  type Member,
  newMember,
  openLink,
  pressAtRest,
  tokenOf,
} from "../visit";

/** Le Comptoir des Lodges, which is open day and night. */
const STORE = 4;
const TAKEAWAY = 2;

export const line = (posId: string, quantity = 1, ...productLink: object[]) => ({
  posId,
  quantity,
  productLink,
});

export const newCustomer = async (request: APIRequestContext, person?: object) =>
  customerOf(request, await newMember(request, person));

/** The first member has past orders. What an earlier check has left in their basket is taken out. */
export async function regularCustomer(request: APIRequestContext) {
  const customer = await customerOf(request, firstMember);
  const baskets: Basket[] = await customer.ask(E.GET_MO_BASKETS);
  for (const open of baskets.filter(({ status }) => status === BasketStatus.INBASKET))
    await customer.ask(E.POST_MO_BASKET, { ...open, products: [] });
  return customer;
}

/** A member, and their calls to the platform. */
async function customerOf(request: APIRequestContext, member: Member) {
  const token = await tokenOf(request, member);
  const headers = headersOf(token);
  const ask = async (path: string, data?: object) => {
    const answer = await request.fetch(`/platform/${path}`, { method: data ? "POST" : "GET", data, headers });
    await expect(answer).toBeOK();
    const reply = await answer.json();
    return reply.data ?? reply;
  };
  return {
    member,
    token,
    ask,
    order: (...products: object[]) =>
      ask(E.POST_MO_BASKET, { id: 0, storeId: STORE, orderType: TAKEAWAY, products }),
    /** A purchase at the till, which earns a point a euro. */
    spend: async (amount: number) => {
      const { code } = (await ask(E.GET_TX_USER)).loyaltyCard;
      await atTheTill(request, { code, amount });
    },
  };
}

export const openOrderBar = (page: Page) => page.getByRole("button", { name: /commande en cours/ });

export async function openSummary(page: Page) {
  await openLink(page, "ordering");
  await pressAtRest(openOrderBar(page));
  await expectRoute(page, "ordering/summary");
}

export const payButton = (page: Page) => page.getByRole("button", { name: /^(Payer|Confirmer) €/ });
