/*
 * Draws the product page: a picture, the sizes or coupon items to choose from, the groups of the
 * current step and the bottom bar. The page holds no rules of its own; it reads the state and asks
 * the view model for choices, steps and validity, and passes taps back to it. Groups report a
 * changed line, their validity and their position, from which the model updates the product, the
 * Next button and the scrolling. A category with sub-categories shows cards instead, without a
 * bottom bar. withMasterEntity supplies the props that the model filters visible groups by.
 */
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { type BaseProduct, type MenuModifierGroup, PopupProductTabs } from "platform-client";
import { Platform, Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { InfoButton } from "../menu/cards/badges";
import { imageOf, type MenuEntry, thumbnailOf } from "../menu/entries";
import { menuTitle } from "../menu/menuTitle";
import { CardGrid } from "../menu/ProductList";
import { FlowBottomBar } from "./FlowBottomBar";
import type { FlowState } from "./FlowModel";
import { FlowTitle } from "./FlowTitle";
import { FlowViewModel } from "./FlowViewModel";
import { FlowViewStyle } from "./FlowViewStyle";
import type { GroupPage } from "./flowPages";
import { ModifierGroupView } from "./groups/ModifierGroupView";
import { innerLine } from "./groups/selection";
import { type MasterEntityMembers, withMasterEntity } from "./MasterEntity";
import { ModifierItemView } from "./tiles/ModifierItemView";

class FlowPage extends ContentView<MasterEntityMembers, FlowState, FlowViewModel, FlowViewStyle> {
  constructor(props: MasterEntityMembers) {
    super(props);
    // Building the view model also sets the initial state, so the first render can already read
    // it.
    this.bind(new FlowViewModel(this), new FlowViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // hasStarted keeps the groups out of the first render. The model sets the master entity after
    // mounting, and groups are filtered by it, so drawing them sooner could show the wrong ones.
    const { category, selectedItem, productLink, hasSubCategories, hasStarted, isLoading } = this.state;
    // Without a subject the model navigates back once mounted; until then there is just an empty
    // page.
    if (!category) return <View style={style.page} />;
    const title = menuTitle((selectedItem ?? category).title);
    return (
      <View style={style.page}>
        {this.renderContentBackground()}
        <ScrollView
          ref={binding.scroller.parralaxscrollRef}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => binding.handleScrollInParralax(nativeEvent.contentOffset.y)}
        >
          {this.renderForeground()}
          {hasSubCategories ? (
            this.renderSubCategories(binding.getItems() as MenuEntry[])
          ) : (
            <View style={style.questions}>
              {this.renderChoices()}
              {hasStarted && this.renderStep()}
            </View>
          )}
        </ScrollView>
        {this.renderStickyHeader(title)}
        {!hasSubCategories && (
          <FlowBottomBar
            product={productLink}
            points={binding.getPoints()}
            lastItem={binding.isLastPage()}
            isNextDisable={!this.state.isNextButtonDisplayed}
            onPressBack={() => binding.handleGoBack()}
            onPressNext={() => binding.handleGoNext()}
          />
        )}
        {isLoading && <LoadingOverlay />}
      </View>
    );
  }

  /**
   * Drawn first and stretched over the page, so the scrolled content lies on top of it.
   */
  private renderContentBackground() {
    return (
      <View style={StyleSheet.absoluteFill}>{ImageHelper.switchImage(ImageConstants.BG_CHOOSE_RESTO)}</View>
    );
  }

  private renderForeground() {
    const { binding, style } = this;
    // The close button here goes away as soon as the sticky header has a height, because that
    // header brings its own.
    const { category, isCoupon, headerParralaxHeigth } = this.state;
    return (
      <View style={style.picture}>
        <View role="img" aria-label={menuTitle(category?.title)} style={StyleSheet.absoluteFill}>
          {ImageHelper.switchImage(imageOf(category) ?? imageOf(binding.getFirstItem()))}
        </View>
        {headerParralaxHeigth === 0 && (
          <CloseButtonView heigth={30} width={30} style={style.close} onPress={() => binding.openMenu()} />
        )}
        {!isCoupon && this.renderBand()}
      </View>
    );
  }

  private renderBand() {
    const { binding, style } = this;
    // The header is the reward or coupon if there is one, and otherwise the category's item.
    const header = binding.getFirstItem() ?? this.state.category;
    const description = SettingConstants.FLOW_DESCRIPTION_DISPLAYED ? header?.description : undefined;
    // With a description tab the text is cut at three lines and gets a link to the popup. Without
    // one there is nowhere to read the rest, so it is shown in full.
    const hasOwnTab = SettingConstants.POPUPPRODUCT_TABS.includes(PopupProductTabs.DESCRIPTION);
    const hasAllergens = binding.hasAllergens();
    if (!description && !hasAllergens) return null;
    return (
      <View style={[style.band, Boolean(description) && style.bandGround]}>
        {description ? (
          <View style={style.bandTexts}>
            <Text numberOfLines={hasOwnTab ? 3 : undefined} style={style.description}>
              {description}
            </Text>
            {hasOwnTab && (
              <Pressable
                role="button"
                hitSlop={8}
                onPress={() => binding.showProductInfos(PopupProductTabs.DESCRIPTION)}
              >
                <TranslationView style={[style.description, style.readMore]}>
                  flow.description.readmore
                </TranslationView>
              </Pressable>
            )}
          </View>
        ) : null}
        {hasAllergens && (
          <InfoButton
            title={menuTitle(header?.title)}
            style={style.info}
            onPress={() => binding.showProductInfos()}
          />
        )}
      </View>
    );
  }

  private renderStickyHeader(title: string) {
    const { binding, style } = this;
    const { category, headerParralaxHeigth } = this.state;
    // The height is 0 at the top, and 100 on iOS or 50 elsewhere once the page is scrolled. The
    // model sets it just when it changes, so scrolling on causes no render for each event.
    if (headerParralaxHeigth === 0) return null;
    return (
      <View style={[style.stickyHeader, { height: headerParralaxHeigth }]}>
        {Platform.OS === "ios" && <StatusBarOver isDark={isDarkColor(ColorConstants.COLOR_APP)} />}
        <View style={style.thumbnail}>
          {ImageHelper.switchImage(category?.picture?.thumbnail || thumbnailOf(binding.getFirstItem()))}
        </View>
        <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={style.stickyTitle}>
          {title}
        </Text>
        <CloseButtonView heigth={25} width={25} onPress={() => binding.openMenu()} />
      </View>
    );
  }

  private renderSubCategories(entries: MenuEntry[]) {
    // A tapped category opens its own content on this same page, and a tapped item starts its
    // questions.
    return (
      <CardGrid entries={entries} onPressItem={(entry) => this.binding.handleOnPressSubCategory(entry)} />
    );
  }

  private renderChoices() {
    const { binding, style } = this;
    // With BIGGER_UPSELL on, three choices get pictures of about 67%, 83% and 100%, so they grow
    // along the row.
    const choices = binding.getChoices();
    if (choices.length === 0) return null;
    const title = binding.getPassTitle();
    // The measured height tells the scroller where the choices end, so that turning a page can
    // scroll past them to the groups.
    return (
      <View onLayout={({ nativeEvent }) => binding.scroller.setChoicesEnd(nativeEvent.layout.height)}>
        {title ? <FlowTitle>{title}</FlowTitle> : null}
        <View style={style.choices}>
          {choices.map((item, index) => (
            <ModifierItemView
              key={item.id}
              item={item}
              modifierGroupParent={binding.getModifierGroupParent()}
              littleBig="big"
              withoutPlus
              picturePercent={binding.getPercentUpsell(choices.length, index)}
              selected={binding.isChosen(item)}
              onPressItem={() => binding.onClickMenu(item, index)}
            />
          ))}
        </View>
      </View>
    );
  }

  private renderStep() {
    const { binding } = this;
    // A page number without a step draws no groups instead of failing.
    const step = binding.getSteps()[this.state.page] ?? [];
    // A step can hold several group pages. Headings, and the scrolling on to the next group, apply
    // when the product has more than one group page in total; a coupon's groups form a single one
    // and go without.
    const hasHeadings = binding.getSeveralPages().length > 1;
    return step.flatMap((page) =>
      hasHeadings ? this.renderModifiersPagesWithGroup(page) : this.renderModifiersPages(page),
    );
  }

  private renderModifiersPages({ group }: GroupPage) {
    return group.map((one) =>
      this.renderGroup(one, (line) => this.binding.onPressItemFromModifierGroup(line)),
    );
  }

  private renderModifiersPagesWithGroup(page: GroupPage) {
    const heading = menuTitle(this.binding.getHeading(page));
    // The index must be the position within page.group, since the model looks up the group and its
    // successor by it.
    const groups = page.group.map((group, index) =>
      this.renderGroup(group, (line) => this.binding.onPressItemFromModifierGroupInPages(line, index, page)),
    );
    // getHeading returns an empty text when its lookup throws, and the groups then stand without a
    // title.
    return heading
      ? [<FlowTitle key={`heading ${page.entityGroupId}`}>{heading}</FlowTitle>, ...groups]
      : groups;
  }

  /**
   * The key includes the selected item, so another size builds its groups anew: small and plate
   * both ask for drink, but "small/drink" and "plate/drink" share no inner state. Within one item,
   * defaultValue hands back what the product already holds for the group, which is how choices
   * survive turning pages.
   */
  private renderGroup(group: MenuModifierGroup, onChangeValue: (line: BaseProduct) => void) {
    const { binding } = this;
    // The page is taken from this render, so a group's report of validity is filed under the page
    // it was drawn on.
    const { selectedItem, productLink, page, isCoupon, isReward } = this.state;
    return (
      <ModifierGroupView
        key={`${selectedItem?.id}/${group.id}`}
        menuModifierGroup={group}
        isItem={!isCoupon && !isReward}
        hasParentPages={binding.hasSeveralPages()}
        defaultValue={innerLine(productLink, group.id)}
        onChangeValue={onChangeValue}
        notifyIsValid={(isValid) => binding.isNextButtonDisplayed(page, group.id, isValid)}
        notifyYPosition={(y) => binding.scroller.mapLayout.set(group.id, y)}
        scrollToNextChild={(y) => binding.scrollToNextChild(group.id, y)}
      />
    );
  }
}

/** Where one product, coupon or reward is put together before it goes into the basket. */
export const FlowView = withMasterEntity(FlowPage);
