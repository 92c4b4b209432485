import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Animated, View, type ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";

interface CheckInProgressProps {
  /** The points the bar runs to, rising. */
  inputRange: number[];
  /** The filled width at each of them, as a share of the bar: "75%". */
  outputRange: string[];
  /** Called with its target when a run ends, also when the next run cuts it short. */
  onFinishAnimation: (target: number) => void;
  colorBar?: string;
}

/** A bar that takes its time. Its owner starts each run through a reference to it. */
export class CheckInProgressBar extends ContentView<
  CheckInProgressProps,
  object,
  CheckInProgressViewModel,
  CheckInProgressStyle
> {
  constructor(props: CheckInProgressProps) {
    super(props);
    this.bind(new CheckInProgressViewModel(this), new CheckInProgressStyle(this));
  }

  startAnimation(target: number) {
    this.binding.startAnimation(target);
  }

  render() {
    const { inputRange, outputRange, colorBar } = this.props;
    const { style, binding } = this;
    const width = binding.progress.interpolate({ inputRange, outputRange });
    return (
      <View role="progressbar" style={style.track}>
        <Animated.View style={[style.fill, { width }, colorBar && { backgroundColor: colorBar }]} />
      </View>
    );
  }
}

const LONGEST_RUN = 10_000;

class CheckInProgressViewModel extends ContentViewModel<CheckInProgressProps> {
  readonly progress = new Animated.Value(0);

  constructor(view: CheckInProgressBar) {
    super(view);
    this.initialState({});
  }

  /** Nobody knows how long the kitchen takes, so each run lasts as long as chance has it. */
  startAnimation(target: number) {
    Animated.timing(this.progress, {
      toValue: target,
      duration: Math.random() * LONGEST_RUN,
      // A width cannot be moved without the app's logic.
      useNativeDriver: false,
    }).start(() => {
      // Leaving the page ends the run too, but then nobody waits for it.
      if (this.isMounted) this.props().onFinishAnimation(target);
    });
  }
}

class CheckInProgressStyle extends ContentViewStyle {
  track: ViewStyle = {
    width: "100%",
    height: 17,
    borderRadius: 8.5,
    backgroundColor: ColorConstants.COLOR_PROGRESS_BAR_BG,
  };
  fill: ViewStyle = {
    height: "100%",
    borderRadius: 8.5,
    backgroundColor: ColorConstants.COLOR_PROGRESS_BAR,
  };
}
