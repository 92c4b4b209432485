/*
 * Lists a button for each entry of one table and opens the popup that entry builds. Popups that
 * report back share a single callback, which raises the counter at the top, so a press inside a
 * popup can be seen to have arrived. A new table entry gets its button by itself, with its label
 * looked up under kit.popups and its name.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import type { NewsItem } from "platform-client";
import type { ReactElement } from "react";
import { ImageConstants, PopupConnectV2View, PopupGenericView, SettingConstants } from "trevixkit-app";
import { Choice, Labelled, Page } from "../gallery/Page";

/**
 * Holds just the fields given here; the cast lets it pass as a full news item, so a popup that
 * reads another field finds undefined.
 */
const news: NewsItem = {
  id: 1,
  title: "Deux loutres sont nées",
  description: "Les jumelles restent encore quelques semaines au terrier.",
  thumbnail: "/img/scene/otter.webp",
  image: "/img/scene/otter.webp",
} as NewsItem;

/** Every popup of the registry, with what a page would give it. */
export class PopupsPage extends ContentView<object, { chosen: number }> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { chosen: 0 };
  }

  render() {
    return (
      <Page title="kit.popups">
        <Labelled text="kit.chosen" value={this.state.chosen} />
        {Object.entries(this.popups).map(([name, popup]) => (
          <Choice key={name} text={`kit.popups.${name}`} onPress={() => this.binding.showPopUp(popup())} />
        ))}
      </Page>
    );
  }

  /**
   * Counts from the previous state, so that two calls in quick succession give 2 and not 1. As an
   * arrow field it can be handed to a popup without losing this.
   */
  private choose = () => this.setState(({ chosen }) => ({ chosen: chosen + 1 }));

  /**
   * Each entry is a function, so its popup is built on the press and not with the page. A popup
   * opened twice is therefore made anew, with the settings of that moment.
   */
  private popups: Record<string, () => ReactElement> = {
    login: () => SettingConstants.getPopupLogin(),
    loginV2: () => (
      <PopupGenericView height={75} minHeight={540}>
        <PopupConnectV2View />
      </PopupGenericView>
    ),
    qrCode: () => SettingConstants.getPopupQrCode("2601234567890", true),
    coins: () => SettingConstants.getPopupCoins(50, "Merci !"),
    news: () => SettingConstants.getPopupNews(news),
    voucher: () => SettingConstants.getPopupVoucherReceived(this.choose),
    // The counter callback goes in twice, so both of this popup's callbacks raise the same number.
    scratch: () =>
      SettingConstants.getPopupScratch(
        this.choose,
        this.choose,
        ImageConstants.SCRATCH_COVER,
        "/img/scene/lion.webp",
        true,
        undefined,
        "scratch.game.title",
        "scratch.game.subtitle",
        "scratch.game.titleWinURL",
        "scratch.game.subtitleWinURL",
        "scratch.game.btnTextURL",
      ),
    history: () => SettingConstants.getPopupHistoric(),
    rewardTag: () => SettingConstants.getPopupRewardTag(["reward.tag.food", "reward.tag.gift"], this.choose),
    navigation: () => SettingConstants.getPopupNavigation({ latitude: 50.58, longitude: 3.89 }),
    profile: () => SettingConstants.getPopupAdvancedProfile(),
    profileFinished: () => SettingConstants.getPopupAdvancedProfileFinished(),
    vote: () => SettingConstants.getPopupVoteForApp(),
    twoFactor: () => SettingConstants.getPopup2FA(this.choose),
    twoFactorOff: () => SettingConstants.getPopup2FADesactivate(this.choose),
  };
}
