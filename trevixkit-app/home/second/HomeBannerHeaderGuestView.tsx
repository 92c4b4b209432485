/*
 * Draws the banner for visitors who are not connected: a picture behind, a row with logo, title
 * and perhaps the coins, and at the bottom an invitation to create an account. The press on its
 * button goes to the view model's showConnectPopup. What is shown depends on the props, the
 * settings and the helpers, not on state kept here.
 */
import { ContentView } from "framework";
import { GuestHelper, PointsHelpers } from "platform-client";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CoinsViewV2 } from "../../benefits/coins/CoinsViewV2";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { BannerHeaderStyle } from "./BannerHeaderStyle";

interface GuestProps {
  /**
   * Undefined until the home has received its banners, so the picture has to cope with no address
   * at first.
   */
  urlImage?: string;
}

/** The banner that invites a guest to become a member. */
export class HomeBannerHeaderGuestView extends ContentView<
  GuestProps,
  object,
  HomeHeaderViewModel<GuestProps>,
  BannerHeaderStyle
> {
  constructor(props: GuestProps) {
    super(props);
    this.bind(new HomeHeaderViewModel(this), new BannerHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Both conditions must hold: with a guest from GuestHelper, or with the coins set to the left
    // of the header, the counter is left out and the title takes its width.
    const hasBalance = !GuestHelper.getGuest() && !SettingConstants.DISPLAY_COINS_IN_HEADER_LEFT;
    // The picture comes first so that the row and the invitation are drawn over it.
    return (
      <View style={style.header}>
        <View style={style.behindGuest}>{ImageHelper.switchImage(this.props.urlImage)}</View>
        <View style={style.row}>
          <View style={style.logo}>{ImageHelper.switchImage(ImageConstants.LOGO_APP, "contain")}</View>
          <Text role="heading" style={style.title} allowFontScaling={false}>
            {binding.translate("home.header.title.not.connected")}
          </Text>
          {hasBalance && <CoinsViewV2 type="medium" points={PointsHelpers.getPoints()} />}
        </View>
        <View style={style.invitation}>
          <TranslationView style={style.invitationText}>
            home.header.description.not.connected
          </TranslationView>
          <GenericButtonView
            title={binding.translate("generic.create.account")}
            rounded={RoundedConstants.ROUNDED_INPUT}
            style={style.invitationButton}
            onPress={binding.showConnectPopup}
          />
        </View>
      </View>
    );
  }
}
