/*
 * Draws one step of the ordering introduction as a row: a numbered disc, the explanation and a
 * small picture. Everything comes in through props, so the view model adds nothing of its own and
 * the row can be repeated for any number of steps.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageHelper, type ImageValue } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

interface StepProps {
  /** From 0. */
  step: number;
  text?: string;
  logo: ImageValue;
}

export class OrderingOnboardingStepView extends ContentView<
  StepProps,
  object,
  PlainViewModel<StepProps>,
  OrderingOnboardingStepViewStyle
> {
  constructor(props: StepProps) {
    super(props);
    this.bind(new PlainViewModel(this), new OrderingOnboardingStepViewStyle(this));
  }

  render() {
    const { style } = this;
    // Steps count from 0 and are shown from 1. Font scaling is off for the number because its disc
    // has a fixed size and larger digits would outgrow it.
    const { step, text, logo } = this.props;
    return (
      <View style={style.row}>
        <View style={style.disc}>
          <Text style={style.number} allowFontScaling={false}>
            {step + 1}
          </Text>
        </View>
        <Text style={style.text} allowFontScaling={false}>
          {text}
        </Text>
        <View style={style.logo}>{ImageHelper.switchImage(logo, "cover")}</View>
      </View>
    );
  }
}

/**
 * Declared below the view that uses it, which works because the class is needed only once a view
 * is constructed, after the module has been evaluated.
 */
class OrderingOnboardingStepViewStyle extends ContentViewStyle {
  row: ViewStyle = {
    width: "90%",
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ColorConstants.ORDERING_ONBOARDING_BG,
  };
  /**
   * A radius of 19 is just over half of 37, which makes the square a full circle.
   */
  disc: ViewStyle = {
    width: 37,
    height: 37,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 19,
    backgroundColor: ColorConstants.ORDERING_ONBOARDING_STEP_NUMBER_COLOR_BG,
  };
  number: TextStyle = kitText("BOLD", 16, ColorConstants.ORDERING_ONBOARDING_STEP_NUMBER_COLOR_TEXT);
  /**
   * `flex` gives the text all the width between disc and picture, so a long explanation wraps
   * instead of pushing the picture out.
   */
  text: TextStyle = { ...kitText("MEDIUM", 14), flex: 1 };
  logo: ViewStyle = { width: 40, height: 40 };
}
