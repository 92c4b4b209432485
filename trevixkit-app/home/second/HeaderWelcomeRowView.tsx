/*
 * Draws the header row with the logo, a greeting and the coins counter. The greeting comes from
 * the view model, the points straight from PointsHelpers at render time, and the loyalty flag from
 * the parent.
 */
import { ContentView } from "framework";
import { PointsHelpers, type User } from "platform-client";
import { Text, View } from "react-native";
import { CoinsViewV2 } from "../../benefits/coins/CoinsViewV2";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { BannerHeaderStyle } from "./BannerHeaderStyle";

interface WelcomeRowProps {
  user: User;
  isLoyalty: boolean;
}

/** The greeting, then the balance. */
export class HeaderWelcomeRowView extends ContentView<
  WelcomeRowProps,
  object,
  HomeHeaderViewModel<WelcomeRowProps>,
  BannerHeaderStyle
> {
  constructor(props: WelcomeRowProps) {
    super(props);
    this.bind(new HomeHeaderViewModel(this), new BannerHeaderStyle(this));
  }

  render() {
    const { style } = this;
    // The title has a flex of 1, so it takes the width that logo and counter leave, and it is cut
    // after two lines. Points go on as they are, without the fallback to 0 that
    // HeaderPointsRowView has.
    return (
      <View style={style.welcomeRow}>
        <View style={style.logo}>{ImageHelper.switchImage(ImageConstants.LOGO_APP, "contain")}</View>
        <Text role="heading" style={style.title} numberOfLines={2} allowFontScaling={false}>
          {this.binding.getGreeting()}
        </Text>
        <CoinsViewV2
          type="medium"
          points={PointsHelpers.getPoints()}
          isLoyalty={this.props.isLoyalty}
          background={SettingConstants.HEADER_HOME_COINS_HAS_BG}
        />
      </View>
    );
  }
}
