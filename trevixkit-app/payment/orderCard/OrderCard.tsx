/*
 * Builds the pieces of an order's card: bar, head, rows, total and button. A subclass binds a view
 * model and a style, then places the pieces in its render. Bar, head and button ask the view model
 * about the status and give null when they have nothing to show, so the subclasses need no status
 * checks of their own. Amounts stay in cents until they are written out.
 */
import { ContentView } from "framework";
import { type Basket, PriceCalculatorHelper, type Store } from "platform-client";
import { type StyleProp, Text, type TextStyle, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { menuTitle } from "../../ordering/menu/menuTitle";
import type { BasketItemStyle } from "./BasketItemStyle";
import type { BasketItemViewModel } from "./BasketItemViewModel";
import { readLine } from "./orderLines";

export interface BasketItemProps {
  basket: Basket;
  /** Absent when the order's store is not known any more. */
  store?: Store;
  orderAgain?: (basket: Basket) => void;
  /** The first card only: it is part of a larger block, and shows no more than lines, total and number. */
  isCheckin?: boolean;
}

/**
 * Makes 1250 into 12.50, without a currency sign.
 */
const euros = (cents: number) => PriceCalculatorHelper.transformToLocalPrice(cents);

/**
 * Keeps its size whatever font size the system is set to; undefined content leaves an empty text.
 */
const text = (content: string | undefined, style: StyleProp<TextStyle>) => (
  <Text style={style} allowFontScaling={false}>
    {content}
  </Text>
);

/** The pieces of a past or running order, which the two cards arrange. */
export class OrderCard extends ContentView<BasketItemProps, object, BasketItemViewModel, BasketItemStyle> {
  protected preparingBar() {
    const { binding, style } = this;
    if (!binding.isPreparing()) return null;
    const number = `${binding.translate("generic.order.number")} ${this.props.basket.orderNumber ?? ""}`;
    return (
      <View style={style.bar}>
        <TranslationView style={style.barText}>basketitem.statusbar.preparing</TranslationView>
        {text(number, style.barText)}
      </View>
    );
  }

  protected head(withStore = true) {
    const { binding, style } = this;
    // While the order is being prepared the bar carries the number, so the patch waits for
    // PREPARED or PICKEDUP.
    const orderNumber = binding.isFinished() && this.props.basket.orderNumber;
    // Spares the check-in card an empty head with its padding.
    if (!withStore && !orderNumber) return null;
    return (
      <View style={style.head}>
        <View style={style.wide}>
          {withStore && text(binding.getStoreTitle(), style.store)}
          {withStore && text(binding.getDate(), style.date)}
        </View>
        {orderNumber ? <View style={style.patch}>{text(orderNumber, style.number)}</View> : null}
      </View>
    );
  }

  /** `isPlain`: every line counts as a product, and its price is shown whatever it is. */
  protected lines(isPlain = false) {
    const { style } = this;
    // Puts each product and then its options into one flat list of rows. The price is that of one
    // unit with its options: two burgers at 480 each read €4.80, not €9.60. A missing quantity
    // counts as 1. Unless isPlain, prices of zero or less stay blank; with it an option at -20
    // shows € -0.20, while one at 0 is still blank.
    const rows = (this.props.basket.products ?? []).flatMap((line) => {
      const { options, cents } = readLine(line, isPlain);
      return [
        {
          label: `${line.quantity ?? 1}x ${menuTitle(line.title)}`,
          price: isPlain || cents > 0 ? `€${euros(cents)}` : "",
          look: style.line,
        },
        ...options.map(({ depth, quantity, name, cents }) => ({
          label: `${"  ".repeat(depth)}${quantity > 1 ? `${quantity}x ` : ""}${name}`,
          price: (isPlain ? cents !== 0 : cents > 0) ? `€ ${euros(cents)}` : "",
          look: style.option,
        })),
      ];
    });
    return (
      <View style={style.lines}>
        {rows.map(({ label, price, look }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows of an order never move
          <View key={index} style={style.row}>
            {text(label, [look, style.wide])}
            {text(price, look)}
          </View>
        ))}
      </View>
    );
  }

  /**
   * A missing amount counts as 0, and a paid order of 0 is marked as free instead of paid.
   */
  protected total(withPaidMark = true) {
    const { binding, style } = this;
    const totalAmount = this.props.basket.totalAmount ?? 0;
    return (
      <View style={style.total}>
        {text(`${binding.translate("generic.total")}${euros(totalAmount)}€`, style.totalText)}
        {withPaidMark && binding.isPaid() && (
          <View style={style.paid}>
            <Icon of={ImageConstants.BASKETITEM_PAID_IMAGE} size={12} />
            <TranslationView style={style.paidText}>
              {totalAmount === 0 ? "generic.free" : "generic.paid"}
            </TranslationView>
          </View>
        )}
      </View>
    );
  }

  /**
   * PREPARED and PICKEDUP offer to order again, PAID and TOPAY to check in; the rest, such as
   * PREPARING or CANCELED, get no button. No status is in both pairs, so the two never compete.
   */
  protected action() {
    const { binding, style } = this;
    const isFinished = binding.isFinished();
    if (!isFinished && !binding.awaitsCheckIn()) return null;
    return (
      <GenericButtonView
        title={binding.translate(isFinished ? "basketitem.button.orderagain" : "basketitem.button.checkin")}
        onPress={isFinished ? binding.orderAgain : binding.checkIn}
        rounded={RoundedConstants.ROUNDED_INPUT}
        style={style.button}
        styleText={style.buttonText}
      />
    );
  }
}
