import { Application, ContentViewModel, Managers } from "framework";
import { GuestHelper } from "platform-client";
import { createRef } from "react";
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from "react-native";
import { FunctionConstants, ModulesConstants } from "trevixkit-app";
import { animatedLater } from "../Common/animatedLater";
import type { OnboardingState, OnboardingView } from "./OnboardingView";

/** The words by which the keys of each page's title and description end. */
export const pages = ["one", "two", "three"];

/** Without a scroll event for so long the pages stand still. A browser has no event for it. */
const STANDSTILL = 100;

export class OnboardingViewModel extends ContentViewModel<object, OnboardingState> {
  readonly carousel = createRef<ScrollView>();
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly offset = animatedLater(0);
  private standstill?: ReturnType<typeof setTimeout>;

  constructor(view: OnboardingView) {
    super(view);
    this.initialState({ page: 0, showCarousel: this.auth.isSignedOut });
  }

  async componentDidMount() {
    const token = await this.auth.getTokenFromDisk();
    GuestHelper.setGuest(!token);
    if (!token) {
      if (!this.state().showCarousel) this.setField({ showCarousel: true });
      return;
    }
    this.navigateToModule(ModulesConstants.MODULE_HOME);
    setTimeout(() => FunctionConstants.BEHAVIOUR_AFTER_GET_TOKEN(), 1);
  }

  componentWillUnmount() {
    clearTimeout(this.standstill);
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

  handleOnPress(page: number) {
    this.carousel.current?.scrollTo({ x: this.pageWidth() * page, animated: true });
    this.setField({ page });
  }

  /** Moves the dots with the pages. */
  handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    this.offset().setValue(x);
    clearTimeout(this.standstill);
    this.standstill = setTimeout(() => this.handleSwitchedPage(x), STANDSTILL);
  }

  handleSwitchedPage(offset: number) {
    // Pages whose width is no whole number come to rest a hair beside their start.
    this.setField({ page: Math.floor((offset + 1) / this.pageWidth()) });
  }

  dotWidth(page: number) {
    const width = this.pageWidth();
    return this.offset().interpolate({
      inputRange: [page - 1, page, page + 1].map((index) => index * width),
      outputRange: [10, 25, 10],
      extrapolate: "clamp",
    });
  }

  private pageWidth() {
    return Dimensions.get("window").width;
  }
}
