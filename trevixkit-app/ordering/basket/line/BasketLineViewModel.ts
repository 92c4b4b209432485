/*
 * Supplies a basket line with its price and option rows, and passes delete and edit on to the
 * parent's callbacks.
 */
import { Application } from "framework";
import { type BaseProduct, ManagersConstants } from "platform-client";
import { HapticFeedbackHelper } from "../../../Common/Helpers/HapticFeedbackHelper";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import type { BasketLineProps } from "./BasketLineView";
import { optionRows } from "./optionRows";

export class BasketLineViewModel extends PlainViewModel<BasketLineProps> {
  private readonly _productManager = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);

  /**
   * An arrow function, because the view hands it over as a bare onPress and this must still be the
   * view model. The props are read at the press, so the callback is the current one.
   */
  handleOnDelete = () => {
    HapticFeedbackHelper.hapticFeedback("notificationError");
    this.props().handleOnClickRemove();
  };

  handleOnEdit = () => this.props().handleOnClickEdit();

  /** In cents. Together the lines make the total. */
  getPrice() {
    const { baseproduct } = this.props();
    // For a line of 3, "all" asks for the amount of 3 and "solo" for the amount of 1. The quantity
    // is set on a spread copy, so the line in the basket stays as it is. An unknown setting gives
    // 0, which the view does not draw.
    const shown = SettingConstants.SUMMARY_PRODUCT_PRICE_TYPE_SHOWN;
    if (shown === "mainItemOnly") return baseproduct.price;
    if (shown !== "all" && shown !== "solo") return 0;
    const quantity = shown === "solo" ? 1 : baseproduct.quantity;
    return this._basketManager.getAmountOfLine({ ...baseproduct, quantity });
  }

  /**
   * The manager's method is wrapped so that it keeps its own this when optionRows calls it.
   */
  getOptions(line: BaseProduct, depth: number) {
    return optionRows(line, (posId) => this._productManager.isAModifier(posId), depth);
  }
}
