/*
 * Draws the number before the coin, on a pill if asked, and decides by the member's standing what
 * a press does. It reuses the sizes and wording of the shared view model, whose `onPress` is
 * overridden here to put the guest, consent and login checks before the history. The row stays a
 * button in each of these cases unless `disableOnPress` is set.
 */
import { Application, ContentView, ContentViewStyle, Managers } from "framework";
import { GuestHelper } from "platform-client";
import { type StyleProp, Text, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { Coin, CoinsRow } from "./CoinsParts";
import { type CoinsProps, CoinsViewModel } from "./CoinsViewModel";

interface CoinsV2Props extends CoinsProps {
  /** Without the consent to the loyalty programme it is pale, and a press asks for that. */
  isLoyalty?: boolean;
  /** Stands on a pill. */
  background?: boolean;
  /**
   * Applied last, so it can override even the font size that comes from the type.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** A number, then the coin. A press opens the history. */
export class CoinsViewV2 extends ContentView<CoinsV2Props, object, CoinsViewModelV2, CoinsViewV2Style> {
  constructor(props: CoinsV2Props) {
    super(props);
    this.bind(new CoinsViewModelV2(this), new CoinsViewV2Style(this));
  }

  render() {
    const { binding, style } = this;
    const { background, disableOnPress, isLoyalty, textStyle } = this.props;
    return (
      <CoinsRow
        name={binding.inWords()}
        onPress={disableOnPress ? undefined : () => binding.onPress()}
        style={[background && style.pill, !isLoyalty && style.pale, this.props.style]}
      >
        <Text style={[style.text, { fontSize: binding.typeText() }, textStyle]} allowFontScaling={false}>
          {binding.points()}
        </Text>
        <Coin size={binding.typeImage()} />
      </CoinsRow>
    );
  }
}

class CoinsViewModelV2 extends CoinsViewModel<CoinsV2Props> {
  /**
   * The order matters: a guest gets no reaction, a member without consent is asked for it, and
   * only then does the token decide between the history and the login popup.
   */
  onPress() {
    if (GuestHelper.getGuest()) return;
    if (!this.props().isLoyalty) this.showGDPRPopup();
    else if (Application.current.resolve(Managers.AUTH_MANAGER).token) super.onPress();
    else this.showPopUp(SettingConstants.getPopupLogin(true));
  }
}

class CoinsViewV2Style extends ContentViewStyle {
  pill: ViewStyle = { padding: 10, borderRadius: 25, backgroundColor: ColorConstants.BG_COINS_INDICATOR };
  /**
   * An omitted `isLoyalty` counts as no consent, so a caller that leaves it out gets the pale row.
   */
  pale: ViewStyle = { opacity: 0.5 };
  text: TextStyle = {
    marginRight: 10,
    color: ColorConstants.COLOR_COINS_TEXT,
    fontFamily: FontConstants.COINS_INDICATIONS_FONT,
  };
}
