/*
 * Runs a button's press: it starts the movement that the animation prop names and calls the
 * owner's click handler. Every movement has two halves, away from the resting value 1 and back to
 * it, the second started by the end of the first. Scale and opacity go through time(), the two
 * translations through spring(), whose steps are also copied into the state for the shadow.
 */
import { ContentViewModel } from "framework";
import { Animated, Easing } from "react-native";
import type { ButtonProps, ButtonState, ButtonView } from "./ButtonView";
import type { ButtonViewStyle } from "./ButtonViewStyle";
import { onNativeDriver } from "./onNativeDriver";

const SPRING_SPEED = 300;

export class ButtonViewModel extends ContentViewModel<ButtonProps, ButtonState, ButtonViewStyle> {
  constructor(view: ButtonView) {
    super(view);
    this.initialState({
      scale: new Animated.Value(1),
      opacity: new Animated.Value(1),
      buttonTranslateX: new Animated.Value(1),
      buttonTranslateY: new Animated.Value(1),
      shadowX: 1,
      shadowY: 1,
    });
  }

  /**
   * The other animations have no shadow to follow, so they are spared a state change at every
   * step.
   */
  componentDidMount() {
    if (this.props().animation !== "Button") return;
    this.state().buttonTranslateX.addListener(({ value }) => this.setField({ shadowX: value }));
    this.state().buttonTranslateY.addListener(({ value }) => this.setField({ shadowY: value }));
  }

  /**
   * A spring may still be running when the button goes; without this its steps would keep setting
   * state. It does no harm where no listener was added.
   */
  componentWillUnmount() {
    for (const value of [this.state().buttonTranslateX, this.state().buttonTranslateY]) {
      value.removeAllListeners();
    }
  }

  /**
   * The handler is called at once and does not wait for the movement to end.
   */
  handleOnPress() {
    this.startAnimation();
    this.props().handleClick();
  }

  startAnimation() {
    const { animation } = this.props();
    if (animation === "Bounce") this.startAnimationScale();
    if (animation === "Opacity") this.startAnimationOpacity();
    if (animation === "Button") {
      this.startAnimationButtonX();
      this.startAnimationButtonY();
    }
  }

  /**
   * Shrinks to 95% in 50 ms and grows back in 100 ms. Elastic easing with a bounciness of 0 does
   * not overshoot.
   */
  startAnimationScale() {
    this.time(this.state().scale, 0.95, 50, Easing.elastic(0), () => this.leaveAnimationScale());
  }

  leaveAnimationScale() {
    this.time(this.state().scale, 1, 100, Easing.elastic(0));
  }

  /**
   * Aims at 0, which the view shows as an opacity of 0.7.
   */
  startAnimationOpacity() {
    this.time(this.state().opacity, 0, 50, undefined, () => this.leaveAnimationOpacity());
  }

  leaveAnimationOpacity() {
    this.time(this.state().opacity, 1, 100, Easing.elastic(0));
  }

  /**
   * X and Y are separate springs started together, each returning by itself when its own push has
   * ended.
   */
  startAnimationButtonX() {
    this.spring(this.state().buttonTranslateX, 0, () => this.leaveAnimationButtonX());
  }

  startAnimationButtonY() {
    this.spring(this.state().buttonTranslateY, 0, () => this.leaveAnimationButtonY());
  }

  leaveAnimationButtonX() {
    this.spring(this.state().buttonTranslateX, 1);
  }

  leaveAnimationButtonY() {
    this.spring(this.state().buttonTranslateY, 1);
  }

  /**
   * Any value other than "Little" and "Rectangle", a missing one included, gives square corners.
   */
  getMyStyle() {
    const { borders } = this.props();
    if (borders === "Little") return this.style().borderRadiusLittle;
    return borders === "Rectangle" ? this.style().borderRadius : this.style().noBorderRadius;
  }

  /**
   * The follow-up runs only after an undisturbed end. A second press stops the first animation,
   * which then reports finished as false, so its way back does not cut into the new one. A value
   * handed to the native driver cannot be animated from JavaScript afterwards, so do not pass one
   * value to both time() and spring().
   */
  private time(
    value: Animated.Value,
    toValue: number,
    duration: number,
    easing?: (t: number) => number,
    then?: () => void,
  ) {
    Animated.timing(value, { toValue, duration, easing, useNativeDriver: onNativeDriver }).start(
      ({ finished }) => finished && then?.(),
    );
  }

  /** In the app's logic: the shadow follows each step, and the native driver cannot move a shadow. */
  private spring(value: Animated.Value, toValue: number, then?: () => void) {
    Animated.spring(value, { toValue, speed: SPRING_SPEED, useNativeDriver: false }).start(
      ({ finished }) => finished && then?.(),
    );
  }
}
