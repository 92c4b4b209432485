import { LaterCode } from "device/laterCode";
import { ContentView, ContentViewModel, ContentViewStyle, lazyView } from "framework";
import { Dimensions, type StyleProp, Text, type TextStyle, View } from "react-native";

// In a browser it brings every part of the toolkit along, which the start does without.
const sliderCode = new LaterCode(() => import("@react-native-community/slider"));
const SliderControl = lazyView(sliderCode, (library) => library.default);

interface SliderProps {
  defaultValue: number;
  minimumValue: number;
  maximumValue: number;
  paddingLeft: number;
  paddingRight: number;
  /** Follows the value in the label. */
  suffixTitle: string;
  textStyle?: StyleProp<TextStyle>;
  thumbColorSlider: string;
  leftTrackbarColor: string;
  /** While true, every drawing by the owner puts the slider back to `defaultValue`. */
  resetValue?: boolean;
  onRelease?: (value: number) => void;
}

interface SliderState {
  sliderValue: number;
  /** Counts the resets: the control takes a new starting value only when it is made anew. */
  resets: number;
}

/** A slider with its whole value above the thumb. */
export class Slider extends ContentView<SliderProps, SliderState, SliderViewModel, SliderViewStyle> {
  constructor(props: SliderProps) {
    super(props);
    this.bind(new SliderViewModel(this), new SliderViewStyle(this));
  }

  render() {
    const { defaultValue, minimumValue, maximumValue, paddingLeft, paddingRight, suffixTitle } = this.props;
    const { sliderValue, resets } = this.state;
    const room = Dimensions.get("window").width - (2 * paddingLeft + paddingRight);
    return (
      <View>
        <View style={{ width: 45, paddingBottom: 5, left: sliderValue * (room / maximumValue) }}>
          <Text style={this.props.textStyle ?? this.style.styleText}>
            {Math.floor(sliderValue)}
            {suffixTitle}
          </Text>
        </View>

        <SliderControl
          key={resets}
          value={defaultValue}
          minimumValue={minimumValue}
          maximumValue={maximumValue}
          thumbTintColor={this.props.thumbColorSlider}
          minimumTrackTintColor={this.props.leftTrackbarColor}
          onValueChange={(value) => this.binding.handleSliderValueChange(value)}
          onSlidingComplete={(value) => this.binding.handleSliderReleased(value)}
        />
      </View>
    );
  }
}

class SliderViewModel extends ContentViewModel<SliderProps, SliderState> {
  constructor(view: Slider) {
    super(view);
    this.initialState({ sliderValue: this.props().defaultValue, resets: 0 });
  }

  componentDidUpdate(previousProps: SliderProps) {
    // Only for a drawing by the owner, or the reset's own drawing would reset again.
    if (previousProps !== this.props()) this.handleReset();
  }

  handleSliderValueChange(sliderValue: number) {
    this.setField({ sliderValue });
  }

  handleSliderReleased(value: number) {
    this.onRelease(value);
  }

  onRelease(value: number) {
    this.props().onRelease?.(value);
  }

  handleReset() {
    const { resetValue, defaultValue } = this.props();
    const { sliderValue, resets } = this.state();
    if (resetValue && sliderValue !== defaultValue) {
      this.setField({ sliderValue: defaultValue, resets: resets + 1 });
    }
  }
}

class SliderViewStyle extends ContentViewStyle {
  styleText: TextStyle = { width: 45, textAlign: "center" };
}
