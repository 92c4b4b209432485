import { LaterCode } from "device/laterCode";

/** The town of each postcode, by the code as a number: without a leading zero. */
export type PostcodeList = LaterCode<{ default: Record<string, string> }>;

/** `npm run postcodes` makes it anew. */
export const FrenchPostcodes: PostcodeList = new LaterCode(
  () => import("../../assets/postcodes/french.json"),
);

/** Kept by hand. */
export const BelgianPostcodes: PostcodeList = new LaterCode(
  () => import("../../assets/postcodes/belgian.json"),
);

/** Nothing for a code that the list lacks. The list is loaded at the first look-up. */
export async function findLocality(list: PostcodeList, typed: string): Promise<string | undefined> {
  const digits = typed.trim();
  // `Number` alone would also take "1e03" and "0x64".
  if (!/^\d+$/.test(digits)) return undefined;
  return (await list.load()).default[Number(digits)];
}
