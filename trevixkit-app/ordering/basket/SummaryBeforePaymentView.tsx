/*
 * Shows the restaurant and the order type once more, each open to change, above the pay button.
 * Taps go to the view model, and the order type and the button are drawn from the basket in its
 * state. The link, the button and the veil come from `CheckoutView`, so the checkout itself runs
 * in the shared view model.
 */
import { ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { OrderTypeItem } from "../orderType/OrderTypeItem";
import { StoreItem } from "../restaurants/StoreItem";
import { CheckoutView } from "./CheckoutView";
import type { CheckoutState } from "./CheckoutViewModel";
import { SummaryBeforePaymentViewModel } from "./SummaryBeforePaymentViewModel";
import { SummaryBeforePaymentViewStyle } from "./SummaryBeforePaymentViewStyle";

/** A last look at where and how the order is served, for hosts that ask for it. */
export class SummaryBeforePaymentView extends CheckoutView<
  CheckoutState,
  SummaryBeforePaymentViewModel,
  SummaryBeforePaymentViewStyle
> {
  constructor(props: object) {
    super(props);
    // The view model puts the basket into the state on construction, so the first `render` can
    // read `state.basket.orderType` without a check.
    this.bind(new SummaryBeforePaymentViewModel(this), new SummaryBeforePaymentViewStyle(this));
  }

  /**
   * The pay button stands outside the scroll view and so stays in sight however long the content
   * is. The veil is a child of the page itself, which lets it cover header and foot alike.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <PageHeaderView
          back
          translation="summary.header.title"
          onPress={() => binding.navigateToPrevious()}
        />
        <ScrollView contentContainerStyle={[style.content, style.aboveButton]}>
          {this.linkToMenu()}
          <View role="heading">
            <TranslationView style={style.title}>summary.before.payment.title</TranslationView>
          </View>
          <TranslationView style={style.label}>summary.before.payment.store</TranslationView>
          <View style={style.card}>{this.store()}</View>
          <TranslationView style={style.label}>summary.before.payment.ordertype</TranslationView>
          <OrderTypeItem
            orderType={this.state.basket.orderType}
            disable={false}
            editable
            onClick={() => binding.handleOrderType()}
          />
        </ScrollView>
        <View style={[style.foot, style.margins]}>{this.payButton()}</View>
        {this.veil()}
      </View>
    );
  }

  /**
   * The restaurant is not part of the state but read on each render. A change shows because
   * `behindVeil` ends by setting the state of a page still mounted. Without a restaurant a plain
   * text takes the item's place, and it cannot be tapped.
   */
  private store() {
    const { binding, style } = this;
    const store = binding.getStore();
    if (!store) return <TranslationView style={style.unknown}>generic.store.unknown</TranslationView>;
    return (
      <StoreItem
        store={store}
        showAdress
        isEditable
        isLast={false}
        onPressItem={() => binding.handleStore()}
      />
    );
  }
}
