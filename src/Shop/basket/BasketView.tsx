/*
 * Draws the basket: a header, the visit date when there is one, a row for each product, and a foot
 * with the terms and the payment button. What it shows comes from the view model's state, and a
 * press only calls into the view model through binding, which changes the basket and sets new
 * state. Two flags cover the waiting: isLoadingBasket lays a spinner over the whole page, while
 * isLoading changes just the payment button.
 */
import { ContentView } from "framework";
import type { BaseProduct } from "platform-client";
import { ActivityIndicator, Pressable, ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { BankCardDrawing, BinDrawing } from "../../assets/drawings";
import { TitleBar } from "../../Common/Components/BarredTitle";
import { GradientButton } from "../../Common/Components/GradientButton";
import { PictureHeader } from "../../Common/Components/PictureHeader";
import { Spinner } from "../../Common/Components/Spinner";
import { parkPictures } from "../../Common/parkPictures";
import { amount } from "../prices";
import { QuantityStepper } from "../QuantityStepper";
import { type BasketState, BasketViewModel } from "./BasketViewModel";
import { BasketViewStyle } from "./BasketViewStyle";

/** The order before its payment. The hosted page leads back to it under "/payment", outside any module. */
export class BasketView extends ContentView<object, BasketState, BasketViewModel, BasketViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new BasketViewModel(this), new BasketViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { products, showDate, visitDateAsString, isLoadingBasket } = this.state;
    // The overlay fills the page above everything else, so while a change is on its way it also
    // keeps presses from the rows, the back button and the payment button.
    return (
      <View style={style.page}>
        <PictureHeader
          picture={parkPictures.shopHeader}
          title={binding.translate("basket.title")}
          onBack={() => binding.navigateToPrevious()}
        />
        <ScrollView contentContainerStyle={style.list}>
          {showDate && (
            <View>
              <Text style={style.date}>
                {binding.translate("visitDate")} {visitDateAsString}
              </Text>
              <TitleBar />
            </View>
          )}
          {products.map((line, index) => this.line(line, index))}
        </ScrollView>
        <View style={[style.foot, style.footRoom()]}>
          {this.terms()}
          {this.paymentButton()}
        </View>
        {isLoadingBasket && (
          <View style={style.overlay}>
            <Spinner color="white" />
          </View>
        )}
      </View>
    );
  }

  /**
   * The row holds no quantity of its own. The stepper asks the view model for one more or one
   * less, counted from line.quantity: 2 becomes 1, but less at 1 deletes the line.
   */
  private line(line: BaseProduct, index: number) {
    const { binding, style } = this;
    // The index in the key keeps two lines with the same posId apart: "0 7" and "1 7".
    return (
      <View key={`${index} ${line.posId}`} role="group" aria-label={line.title} style={style.line}>
        <View style={style.words}>
          <Text style={style.title}>{line.title}</Text>
          <Text style={style.price}>{amount(line.price)}</Text>
          <Pressable role="button" hitSlop={8} onPress={() => binding.deleteItem(line)} style={style.remove}>
            <BinDrawing width={16} height={16} />
            <TranslationView style={style.removeText}>basket.delete</TranslationView>
          </Pressable>
        </View>
        <QuantityStepper
          quantity={line.quantity}
          onLess={() => binding.removeProductsQuantity(line)}
          onMore={() => binding.addProductsQuantity(line)}
        />
      </View>
    );
  }

  private terms() {
    const { binding, style } = this;
    // The whole sentence is one link. The inner text is only styled as such, and a press beside it
    // opens the terms as well.
    return (
      <View>
        <Pressable role="link" hitSlop={10} onPress={() => binding.openTerms()}>
          <Text style={style.terms} allowFontScaling={false}>
            {binding.translate("generalTerms")} <TranslationView style={style.link}>see.more</TranslationView>
          </Text>
        </Pressable>
        <TranslationView style={style.smallPrint}>generalTermsText</TranslationView>
      </View>
    );
  }

  private paymentButton() {
    const { binding, style } = this;
    // While isLoading holds, the words and the sum give way to an indicator, so the label goes to
    // the button as busyName instead. The total is a finished string, "€ -" until the basket is
    // first read, and navigateToAddressForm compares this same string with the sum it reads again
    // before it opens the address form.
    const { isLoading, total } = this.state;
    return (
      <GradientButton
        busyName={isLoading ? binding.translate("basket.toPayment") : undefined}
        handleOnPress={() => binding.navigateToAddressForm()}
      >
        <View style={style.payment}>
          {isLoading ? (
            <ActivityIndicator color="white" />
          ) : (
            <>
              <BankCardDrawing width={22} height={22} fill="white" />
              <TranslationView style={style.paymentText}>basket.toPayment</TranslationView>
              <Text style={style.total} allowFontScaling={false}>
                {total}
              </Text>
            </>
          )}
        </View>
      </GradientButton>
    );
  }
}
