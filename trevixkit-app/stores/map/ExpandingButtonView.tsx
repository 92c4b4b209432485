/*
 * Draws a button that swells over its surroundings when pressed and only then calls its handler.
 * The press runs expand in the view model, which drives the two animated values that render reads,
 * so the growth needs no state of its own. After the handler has run, an empty state update gives
 * rest its moment to put the button back for another press.
 */
import { ContentView } from "framework";
import { Animated, Easing, Pressable, type StyleProp, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";

interface ExpandingProps {
  backgroundColor: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Grows over the page in the colour of what it opens, and then acts. Its children are its face. */
export class ExpandingButtonView extends ContentView<ExpandingProps, object, ExpandingButtonViewModel> {
  constructor(props: ExpandingProps) {
    super(props);
    this.bind(new ExpandingButtonViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { backgroundColor, style, children } = this.props;
    const { scale, opacity, expand } = this.binding;
    return (
      <Animated.View style={[style, { zIndex: 5, backgroundColor, transform: [{ scale }] }]}>
        <Pressable role="button" onPress={expand}>
          <Animated.View style={{ opacity }}>{children}</Animated.View>
        </Pressable>
      </Animated.View>
    );
  }
}

class ExpandingButtonViewModel extends PlainViewModel<ExpandingProps> {
  readonly scale = new Animated.Value(1);
  readonly opacity = new Animated.Value(1);
  /**
   * Kept out of the state, so it already holds when a second press follows at once.
   */
  private isExpanding = false;

  expand = () => {
    // A second press within the 400 ms of growth would start another animation and call the
    // handler twice.
    if (this.isExpanding) return;
    this.isExpanding = true;
    Animated.parallel([
      Animated.timing(this.scale, {
        toValue: 75,
        duration: 400,
        easing: Easing.poly(5),
        useNativeDriver: false,
      }),
      Animated.timing(this.opacity, { toValue: 0, duration: 100, useNativeDriver: false }),
    ]).start(() => {
      // The view may have gone while the button grew; the handler is then not called.
      if (!this.isMounted) return;
      this.props().onPress();
      // Once what it opens is drawn, or the page would flash through.
      this.setField({}, () => this.rest());
    });
  };

  private rest() {
    this.scale.setValue(1);
    this.opacity.setValue(1);
    this.isExpanding = false;
  }
}
