import { NewsHelper } from "../Common/Helpers/NewsHelper";

/** From this rank on a news item stands nowhere. */
const UNPLACED = 99;

/** The higher its rank, the higher on the home: rank 1 stands before the last of its blocks. */
export function priorityNewsBefore(place: number, blocks: number) {
  const lowest = blocks - place;
  return NewsHelper.getNewsByPriority(lowest, place === 0 ? UNPLACED : lowest + 1) ?? [];
}
