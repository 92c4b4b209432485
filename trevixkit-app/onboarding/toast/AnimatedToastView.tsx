import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Animated, Easing, Text, type TextStyle, type ViewStyle } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { FontConstants } from "../../Common/Registries/FontConstants";

interface AnimatedToastProps {
  /** Already translated. */
  content?: string;
  backgroundColor: string;
  textColor: string;
}

/** How far under its place the toast begins and ends. */
const BELOW = 30;
const SHOWN_FOR = 2500;

/** A message that rises, stays a moment, sinks, and closes the popup that it is drawn in. */
export class AnimatedToastView extends ContentView<
  AnimatedToastProps,
  object,
  AnimatedToastViewModel,
  AnimatedToastViewStyle
> {
  constructor(props: AnimatedToastProps) {
    super(props);
    this.bind(new AnimatedToastViewModel(this), new AnimatedToastViewStyle(this));
  }

  render() {
    const { content, backgroundColor, textColor } = this.props;
    const { opacity, translateY } = this.binding;
    return (
      <Animated.View
        role="alert"
        style={[this.style.box, { backgroundColor, opacity, transform: [{ translateY }] }]}
      >
        <Text style={[this.style.text, { color: textColor }]} allowFontScaling={false}>
          {content}
        </Text>
      </Animated.View>
    );
  }
}

class AnimatedToastViewModel extends ContentViewModel<AnimatedToastProps> {
  readonly opacity = new Animated.Value(0);
  readonly translateY = new Animated.Value(BELOW);
  private timer?: ReturnType<typeof setTimeout>;

  componentDidMount() {
    this.move(0, 1, () => {
      this.timer = setTimeout(() => this.move(BELOW, 0, () => this.closePopUp()), SHOWN_FOR);
    });
  }

  /** Another popup has taken its place, and is not this one's to close. */
  componentWillUnmount() {
    clearTimeout(this.timer);
  }

  private move(offset: number, opacity: number, then: () => void) {
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, easing: Easing.inOut(Easing.sin), useNativeDriver: onNativeDriver });
    Animated.parallel([to(this.translateY, offset), to(this.opacity, opacity)]).start(
      () => this.isMounted && then(),
    );
  }
}

class AnimatedToastViewStyle extends ContentViewStyle {
  box: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 15,
    paddingVertical: 8,
    borderRadius: 8,
  };
  text: TextStyle = {
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    textAlign: "center",
  };
}
