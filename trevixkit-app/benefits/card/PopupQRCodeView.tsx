/*
 * Draws the loyalty card popup with a help text under the code and a standard button for manual
 * entry. The shared base class renders the column and calls head and manualEntry, while the view
 * model bound in the constructor feeds both. Depending on a setting, the head holds the lasting
 * number with its QR code, or the temporary code inside the countdown ring.
 */
import { ResponsiveHelper } from "platform-client";
import { Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FramedQRCode } from "./FramedQRCode";
import { LoyaltyCardPopup } from "./LoyaltyCardPopup";
import { type PopupQRCodeProps, PopupQRCodeViewModel } from "./PopupQRCodeViewModel";
import { PopupQRCodeViewStyle } from "./PopupQRCodeViewStyle";

class PopupQRCode extends LoyaltyCardPopup<PopupQRCodeViewStyle> {
  constructor(props: PopupQRCodeProps) {
    super(props);
    this.bind(new PopupQRCodeViewModel(this), new PopupQRCodeViewStyle(this));
  }

  /**
   * Only the first block carries the popup's title id and label; the help stays outside it as a
   * section of its own.
   */
  protected head() {
    const { binding, style } = this;
    return (
      <>
        <View id={POPUP_TITLE} aria-label={binding.translate("popup.qrcode.title")} style={style.block}>
          {SettingConstants.TEMPORARY_QRCODE ? this.temporaryCode() : this.lastingCode()}
        </View>
        <View style={[style.block, style.help]}>
          <TranslationView style={style.bold}>popup.qrcode.not.working</TranslationView>
          <TranslationView style={style.text}>popup.qrcode.not.working.description</TranslationView>
        </View>
      </>
    );
  }

  protected manualEntry() {
    const { binding, style } = this;
    return (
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
    );
  }

  /**
   * Code and text are drawn from the same number, so what is scanned and what is read agree. It is
   * empty until the member's number is known.
   */
  private lastingCode() {
    const number = this.binding.number();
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
    const { style } = this;
    // The ring follows the screen's width but stops growing at 330: a computed 380 gives 330,
    // while 310 stays 310. The code inside has a fixed size, so a wider ring would only add empty
    // space around it. The timer and its description are added below these children by countdown.
    return this.countdown(Math.min(330, ResponsiveHelper.getWidth(98)), (code) => (
      <>
        <Text style={style.temporaryNumber} allowFontScaling={false}>
          {code}
        </Text>
        <FramedQRCode value={code} size={127} />
      </>
    ));
  }
}

/** The member's loyalty card, to be held to a till. */
export const PopupQRCodeView = withPopupContext(PopupQRCode);
