/*
 * Draws the shop's first page in one of three forms: a spinner while loading, a notice when nobody
 * is signed in or the shop cannot sell, and otherwise the tabs with the selected category's cards.
 * The header and the basket button stand above all three. Presses go through binding to the view
 * model, which navigates or sets the state that redraws the page. A tab changes the cards, a card
 * leads to the products page, and the sign on its picture opens a popup with its details.
 */
import { pageUnder } from "device/focus";
import { Picture } from "device/picture";
import { ContentView } from "framework";
import type { MenuCategory } from "platform-client";
import { Pressable, ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { hippoPicture } from "../../assets";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { ParkGradient } from "../../Common/Components/ParkGradient";
import { PictureHeader } from "../../Common/Components/PictureHeader";
import { Spinner } from "../../Common/Components/Spinner";
import { TextButton } from "../../Common/Components/TextButton";
import { parkPictures } from "../../Common/parkPictures";
import { BasketButton } from "../BasketButton";
import { InformationSign } from "../InformationSign";
import { type ShopCard, type ShopState, ShopViewModel } from "./ShopViewModel";
import { ShopViewStyle } from "./ShopViewStyle";

/** The shop's first page: its departments as tabs, and what each sells as cards. */
export class ShopView extends ContentView<object, ShopState, ShopViewModel, ShopViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ShopViewModel(this), new ShopViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { numberOfArticlesInBasket, selectedProduct, showProductPopUp } = this.state;
    // Both are needed: closing the popup clears selectedProduct but leaves showProductPopUp true.
    // The result is the card itself, or a false or undefined value that draws no popup.
    const information = showProductPopUp && selectedProduct;
    // The popup is a sibling of the page and not its child, so the props from pageUnder apply to
    // the page alone.
    return (
      <View style={style.page}>
        <View {...pageUnder(Boolean(information))} style={style.page}>
          <PictureHeader picture={parkPictures.shopHeader} title={binding.translate("menu.Shop")} />
          <BasketButton count={numberOfArticlesInBasket} onPress={() => binding.navigateToBasket()} />
          {this.content()}
        </View>
        {information && this.information(information)}
      </View>
    );
  }

  private content() {
    const { binding, style } = this;
    const { isLoading, isExplore, isCCDisable, categories, subCategories } = this.state;
    // Comes first, because at the start both notice flags are false and the categories are empty:
    // without this the page would open with no tabs and no cards.
    if (isLoading) return <Spinner />;
    // The two cases share a layout, but only a visitor who is not signed in gets the button to the
    // login. For a shop that cannot sell the sentence stands alone.
    if (isExplore || isCCDisable) {
      return (
        <View style={style.notice}>
          <TranslationView style={style.noticeText}>
            {isExplore ? "ConnectToSeeProducts" : "SorryCCDisable"}
          </TranslationView>
          {isExplore && (
            <TextButton
              text="register.bottombar.description.clickable"
              onPress={() => binding.navigateToLogin()}
            />
          )}
        </View>
      );
    }
    // The tabs lie outside the scroll view and stay in place while the cards move. The ref lets
    // the view model bring the list back to its top when another category is selected.
    return (
      <>
        <View role="tablist" style={style.tabs}>
          {categories.map((category) => this.tab(category))}
        </View>
        <ScrollView ref={binding.cardList} contentContainerStyle={style.cards}>
          {subCategories.map((card) => this.card(card))}
          <Picture source={hippoPicture} style={style.hippo} contentFit="contain" />
        </ScrollView>
      </>
    );
  }

  private tab(category: MenuCategory) {
    const { binding, style } = this;
    // selectedCategory starts as an empty object, so its id is undefined and no tab counts as
    // selected until a category has been chosen.
    const isSelected = category.id === this.state.selectedCategory.id;
    // The gradient fills the tab and comes before the title, so the title is drawn over it.
    return (
      <Pressable
        key={category.id}
        role="tab"
        aria-selected={isSelected}
        onPress={() => binding.selectCategory(category)}
        style={style.tab}
      >
        {isSelected && <ParkGradient style={style.selectedTab} />}
        <Text style={[style.tabText, isSelected && style.selectedTabText]} allowFontScaling={false}>
          {category.title}
        </Text>
      </Pressable>
    );
  }

  private card(card: ShopCard) {
    const { binding, style } = this;
    // The information sign lies over the picture but is a button beside it, not inside it, so each
    // has its own name and action. A card without a picture keeps its box, with the background
    // colour showing.
    return (
      <View key={card.id} role="group" aria-label={card.title} style={style.card}>
        <View>
          <Pressable
            role="button"
            aria-label={card.title}
            onPress={() => binding.seeOptions(card)}
            style={style.pictureBox}
          >
            <Picture source={card.picture?.image} style={style.picture} />
          </Pressable>
          <Pressable
            role="button"
            aria-label={binding.translate("shop.information")}
            onPress={() => binding.showInfoPopUp(card)}
            style={style.information}
          >
            <InformationSign />
          </Pressable>
        </View>
        <View style={style.words}>
          <Text role="heading" style={style.title}>
            {card.title}
          </Text>
          <Text style={style.description}>{card.description}</Text>
          <TextButton
            text="shop.seeOptions"
            isOutlined
            fontSize={13}
            onPress={() => binding.seeOptions(card)}
          />
        </View>
      </View>
    );
  }

  /**
   * Reads just the three fields that the popup shows, so a sub-category and an article are handled
   * alike.
   */
  private information({ title, description, picture }: ShopCard) {
    const { binding, style } = this;
    return (
      <DimmedCard name={title} onClose={() => binding.closePopUpInfos()} style={style.popUp}>
        <Picture source={picture?.image} style={style.popUpPicture} />
        <BarredTitle>{title}</BarredTitle>
        <Text style={style.popUpText}>{description}</Text>
      </DimmedCard>
    );
  }
}
