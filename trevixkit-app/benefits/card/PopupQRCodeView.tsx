import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { fillText } from "../../Common/Helpers/fillText";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { CountdownRingView } from "./CountdownRingView";
import { FramedQRCode } from "./FramedQRCode";
import { type PopupQRCodeProps, type PopupQRCodeState, PopupQRCodeViewModel } from "./PopupQRCodeViewModel";
import { PopupQRCodeViewStyle } from "./PopupQRCodeViewStyle";
import { TimerHelper } from "./TimerHelper";

class PopupQRCode extends ContentView<
  PopupQRCodeProps,
  PopupQRCodeState,
  PopupQRCodeViewModel,
  PopupQRCodeViewStyle
> {
  constructor(props: PopupQRCodeProps) {
    super(props);
    this.bind(new PopupQRCodeViewModel(this), new PopupQRCodeViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { number, closePopup } = this.props;
    const { TEMPORARY_QRCODE } = SettingConstants;
    return (
      <ScrollView style={style.sheet} contentContainerStyle={style.column}>
        <View id={POPUP_TITLE} aria-label={binding.translate("popup.qrcode.title")} style={style.block}>
          {TEMPORARY_QRCODE ? this.temporaryCode() : this.lastingCode()}
        </View>
        <View style={[style.block, style.help]}>
          <TranslationView style={style.bold}>popup.qrcode.not.working</TranslationView>
          <TranslationView style={style.text}>popup.qrcode.not.working.description</TranslationView>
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
          <View style={style.block}>
            <TranslationView style={style.bold}>popup.qrcode.forget</TranslationView>
            <TranslationView style={style.text}>popup.qrcode.forget.description</TranslationView>
            <GenericButtonView
              title={binding.translate("popup.qrcode.forget.button.title")}
              rounded={RoundedConstants.ROUNDED_INPUT}
              style={style.button}
              onPress={binding.handleNavigation}
            />
          </View>
        )}
        <CloseButtonView onPress={closePopup} />
      </ScrollView>
    );
  }

  private lastingCode() {
    const { number } = this.props;
    return (
      <>
        <FramedQRCode value={number} size={137} />
        <Text style={this.style.number} allowFontScaling={false}>
          {number}
        </Text>
      </>
    );
  }

  private temporaryCode() {
    const { binding, style } = this;
    const { temporaryLoyaltyCard: card, secondsStartText } = this.state;
    const size = Math.min(330, ResponsiveHelper.getWidth(98));
    if (!card) return <View style={[style.waiting, { height: size }]}>{SettingConstants.LOADING}</View>;
    return (
      <CountdownRingView size={size} {...binding.countdownOf(card)}>
        <Text style={style.temporaryNumber} allowFontScaling={false}>
          {card.code}
        </Text>
        <FramedQRCode value={card.code} size={127} />
        <Text role="timer" style={style.timer} allowFontScaling={false}>
          {TimerHelper.changeSecondsInTimer(secondsStartText)}
        </Text>
        <TranslationView style={style.narrow}>popup.qrcode.temporary.description</TranslationView>
      </CountdownRingView>
    );
  }
}

/** The member's loyalty card, to be held to a till. */
export const PopupQRCodeView = withPopupContext(PopupQRCode);
