import { type BaseProduct, PriceCalculatorHelper } from "platform-client";
import { optionName } from "../../menu/menuTitle";

export interface OptionRow {
  label: string;
  /** Absent for what costs nothing. */
  amount?: string;
}

/** What was chosen below a line, indented by its depth. A group to choose from only adds a level. */
export function optionRows(
  line: BaseProduct,
  isAModifier: (posId: string) => boolean,
  depth = 0,
): OptionRow[] {
  return line.productLink.flatMap((option) => {
    const below = optionRows(option, isAModifier, depth + 1);
    if (isAModifier(option.posId)) return below;
    const { quantity, title, price } = option;
    const name = optionName(title ?? "", line.posId);
    const cents = price * quantity;
    const label = `${"  ".repeat(depth)}${quantity > 1 ? `${quantity}x ` : ""}${name}`;
    const amount = cents ? `€ ${PriceCalculatorHelper.transformToLocalPrice(cents)}` : undefined;
    return [{ label, amount }, ...below];
  });
}
