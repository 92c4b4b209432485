/*
 * Wraps its children in an animated view that starts transparent, and shifted if it slides, and
 * springs to its place after mounting. The view model sets the start values in its constructor and
 * picks the matching animation in `componentDidMount`. The animation changes the values in the
 * state directly, so the content is not rendered again while it moves.
 */
import { ContentView, ContentViewModel } from "framework";
import { Animated, type StyleProp, type ViewStyle } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { EmptyViewStyle } from "./EmptyViewStyle";

interface AnimatedProps {
  /** Milliseconds before the content enters. */
  delay?: number;
  /**
   * "left" moves to the left, "right" to the right, "bottom" or none upwards, anything else downwards.
   */
  side?: string;
  /** "both" or none slides and fades, anything else only fades. */
  animation?: string;
  /**
   * Applied last: an opacity or transform in it would replace the animated one.
   */
  style?: StyleProp<ViewStyle>;
}

interface AnimatedState {
  opacity: Animated.Value;
  translateX: Animated.Value;
  translateY: Animated.Value;
}

/**
 * How far from its place the content starts, in layout points.
 */
const DISTANCE = 100;

/** Lets its content enter the screen, once. */
export class AnimatedView extends ContentView<
  AnimatedProps,
  AnimatedState,
  AnimatedViewModel,
  EmptyViewStyle
> {
  constructor(props: AnimatedProps) {
    super(props);
    this.bind(new AnimatedViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { opacity, translateX, translateY } = this.state;
    return (
      <Animated.View style={[{ opacity, transform: [{ translateY }, { translateX }] }, this.props.style]}>
        {this.props.children}
      </Animated.View>
    );
  }
}

class AnimatedViewModel extends ContentViewModel<AnimatedProps, AnimatedState> {
  constructor(view: AnimatedView) {
    super(view);
    const { side = "bottom" } = this.props();
    // The start lies opposite to the movement. "left" starts at x = 100 and moves left to 0,
    // "right" starts at x = -100; "bottom" starts at y = 100, below its place, and "top" at y =
    // -100. Without a slide both stay at 0.
    const distance = !this.slides() ? 0 : side === "left" || side === "bottom" ? DISTANCE : -DISTANCE;
    this.initialState({
      opacity: new Animated.Value(0),
      translateX: new Animated.Value(this.isSideways() ? distance : 0),
      translateY: new Animated.Value(this.isSideways() ? 0 : distance),
    });
  }

  /**
   * Runs at mounting alone, so a later change of `side`, `animation` or `delay` does not start it
   * again.
   */
  componentDidMount() {
    if (!this.slides()) this.startAnimationWithoutTranslation();
    else if (this.isSideways()) this.startAnimationX();
    else this.startAnimationY();
  }

  startAnimationX() {
    Animated.parallel([
      this.spring(this.state().opacity, 1),
      this.spring(this.state().translateX, 0),
    ]).start();
  }

  startAnimationY() {
    Animated.parallel([
      this.spring(this.state().opacity, 1),
      this.spring(this.state().translateY, 0),
    ]).start();
  }

  startAnimationWithoutTranslation() {
    this.spring(this.state().opacity, 1).start();
  }

  private slides() {
    const { animation = "both" } = this.props();
    return animation === "both";
  }

  /**
   * Without a side this is false, which agrees with the default "bottom" in the constructor. Start
   * values and animation both rely on it, so they use the same axis.
   */
  private isSideways() {
    const { side } = this.props();
    return side === "left" || side === "right";
  }

  /**
   * Fade and slide go through here with the same delay, and so begin together.
   */
  private spring(value: Animated.Value, toValue: number) {
    const { delay } = this.props();
    // A list builds no more rows while an interaction runs.
    return Animated.spring(value, { toValue, delay, isInteraction: false, useNativeDriver: onNativeDriver });
  }
}
