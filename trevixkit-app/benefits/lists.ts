import { type Booster, type Reward, UtilHelper, type Voucher } from "platform-client";

/** False for the copy that fills a row. The platform writes "shown" as true, as 1, or not at all. */
export const isShown = ({ display }: Pick<Reward, "display">) => Boolean(display ?? true);

/** For two columns: what shows of a list, and an invisible copy of the last item if that stands alone in its row. */
export function evened<Item extends Reward>(list: Item[]): Item[] {
  const shown = list.filter(isShown);
  if (shown.length % 2 === 0) return shown;
  return [...shown, { ...UtilHelper.clone(shown[shown.length - 1]), display: false }];
}

export const openBoosters = (boosters: Booster[]) =>
  boosters.filter(({ isCompleted }) => isCompleted !== true);

/** A voucher once for each of its games, in the order of the list. Those that were lost are left out. */
export const splitIntoGames = (vouchers: Voucher[]): Voucher[] =>
  vouchers.flatMap((voucher) =>
    (voucher.voucherConsumptions ?? [])
      .filter(({ isUsed, hasWon }) => !isUsed || hasWon)
      .map((game) => ({ ...voucher, voucherConsumptions: [game] })),
  );

/** Of a voucher that holds one game. */
export const isPlayed = (entry: Voucher) => Boolean(entry.voucherConsumptions?.[0]?.isUsed);

/** As pages list them: the games still to play come first. */
export function voucherEntries(vouchers: Voucher[]): Voucher[] {
  const games = splitIntoGames(vouchers);
  return [...games.filter((game) => !isPlayed(game)), ...games.filter(isPlayed)];
}

/** Each once, in the order in which they first appear. */
export const tagsOf = (list: Reward[]) => [...new Set(list.flatMap(({ tags }) => tags ?? []))];

/** No tag, and the empty one, leave the list whole. */
export const withTag = <Item extends Reward>(list: Item[], tag?: string) =>
  tag ? list.filter(({ tags }) => tags?.includes(tag)) : list;
