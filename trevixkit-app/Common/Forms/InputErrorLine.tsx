import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Animated, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { ImageConstants } from "../Registries/ImageConstants";

interface InputErrorLineProps {
  isError?: boolean;
  /** Already translated. */
  errorText?: string;
}

interface InputErrorLineState {
  /** From 0, behind what stands above, to 1, in its place. */
  place: Animated.Value;
}

/** Says under a field or a check box what is wrong with it. The owner draws it only while something is. */
export class InputErrorLine extends ContentView<
  InputErrorLineProps,
  InputErrorLineState,
  InputErrorLineViewModel,
  InputErrorLineStyle
> {
  constructor(props: InputErrorLineProps) {
    super(props);
    this.bind(new InputErrorLineViewModel(this), new InputErrorLineStyle(this));
  }

  render() {
    const translateY = this.state.place.interpolate({ inputRange: [0, 1], outputRange: [-30, 0] });
    return (
      <View style={this.style.place}>
        <Animated.View role="alert" style={[this.style.line, { transform: [{ translateY }] }]}>
          <View style={this.style.image}>
            {ImageHelper.switchImage(ImageConstants.ERROR_IMAGE, "contain")}
          </View>
          <Text style={this.style.text} allowFontScaling={false}>
            {this.props.errorText}
          </Text>
        </Animated.View>
      </View>
    );
  }
}

class InputErrorLineViewModel extends ContentViewModel<InputErrorLineProps, InputErrorLineState> {
  constructor(view: InputErrorLine) {
    super(view);
    this.initialState({ place: new Animated.Value(0) });
  }

  componentDidMount() {
    this.test();
  }

  componentDidUpdate() {
    this.test();
  }

  test() {
    this.animatedError(this.props().isError ? 1 : 0);
  }

  animatedError(toValue: number) {
    Animated.spring(this.state().place, { toValue, useNativeDriver: onNativeDriver }).start();
  }
}

class InputErrorLineStyle extends ContentViewStyle {
  /**
   * The line comes out from under what stands above. It is cut off there, since a phone would draw a negative
   * `zIndex` behind the ground of the whole page. Below it has room to swing.
   */
  place: ViewStyle = { overflow: "hidden", paddingTop: 10, paddingBottom: 4, marginBottom: -4 };
  line: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 7 };
  image: ViewStyle = { width: 16, height: 16 };
  text: TextStyle = {
    width: "89%",
    color: ColorConstants.COLOR_ERROR_MESSAGE_INPUT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 14,
  };
}
