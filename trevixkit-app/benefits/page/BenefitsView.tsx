/*
 * Draws the benefits page: balance and category tabs on top, a pager with one page per category,
 * and a scan button for members. The view model supplies the lists, the order of the pages and the
 * handlers, while the pager's offset drives the tab bar and the fading of balance and button.
 * Pages, tabs and fades must therefore count the categories in the same order.
 */
import { ContentView } from "framework";
import { CategoryTypes, GuestHelper, PointsHelpers } from "platform-client";
import { Animated, View } from "react-native";
import { withStyleContext } from "../../Common/Contexts/StyleContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { Pager } from "../../Common/Widgets/Pager";
import { TagSwitch } from "../../Common/Widgets/TagSwitch";
import { QRCodeButton } from "../card/QRCodeButton";
import { QRCodeButtonV2 } from "../card/QRCodeButtonV2";
import { CoinsView } from "../coins/CoinsView";
import { getDescription } from "../sections/BenefitDescriptionView";
import { CategoryGrid } from "../sections/CategoryGrid";
import { CouponsSection } from "../sections/CouponsSection";
import { type BenefitsState, BenefitsViewModel } from "./BenefitsViewModel";
import { BenefitsViewStyle } from "./BenefitsViewStyle";
import type { CategoriesProps } from "./CategoriesViewModel";

const { REWARDS, COUPONS } = CategoryTypes;

/**
 * BenefitsViewModel imports this class as a type alone, so the two modules do not need each other
 * in a circle at run time.
 */
export class Benefits extends ContentView<
  CategoriesProps,
  BenefitsState,
  BenefitsViewModel,
  BenefitsViewStyle
> {
  constructor(props: CategoriesProps) {
    super(props);
    this.bind(new BenefitsViewModel(this), new BenefitsViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The children of the pager and place() both follow pages(), so a position means the same in
    // each. The overlay stands on every page until isAllLoading() turns false; from then on a page
    // draws its own content, even if its list is still on its way.
    return (
      <View style={style.page}>
        <PageHeaderView translation="benefit.header" rightItem={this.balance()}>
          {VersionHelper.getBenefitsHeader(binding.tabsProps())}
        </PageHeaderView>
        <HeaderBorder />
        <Pager
          ref={binding.pager}
          initialPage={binding.place()}
          offset={this.state.sliderTranslationX}
          onSwipe={binding.handleChangePage}
        >
          {binding.pages().map((category) => (
            <View key={category} style={style.category}>
              {binding.isAllLoading() ? <LoadingOverlay /> : this.category(category)}
            </View>
          ))}
        </Pager>
        {!GuestHelper.getGuest() && SettingConstants.QR_IN_BENEFITS && this.scanButton()}
      </View>
    );
  }

  /**
   * Opacity does not stop touches, so a press is disabled separately on pages other than REWARDS.
   * That also holds where the balance is set to show always.
   */
  private balance() {
    const { isLoyalty, page } = this.state;
    const opacity = RenderConstants.ALWAYS_SHOW_POINTS_IN_BENEFITS_HEADER ? 1 : this.fadeBeside(REWARDS);
    return (
      <Animated.View style={{ opacity }}>
        <CoinsView
          type="little"
          points={PointsHelpers.getPoints()}
          isDisabled={!isLoyalty}
          disableOnPress={page !== REWARDS}
        />
      </Animated.View>
    );
  }

  private category(category: CategoryTypes) {
    const { binding } = this;
    // The heights live in a map outside the state: a greater height reaches the section with the
    // next drawing and does not cause one itself.
    const list = {
      data: binding.getData(category),
      onPressItem: binding.onPressItem,
      ...binding.heights(category),
    };
    if (category === COUPONS) return <CouponsSection {...list} />;
    return (
      <>
        {SettingConstants.SHOULD_ENABLE_TAG && this.tags(category)}
        <CategoryGrid {...list} category={category} header={getDescription(category)} />
      </>
    );
  }

  private tags(category: CategoryTypes) {
    const { binding } = this;
    const tags = binding.getTags(category);
    // VOUCHERS ends here too, because its tags are looked up in the base class, which has no list
    // for it.
    if (!tags.length) return null;
    return (
      <View style={this.style.tags}>
        <TagSwitch
          allLabels={tags}
          selectedLabel={binding.getTag(category)}
          changeLabel={(tag) => binding.changeTag(category, tag)}
        />
      </View>
    );
  }

  private scanButton() {
    const { binding } = this;
    const button = {
      isLoyalty: this.state.isLoyalty,
      showQRCodePopup: binding.showScanUUID,
      text: binding.translate("benefits.qr.addcoupon"),
    };
    if (SettingConstants.HOME_QR_VERSION === TrevixKitVersionType.VERSION_ONE) {
      return <QRCodeButton {...button} />;
    }
    // Version two alone fades; version one has returned above and looks the same on each page.
    const opacity = this.fadeBeside(COUPONS);
    // Compares with the number 1 that alongPages() returns while lists are awaited. An
    // interpolation is an object and so differs from 1 whatever its present value. Thus the button
    // can be pressed on any page while loading, and later on the COUPONS page only.
    const isFaded = opacity !== 1 && this.state.page !== COUPONS;
    return (
      <QRCodeButtonV2
        {...button}
        image={ImageConstants.FLOATING_DEALS}
        opacity={opacity}
        style={isFaded && this.style.untouchable}
      />
    );
  }

  /**
   * With three tabs and this category in the middle, the values are 0, 1, 0: halfway through a
   * swipe to or from it the opacity is 0.5. A category without a tab gets no 1 at all.
   */
  private fadeBeside(category: CategoryTypes) {
    return this.binding.alongPages(this.binding.getCategoryScreen(category));
  }
}

/** The member's benefits, a page for each category, under the balance. */
export const BenefitsView = withStyleContext(Benefits);
