/*
 * Draws a balance or price as a pill with a coin, and can lay a veil over it that asks for the
 * loyalty consent. The props choose the text and whether the pill takes a press, while the view
 * model supplies the sizes, the number and the popups. The row underneath loses its own press when
 * the veil is there, so the consent is then the one thing a press can lead to.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { ShadowView } from "../../Common/Widgets/ShadowView";
import { Coin, CoinsRow } from "./CoinsParts";
import { type CoinsProps, CoinsViewModel } from "./CoinsViewModel";

interface CoinsViewProps extends CoinsProps {
  /** Shown after a slash. */
  maxPoints?: number;
  /** Leaves out the word for coins. */
  dontShowText?: boolean;
  /** Floats over its neighbours. */
  absolute?: boolean;
  /** Veiled, for members who refuse the loyalty programme. */
  isDisabled?: boolean;
}

/** A number of coins in a pill. A press opens the history. */
export class CoinsView extends ContentView<
  CoinsViewProps,
  object,
  CoinsViewModel<CoinsViewProps>,
  CoinsViewStyle
> {
  constructor(props: CoinsViewProps) {
    super(props);
    this.bind(new CoinsViewModel(this), new CoinsViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { absolute, disableOnPress, isDisabled } = this.props;
    // Serves as the visible text and as the button's accessible name, so the two can't drift
    // apart.
    const text = this.text();
    return (
      <View style={[style.box, absolute && style.floating, this.props.style]}>
        <ShadowView down={-5} opacityDown={0.03} borderdown={20} minusWidth={15}>
          <CoinsRow
            name={text}
            onPress={disableOnPress || isDisabled ? undefined : () => binding.onPress()}
            style={[style.pill, { paddingHorizontal: binding.typeContainer() }]}
          >
            <Coin size={binding.typeImage()} />
            <Text style={[style.text, { fontSize: binding.typeText() }]} allowFontScaling={false}>
              {text}
            </Text>
          </CoinsRow>
        </ShadowView>
        {isDisabled && (
          <Pressable
            role="button"
            aria-label={binding.translate("details.locked.earnrewards")}
            style={style.veil}
            onPress={() => binding.showGDPRPopup()}
          />
        )}
      </View>
    );
  }

  /**
   * With 120 points and a maximum of 200 this gives "120/200". The maximum wins over
   * `dontShowText`, and the type check lets a maximum of 0 through, as "120/0".
   */
  private text() {
    const { binding } = this;
    const { maxPoints, dontShowText } = this.props;
    if (typeof maxPoints === "number") return `${binding.points()}/${maxPoints}`;
    return dontShowText ? String(binding.points()) : binding.inWords();
  }
}

class CoinsViewStyle extends ContentViewStyle {
  box: ViewStyle = { alignSelf: "center", zIndex: 1 };
  /**
   * Merged after `box`, it takes the pill out of the flow while the stacking order from `box`
   * stays.
   */
  floating: ViewStyle = { position: "absolute" };
  pill: ViewStyle = {
    justifyContent: "center",
    gap: 7,
    borderRadius: 26,
    backgroundColor: ColorConstants.COINS_INDICATOR_BG,
  };
  text: TextStyle = {
    paddingVertical: 10,
    color: ColorConstants.COLOR_COINS_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
  };
  /**
   * Fills the box and lies above the pill. At 0.9 the number still shows through faintly.
   */
  veil: ViewStyle = {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    borderRadius: 26,
    backgroundColor: "white",
    opacity: 0.9,
  };
}
