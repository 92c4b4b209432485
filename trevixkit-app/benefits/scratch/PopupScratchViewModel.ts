/*
 * Turns the reported percentages into a single end of the game and picks the texts for before and
 * after it. The title and subtitle getters are called during render, so the change of
 * hasFinishedScratch alone switches them from the scratching texts to those of a win or a loss.
 */
import { ContentViewModel } from "framework";
import { Platform } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import type { PopupScratch, PopupScratchProps, PopupScratchState } from "./PopupScratchView";

/** The percent of the cover above which the game has ended. */
const THRESHOLD = Platform.OS === "ios" ? 55 : 27;

export class PopupScratchViewModel extends ContentViewModel<PopupScratchProps, PopupScratchState> {
  /** Several moves may be reported before the state has changed. */
  private hasEnded = false;

  constructor(view: PopupScratch) {
    super(view);
    this.initialState({ hasFinishedScratch: false, animOpacity: 1, isLoading: false });
  }

  /** The sheet shows under Android's navigation bar. */
  componentDidMount() {
    this.props().changeBackgroundColor(ColorConstants.SCRATCH_GAME_BG);
  }

  handleScratch = (percent: number) => {
    // The bound itself is not enough: with 27, a report of 27 lets the game go on and 28 ends it.
    if (percent <= THRESHOLD || this.hasEnded) return;
    this.hasEnded = true;
    this.setField({ hasFinishedScratch: true }, () => this.props().onFinishScratch());
  };

  getTitle() {
    const { title, titleWin, hasWon } = this.props();
    if (!this.state().hasFinishedScratch) return title;
    return hasWon ? titleWin : "scratch.lose.title";
  }

  getSubTitle() {
    const { subtitle, subTitleWin, hasWon } = this.props();
    if (!this.state().hasFinishedScratch) return subtitle;
    return hasWon ? subTitleWin : "scratch.lose.subtitle";
  }

  getButtonText() {
    const { btnText, hasWon } = this.props();
    return this.translate(hasWon ? btnText : "scratch.lose.button");
  }

  async onPressButton() {
    this.setField({ isLoading: true });
    // The await takes a plain value as well as a promise. The popup may be gone when it resumes,
    // hence the check below.
    await this.props().onPressButton();
    if (this.isMounted) this.setField({ isLoading: false });
  }

  /**
   * The ended animation is only made transparent; it stays in the tree.
   */
  endCelebration = () => {
    if (this.isMounted) this.setField({ animOpacity: 0 });
  };
}
