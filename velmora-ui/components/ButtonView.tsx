/*
 * Draws a button that can bounce, fade or sink into its shadow when pressed, and shows a looping
 * animation instead of its text while loading. A press goes to the view model, which starts the
 * movement and calls the owner's handler. The animated values live in the state and drive the
 * style directly; the shadow alone needs a new drawing for each step.
 */
import { ContentView } from "framework";
import type { ReactNode } from "react";
import { Animated, Pressable, type StyleProp, Text, type ViewStyle } from "react-native";
import { ButtonViewModel } from "./ButtonViewModel";
import { ButtonViewStyle } from "./ButtonViewStyle";
import { LottieView } from "./LottieView";
import loading from "./loading.json";

export interface ButtonProps {
  /**
   * Left out, it behaves like "None": the press works without movement.
   */
  animation?: "Bounce" | "Button" | "Opacity" | "None";
  borders?: "None" | "Little" | "Rectangle";
  /** Replaces the shape that `borders` picks. */
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  textColor?: string;
  /** Every owner says it: a button that does not know whether it is busy takes no press. */
  isLoading?: boolean;
  handleClick: () => void;
  children?: ReactNode;
}

export interface ButtonState {
  scale: Animated.Value;
  opacity: Animated.Value;
  buttonTranslateX: Animated.Value;
  buttonTranslateY: Animated.Value;
  /** Where the two translations stand now: a shadow's offset cannot be animated by itself. */
  shadowX: number;
  shadowY: number;
}

/**
 * A plain Pressable cannot take animated values in its style.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export class ButtonView extends ContentView<ButtonProps, ButtonState, ButtonViewModel, ButtonViewStyle> {
  constructor(props: ButtonProps) {
    super(props);
    this.bind(new ButtonViewModel(this), new ButtonViewStyle(this));
  }

  /**
   * Later styles win. For "Button" the last entry therefore replaces the scale transform, which
   * that animation does not use. The opacity value runs from 0 to 1 but is shown as 0.7 to 1, so a
   * fading button never vanishes.
   */
  render() {
    const { backgroundColor = "#007bff", textColor = "white", isLoading, style, children } = this.props;
    const { scale, opacity } = this.state;
    return (
      <AnimatedPressable
        role="button"
        aria-busy={isLoading === true}
        onPress={() => isLoading === false && this.binding.handleOnPress()}
        style={[
          { backgroundColor },
          style ?? this.binding.getMyStyle(),
          { transform: [{ scale }] },
          { opacity: opacity.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] }) },
          this.props.animation === "Button" && this.pushedIntoItsShadow(),
        ]}
      >
        {isLoading ? (
          <LottieView source={loading} loop width={40} height={25} />
        ) : (
          <Text style={{ color: textColor }}>{children}</Text>
        )}
      </AnimatedPressable>
    );
  }

  private pushedIntoItsShadow() {
    const { buttonTranslateX, buttonTranslateY, shadowX, shadowY } = this.state;
    // At rest the values are 1: no shift and a shadow offset of 3. Fully pressed they are 0: the
    // button moves 4 right and down and the offset shrinks to 0. Halfway, at 0.5, it has moved 2
    // and the offset is 1.5.
    const toPush = { inputRange: [0, 1], outputRange: [4, 0] };
    return {
      shadowOffset: { width: 3 * shadowX, height: 3 * shadowY },
      transform: [
        { translateY: buttonTranslateY.interpolate(toPush) },
        { translateX: buttonTranslateX.interpolate(toPush) },
      ],
    };
  }
}
