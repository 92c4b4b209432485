/*
 * Draws a round button with a cross in its middle and calls the owner's handler when it is
 * pressed. The constructor binds a view model, which gives the translated label, and a style
 * object, which render reads for the looks. The reverse property swaps both the picture and the
 * ground colour, so the two stay matched.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { ImageConstants } from "../Registries/ImageConstants";

interface CloseButtonProps {
  onPress: () => void;
  reverse?: boolean;
  heigth?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The side of the button when no size is given. The cross is then 15, not the 16 that 40 * 0.4
 * would give, so passing 40 outright makes it slightly larger.
 */
const SIZE = 40;

/** The picture's part of the button. */
const pictureSize = (size?: number) => (size === undefined ? 15 : size * 0.4);

/** The round cross of popups and full pages. */
export class CloseButtonView extends ContentView<
  CloseButtonProps,
  object,
  PlainViewModel<CloseButtonProps>,
  CloseButtonViewStyle
> {
  constructor(props: CloseButtonProps) {
    super(props);
    this.bind(new PlainViewModel(this), new CloseButtonViewStyle(this));
  }

  render() {
    const { onPress, reverse, heigth, width, style } = this.props;
    const picture = reverse ? ImageConstants.CLOSE_REVERSE_IMAGE : ImageConstants.CLOSE_IMAGE;
    // In the style list a later entry wins, so the owner's style can override the size, the
    // colours and the pressed look. The cross follows heigth and width alone: a size set through
    // style leaves it at 15.
    return (
      <Pressable
        role="button"
        aria-label={this.binding.translate("webView.closePopUp")}
        hitSlop={8}
        onPress={() => onPress()}
        style={({ pressed }) => [
          this.style.round,
          { height: heigth ?? SIZE, width: width ?? SIZE },
          reverse && this.style.reverse,
          pressed && this.style.pressed,
          style,
        ]}
      >
        <View style={{ height: pictureSize(heigth), width: pictureSize(width) }}>
          {ImageHelper.switchImage(picture, "contain")}
        </View>
      </Pressable>
    );
  }
}

class CloseButtonViewStyle extends ContentViewStyle {
  round: ViewStyle = {
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 1000,
    backgroundColor: ColorConstants.BUTTON_CLOSE_COLOR,
  };
  reverse: ViewStyle = { backgroundColor: ColorConstants.BUTTON_CLOSE_REVERSE_COLOR };
  pressed: ViewStyle = { opacity: 0.7 };
}
