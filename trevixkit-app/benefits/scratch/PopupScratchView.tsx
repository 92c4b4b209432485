/*
 * Shows a prize picture under a cover that is scratched away, then reveals whether the game is
 * won. ScratchSurface reports percentages to the view model; past the threshold hasFinishedScratch
 * turns true, and the next render swaps the texts, adds the button and, on a win, plays the
 * celebration over the page. The outcome comes in as the hasWon prop, so scratching has no
 * influence on it.
 */
import { ClearOfBars } from "device/safeArea";
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Platform, Text, View } from "react-native";
import { LottieView, TranslationView } from "velmora-ui";
import { CloseButtonView } from "../../Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../Common/Buttons/GenericButtonView";
import { ImageHelper, type ImageValue } from "../../Common/Pictures/ImageHelper";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { PopupScratchViewModel } from "./PopupScratchViewModel";
import { PopupScratchViewStyle, SURFACE } from "./PopupScratchViewStyle";
import { ScratchSurface } from "./ScratchSurface";

export interface PopupScratchProps extends PopupMembers {
  /**
   * Runs at most once for each instance of the popup, after the finished state has been set.
   */
  onFinishScratch: () => void;
  /** The button spins until what this returns has settled. */
  onPressButton: () => unknown;
  /** The cover, and what lies under it. */
  foregroundImage: ImageValue;
  hiddenImage: ImageValue;
  /**
   * When false, titleWin, subTitleWin and btnText go unused and fixed keys for a lost game take
   * their place.
   */
  hasWon: boolean;
  /** Keys of the texts: two for the scratching, three for a game that is won. */
  title: string;
  subtitle: string;
  titleWin: string;
  subTitleWin: string;
  btnText: string;
}

export interface PopupScratchState {
  hasFinishedScratch: boolean;
  /** Of the celebration. */
  animOpacity: number;
  isLoading: boolean;
}

/**
 * Handed to the surface as its brush. It differs by platform, as does THRESHOLD in the view model:
 * 45 goes with 55 percent on iOS, 30 with 27 percent elsewhere.
 */
const BRUSH = Platform.OS === "ios" ? 45 : 30;

export class PopupScratch extends ContentView<
  PopupScratchProps,
  PopupScratchState,
  PopupScratchViewModel,
  PopupScratchViewStyle
> {
  constructor(props: PopupScratchProps) {
    super(props);
    this.bind(new PopupScratchViewModel(this), new PopupScratchViewStyle(this));
  }

  render() {
    // The page and, through the view model, the popup's background take the same colour, so the
    // bars blend in with them.
    const { SCRATCH_GAME_BG } = ColorConstants;
    return (
      <ClearOfBars top={SCRATCH_GAME_BG}>
        <StatusBarOver isDark={isDarkColor(SCRATCH_GAME_BG)} />
        {this.game()}
      </ClearOfBars>
    );
  }

  /**
   * The cover lies over the prize because it is absolutely positioned and comes later in the
   * frame. The surface is named with the subtitle prop, not getSubTitle, so its name stays the
   * same when the texts change. onPressButton is an ordinary method and needs the arrow to keep
   * its this; handleScratch and endCelebration are arrow fields and can be passed as they are.
   */
  private game() {
    const { binding, style } = this;
    const { foregroundImage, hiddenImage, subtitle, hasWon, closePopup } = this.props;
    const { hasFinishedScratch, animOpacity, isLoading } = this.state;
    return (
      <View style={style.page}>
        <View style={style.logo}>{ImageHelper.switchImage(ImageConstants.SCRATCH_LOGO_TOP, "contain")}</View>
        <View aria-live="polite" style={style.texts}>
          <Text id={POPUP_TITLE} role="heading" style={style.title} allowFontScaling={false}>
            {binding.translate(binding.getTitle())}
          </Text>
          <TranslationView style={style.subtitle}>{binding.getSubTitle()}</TranslationView>
        </View>
        <View style={style.frame}>
          <View style={style.prize}>{ImageHelper.switchImage(hiddenImage, "contain")}</View>
          <View style={style.cover}>
            <ScratchSurface
              cover={foregroundImage}
              side={SURFACE}
              brush={BRUSH}
              name={binding.translate(subtitle)}
              onScratch={binding.handleScratch}
            />
          </View>
        </View>
        <View style={style.buttons}>
          {hasFinishedScratch && (
            <GenericButtonView
              reverse
              title={binding.getButtonText()}
              isLoading={isLoading}
              style={style.button}
              styleText={style.buttonText}
              onPress={() => binding.onPressButton()}
            />
          )}
          <CloseButtonView onPress={closePopup} />
        </View>
        {hasFinishedScratch && hasWon && (
          <View testID="celebration" style={[style.celebration, { opacity: animOpacity }]}>
            <LottieView
              source={AnimationConstants.SCRATCH_WINNER}
              resizeMode="cover"
              onEnd={binding.endCelebration}
            />
          </View>
        )}
      </View>
    );
  }
}

/** The scratch game of a voucher. It only reveals whether that has won. */
export const PopupScratchView = withPopupContext(PopupScratch);
