import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Pressable, ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { fillText } from "../../Common/Helpers/fillText";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { CountdownRingView } from "./CountdownRingView";
import { FramedQRCode } from "./FramedQRCode";
import { PopupQRCodeV2ViewStyle } from "./PopupQRCodeV2ViewStyle";
import { type PopupQRCodeProps, type PopupQRCodeState, PopupQRCodeViewModel } from "./PopupQRCodeViewModel";
import { TimerHelper } from "./TimerHelper";

class PopupQRCodeV2 extends ContentView<
  PopupQRCodeProps,
  PopupQRCodeState,
  PopupQRCodeViewModel,
  PopupQRCodeV2ViewStyle
> {
  constructor(props: PopupQRCodeProps) {
    super(props);
    this.bind(new PopupQRCodeViewModel(this), new PopupQRCodeV2ViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { number, closePopup } = this.props;
    const { TEMPORARY_QRCODE } = SettingConstants;
    return (
      <ScrollView style={style.sheet} contentContainerStyle={style.column}>
        <View id={POPUP_TITLE} aria-label={binding.translate("popup.qrcode.title")} style={style.code}>
          {TEMPORARY_QRCODE ? this.temporaryCode() : this.lastingCode()}
          <TranslationView style={style.description}>popup.qrcode.description</TranslationView>
        </View>
        {TEMPORARY_QRCODE && (
          <View style={style.block}>
            <TranslationView style={style.bold}>popup.qrcode.code</TranslationView>
            <Text style={style.text} allowFontScaling={false}>
              {fillText(binding.translate("popup.qrcode.code.description"), number)}
            </Text>
          </View>
        )}
        {binding.offersManualEntry() && (
          <View style={[style.block, style.manualEntry]}>
            <TranslationView style={style.text}>popup.qrcode.forget</TranslationView>
            <Pressable role="button" style={style.button} onPress={binding.handleNavigation}>
              <View style={style.keyboard}>{ImageConstants.ADD_POINTS_KEYBOARD}</View>
              <TranslationView style={style.buttonTitle}>popup.qrcode.forget.button.title</TranslationView>
              <View style={style.arrow}>{ImageConstants.ADD_POINTS_RIGHT}</View>
            </Pressable>
          </View>
        )}
        <CloseButtonView onPress={closePopup} />
      </ScrollView>
    );
  }

  private lastingCode() {
    const { style } = this;
    const { number } = this.props;
    return (
      <>
        <TranslationView style={style.title}>popup.qrcode.title</TranslationView>
        <FramedQRCode value={number} size={128} borderRadius={8} />
        <Text style={style.text} allowFontScaling={false}>
          {number}
        </Text>
      </>
    );
  }

  private temporaryCode() {
    const { binding, style } = this;
    const { temporaryLoyaltyCard: card, secondsStartText } = this.state;
    const size = ResponsiveHelper.getWidth(90);
    if (!card) return <View style={[style.waiting, { height: size }]}>{SettingConstants.LOADING}</View>;
    return (
      <CountdownRingView size={size} {...binding.countdownOf(card)}>
        <Text style={style.temporaryHeader} allowFontScaling={false}>
          {fillText(binding.translate("popup.qrcode.temporary.header"), card.code)}
        </Text>
        <FramedQRCode value={card.code} size={137} borderRadius={8} />
        <Text role="timer" style={style.timer} allowFontScaling={false}>
          {TimerHelper.changeSecondsInTimer(secondsStartText)}
        </Text>
        <TranslationView style={style.small}>popup.qrcode.temporary.description</TranslationView>
      </CountdownRingView>
    );
  }
}

/** The loyalty card on a coloured sheet. */
export const PopupQRCodeV2View = withPopupContext(PopupQRCodeV2);
