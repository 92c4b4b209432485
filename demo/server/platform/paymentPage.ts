/*
 * Builds the whole HTML page on which a buyer pays or refuses, in the member's language. With a
 * bill it shows the order and two buttons that post back to the same address; without one it tells
 * how the payment ended and links back to the app. Wording, escaping and style are kept apart from
 * the two bodies, which share a single frame.
 */
import { theme } from "../../data/park/theme";
import { texts } from "../../data/texts";
import type { Language } from "../world";
import type { Payment } from "./orderingState";

/**
 * The keys SUCCESSFUL and REJECTED are the outcomes of a payment, which the page uses directly to
 * find its message. A new outcome needs an entry here.
 */
const words = {
  title: texts("Paiement", "Betaling", "Payment"),
  order: texts("Votre commande", "Uw bestelling", "Your order"),
  demo: texts(
    "Ceci est une démonstration : aucun argent ne change de main.",
    "Dit is een demonstratie: er wordt geen geld betaald.",
    "This is a demonstration: no money changes hands.",
  ),
  pay: texts("Payer", "Betalen", "Pay"),
  refuse: texts("Refuser", "Weigeren", "Refuse"),
  SUCCESSFUL: texts(
    "Votre paiement est accepté.",
    "Uw betaling is aanvaard.",
    "Your payment has been accepted.",
  ),
  REJECTED: texts(
    "Le paiement a été refusé. Rien n’a été débité.",
    "De betaling is geweigerd. Er is niets afgehouden.",
    "The payment was refused. You have not been charged.",
  ),
  closed: texts(
    "Cette commande n’attend plus de paiement.",
    "Deze bestelling wacht niet meer op betaling.",
    "This order is no longer waiting for payment.",
  ),
  back: texts("Retour à l’application", "Terug naar de app", "Back to the app"),
};

export interface Bill {
  /**
   * Whole euros with decimals, not cents: 12.5 is shown as twelve euros fifty.
   */
  euros: number;
  lines: { title: string; quantity: number }[];
}

/**
 * Turns a sign into its character number: "A & B" becomes "A &#38; B". All signs are replaced in
 * one pass, so the & of a new code is not replaced again. The single quote is left alone, so
 * attributes filled with this text must stand in double quotes.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** What a buyer sees in the phone's browser. Without a bill there is nothing left to pay. */
export function paymentPage(
  language: Language,
  { outcome, pspTransactionId, returnTo }: Payment,
  bill?: Bill,
) {
  // Texts come out escaped already; escaping them again would show the codes to the buyer.
  const say = (word: keyof typeof words) => escaped(words[word][language]);

  const ask = ({ euros, lines }: Bill) => {
    // The language decides the separators and the place of the euro sign, so the same amount looks
    // different to a French and an English reader.
    const amount = new Intl.NumberFormat(language, { style: "currency", currency: "EUR" }).format(euros);
    const items = lines.map(
      ({ title, quantity }) => `<li><span>${escaped(title)}</span><b>${quantity}</b></li>`,
    );
    // Both buttons share the name press, and a browser sends only the one that was used: press=pay
    // or press=refuse. The POST route for this address reads that value.
    return `
    <h1>${say("order")}</h1>
    <ul>${items.join("")}</ul>
    <p class="amount">${amount}</p>
    <form method="post" action="/pay/${pspTransactionId}">
      <button name="press" value="pay">${say("pay")} ${amount}</button>
      <button name="press" value="refuse" class="quiet">${say("refuse")}</button>
    </form>
    <p class="note">${say("demo")}</p>`;
  };
  // A payment without an outcome gets here when its order is no longer open, for instance because
  // it was paid through another payment; "closed" covers that case. The link leads back to the app
  // while the click also tries to close the window.
  const tell = () => `
    <h1>${say(outcome ?? "closed")}</h1>
    <a href="${escaped(returnTo)}" onclick="window.close()">${say("back")}</a>`;

  return `<!doctype html>
<html lang="${language}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${say("title")} · Wildmere</title>
  <style>${style}</style>
</head>
<body>
  <header>Wildmere</header>
  <main>${bill ? ask(bill) : tell()}
  </main>
</body>
</html>`;
}

/**
 * The theme holds its colours without the leading #, which is added here and in the gradient
 * below.
 */
const green = `#${theme.Color}`;
/**
 * Filled in once at load. paymentPage stands above this constant and may use it only because it
 * runs later, on a request.
 */
const style = `
  * { box-sizing: border-box; margin: 0 }
  body { font: 17px/1.45 system-ui, sans-serif; color: #1b1b1b; background: #e7e3d9 }
  header { padding: 28px 24px 72px; font-size: 26px; font-weight: 700; color: #fff; text-align: center;
    background: linear-gradient(135deg, ${green}, #${theme.SecondaryColor}) }
  main { max-width: 420px; margin: -44px auto 24px; padding: 24px; border-radius: 24px; background: #fff;
    box-shadow: 0 6px 24px #0002; width: calc(100% - 32px) }
  h1 { font-size: 20px; line-height: 1.3 }
  ul { list-style: none; padding: 8px 0; border-bottom: 1px solid #e7e0cd }
  li { display: flex; justify-content: space-between; gap: 16px; padding: 6px 0 }
  .amount { margin: 16px 0 20px; font-size: 36px; font-weight: 700; text-align: right }
  button, a { display: block; width: 100%; margin-top: 12px; padding: 14px; border: 2px solid ${green};
    border-radius: 28px; font: inherit; font-weight: 700; text-align: center; text-decoration: none; color: #fff;
    background: ${green}; cursor: pointer }
  a { margin-top: 24px }
  .quiet { color: ${green}; background: #fff }
  .note { margin-top: 20px; font-size: 14px; color: #6b6555; text-align: center }`;
