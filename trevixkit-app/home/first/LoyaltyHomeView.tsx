/*
 * Composes the home page from the state of LoyaltyHomeViewModel: a header, the balance, then the
 * blocks of HomeBody. The header depends on whether someone is connected and loaded, and on the
 * configured home style. HomeBody calls back with a category, and the page answers with the block
 * to draw or with false. Presses within the blocks go to the view model, and the news context
 * supplies the props.
 */
import { ContentView } from "framework";
import { CategoryTypes } from "platform-client";
import { ScrollView, View } from "react-native";
import { CoinsView } from "../../benefits/coins/CoinsView";
import { type NewsMembers, withNewsContext } from "../../Common/Contexts/NewsContext";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { benefitsBlock, commonBlock } from "../blocks/commonBlocks";
import { HomeBody } from "../HomeBody";
import { HomeHeaderLoadingView } from "../HomeHeaderLoadingView";
import type { HomeState } from "../HomeViewModel";
import { HomeStoreListView } from "../stores/HomeStoreListView";
import { HomeHeaderLiteView } from "./HomeHeaderLiteView";
import { HomeHeaderNotConnectedView } from "./HomeHeaderNotConnectedView";
import { LoyaltyHomeViewModel } from "./LoyaltyHomeViewModel";
import { LoyaltyHomeViewStyle } from "./LoyaltyHomeViewStyle";

class LoyaltyHome extends ContentView<NewsMembers, HomeState, LoyaltyHomeViewModel, LoyaltyHomeViewStyle> {
  constructor(props: NewsMembers) {
    super(props);
    this.bind(new LoyaltyHomeViewModel(this), new LoyaltyHomeViewStyle(this));
  }

  render() {
    const { style } = this;
    const { user, points, isConnected, isLoadingUser, isLoyalty } = this.state;
    // The balance waits for a connected member whose loading is over, so no balance shows above a
    // guest's page or beside the loading header. Without loyalty it is disabled, not hidden.
    return (
      <ScrollView bounces={false} style={style.page} contentContainerStyle={style.content}>
        <View style={style.backdrop}>
          <View style={style.watermark}>{ImageHelper.switchImage(ImageConstants.BG_IMAGE)}</View>
        </View>
        {this.header()}
        <View style={style.border}>
          <HeaderBorder />
        </View>
        {isConnected && !isLoadingUser && (
          <View style={style.coins}>
            <CoinsView absolute type="big" points={points} isDisabled={!isLoyalty} />
          </View>
        )}
        <View style={style.panel}>
          <HomeBody isLoading={isLoadingUser} user={user} blockOf={this.getObjectByCategoryType} />
        </View>
      </ScrollView>
    );
  }

  /**
   * The order of the checks matters. A guest gets the invitation even while `isLoadingUser` is
   * set. A connected member sees the loading header until the loading is over and `user` exists,
   * so both headers after it can rely on a user. Any HOME_STYLE other than "lite" leaves the
   * drawing to the registry.
   */
  private header() {
    const { user, isConnected, isLoadingUser, isLoyalty } = this.state;
    if (!isConnected) return <HomeHeaderNotConnectedView />;
    if (isLoadingUser || !user) return <HomeHeaderLoadingView />;
    if (SettingConstants.HOME_STYLE !== "lite") return RenderConstants.CONNECTED_HEADER_RENDER(user);
    return <HomeHeaderLiteView user={user} isLoyalty={isLoyalty} />;
  }

  /**
   * An arrow property, since HomeBody receives it as a bare function and it still needs `this`.
   * Rewards and stores give false while their list is empty, so their title does not stand above
   * nothing. The remaining categories go to `commonBlock`.
   */
  private getObjectByCategoryType = (category: CategoryTypes) => {
    const { binding } = this;
    const { rewards, stores } = this.state;
    // Compares with 0 because a bare `rewards.length` would hand React the number 0 to draw, where
    // false draws nothing.
    if (category === CategoryTypes.REWARDS)
      return rewards.length > 0 && benefitsBlock(binding, category, rewards);
    if (category !== CategoryTypes.STORES) return commonBlock(binding, category);
    return (
      stores.length > 0 && (
        <HomeStoreListView
          title={binding.translate("generic.my.stores")}
          data={stores}
          onPressItem={binding.onPressOrderType}
        />
      )
    );
  };
}

/** The kit's first home: a greeting with the loyalty card, the balance, then what the programme offers. */
export const LoyaltyHomeView = withNewsContext(LoyaltyHome);
