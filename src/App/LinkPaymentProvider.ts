import { canOpenLink, openLink } from "device/links";
import type { ReactNode } from "react";

/** Pays on a hosted page outside the app. What comes of the payment does not come back through here. */
export class LinkPaymentProvider {
  needPublicKey(_request: unknown, onReady: () => void) {
    onReady();
  }

  surroundContainer(content: ReactNode) {
    return content;
  }

  async pay(payment: { checkout: string }, _onSuccess: unknown, onFailure: (hasPaid: false) => void) {
    if (await canOpenLink(payment.checkout)) await openLink(payment.checkout);
    else onFailure(false);
  }
}
