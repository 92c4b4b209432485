import { type MenuItem, type MenuSellGroup, MenuTypeEnum, type ProductManager } from "platform-client";

/** The group from which one more item is offered after this one. Nothing where the menu has none. */
export function crossSellGroupOf({ entities }: MenuItem, menu: ProductManager): MenuSellGroup | undefined {
  const reference = entities?.find(({ type }) => type === MenuTypeEnum.CROSS_SELL);
  try {
    return reference && menu.getCrossSellGroupId(reference.id);
  } catch {
    return undefined;
  }
}
