/*
 * Announces a received voucher in a scrolling column: title, description, the picture of a scratch
 * cover, a button and a close button. The popup declares no state of its own. The main button goes
 * through the view model's onClick, whereas the close button calls the closePopup prop directly.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { MessagePopupViewModel } from "../../Common/Popups/MessagePopupViewModel";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

interface PopupVoucherReceivedProps extends PopupMembers {
  /** Leads to the game. */
  onClick: () => void;
}

class PopupVoucherReceived extends ContentView<
  PopupVoucherReceivedProps,
  object,
  MessagePopupViewModel<PopupVoucherReceivedProps>,
  PopupVoucherReceivedStyle
> {
  constructor(props: PopupVoucherReceivedProps) {
    super(props);
    this.bind(new MessagePopupViewModel(this), new PopupVoucherReceivedStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <ScrollView bounces={false} contentContainerStyle={style.column}>
        <View id={POPUP_TITLE} role="heading">
          <TranslationView style={style.title}>popup.voucher.received.title</TranslationView>
        </View>
        <TranslationView style={style.description}>popup.voucher.received.desc</TranslationView>
        <View style={style.cover}>{ImageHelper.switchImage(ImageConstants.SCRATCH_COVER, "contain")}</View>
        <GenericButtonView
          title={binding.translate("popup.voucher.received.button")}
          rounded={RoundedConstants.ROUNDED_INPUT}
          onPress={binding.onClick}
        />
        <CloseButtonView onPress={this.props.closePopup} />
      </ScrollView>
    );
  }
}

/** Tells the member that a scratch game has come. */
export const PopupVoucherReceivedView = withPopupContext(PopupVoucherReceived);

class PopupVoucherReceivedStyle extends ContentViewStyle {
  /**
   * flexGrow fills the sheet when the content is short, and space-evenly then spreads the spare
   * height over six places around the five children: 60 spare points put 10 in each, on top of the
   * gap of 4 between neighbours. With taller content only the gap is left and the column scrolls.
   */
  column: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 4,
    paddingHorizontal: 40,
    paddingTop: 10,
    paddingBottom: 10,
  };
  title: TextStyle = {
    ...kitText("BOLD", 22),
    textAlign: "center",
  };
  /**
   * Built from title, which therefore has to be declared first; only the font family and the size
   * are replaced.
   */
  description: TextStyle = { ...this.title, fontFamily: FontConstants.FONT_MEDIUM, fontSize: 18 };
  /**
   * Width and height use the same call, so the box stays square, and the hidden overflow lets the
   * rounded corners cut the picture.
   */
  cover: ViewStyle = {
    width: ResponsiveHelper.getHeight(20),
    height: ResponsiveHelper.getHeight(20),
    borderRadius: 30,
    overflow: "hidden",
  };
}
