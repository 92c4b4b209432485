/*
 * Puts the member's banner together from top to bottom: one of two rows with the balance, free
 * space, the centre with the order or the stores, and the button to the map if the setting is on.
 * The view model turns the props into ordered stores, the one-card choice and the name; the
 * loading flags go through to the centre unchanged.
 */
import { ContentView } from "framework";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { BannerHeaderStyle } from "./BannerHeaderStyle";
import { HeaderPointsRowView } from "./HeaderPointsRowView";
import { HeaderWelcomeRowView } from "./HeaderWelcomeRowView";
import { type HomeBannerHeaderProps, HomeBannerHeaderViewModel } from "./HomeBannerHeaderViewModel";
import { HomeHeaderCenterView } from "./HomeHeaderCenterView";

/** The member's banner: who and how many coins, the picture, and the way to an order. */
export class HomeBannerHeaderView extends ContentView<
  HomeBannerHeaderProps,
  object,
  HomeBannerHeaderViewModel,
  BannerHeaderStyle
> {
  constructor(props: HomeBannerHeaderProps) {
    super(props);
    this.bind(new HomeBannerHeaderViewModel(this), new BannerHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { urlImage, user, isLoyalty, basket, userPosition, isLoadingBasket, isLoadingGeolocation } =
      this.props;
    const { BANNER_FULL_HEIGHT, SHOW_BUTTON_TO_MAP_IN_HEADER } = RenderConstants;
    // Made once and placed in one of two spots: behind the whole header when the banner has full
    // height, otherwise inside the space between the top row and the centre.
    const picture = ImageHelper.switchImage(urlImage);
    // The space stays in both cases, because its flex of 1 pushes the centre and the map button to
    // the bottom. A full-height picture must be the first child, or it would cover the row above
    // the space.
    return (
      <View style={style.header}>
        {BANNER_FULL_HEIGHT && <View style={style.behind}>{picture}</View>}
        {SettingConstants.DISPLAY_COINS_IN_HEADER_LEFT ? (
          <HeaderPointsRowView getName={binding.getName} showQRCodePopup={binding.showQRCodePopup} />
        ) : (
          <HeaderWelcomeRowView user={user} isLoyalty={isLoyalty} />
        )}
        <View style={style.space}>{!BANNER_FULL_HEIGHT && <View style={style.behind}>{picture}</View>}</View>
        <HomeHeaderCenterView
          showOnlyOneItem={binding.showOnlyOneItem()}
          stores={binding.getStores()}
          basket={basket}
          userPosition={userPosition}
          isLoadingBasket={isLoadingBasket}
          isLoadingGeolocation={isLoadingGeolocation}
        />
        {SHOW_BUTTON_TO_MAP_IN_HEADER && (
          <Pressable role="button" hitSlop={8} style={style.toMap} onPress={binding.onPressToMap}>
            <View style={style.marker}>
              {ImageHelper.switchImage(ImageConstants.MARKER_HOME_HEADER, "contain")}
            </View>
            <TranslationView style={style.toMapText}>home.header.to.map</TranslationView>
          </Pressable>
        )}
      </View>
    );
  }
}
