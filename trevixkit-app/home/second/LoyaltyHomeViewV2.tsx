/*
 * Renders the second home: a header, a panel of blocks and a QR button over both. The state of the
 * view model picks the header, for a guest, a member still loading or a known member, and decides
 * whether the button is there. HomeBody gets getObjectByCategoryType and asks it for the block of
 * a category; rewards, vouchers, stores and baskets are built here, the others by commonBlock.
 * Presses go back to the view model or to the registry's functions.
 */
import { ContentView } from "framework";
import { CategoryTypes } from "platform-client";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { QRCodeButton } from "../../benefits/card/QRCodeButton";
import { QRCodeButtonV2 } from "../../benefits/card/QRCodeButtonV2";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { benefitsBlock, commonBlock, headerOf } from "../blocks/commonBlocks";
import { HomeBasketListView } from "../blocks/HomeBasketListView";
import { HomeRewardsBlockView } from "../blocks/HomeRewardsBlockView";
import { HomeBody } from "../HomeBody";
import { HomeHeaderLoadingView } from "../HomeHeaderLoadingView";
import { HomeStoreListView } from "../stores/HomeStoreListView";
import { HomeBannerHeaderGuestView } from "./HomeBannerHeaderGuestView";
import { HomeBannerHeaderView } from "./HomeBannerHeaderView";
import { type HomeStateV2, LoyaltyHomeViewModelV2 } from "./LoyaltyHomeViewModelV2";
import { LoyaltyHomeViewStyleV2 } from "./LoyaltyHomeViewStyleV2";

/** The kit's second home: a banner with the current order or the stores, then what the programme offers. */
export class LoyaltyHomeViewV2 extends ContentView<
  object,
  HomeStateV2,
  LoyaltyHomeViewModelV2,
  LoyaltyHomeViewStyleV2
> {
  constructor(props: object) {
    super(props);
    this.bind(new LoyaltyHomeViewModelV2(this), new LoyaltyHomeViewStyleV2(this));
  }

  render() {
    const { style } = this;
    const { user, isLoadingUser } = this.state;
    // The button stands outside the ScrollView, so it stays in place while the page scrolls, and
    // after it, so it is drawn on top.
    return (
      <View style={style.page}>
        <ScrollView bounces={false} contentContainerStyle={style.content}>
          {this.header()}
          <View style={style.panel}>
            <HomeBody isLoading={isLoadingUser} user={user} blockOf={this.getObjectByCategoryType} />
          </View>
        </ScrollView>
        {this.qrButton()}
      </View>
    );
  }

  private header() {
    const { url, user, isConnected, isLoyalty, isLoadingLoyalty, isLoadingBasket } = this.state;
    const { basket, stores, userPosition } = this.state;
    // Checked before the user, since a guest may have none and would otherwise be left with the
    // loading header.
    if (!isConnected) return <HomeBannerHeaderGuestView urlImage={url} />;
    if (!user) return <HomeHeaderLoadingView />;
    // Loyalty counts as false until the consents are read, so the header does not show a status
    // that may still change. No waiting for the position either: the flag is fixed at false, and a
    // position that comes later just reorders the stores.
    return (
      <HomeBannerHeaderView
        urlImage={url}
        user={user}
        isLoyalty={isLoyalty && !isLoadingLoyalty}
        basket={basket}
        stores={stores}
        userPosition={userPosition}
        isLoadingBasket={isLoadingBasket}
        isLoadingGeolocation={false}
      />
    );
  }

  private qrButton() {
    const { showQRCodePopup } = this.binding;
    const { isConnected, isLoyalty, isLoadingLoyalty } = this.state;
    const { SHOW_QR_IF_NOT_LOGGED_IN, QR_IN_HEADER, HOME_QR_VERSION } = SettingConstants;
    // No floating button for a guest unless the setting allows it, none if the header has its own,
    // and none before the consents are known, as a press acts on isLoyalty.
    if (!(isConnected || SHOW_QR_IF_NOT_LOGGED_IN) || QR_IN_HEADER || isLoadingLoyalty) return null;
    if (HOME_QR_VERSION === TrevixKitVersionType.VERSION_ONE) {
      return <QRCodeButton isLoyalty={isLoyalty} showQRCodePopup={showQRCodePopup} />;
    }
    // Here a guest is passed as loyal, which the first version of the button does not do; the
    // press itself still goes by the real state in showQRCodePopup.
    return (
      <QRCodeButtonV2
        text={this.binding.translate("home.qr.yourid")}
        image={ImageConstants.QRCODE_IMAGE}
        isLoyalty={isLoyalty || !isConnected}
        showQRCodePopup={showQRCodePopup}
      />
    );
  }

  /**
   * An arrow function, because HomeBody receives it without its object. An empty block is returned
   * as it is, so no padded, coloured strip appears for a category with nothing to show.
   */
  private getObjectByCategoryType = (category: CategoryTypes) => {
    const block = this.block(category);
    const backgroundColor = this.binding.getBgColorByCategory(category);
    return block && <View style={[this.style.block, { backgroundColor }]}>{block}</View>;
  };

  private block(category: CategoryTypes): ReactNode {
    const { binding } = this;
    const { rewards, stores, baskets } = this.state;
    switch (category) {
      case CategoryTypes.REWARDS:
        // With the setting off, rewards go through the general block even when the list is empty;
        // the check for an empty list belongs to the variant with a background.
        if (!RenderConstants.SHOW_BG_REWARD_HOME) return benefitsBlock(binding, category, rewards);
        if (!rewards.length) return null;
        return (
          <HomeRewardsBlockView
            {...headerOf(binding, category)}
            data={rewards}
            onPressItem={(reward) => binding.onPressItem(category, reward)}
          />
        );
      case CategoryTypes.VOUCHERS: {
        const games = binding.getVouchers();
        // The length is compared with 0 because a bare 0 would be returned as the block, and React
        // Native cannot render a number outside a Text.
        return games.length > 0 && benefitsBlock(binding, category, games);
      }
      case CategoryTypes.STORES: {
        // A favourite is listed even without click and collect; a store that has neither is left
        // out.
        const listed = stores.filter((store) => store.isClickAndCollectEnabled || store.isFavorite);
        if (!listed.length) return null;
        return (
          <HomeStoreListView
            title={binding.translate("generic.my.stores")}
            data={listed}
            onPressItem={FunctionConstants.CLICK_ORDERTYPE_RESTAURANT}
          />
        );
      }
      case CategoryTypes.BASKETS:
        // The list needs the stores as well as the orders, so it waits for both answers, whichever
        // comes first.
        if (!baskets.length || !stores.length) return null;
        return (
          <HomeBasketListView
            {...headerOf(binding, category, "generic.my.baskets")}
            data={baskets}
            stores={stores}
          />
        );
      default:
        return commonBlock(binding, category);
    }
  }
}
