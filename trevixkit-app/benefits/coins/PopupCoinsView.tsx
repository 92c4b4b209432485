/*
 * Lays the falling coins over the whole popup and places the earned number, a message and the
 * closing text above them. The view model owns both animated values and starts them on mounting;
 * this view only ties them to opacity and scale. Closing goes through the view model too, which
 * may follow up with another popup.
 */
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Animated, Pressable, StyleSheet, Text, View } from "react-native";
import { LottieView, TranslationView } from "velmora-ui";
import { POPUP_TITLE } from "../../Common/Popups/PopupContext";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { type PopupCoinsProps, PopupCoinsViewModel } from "./PopupCoinsViewModel";
import { PopupCoinsViewStyle } from "./PopupCoinsViewStyle";

/** Coins just earned: they rain down, then their number springs up. */
export class PopupCoinsView extends ContentView<
  PopupCoinsProps,
  object,
  PopupCoinsViewModel,
  PopupCoinsViewStyle
> {
  constructor(props: PopupCoinsProps) {
    super(props);
    this.bind(new PopupCoinsViewModel(this), new PopupCoinsViewStyle(this));
  }

  /**
   * Later siblings are drawn over earlier ones, so the coin animation has to come before the
   * texts. An empty message falls back to the usual words, just like a missing one.
   */
  render() {
    const { binding, style } = this;
    // Both start at 0, so number and closing text are invisible until their delays are over.
    const { animation, buttonsAnimation } = binding;
    const { coins, message } = this.props;
    return (
      <View style={style.page}>
        <StatusBarOver isDark={false} />
        <View style={StyleSheet.absoluteFill}>
          <LottieView source={AnimationConstants.LOTTIE_COINS} resizeMode="cover" />
        </View>
        <View style={style.above} />
        <Animated.View
          id={POPUP_TITLE}
          style={[style.earned, { opacity: animation, transform: [{ scale: animation }] }]}
        >
          <Text style={style.coins} numberOfLines={1} adjustsFontSizeToFit allowFontScaling={false}>
            +{coins}
          </Text>
          <Text style={style.message} allowFontScaling={false}>
            {message || binding.translate("popup.coins.subtitle")}
          </Text>
        </Animated.View>
        <Animated.View style={[style.below, { opacity: buttonsAnimation }]}>
          <Pressable role="button" style={style.close} onPress={binding.handleCloseButton}>
            <TranslationView style={style.closeText}>popup.coins.button.close.title</TranslationView>
          </Pressable>
        </Animated.View>
      </View>
    );
  }
}
