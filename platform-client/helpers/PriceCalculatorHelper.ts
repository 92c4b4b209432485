import type { MenuPriceInfo } from "../records/menu";

/** Prices are in cents. */
export class PriceCalculatorHelper {
  /** In euros with two decimals. The currency is up to the page. */
  static transformToLocalPrice(price: number) {
    return (price / 100).toFixed(2);
  }

  static transformPriceInfoToNumber(priceInfo?: MenuPriceInfo) {
    return priceInfo ? PriceCalculatorHelper.transformToLocalPrice(priceInfo.price) : 0;
  }
}
