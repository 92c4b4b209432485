/*
 * Shows a carousel of welcome pages with fixed controls lying over it, or just the launch picture
 * while `showCarousel` is false. Presses go to the view model, which moves the pager and stores
 * the page; a swipe takes the other way, from the pager to the view model. The scroll offset
 * travels apart from the state, into an animated value that sets the widths of the dots.
 */
import { Gradient } from "device/gradient";
import { Picture } from "device/picture";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Animated, Pressable, View } from "react-native";
import { Pager } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { launchPicture, onboardingPictures } from "../assets";
import { Later } from "../Common/Components/Later";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { OnboardingViewModel, pages } from "./OnboardingViewModel";
import { OnboardingViewStyle } from "./OnboardingViewStyle";

export interface OnboardingState {
  /**
   * Index into `pages`, from 0. It decides whether the back button is there and which dot has full
   * opacity.
   */
  page: number;
  /** Until it is known whether somebody is signed in, the launch picture stays. */
  showCarousel: boolean;
}

/** The app's first screen: a visitor is welcomed, a member goes on to the home. */
export class OnboardingView extends ContentView<
  object,
  OnboardingState,
  OnboardingViewModel,
  OnboardingViewStyle
> {
  /**
   * The view model's constructor sets the initial state and `render` reads the state, the binding
   * and the style, so all of them must be in place before the first drawing.
   */
  constructor(props: object) {
    super(props);
    this.bind(new OnboardingViewModel(this), new OnboardingViewStyle(this));
  }

  /**
   * Without the carousel no pager is mounted, and the view model's reference to it stays null. The
   * pages after the first are handed to `Later` as functions, so their elements are built only
   * when it calls them.
   */
  render() {
    const { binding, style } = this;
    if (!this.state.showCarousel) return <Picture source={launchPicture} style={style.screen} />;
    return (
      <View style={style.screen}>
        <Pager
          ref={binding.carousel}
          onScroll={(offset) => binding.handleScroll(offset)}
          onSwipe={(page) => binding.handleSwitchedPage(page)}
        >
          {pages.map((name, index) => (
            <View key={name} style={style.page}>
              {index === 0 ? this.page(index) : <Later>{() => this.page(index)}</Later>}
            </View>
          ))}
        </Pager>
        <Gradient colors={["#00000080", "#00000000"]} style={style.shade} />
        <StatusBarOver isDark />
        <View style={style.skip}>
          {this.button("onboarding.skip", () => binding.navigateToLogin(), "white")}
        </View>
        {this.controls()}
      </View>
    );
  }

  /**
   * Pictures and texts are matched by index alone: `onboardingPictures` needs an entry for each
   * name in `pages`, in the same order. The picture is positioned absolutely and comes first, so
   * the texts are drawn over it.
   */
  private page(index: number) {
    const { style } = this;
    return (
      <>
        <Picture source={onboardingPictures[index]} style={style.picture} />
        <TranslationView style={style.title}>{`onboarding.title.${pages[index]}`}</TranslationView>
        <ParkGradient isOnDark style={style.bar} />
        <TranslationView
          style={style.description}
        >{`onboarding.description.${pages[index]}`}</TranslationView>
      </>
    );
  }

  /**
   * The box for the back button stays even when empty: it and the box for next share the width
   * equally, which keeps the dots in the middle. As back is missing on page 0, `page - 1` never
   * falls below 0.
   */
  private controls() {
    const { binding, style } = this;
    const { page } = this.state;
    return (
      <View style={style.controls}>
        <View style={style.back}>
          {page > 0 && this.button("onboarding.back", () => binding.handleOnPress(page - 1))}
        </View>
        <View style={style.dots}>
          <Later>{() => this.dots()}</Later>
        </View>
        <View style={style.next}>{this.button("onboarding.button.next", () => binding.next())}</View>
      </View>
    );
  }

  /**
   * The width follows the finger through the scroll offset, while the opacity changes only with
   * the page in the state.
   */
  private dots() {
    const { binding, style } = this;
    return pages.map((name, index) => (
      <Animated.View
        key={name}
        style={[style.dot, { width: binding.dotWidth(index) }, index !== this.state.page && style.idleDot]}
      />
    ));
  }

  /**
   * The optional colour comes last in the array and so wins over that of `buttonText`; without it
   * the style's own colour holds.
   */
  private button(label: string, onPress: () => void, color?: string) {
    return (
      <Pressable role="button" hitSlop={8} onPress={onPress} style={this.style.button}>
        <TranslationView style={[this.style.buttonText, color && { color }]}>{label}</TranslationView>
      </Pressable>
    );
  }
}
