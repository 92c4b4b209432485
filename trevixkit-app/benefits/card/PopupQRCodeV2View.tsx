/*
 * Draws the loyalty card popup with its code on top and a button with icons for typing a code by
 * hand. LoyaltyCardPopup owns the render and calls head and manualEntry; the view model bound in
 * the constructor provides the number, the temporary card and the navigation. A setting decides
 * whether the head shows the lasting code or the temporary one inside the countdown ring.
 */
import { ResponsiveHelper } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { fillText } from "../../Common/Helpers/fillText";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FramedQRCode } from "./FramedQRCode";
import { LoyaltyCardPopup } from "./LoyaltyCardPopup";
import { PopupQRCodeV2ViewStyle } from "./PopupQRCodeV2ViewStyle";
import { type PopupQRCodeProps, PopupQRCodeViewModel } from "./PopupQRCodeViewModel";

class PopupQRCodeV2 extends LoyaltyCardPopup<PopupQRCodeV2ViewStyle> {
  constructor(props: PopupQRCodeProps) {
    super(props);
    this.bind(new PopupQRCodeViewModel(this), new PopupQRCodeV2ViewStyle(this));
  }

  /**
   * The view carries the popup's title id and a translated label, since the temporary variant
   * shows no title text that could name the popup.
   */
  protected head() {
    const { binding, style } = this;
    return (
      <View id={POPUP_TITLE} aria-label={binding.translate("popup.qrcode.title")} style={style.code}>
        {SettingConstants.TEMPORARY_QRCODE ? this.temporaryCode() : this.lastingCode()}
        <TranslationView style={style.description}>popup.qrcode.description</TranslationView>
      </View>
    );
  }

  /**
   * The handler is an arrow function field of the view model, so it can be passed on without
   * losing its `this`. It closes the popup before it navigates.
   */
  protected manualEntry() {
    const { binding, style } = this;
    return (
      <View style={[style.block, style.manualEntry]}>
        <TranslationView style={style.text}>popup.qrcode.forget</TranslationView>
        <Pressable role="button" style={style.button} onPress={binding.handleNavigation}>
          <View style={style.keyboard}>{ImageConstants.ADD_POINTS_KEYBOARD}</View>
          <TranslationView style={style.buttonTitle}>popup.qrcode.forget.button.title</TranslationView>
          <View style={style.arrow}>{ImageConstants.ADD_POINTS_RIGHT}</View>
        </Pressable>
      </View>
    );
  }

  /**
   * The number may be empty at first. When the view model finds it later, it goes into state, and
   * the redraw brings both the code and the text below it up to date.
   */
  private lastingCode() {
    const { style } = this;
    const number = this.binding.number();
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

  /**
   * The callback gets the code of the card now in state, so after a renewal the header and the QR
   * code change together.
   */
  private temporaryCode() {
    const { binding, style } = this;
    return this.countdown(ResponsiveHelper.getWidth(90), (code) => (
      <>
        <Text style={style.temporaryHeader} allowFontScaling={false}>
          {fillText(binding.translate("popup.qrcode.temporary.header"), code)}
        </Text>
        <FramedQRCode value={code} size={137} borderRadius={8} />
      </>
    ));
  }
}

/** The loyalty card on a coloured sheet. */
export const PopupQRCodeV2View = withPopupContext(PopupQRCodeV2);
