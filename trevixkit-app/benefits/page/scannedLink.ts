type ScannedLink = { to: "ordering" | "nowhere" | "invalid" } | { to: "coupon"; id: number };

/** Only the last piece of an address counts. A coupon's id must be the first of its parameters. */
export function readScannedLink(text: string): ScannedLink {
  const piece = text.slice(text.lastIndexOf("/") + 1).toLowerCase();
  const [name] = piece.split("?");
  if (name === "clickandcollect") return { to: "ordering" };
  if (name !== "coupon") return { to: "invalid" };
  const id = piece.match(/\?id=([0-9]+)/)?.[1];
  return id ? { to: "coupon", id: Number(id) } : { to: "nowhere" };
}
