/*
 * Shows the menu's coupons under a title, or a short text when there are none to show. The view
 * model filters the coupons against the basket at each render and builds their tiles, while the
 * view chooses between the text and the grid. The tile version is read once, when the view model
 * is made, and settles both the tile component and the number of columns. A press goes back to the
 * owner through the handler in the props.
 */
import { Application, ContentView, ContentViewStyle } from "framework";
import { CategoryTypes, ManagersConstants, type MenuCoupon } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { BenefitListItem } from "../../../benefits/tiles/BenefitListItem";
import { BenefitListItemV2 } from "../../../benefits/tiles/BenefitListItemV2";
import { BenefitListItemV3 } from "../../../benefits/tiles/BenefitListItemV3";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../../Common/Registries/TrevixKitVersionType";
import { VersionHelper } from "../../../Common/Registries/VersionHelper";
import { BenefitGrid, tileOf } from "./BenefitGrid";

interface CouponListProps {
  data: MenuCoupon[];
  onPressItem: (category: CategoryTypes, coupon: MenuCoupon) => void;
}

/** The menu's page of coupons. */
export class MenuCouponListView extends ContentView<
  CouponListProps,
  object,
  MenuCouponListViewModel,
  MenuCouponListStyle
> {
  constructor(props: CouponListProps) {
    super(props);
    this.bind(new MenuCouponListViewModel(this), new MenuCouponListStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The check for emptiness below uses this filtered list, so the empty text also appears when
    // every coupon is hidden because it is in the basket.
    const coupons = binding.getAllCoupons();
    const title = (
      <Text role="heading" style={style.title}>
        {binding.translate("benefits.section.coupons.title")}
      </Text>
    );
    if (coupons.length === 0) {
      return (
        <View style={style.empty}>
          {title}
          <TranslationView style={style.emptyText}>
            benefits.section.coupons.description.empty
          </TranslationView>
        </View>
      );
    }
    return (
      <BenefitGrid
        benefits={coupons}
        header={title}
        columns={binding.isExtended() ? 1 : 2}
        tile={(coupon, position) => binding.getItemList(coupon, position)}
      />
    );
  }
}

/**
 * getItemList looks its component up here by version, so a further version needs an entry of its
 * own before it can be drawn.
 */
const TILES = { V1: BenefitListItem, V2: BenefitListItemV2, V3: BenefitListItemV3 };

class MenuCouponListViewModel extends PlainViewModel<CouponListProps> {
  private readonly basket = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly version = VersionHelper.getItemListVersionBenefits(CategoryTypes.COUPONS);

  /**
   * One answer drives both the single column in the view and the extended form of the tile, which
   * keeps the two in step.
   */
  isExtended() {
    return this.version === TrevixKitVersionType.VERSION_THREE;
  }

  /**
   * With the setting on, every coupon passes and the basket is not asked. With it off, coupons a,
   * b and c with b in the basket leave a and c. Positions are counted after filtering, so c then
   * stands at position 1 with a delay of 100, and no pause is left for b.
   */
  getAllCoupons() {
    return this.props().data.filter(
      ({ id }) => SettingConstants.DISPLAY_COUPON_IF_IN_BASKET || !this.basket.isCouponInBasket(id),
    );
  }

  /**
   * The disable flag asks about the basket as a whole, not about this coupon, so a coupon in the
   * basket can disable the tiles of all the others.
   */
  getItemList(coupon: MenuCoupon, position: number) {
    const Tile = TILES[this.version];
    return (
      <Tile
        {...tileOf(coupon, position)}
        categoryItem={CategoryTypes.COUPONS}
        isUnlock
        disable={this.basket.isThereACoupon(SettingConstants.MENU_USE_MULTIPLE_COUPONS)}
        extended={this.isExtended()}
        onPressItem={() => this.props().onPressItem(CategoryTypes.COUPONS, coupon)}
      />
    );
  }
}

class MenuCouponListStyle extends ContentViewStyle {
  title: TextStyle = {
    ...kitText("BOLD", 26, ColorConstants.COLOR_LIST_HEADER_TEXT),
    marginVertical: 10,
    marginHorizontal: 24,
  };
  empty: ViewStyle = { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 };
  emptyText: TextStyle = {
    ...kitText("REGULAR", 18, ColorConstants.COLOR_LIST_HEADER_TEXT),
    textAlign: "center",
  };
}
