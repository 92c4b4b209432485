/*
 * Draws a pressable pill whose content lies on the park gradient, or stands bare when transparent
 * is set. On the gradient the kind of child decides the wrapping: text goes into a styled Text,
 * anything else into a padded View. The owner's styles are mixed in on the way, and its handler
 * runs on a press.
 */
import { ContentView, ContentViewStyle } from "framework";
import { isValidElement } from "react";
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "trevixkit-app";
import { TranslationView } from "velmora-ui";
import { ParkGradient } from "./ParkGradient";

interface GradientButtonProps {
  handleOnPress: () => void;
  styleButton?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  /** A label in a plain frame, whose look the owner gives. */
  transparent?: boolean;
  lowerPadding?: boolean;
  /** Its name while a spinner stands in place of its text. */
  busyName?: string;
}

/** The park's own button: a pill in its colours, with a text or anything else on it. */
export class GradientButton extends ContentView<
  GradientButtonProps,
  object,
  PlainViewModel<GradientButtonProps>,
  GradientButtonStyle
> {
  constructor(props: GradientButtonProps) {
    super(props);
    this.bind(new PlainViewModel(this), new GradientButtonStyle(this));
  }

  render() {
    const { style } = this;
    // The order of the style list counts: round or raised follows styleButton, so an owner's
    // borderRadius has no effect, and its boxShadow holds on a transparent button alone. Being
    // busy changes the name and the state read out, but does not stop presses.
    const { handleOnPress, styleButton, transparent, busyName } = this.props;
    return (
      <Pressable
        role="button"
        aria-label={busyName}
        aria-busy={busyName !== undefined}
        onPress={() => handleOnPress()}
        style={({ pressed }) => [
          style.frame,
          styleButton,
          transparent ? style.round : style.raised,
          pressed && style.pressed,
        ]}
      >
        {transparent ? (
          this.label()
        ) : (
          <ParkGradient style={style.round}>
            {this.isText() ? this.label() : <View style={style.content}>{this.props.children}</View>}
          </ParkGradient>
        )}
      </Pressable>
    );
  }

  /**
   * Several children come as an array and count as content, so bare strings among them would land
   * in a View, which React Native does not allow.
   */
  private isText() {
    const { children } = this.props;
    return typeof children === "string" || (isValidElement(children) && children.type === TranslationView);
  }

  private label() {
    const { styleText, lowerPadding, children } = this.props;
    return (
      <Text
        style={[this.style.label, styleText, lowerPadding && this.style.lowLabel]}
        allowFontScaling={false}
      >
        {children}
      </Text>
    );
  }
}

const ROUND = 40;

class GradientButtonStyle extends ContentViewStyle {
  frame: ViewStyle = { borderRadius: 10, justifyContent: "center" };
  round: ViewStyle = { borderRadius: ROUND };
  raised: ViewStyle = { borderRadius: ROUND, boxShadow: "0 4px 5px rgba(0, 0, 0, 0.2)" };
  pressed: ViewStyle = { opacity: 0.8 };
  content: ViewStyle = { padding: 10 };
  label: TextStyle = {
    padding: 10,
    color: "white",
    fontFamily: "Montserrat",
    fontSize: 16,
    fontWeight: "600",
    textAlign: "center",
  };
  /**
   * Last in the label's list, so it wins over a padding in styleText; 12 above against 5 below
   * sets the text 3.5 lower than the middle.
   */
  lowLabel: TextStyle = { padding: 5, paddingTop: 12 };
}
