import { CategoryTypes } from "platform-client";

/** The category that a page is opened on. Its parameters may be anything: a link's are a list of pairs. */
export function requestedCategory(order: CategoryTypes[], parameters: unknown): CategoryTypes | undefined {
  const page = (parameters as { page?: CategoryTypes } | null | undefined)?.page;
  return order.find((category) => category === page) ?? order[0];
}

/** A category whose list is still to come keeps its turn; one that has proved empty leaves it to the first tab. */
export function currentCategory(
  wanted: CategoryTypes | undefined,
  tabs: CategoryTypes[],
  isAwaited: boolean,
) {
  return isAwaited || tabs.some((tab) => tab === wanted) ? wanted : (tabs[0] ?? wanted);
}

/** A value for each tab, as an interpolation wants them: at least two. */
export function rangeOver(tabs: CategoryTypes[], valueFor: (tab: CategoryTypes, place: number) => number) {
  const values = tabs.map(valueFor);
  return values.length > 1 ? values : [values[0] ?? 0, values[0] ?? 0];
}

const EMPTY_TEXTS: { [Category in CategoryTypes]?: string } = {
  [CategoryTypes.BOOSTERS]: "benefits.section.boosters.description.empty",
  [CategoryTypes.REWARDS]: "benefits.section.rewards.description.empty",
  [CategoryTypes.COUPONS]: "benefits.section.coupons.description.empty",
  [CategoryTypes.VOUCHERS]: "benefits.section.vouchers.description.empty",
};

export const getTranslationsEmpty = (category?: CategoryTypes) =>
  (category !== undefined && EMPTY_TEXTS[category]) || "benefits.section.description.empty";
