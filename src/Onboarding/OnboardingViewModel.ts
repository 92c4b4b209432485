/*
 * Decides whether the welcome carousel is shown or the app goes straight to the home, and moves
 * the carousel. The page in the state serves the buttons, and the animated offset serves the dots.
 */
import { Application, ContentViewModel, Managers } from "framework";
import { GuestHelper } from "platform-client";
import { createRef } from "react";
import { Dimensions } from "react-native";
import { FunctionConstants, ModulesConstants, type Pager } from "trevixkit-app";
import { animatedLater } from "../Common/animatedLater";
import type { OnboardingState, OnboardingView } from "./OnboardingView";

/** The words by which the keys of each page's title and description end. */
export const pages = ["one", "two", "three"];

export class OnboardingViewModel extends ContentViewModel<object, OnboardingState> {
  readonly carousel = createRef<Pager>();
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly offset = animatedLater(0);

  constructor(view: OnboardingView) {
    super(view);
    this.initialState({ page: 0, showCarousel: this.auth.isSignedOut });
  }

  /**
   * `isSignedOut` is read again after the token has come from the disk, since the constructor's
   * value was taken before that. The guest flag is set before either branch, so it already holds
   * when the home is opened.
   */
  async componentDidMount() {
    await this.auth.getTokenFromDisk();
    const { isSignedOut } = this.auth;
    GuestHelper.setGuest(isSignedOut);
    if (isSignedOut) {
      if (!this.state().showCarousel) this.setField({ showCarousel: true });
      return;
    }
    this.navigateToModule(ModulesConstants.MODULE_HOME);
    setTimeout(() => FunctionConstants.BEHAVIOUR_AFTER_GET_TOKEN(), 1);
  }

  /** Leaves for the home, from which no way leads back here. */
  navigateToLogin() {
    this.navigateToModulePage(ModulesConstants.MODULE_HOME, "main", true, true, true);
  }

  next() {
    const { page } = this.state();
    if (page < pages.length - 1) this.handleOnPress(page + 1);
    else this.navigateToLogin();
  }

  /**
   * Stores the page at once, so the buttons need not wait for the pager to report it.
   */
  handleOnPress(page: number) {
    this.carousel.current?.goTo(page);
    this.setField({ page });
  }

  /** Moves the dots with the pages. */
  handleScroll(offset: number) {
    this.offset().setValue(offset);
  }

  handleSwitchedPage(page: number) {
    this.setField({ page });
  }

  /**
   * The dot is 25 wide when its page fills the window and 10 from one page away. In a window 400
   * wide, page 1 has the range 0, 400, 800: at offset 200 its dot and that of page 0 are both
   * 17.5. Clamping keeps farther dots at 10.
   */
  dotWidth(page: number) {
    const { width } = Dimensions.get("window");
    return this.offset().interpolate({
      inputRange: [page - 1, page, page + 1].map((index) => index * width),
      outputRange: [10, 25, 10],
      extrapolate: "clamp",
    });
  }
}
