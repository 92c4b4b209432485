/*
 * Arranges the pieces of OrderCard in a column; as part of the check-in it leaves out the bar,
 * store, date, paid mark and button.
 */
import { View } from "react-native";
import { BasketItemStyle } from "./BasketItemStyle";
import { BasketItemViewModel } from "./BasketItemViewModel";
import { type BasketItemProps, OrderCard } from "./OrderCard";

/** An order, with its button under the total. */
export class BasketItem extends OrderCard {
  constructor(props: BasketItemProps) {
    super(props);
    this.bind(new BasketItemViewModel(this), new BasketItemStyle(this));
  }

  render() {
    const { style } = this;
    // When this is false, head still shows the number of a finished order, and gives nothing
    // without one.
    const isWhole = !this.props.isCheckin;
    return (
      <View role="article" style={[style.card, isWhole ? style.framed : style.joined]}>
        {isWhole && this.preparingBar()}
        {this.head(isWhole)}
        {this.lines()}
        <View style={style.foot}>
          {this.total(isWhole)}
          {isWhole && this.action()}
        </View>
      </View>
    );
  }
}
