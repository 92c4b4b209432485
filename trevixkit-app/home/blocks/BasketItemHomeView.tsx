/*
 * Draws one past order as a card: store, date and number on top, a fading extract of its products
 * in the middle, the total and perhaps a button at the foot. The rows come from `orderRows`
 * through the view model, which adds the prices of options from the basket manager. Ordering again
 * is left to the parent, which passes both the callback and the loading flag.
 */
import { Application, ContentView } from "framework";
import {
  type Basket,
  BasketStatus,
  DateHelper,
  ManagersConstants,
  PriceCalculatorHelper,
  type Store,
} from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { BasketItemHomeViewStyle } from "./BasketItemHomeViewStyle";
import { orderRows } from "./orderRows";

interface BasketItemHomeProps {
  basket: Basket;
  /**
   * Absent when the parent finds no store with the basket's `storeId`; the heading then drops the
   * title and keeps the date.
   */
  store?: Store;
  orderAgain: (basket: Basket) => void;
  /**
   * One flag for all cards of the list, so each finished order's button shows loading while any
   * one order is being copied.
   */
  isLoadingOrderAgain: boolean;
}

/**
 * The statuses in which the card offers to order again; with any other, the foot holds the total
 * alone.
 */
const FINISHED = [BasketStatus.PREPARED, BasketStatus.PICKEDUP];

/** A past order on the home. */
export class BasketItemHomeView extends ContentView<
  BasketItemHomeProps,
  object,
  BasketItemHomeViewModel,
  BasketItemHomeViewStyle
> {
  constructor(props: BasketItemHomeProps) {
    super(props);
    this.bind(new BasketItemHomeViewModel(this), new BasketItemHomeViewStyle(this));
  }

  /**
   * The pressable covers the product rows and the "more details" line only. The order button
   * stands outside it, so a press there does not open the reorder module as well.
   */
  render() {
    const { binding, style } = this;
    const { basket, orderAgain, isLoadingOrderAgain } = this.props;
    // Amounts are whole cents: 850 becomes "8.50". A basket without a total is shown as zero.
    const total = PriceCalculatorHelper.transformToLocalPrice(basket.totalAmount ?? 0);
    return (
      <View style={style.card}>
        {this.heading()}
        <Pressable role="button" style={style.products} onPress={binding.onPressMore}>
          {binding.getRows().map(({ label, price, opacity }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            <View key={place} style={[style.row, { opacity }]}>
              <Text style={[style.text, style.wide]} numberOfLines={1} allowFontScaling={false}>
                {label}
              </Text>
              <Text style={style.text} allowFontScaling={false}>
                {price}
              </Text>
            </View>
          ))}
          <TranslationView style={style.more}>generic.more.details</TranslationView>
        </Pressable>
        <View style={[style.row, style.foot]}>
          <Text style={style.total} allowFontScaling={false}>
            {binding.translate("generic.total").trimEnd()} {total}€
          </Text>
          {FINISHED.includes(basket.status) && (
            <GenericButtonView
              title={binding.translate("basketitem.button.orderagain")}
              rounded={RoundedConstants.ROUNDED_INPUT}
              isLoading={isLoadingOrderAgain}
              style={style.button}
              styleText={style.buttonTitle}
              onPress={() => orderAgain(basket)}
            />
          )}
        </View>
      </View>
    );
  }

  /**
   * `Boolean(...)` matters for the order number: a bare 0 or empty string would otherwise be
   * handed to a `View` as its child, and React Native accepts text only inside `Text`.
   */
  private heading() {
    const { style } = this;
    const { basket, store } = this.props;
    return (
      <View style={style.row}>
        <View style={style.wide}>
          {store && (
            <Text style={style.store} numberOfLines={1} allowFontScaling={false}>
              {store.title}
            </Text>
          )}
          <Text style={style.text} allowFontScaling={false}>
            {basket.creationDate && DateHelper.changeDate(basket.creationDate, false)}
          </Text>
        </View>
        {Boolean(basket.orderNumber) && (
          <View style={style.numberTile}>
            <Text style={style.number} allowFontScaling={false}>
              {basket.orderNumber}
            </Text>
          </View>
        )}
      </View>
    );
  }
}

class BasketItemHomeViewModel extends PlainViewModel<BasketItemHomeProps> {
  getRows() {
    const baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
    const products = this.props().basket.products ?? [];
    // The price of options is passed as a function, which keeps `orderRows` free of the manager. A
    // product of 500 with options worth 350 gets the row price €8.50.
    return orderRows(products, (lines) => baskets.getPriceOfProductLinksWithoutMenu(lines, 0));
  }

  /**
   * No basket is passed along: the module opens the same way from every card.
   */
  onPressMore = () => this.navigateToModule(ModulesConstants.MODULE_REORDER);
}
