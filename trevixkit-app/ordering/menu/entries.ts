import type { MenuCategory, MenuItem, ProductManager } from "platform-client";

/** What a category holds. */
export type MenuEntry = MenuCategory | MenuItem;

/** What a card tells of its entry. A category that stands in for an item has only title and picture. */
export type CardItem = Pick<MenuItem, "id" | "title"> & Partial<MenuItem>;

/** A category's first item, or the item itself. Nothing for an entry that leads nowhere. */
export function getMenuItem(products: ProductManager, { id }: { id: string }): CardItem | undefined {
  try {
    return products.isACategory(id) ? products.getItemOfACategoryByIndex(id, 0) : products.getItem(id);
  } catch (error) {
    console.warn(`----- ${(error as Error).message} -----`);
  }
}

type Pictured = Pick<MenuItem, "picture"> | undefined;

/** The platform leaves a missing picture out, or sends an empty address. */
export const thumbnailOf = (entity: Pictured) =>
  entity?.picture?.thumbnail || entity?.picture?.image || undefined;

export const imageOf = (entity: Pictured) => entity?.picture?.image || undefined;
