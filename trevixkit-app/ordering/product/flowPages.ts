import type { MenuItem, MenuModifierGroup, ProductManager } from "platform-client";

/** Groups that stand under one heading. */
export interface GroupPage {
  entityGroupId?: string;
  group: MenuModifierGroup[];
}

/** More than two groups, or a choice that raises questions of its own, are too much for one screen. */
export function needsSeveralPages(products: ProductManager, item: MenuItem) {
  const groups = products.getModifiersGroupsOfItem(item);
  const hasNestedGroups = ({ id }: MenuModifierGroup) =>
    products.getItemsByModifierGroupsId(id).some((one) => products.itemHasModifiers(one));
  return groups.length > 2 || groups.some(hasNestedGroups);
}

/** In the order in which the headings first occur. Without groups there is one empty page. */
export function byHeading(groups: MenuModifierGroup[]): GroupPage[] {
  const pages: GroupPage[] = [];
  for (const group of groups) {
    const entityGroupId = group.entityGroupId || undefined;
    const page = pages.find((one) => one.entityGroupId === entityGroupId);
    if (page) page.group.push(group);
    else pages.push({ entityGroupId, group: [group] });
  }
  return pages.length > 0 ? pages : [{ group: [] }];
}

/** The groups of a single page are shown one by one. */
const countPages = (pages: GroupPage[]) => (pages.length === 1 ? pages[0].group.length : pages.length);

/** What is asked before each press of Next. There is always one step, even if it asks nothing. */
export function stepsOf(
  pages: GroupPage[],
  isPageByPage: boolean,
  startsWithChoices: boolean,
): GroupPage[][] {
  if (countPages(pages) === 0) return [[]];
  const apart = pages.length === 1 ? pages[0].group.map((group) => ({ group: [group] })) : pages;
  const steps = isPageByPage ? apart.map((page) => [page]) : [pages];
  return startsWithChoices ? [[], ...steps] : steps;
}

export const validityKey = (page: number, groupId: string) => `${page}/${groupId}`;

/** Every group up to this step has reported that it is valid. Later ones don't count yet. */
export const isValidSoFar = (steps: GroupPage[][], page: number, reports: Map<string, boolean>) =>
  steps
    .slice(0, page + 1)
    .every((step, index) =>
      step.flatMap(({ group }) => group).every(({ id }) => reports.get(validityKey(index, id))),
    );
