/*
 * Times the celebration of earned coins: number, closing text and an optional sound, with a
 * refresh of loyalty data and profile alongside. Everything starts on mounting, and the animations
 * stop on unmounting. Closing may lead on to the popup that asks for a vote.
 */
import { loadSound, type Sound } from "device/sound";
import { Application, type ContentView, ContentViewModel } from "framework";
import { ManagersConstants } from "platform-client";
import { Animated } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { isVoteDue } from "../popups/voteForApp";

export interface PopupCoinsProps {
  coins: number;
  /** Shown as it is, in place of the usual words. */
  message?: string;
}

export class PopupCoinsViewModel extends ContentViewModel<PopupCoinsProps> {
  /** A phone keeps a player for each sound that is loaded: one serves every popup. */
  private static sound?: Sound;

  /** Size and opacity of the number. */
  readonly animation = new Animated.Value(0);
  /** Opacity of the closing text. */
  readonly buttonsAnimation = new Animated.Value(0);

  constructor(view: ContentView<PopupCoinsProps>) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    const appear = { toValue: 1, useNativeDriver: onNativeDriver };
    // The coins fall for four seconds.
    Animated.spring(this.animation, { ...appear, delay: 4000, tension: 1, friction: 3 }).start();
    // The closing text fades in from the fifth to the sixth second, after the number has begun to
    // spring up.
    Animated.timing(this.buttonsAnimation, { ...appear, delay: 5000, duration: 1000 }).start();
    if (SettingConstants.POPUP_COINS_SOUND_ENABLED) this.playSound();
    Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
    Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
  }

  componentWillUnmount() {
    this.animation.stopAnimation();
    this.buttonsAnimation.stopAnimation();
  }

  /**
   * An arrow function, because the view hands it to the button without its object.
   */
  handleCloseButton = () => {
    this.showVoteForAppPopup();
  };

  /**
   * Closes first, since the check for a due vote is awaited and would otherwise hold this popup
   * open.
   */
  async showVoteForAppPopup() {
    this.closePopUp();
    if (SettingConstants.VOTE_FOR_APP_ENABLED && (await isVoteDue())) {
      this.showPopUp(SettingConstants.getPopupVoteForApp());
    }
  }

  private async playSound() {
    try {
      // Loaded only if no earlier popup has done so. A failure leaves the field unset, so the next
      // popup tries again.
      PopupCoinsViewModel.sound ??= await loadSound(require("../../Common/Assets/default_coins_earned.wav"));
    } catch (failure) {
      console.log("failed to load the sound", failure);
      return;
    }
    setTimeout(() => {
      PopupCoinsViewModel.sound
        ?.play()
        .catch(() => console.log("playback failed due to audio decoding errors"));
    }, 50);
  }
}
