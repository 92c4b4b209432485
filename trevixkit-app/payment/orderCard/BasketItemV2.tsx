/*
 * Arranges the pieces of OrderCard with total and button in one row. It does not read isCheckin:
 * head and total run with their defaults, and lines is plain, so a product priced at zero still
 * shows €0.00.
 */
import { View } from "react-native";
import { BasketItemV2Style } from "./BasketItemStyle";
import { BasketItemViewModel } from "./BasketItemViewModel";
import { type BasketItemProps, OrderCard } from "./OrderCard";

/** An order, with a coloured head and its button beside the total. */
export class BasketItemV2 extends OrderCard {
  constructor(props: BasketItemProps) {
    super(props);
    this.bind(new BasketItemViewModel(this), new BasketItemV2Style(this));
  }

  render() {
    const { style } = this;
    return (
      <View role="article" style={[style.card, style.framed]}>
        {this.preparingBar()}
        {this.head()}
        {this.lines(true)}
        <View style={style.foot}>
          {this.total()}
          {this.action()}
        </View>
      </View>
    );
  }
}
