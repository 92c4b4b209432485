/*
 * Takes an order from the basket to its payment. openPayment adds a record to the member's
 * payments, and the app sends the buyer to the hosted page under that record's pspTransactionId.
 * The button pressed there settles the order and writes the outcome into the same record, which
 * the status calls read meanwhile. Payment without the hosted page skips the record and settles
 * the order at once.
 */
import { randomUUID } from "node:crypto";
import type { FastifyInstance, FastifyRequest } from "fastify";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { BasketStatus } from "../../../platform-client/enums";
import { texts } from "../../data/texts";
import { type Account, answer, type Language, type Routes, type World, withMember } from "../world";
import { type Fields, memberCalls, Refusal } from "./calls";
import { findOrder, newId, refuseOrder } from "./orderingBaskets";
import { eurosOf, settle } from "./orderingOrders";
import type { Order, Payment } from "./orderingState";
import { checkStock } from "./orderingStock";
import { findStore, menuOf } from "./orderingStores";
import { type Bill, paymentPage } from "./paymentPage";
import { needs } from "./requestForms";

/** The app's own address for coming back from the payment. */
const appAddress = "wildmere://payment";

const paymentMethods = [{ id: 1, method: "APP", name: texts("Carte bancaire", "Bankkaart", "Bank card") }];
const paymentSources = [
  { id: 1, name: "PSP" },
  { id: 2, name: "CASH" },
];

export const paymentRoutes: Routes = (app, world) => {
  memberCalls(app, world, {
    // The app asks for the outcome once a second. There is none until the buyer has pressed a button.
    "POST payment/api/Webhook/Status/:tenant": ({ account, body }) => {
      const { outcome } = findPayment(account, "pspTransactionId", body.PspTransactionId);
      return { status: { createdPaymentOutput: { paymentStatusCategory: outcome } } };
    },
    [`POST ${E.POST_MO_PAYMENT_WITHOUT_PSP}`]: ({ account, body }) => {
      const order = findOrder(account, body.basketId);
      // No payment record is made here; the transactionId in the answer is the order's own id.
      settle(account, order, BasketStatus.TOPAY);
      return { transactionId: order.id };
    },
    [`GET ${E.POST_MO_PAYMENT}`]: () => "demo-public-key",
    [`GET ${E.GET_MO_PAYMENTMETHODS}`]: () => paymentMethods,
    [`GET ${E.GET_MO_PAYMENTMETHODS}/:storeId`]: () => paymentMethods,
    [`GET ${E.GET_MO_PAYMENTSOURCE}`]: () => paymentSources,
  });

  // These two may answer in more than one form, so the forms take turns.
  const sendPayment = withMember(world, (account, request) => {
    // An absent body becomes an empty one, so that needs can refuse it by naming the missing
    // members.
    const { pspTransactionId, transactionId } = openPayment(world, account, (request.body ?? {}) as Fields);
    const payment = {
      paymentUrl: `${world.origin}/pay/${pspTransactionId}`,
      pspTransactionId,
      transactionId,
    };
    // The length is read after openPayment has added its record: the first payment goes out
    // wrapped, the second bare. A paid one that is handed back adds nothing to the list, so the
    // form does not change then.
    return account.ordering.payments.length % 2 ? answer(payment) : payment;
  });
  const sendStatus = withMember(world, (account, request, reply) => {
    const { id } = request.params as { id: string };
    const payment = findPayment(account, "transactionId", id);
    const status = payment.outcome?.toLowerCase() ?? "init";
    // Counted before the form is chosen: the first question gets JSON with quotes, "init", the
    // second the bare text init. Fastify sends a string unchanged once the type is set, hence the
    // JSON.stringify.
    payment.timesAsked++;
    return payment.timesAsked % 2
      ? reply.type("application/json").send(JSON.stringify(status))
      : reply.type("text/plain").send(status);
  });
  app.post(`/platform/${E.POST_MO_PAYMENT}`, sendPayment);
  app.get(`/platform/${E.GET_MO_PAYMENT_STATUS}/:id`, sendStatus);

  hostedPage(app, world);
};

/**
 * Searches the member's own payments only, so another member's id is as unknown as a made-up one.
 * Ids are compared as text because those from an address are strings.
 */
function findPayment(account: Account, key: "pspTransactionId" | "transactionId", id: unknown) {
  const payment = account.ordering.payments.find((one) => String(one[key]) === String(id));
  return payment ?? refuseOrder(account, "PaymentUnknown");
}

function openPayment(world: World, account: Account, body: Fields): Payment {
  needs(body, "basketId", "method");
  const { basketId, redirectUrl } = body;
  const { payments } = account.ordering;
  const order = findOrder(account, basketId);
  // A paid order whose check-in failed is not paid twice.
  const paid = payments.find(({ orderId, outcome }) => orderId === order.id && outcome === "SUCCESSFUL");
  // This must come before the status check, which would turn away an order that has left the
  // basket. The record handed back already has its outcome, so the status call reports success at
  // once.
  if (paid && !order.checkedIn) return paid;
  if (order.status !== BasketStatus.INBASKET) refuseOrder(account, "OrderClosed");
  if (order.lines.length === 0) refuseOrder(account, "BasketEmpty");
  // Stock is checked before the record is made, so a refusal leaves no payment behind.
  checkStock(world, account, order, "OutOfStockWithProducts");

  // A new record is made even if an earlier one for this order is still undecided. A return
  // address that is missing or not the app's own is replaced by appAddress.
  const payment: Payment = {
    transactionId: newId(),
    pspTransactionId: randomUUID(),
    orderId: order.id,
    returnTo: String(redirectUrl).startsWith("wildmere://") ? String(redirectUrl) : appAddress,
    timesAsked: 0,
  };
  payments.push(payment);
  return payment;
}

/** The page that the phone's browser shows, for whoever has its address. */
function hostedPage(app: FastifyInstance, world: World) {
  const read = (request: FastifyRequest) => {
    const { id } = request.params as { id: string };
    // The browser brings no signed-in member, so the id is looked up among the payments of all
    // accounts.
    for (const account of world.accounts) {
      const payment = account.ordering.payments.find(({ pspTransactionId }) => pspTransactionId === id);
      if (payment) return { account, payment, order: findOrder(account, payment.orderId) };
    }
    // There is no account to pass to refuseOrder at this point.
    throw new Refusal("PaymentUnknown", `No payment ${id}`);
  };
  // The order is tested as well as the payment: once it has left the basket through one payment,
  // any other payment for it is closed too, without an outcome of its own.
  const isOpen = (order: Order, { outcome }: Payment) =>
    !outcome && order.status === BasketStatus.INBASKET && order.lines.length > 0;

  app.get("/pay/:id", async (request, reply) => {
    const { account, payment, order } = read(request);
    const { language } = account.user;
    const page = paymentPage(
      language,
      payment,
      isOpen(order, payment) ? billFor(order, language) : undefined,
    );
    return reply.type("text/html").send(page);
  });

  app.post("/pay/:id", async (request, reply) => {
    const { account, payment, order } = read(request);
    // Only "pay" pays; a missing or different value counts as a refusal.
    const press = new URLSearchParams(String(request.body)).get("press");
    // A second press finds the outcome set and changes nothing. The outcome is written after
    // settle, so if settle throws, the payment stays undecided.
    if (isOpen(order, payment)) {
      if (press === "pay") settle(account, order, BasketStatus.PAID);
      payment.outcome = press === "pay" ? "SUCCESSFUL" : "REJECTED";
    }
    // With 303 the browser fetches the page anew by GET, so reloading it does not send the form
    // again.
    return reply.redirect(request.url, 303);
  });
}

/**
 * Lists the top lines only, without the choices made inside them. A product no longer on the menu
 * gets an empty title instead of breaking the page.
 */
function billFor(order: Order, language: Language): Bill {
  const menu = menuOf(findStore(order.storeId));
  return {
    euros: eurosOf(order),
    lines: order.lines.map(({ posId, quantity }) => ({
      title: menu.entries.get(posId)?.title[language] ?? "",
      quantity,
    })),
  };
}
