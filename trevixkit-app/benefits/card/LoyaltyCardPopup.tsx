/*
 * Lays out the loyalty card popup as one scrolling column and leaves the parts that differ to its
 * subclasses. They supply the head and the manual entry, and their heads call countdown when
 * temporary codes are switched on. In that case the lasting number gets a block of its own here,
 * because the head is taken up by the temporary code. Data and decisions come from the bound view
 * model.
 */
import { ContentView } from "framework";
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { fillText } from "../../Common/Helpers/fillText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { CountdownRingView } from "./CountdownRingView";
import type { PopupQRCodeV2ViewStyle } from "./PopupQRCodeV2ViewStyle";
import type { PopupQRCodeProps, PopupQRCodeState, PopupQRCodeViewModel } from "./PopupQRCodeViewModel";
import type { PopupQRCodeViewStyle } from "./PopupQRCodeViewStyle";
import { TimerHelper } from "./TimerHelper";

/** What both layouts of the loyalty card draw alike. */
export abstract class LoyaltyCardPopup<
  Style extends PopupQRCodeViewStyle | PopupQRCodeV2ViewStyle,
> extends ContentView<PopupQRCodeProps, PopupQRCodeState, PopupQRCodeViewModel, Style> {
  /** The code, and the words around it. */
  protected abstract head(): ReactNode;
  /**
   * Called only when the view model offers manual entry.
   */
  protected abstract manualEntry(): ReactNode;

  render() {
    const { binding, style } = this;
    return (
      <ScrollView style={style.sheet} contentContainerStyle={style.column}>
        {this.head()}
        {SettingConstants.TEMPORARY_QRCODE && (
          <View style={style.block}>
            <TranslationView style={style.bold}>popup.qrcode.code</TranslationView>
            <Text style={style.text} allowFontScaling={false}>
              {fillText(binding.translate("popup.qrcode.code.description"), binding.number())}
            </Text>
          </View>
        )}
        {binding.offersManualEntry() && this.manualEntry()}
        <CloseButtonView onPress={this.props.closePopup} />
      </ScrollView>
    );
  }

  /** The ring that runs out with the temporary code, and the time that is left. */
  protected countdown(size: number, drawCode: (code: string) => ReactNode) {
    const { binding, style } = this;
    const { temporaryLoyaltyCard: card, secondsStartText } = this.state;
    // The ring reads its start time when it is created, so it must not be mounted before there is
    // a card. The placeholder takes the ring's height, which keeps the column from jumping when
    // the card arrives.
    if (!card) return <View style={[style.waiting, { height: size }]}>{SettingConstants.LOADING}</View>;
    // The popup redraws every second with a newer start time, but the ring takes that up only at
    // creation and after a renewal, so its count is not disturbed.
    return (
      <CountdownRingView size={size} {...binding.countdownOf(card)}>
        {drawCode(card.code)}
        <Text role="timer" style={style.timer} allowFontScaling={false}>
          {TimerHelper.changeSecondsInTimer(secondsStartText)}
        </Text>
        <TranslationView style={style.small}>popup.qrcode.temporary.description</TranslationView>
      </CountdownRingView>
    );
  }
}
