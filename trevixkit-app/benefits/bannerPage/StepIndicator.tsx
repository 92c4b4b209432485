/*
 * Draws progress as a row of numbered bars. The constructor binds a view model, which turns the
 * two counts in the props into one entry per step, and a style object; render maps those entries
 * to bars. No state is kept, so the picture follows the props alone.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";

interface StepsProps {
  stepNumber: number;
  stepCompleted: number;
}

/** A numbered bar for each step; those that are done stand out. */
export class StepIndicator extends ContentView<
  StepsProps,
  object,
  StepIndicatorViewModel,
  StepIndicatorStyle
> {
  constructor(props: StepsProps) {
    super(props);
    this.bind(new StepIndicatorViewModel(this), new StepIndicatorStyle(this));
  }

  /**
   * The row is one accessible element, so a screen reader meets a single progress bar labelled
   * like "2/4" and not a series of loose numbers.
   */
  render() {
    const { binding, style } = this;
    const { stepNumber, stepCompleted } = this.props;
    return (
      <View
        accessible
        role="progressbar"
        aria-label={`${stepCompleted}/${stepNumber}`}
        aria-valuemin={0}
        aria-valuemax={stepNumber}
        aria-valuenow={stepCompleted}
        style={style.row}
      >
        {binding.getSteps().map(({ label, isComplete }) => (
          <View key={label} style={style.step}>
            <View style={[style.bar, isComplete && style.complete]} />
            <Text style={style.label}>{label}</Text>
          </View>
        ))}
      </View>
    );
  }
}

class StepIndicatorViewModel extends ContentViewModel<StepsProps> {
  /**
   * The index counts from 0 and the label from 1. With 4 steps and 2 completed, indexes 0 and 1
   * are below 2, so bars 1 and 2 are complete and 3 and 4 are not.
   */
  getSteps() {
    const { stepNumber, stepCompleted } = this.props();
    return Array.from({ length: stepNumber }, (_, done) => ({
      label: done + 1,
      isComplete: stepCompleted > done,
    }));
  }
}

class StepIndicatorStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", gap: 2 };
  step: ViewStyle = { flex: 1, gap: 3 };
  bar: ViewStyle = { height: 8, borderRadius: 4, backgroundColor: ColorConstants.STEP_COLOR };
  /**
   * Holds only the colour, and must come after the bar's style in the array to override it.
   */
  complete: ViewStyle = { backgroundColor: ColorConstants.ACTIVE_STEP_COLOR };
  label: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 10,
    textAlign: "right",
  };
}
