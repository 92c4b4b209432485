export const providers = ["facebook", "apple", "google", "web"] as const;
export type Provider = (typeof providers)[number];

/** How a member gets in, and what they agreed to. */
export interface AccessState {
  /** "unconfirmed" waits for a press on the link in the e-mail; "migrated" needs a new password first. */
  status: "open" | "unconfirmed" | "migrated";
  /** The member's id and last token at each outside service. */
  identities: Partial<Record<Provider, { id: string; token: string }>>;
  /** The last code sent for signing in with two factors. */
  code?: string;
  /** Consents given, by their id. */
  optins: Record<number, boolean>;
  /** A new member signs in at once, though the link in the e-mail is still to be opened. */
  isAddressUnverified?: boolean;
  /** All consents must be confirmed again. */
  isOldUser?: boolean;
  /** Ids of the consents whose text has changed since the member last answered. */
  changedOptins?: number[];
  /** The phone last signed in with. */
  device?: unknown;
}

export const newAccessState = (): AccessState => ({
  status: "open",
  identities: {},
  optins: {},
});
