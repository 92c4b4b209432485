import type { User } from "platform-client";

/** The empty text for a guest, and for a member without a loyalty card. */
export const cardCodeOf = (user?: User) => String(user?.loyaltyCard?.code ?? "");

/** Editors mark the place of the member's code in an address. Without a card the mark stays. */
export function withCardCode(address: string, user?: User) {
  const code = cardCodeOf(user);
  return code ? address.replace("[cardCode]", () => code) : address;
}
