/*
 * Shows the rewards under a header with the points, and passes a press on only with loyalty
 * consent and enough points. The state holds just the consent; points are read from PointsHelpers
 * while rendering. The view model reads the consent again when it changes and after each profile
 * fetch, which happens on mounting and whenever the app becomes active.
 */
import type { AppState } from "device/appState";
import { Application, ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { CategoryTypes, ignore, ManagersConstants, type MenuReward, PointsHelpers } from "platform-client";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { askLoyaltyConsent, followLoyaltyConsent, hasLoyaltyConsent } from "../../../benefits/loyaltyConsent";
import { BenefitListItemV2 } from "../../../benefits/tiles/BenefitListItemV2";
import { Icon } from "../../../Common/Pictures/Icon";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { BenefitGrid, tileOf } from "./BenefitGrid";

interface RewardListProps {
  data: MenuReward[];
  onPressItem: (category: CategoryTypes, reward: MenuReward) => void;
}

interface RewardListState {
  /** The member takes part in the loyalty programme. */
  isLoyalty: boolean;
}

/** The menu's page of rewards, under the member's points. */
export class MenuRewardListView extends ContentView<
  RewardListProps,
  RewardListState,
  MenuRewardListViewModel,
  MenuRewardListStyle
> {
  constructor(props: RewardListProps) {
    super(props);
    this.bind(new MenuRewardListViewModel(this), new MenuRewardListStyle(this));
  }

  /**
   * Missing points read as 0 in the header. Whether a tile is unlocked is worked out anew for each
   * reward at each render.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <View style={style.header}>
          <Icon of={ImageConstants.COINS_IMAGE} size={36} />
          <Text role="heading" style={style.title}>
            {binding.translate("menureward.header.title").replace("{0}", PointsHelpers.getPoints() ?? "0")}
          </Text>
        </View>
        {/* Dimmed, not disabled: a press asks for the consent. */}
        <View style={[style.page, !this.state.isLoyalty && style.dimmed]}>
          <BenefitGrid
            benefits={this.props.data}
            tile={(reward, position) => (
              <BenefitListItemV2
                {...tileOf(reward, position)}
                categoryItem={CategoryTypes.REWARDS}
                coins={reward.points}
                isUnlock={PointsHelpers.isUnlock(reward.points)}
                onPressItem={() => binding.handleOnPressItem(reward)}
              />
            )}
          />
        </View>
      </View>
    );
  }
}

class MenuRewardListViewModel extends ContentViewModel<RewardListProps, RewardListState> {
  /**
   * Unset until the view has mounted, hence the optional call on unmounting.
   */
  private stopFollowing?: () => void;

  constructor(view: MenuRewardListView) {
    super(view);
    // Reading the consent here gives the first render the right opacity, without waiting for the
    // profile.
    this.initialState({ isLoyalty: hasLoyaltyConsent() });
  }

  componentDidMount() {
    // The returned function must be kept: without it the subscription could not be ended and would
    // go on calling a view that is gone.
    this.stopFollowing = followLoyaltyConsent(() => this.setIsLoyalty());
    // No page on the way here has to ask for the profile.
    this.readProfile();
  }

  /** A till changes the balance without a word to the phone. */
  onBackground(state: AppState) {
    // Going to the background fetches nothing; only the return to the foreground does.
    if (state === "active") this.readProfile();
  }

  componentWillUnmount() {
    this.stopFollowing?.();
  }

  /**
   * Callers do not wait for this. The view may unmount during the fetch, so the state is touched
   * only if it is still mounted. Fetches may overlap without harm to the flag, because each one
   * ends by reading the current consent and not a value from its own reply.
   */
  private async readProfile() {
    await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile(undefined, ignore);
    if (this.isMounted) this.setIsLoyalty();
  }

  /**
   * Takes no value from the caller but reads the consent itself, so the subscription and the
   * profile fetch can both call it in any order.
   */
  setIsLoyalty() {
    this.setField({ isLoyalty: hasLoyaltyConsent() });
  }

  /**
   * Consent is checked before points, so without it a press asks for consent even on a reward the
   * points do not cover. With consent, a reward of 500 points goes to the owner only if
   * isUnlock(500) holds; otherwise the press does nothing.
   */
  handleOnPressItem(reward: MenuReward) {
    if (!this.state().isLoyalty) askLoyaltyConsent();
    else if (PointsHelpers.isUnlock(reward.points)) this.props().onPressItem(CategoryTypes.REWARDS, reward);
  }
}

class MenuRewardListStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1 };
  dimmed: ViewStyle = { opacity: 0.5 };
  header: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: 12,
    backgroundColor: ColorConstants.MENUREWARD_HEADER_BG,
  };
  title: TextStyle = { ...kitText("BOLD", 18, ColorConstants.MENUREWARD_HEADER_TITLE), flexShrink: 1 };
}
