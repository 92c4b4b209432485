/*
 * Draws one option of a choice as a white box with a text and a tick. The box keeps no state: a
 * press goes through the view model to the owner's `handleClick`, and the tick moves when the
 * owner passes a new `selected`.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { Dimensions, type DimensionValue, Pressable, Text, type ViewStyle } from "react-native";
import { TickedDrawing, UntickedDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { plainText } from "../Common/parkText";

interface ChoiceBoxProps {
  text?: string;
  selected: boolean;
  handleClick: () => void;
  width?: DimensionValue;
}

/** One of several options, with a tick when it is the chosen one. */
export class ChoiceBox extends ContentView<ChoiceBoxProps, object, ChoiceBoxViewModel, ChoiceBoxStyle> {
  constructor(props: ChoiceBoxProps) {
    super(props);
    this.bind(new ChoiceBoxViewModel(this), new ChoiceBoxStyle(this));
  }

  render() {
    const { binding, style } = this;
    // Without a width the box leaves 80 of the window free, so it is 310 wide on a window of 390.
    // This is worked out at each render.
    const { text, selected, width = Dimensions.get("window").width - 80 } = this.props;
    const Tick = selected ? TickedDrawing : UntickedDrawing;
    return (
      <Pressable
        role="radio"
        aria-checked={selected}
        onPress={() => binding.handleOnPress()}
        style={[style.box, { width }]}
      >
        <Text style={style.text}>{text}</Text>
        <Tick width={24} height={24} fill={AppStyleManager.current.PRIMARY_COLOR} />
      </Pressable>
    );
  }
}

class ChoiceBoxViewModel extends ContentViewModel<ChoiceBoxProps> {
  handleOnPress() {
    // The props are read at the moment of the press, so the owner's latest callback runs.
    this.props().handleClick();
  }
}

class ChoiceBoxStyle extends ContentViewStyle {
  box: ViewStyle = {
    minHeight: 45,
    paddingVertical: 6,
    paddingLeft: 20,
    paddingRight: 12,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 8,
    borderRadius: 15,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.12)",
  };
  text = plainText(14, { flex: 1 });
}
