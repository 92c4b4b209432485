/*
 * Lays out the benefits as a banner, a header with the tabs and a pager with one page for each
 * category the view model lists. Swipes go to the view model, which also holds the pager's ref,
 * and the moving offset lives in the state. Each page is built from the category's data and
 * heights, and a message lies over the layout when there is nothing to show. The view model
 * imports this class only as a type, so the two modules don't load each other in a circle.
 */
import { ContentView } from "framework";
import { CategoryTypes, GuestHelper, PointsHelpers } from "platform-client";
import { Platform, View, type ViewStyle } from "react-native";
import { withStyleContext } from "../../Common/Contexts/StyleContext";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { Pager } from "../../Common/Widgets/Pager";
import { CoinsViewV2 } from "../coins/CoinsViewV2";
import { BenefitsViewStyle } from "../page/BenefitsViewStyle";
import type { CategoriesProps } from "../page/CategoriesViewModel";
import { getTranslationsEmpty } from "../page/tabs";
import { CategoryGrid } from "../sections/CategoryGrid";
import { CouponsSection } from "../sections/CouponsSection";
import { type BenefitsStateV2, BenefitsViewModelV2 } from "./BenefitsViewModelV2";
import { BoostersSection } from "./BoostersSection";
import { RewardsSection } from "./RewardsSection";

export class BenefitsV2 extends ContentView<
  CategoriesProps,
  BenefitsStateV2,
  BenefitsViewModelV2,
  BenefitsViewV2Style
> {
  constructor(props: CategoriesProps) {
    super(props);
    this.bind(new BenefitsViewModelV2(this), new BenefitsViewV2Style(this));
  }

  render() {
    const { binding, style } = this;
    // The offset is handed to the pager as it is, so it has to stay the same animated value from
    // render to render.
    const { url, isLoyalty, sliderTranslationX } = this.state;
    return (
      <View style={style.page}>
        <View style={style.banner}>
          {ImageHelper.switchImage(url)}
          {!GuestHelper.getGuest() && (
            <CoinsViewV2
              type="medium"
              points={PointsHelpers.getPoints()}
              isLoyalty={isLoyalty}
              background
              style={style.balance}
            />
          )}
        </View>
        {VersionHelper.getBenefitsHeader(binding.tabsProps())}
        <Pager ref={binding.pager} offset={sliderTranslationX} onSwipe={binding.handleChangePage}>
          {binding.pages().map((category) => (
            <View key={category} style={style.category}>
              {this.category(category)}
            </View>
          ))}
        </Pager>
        {binding.hasNothing() && (
          <View style={style.nothing}>
            <NoResultsView translation={getTranslationsEmpty()} />
          </View>
        )}
      </View>
    );
  }

  /**
   * Picks the section for a category. BOOSTERS has no case of its own: as a separate page it falls
   * to the default and gets the plain grid, and only ENHANCEMENT draws boosters together with
   * badges.
   */
  private category(category: CategoryTypes) {
    const { binding } = this;
    // The badges are undefined until they come; the empty default lets the shared page draw its
    // boosters meanwhile.
    const { isLoyalty, savingCards = [] } = this.state;
    // The part common to all sections: what a press does, and the heights for this category. It is
    // spread first, so the props named after it win.
    const section = { onPressItem: binding.onPressItem, ...binding.heights(category) };
    const data = binding.getData(category);
    switch (category) {
      case CategoryTypes.COUPONS:
        return <CouponsSection {...section} data={data} />;
      case CategoryTypes.REWARDS:
        return <RewardsSection {...section} data={data} isLoyalty={isLoyalty} />;
      case CategoryTypes.ENHANCEMENT:
        // Takes its two lists separately and leaves the data read above unused.
        return <BoostersSection {...section} boosters={binding.getBoosters()} badges={savingCards} />;
      default:
        return <CategoryGrid {...section} data={data} category={category} />;
    }
  }
}

/** The member's benefits under a banner, a page for each category that has any. */
export const BenefitsViewV2 = withStyleContext(BenefitsV2);

class BenefitsViewV2Style extends BenefitsViewStyle {
  banner: ViewStyle = { height: "40%", backgroundColor: ColorConstants.BG_BANNER_BENEFITS };
  /**
   * Measured against the whole page. At a height of 800 the banner ends at 320 and the message
   * starts at 400, reaching down to the bottom edge.
   */
  nothing: ViewStyle = { position: "absolute", top: "50%", bottom: 0, left: 20, right: 20 };
  /**
   * Placed within the banner, over its picture, so it takes no room in the layout. It sits 30
   * points lower on iOS than elsewhere.
   */
  balance: ViewStyle = { position: "absolute", top: Platform.OS === "ios" ? 50 : 20, right: 20 };
}
