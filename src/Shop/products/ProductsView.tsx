/*
 * Draws the products of one sub-category with the layers that may cover them: the calendar, a
 * product's popup and the offer that can follow an addition. Which layers are there follows from
 * the state alone, and presses go to the view model, whose new state brings the next drawing. The
 * usual path runs from a row to its popup, from there into the basket, and then to an offer if the
 * product has one. The layers come after the page in the tree, so they lie above it.
 */
import { pageUnder } from "device/focus";
import { Gradient } from "device/gradient";
import { Picture } from "device/picture";
import { ContentView } from "framework";
import type { MenuItem } from "platform-client";
import { ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { PictureHeader } from "../../Common/Components/PictureHeader";
import { Spinner } from "../../Common/Components/Spinner";
import { TextButton } from "../../Common/Components/TextButton";
import { BasketButton } from "../BasketButton";
import { QuantityStepper } from "../QuantityStepper";
import { BasketBar } from "./BasketBar";
import { CrossSellPopUp } from "./CrossSellPopUp";
import { ProductName, ProductRow } from "./ProductRow";
import { type ProductsState, ProductsViewModel } from "./ProductsViewModel";
import { ProductsViewStyle } from "./ProductsViewStyle";
import { VisitDatePicker } from "./VisitDatePicker";

/** What one sub-category sells, and the day that it is bought for. */
export class ProductsView extends ContentView<object, ProductsState, ProductsViewModel, ProductsViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ProductsViewModel(this), new ProductsViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { category, isLoading, numberOfArticlesInBasket: count, total, selectedProduct } = this.state;
    // Built ahead of the tree, because its being null or not also decides whether the page counts
    // as covered.
    const offer = this.offer();
    // showChooseDate is false while the calendar is open, hence the negation. A new layer has to
    // be added here too, or the page under it would not be told that it is covered.
    const isCovered = Boolean(selectedProduct || offer || !this.state.showChooseDate);
    return (
      <View style={style.page}>
        <View {...pageUnder(isCovered)} style={style.page}>
          <PictureHeader
            picture={category?.picture?.image}
            title={category?.title}
            isVeiled
            onBack={() => binding.back()}
          />
          <BasketButton count={count} onPress={() => binding.navigateToBasket()} />
          {isLoading ? <Spinner /> : this.list()}
          {count > 0 && <Gradient colors={["#FFFFFF00", "#FFFFFF"]} style={style.fade} />}
          <BasketBar
            total={total}
            numberOfArticlesInBasket={count}
            onPress={() => binding.navigateToBasket()}
          />
        </View>
        {!this.state.showChooseDate && this.datePicker()}
        {selectedProduct && this.product(selectedProduct)}
        {offer}
      </View>
    );
  }

  /**
   * Takes the rows in the order of the state, which the view model has sorted. With no products,
   * what remains is the date banner, and that only for a sub-category that takes a date.
   */
  private list() {
    const { binding, style } = this;
    return (
      <ScrollView contentContainerStyle={style.list}>
        {this.state.showDateSelection && this.dateBanner()}
        {this.state.productsByOne.map((item) => (
          <ProductRow key={item.id} item={item} onPress={() => binding.showInfoPopUp(item)} />
        ))}
      </ScrollView>
    );
  }

  /**
   * While the calendar is open the day is left out, but the banner and its button keep their
   * place. Of the two names at most one fits a day; for a later day the date stands alone.
   */
  private dateBanner() {
    const { binding, style } = this;
    const { showChooseDate, isToday, isTomorrow, visitDateAsString } = this.state;
    return (
      <View style={style.banner}>
        <TranslationView style={style.bannerTitle}>visitDate</TranslationView>
        <View style={style.day}>
          {showChooseDate && isToday && <TranslationView style={style.dayName}>Today</TranslationView>}
          {showChooseDate && isTomorrow && <TranslationView style={style.dayName}>Tomorrow</TranslationView>}
          {showChooseDate && <Text style={style.dayLabel}>{visitDateAsString}</Text>}
        </View>
        <TextButton
          text="basket.changeDate"
          isOutlined
          fontSize={14}
          style={style.changeDate}
          onPress={() => binding.changeDate()}
        />
      </View>
    );
  }

  /**
   * It is in the tree only while the calendar is open, so each opening mounts it anew with the day
   * then in the state. Confirming closes it as well, since handleDateChanged sets showChooseDate
   * back to true.
   */
  private datePicker() {
    const { binding } = this;
    return (
      <VisitDatePicker
        date={this.state.visitDate}
        minimumDate={this.state.minimumDate}
        locale={binding.language()}
        onConfirm={(date) => binding.handleDateChanged(date)}
        onCancel={() => binding.closeDatePicker()}
      />
    );
  }

  /**
   * The item comes from the state. When the list is loaded for another day, the view model puts
   * that day's item in its place, or none, which closes the popup. A sold-out item keeps its
   * picture and description but gets neither stepper nor button.
   */
  private product(item: MenuItem) {
    const { binding, style } = this;
    // The quantity is what the basket shall hold in the end, not what is added to it. If it held 2
    // when the popup opened, the stepper starts at 2; one step more and a press leave 3, not 5. If
    // it held none, the stepper starts at 1.
    const { showDateSelection, visitDateAsString, quantity, isAdding } = this.state;
    return (
      <DimmedCard name={item.title} onClose={() => binding.closePopUpInfos()} style={style.popUp}>
        <Picture source={item.picture?.image} style={style.popUpPicture} />
        <ProductName item={item} />
        {showDateSelection && (
          <Text style={style.popUpDate}>
            {binding.translate("visitDate")} {visitDateAsString}
          </Text>
        )}
        <Text style={style.popUpText}>{item.description}</Text>
        {!item.outOfOrder && (
          <>
            <QuantityStepper
              quantity={quantity}
              onLess={() => binding.removeProductsQuantity()}
              onMore={() => binding.addProductsQuantity()}
            />
            <TextButton
              text="shop.addToBasket"
              isBusy={isAdding}
              onPress={() => binding.addProductToBasketFromPopUp(item)}
            />
          </>
        )}
      </DimmedCard>
    );
  }

  private offer() {
    const { binding } = this;
    // isAdding is the same flag that the product's popup uses, as the view model lets one addition
    // run at a time.
    const { showCrossSellPopUp, crossSellGroup, crossSellItem, isAdding } = this.state;
    // The item needs its own check: it is the first of its group, and a group without items gives
    // undefined. No offer is drawn then.
    if (!showCrossSellPopUp || !crossSellGroup || !crossSellItem) return null;
    return (
      <CrossSellPopUp
        title={crossSellGroup.title}
        description={crossSellGroup.description}
        crossSellItem={crossSellItem}
        isAdding={isAdding}
        onAddBasket={() => binding.addCrossSellToBasket(crossSellItem)}
        onContinueWithout={() => binding.closePopUpCrossSell()}
        onClose={() => binding.closePopUpCrossSell()}
      />
    );
  }
}
