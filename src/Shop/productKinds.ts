import { translate } from "framework";

// The platform does not say what kind of thing the shop sells: words in the titles do.

/** The keys name words in lower case, of the app's language. */
function hasWordOf(title: string | undefined, keys: string[]) {
  return keys.map(translate).some((word) => word && title?.toLowerCase().includes(word));
}

/** A sub-category for which the visitor picks a day. */
export const takesVisitDate = (title?: string) => !hasWordOf(title, ["member", "parkingCard"]);

/** A line of the basket that is good for one day. */
export const isDatedProduct = ({ title }: { title?: string }) =>
  hasWordOf(title, ["card", "parking", "parkingCamping"]);

export const isMemberPass = ({ title }: { title?: string }) => hasWordOf(title, ["member"]);
