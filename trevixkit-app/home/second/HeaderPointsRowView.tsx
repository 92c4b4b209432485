/*
 * Draws the header row that starts with the logo and the balance and, where the setting asks for
 * it, ends with a QR button. The balance is read from PointsHelpers at each render, while the name
 * and the popup come in as functions from the parent.
 */
import { ContentView } from "framework";
import { PointsHelpers } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { BannerHeaderStyle } from "./BannerHeaderStyle";

interface PointsRowProps {
  /** Gives what follows the balance. */
  getName: () => string;
  showQRCodePopup: () => void;
}

/** The balance, then the member's name. */
export class HeaderPointsRowView extends ContentView<
  PointsRowProps,
  object,
  PlainViewModel<PointsRowProps>,
  BannerHeaderStyle
> {
  constructor(props: PointsRowProps) {
    super(props);
    this.bind(new PlainViewModel(this), new BannerHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { getName, showQRCodePopup } = this.props;
    // Unknown points read as 0. JSX drops the line break before getName, so its text must bring
    // its own separator: for "Alexandra" the balance is followed by " | Alexand...".
    return (
      <View style={style.row}>
        <View style={style.logo}>{ImageHelper.switchImage(ImageConstants.LOGO_APP, "contain")}</View>
        <Text role="heading" style={style.balance} allowFontScaling={false}>
          {PointsHelpers.getPoints() ?? 0} {binding.translate("generic.coins")}
          {getName()}
        </Text>
        {SettingConstants.QR_IN_HEADER && (
          <Pressable
            role="button"
            aria-label={binding.translate("home.qr.yourid")}
            style={style.qrCode}
            onPress={showQRCodePopup}
          >
            <Icon of={ImageConstants.QRCODE_IMAGE} size={50} />
          </Pressable>
        )}
      </View>
    );
  }
}
