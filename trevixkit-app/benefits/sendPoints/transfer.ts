/** The leading digits of what was typed: "12.7" is 12. */
export const readPoints = (typed: string) => Number.parseInt(typed, 10);

/** Key of what is wrong with the typed points. Fewer than 1 would ask the platform to take from the receiver. */
export function pointsError(typed: string) {
  if (typed === "" || typed === "0") return "popup.sendpoints.error.points.emptyOrZero";
  return readPoints(typed) >= 1 ? undefined : "popup.sendpoints.error.points.NotANumber";
}

export const receiverError = (code: string) =>
  code ? undefined : "popup.sendpoints.error.loyaltycard.empty";
