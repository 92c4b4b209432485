/*
 * Draws a pressable box that holds a title, a picture before the title, or a busy indicator in
 * place of both. Render settles from the properties and the kit's switches whether there is a
 * gradient and a shadow, and stacks the styles so that later ones win. A separate method makes the
 * content, because the indicator needs the same final text colour as the title. Colours come from
 * getters, so each drawing reads the current constants.
 */
import { Gradient } from "device/gradient";
import { ContentView, ContentViewStyle } from "framework";
import type { ReactElement } from "react";
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { kitText } from "../Registries/kitText";
import { RenderConstants } from "../Registries/RenderConstants";
import { RoundedConstants } from "../Registries/RoundedConstants";

interface GenericButtonProps {
  /** Shown as it is: already translated. */
  title?: string;
  onPress?: () => void;
  isLoading?: boolean;
  isDisabled?: boolean;
  /** The other look, for the lesser of two choices. */
  reverse?: boolean;
  /** Stands before the title. */
  image?: ReactElement | null;
  rounded?: boolean;
  /** Only the title. */
  withoutBG?: boolean;
  hideShadow?: boolean;
  style?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** The standard button of every kit page. */
export class GenericButtonView extends ContentView<
  GenericButtonProps,
  object,
  PlainViewModel<GenericButtonProps>,
  GenericButtonViewStyle
> {
  constructor(props: GenericButtonProps) {
    super(props);
    this.bind(new PlainViewModel(this), new GenericButtonViewStyle(this));
  }

  render() {
    const { title, onPress, isLoading, isDisabled, reverse, rounded, withoutBG, hideShadow } = this.props;
    const { style } = this;
    // Also decides the border: without a gradient, borderless comes after the normal or reverse
    // look and sets its width back to 0. A reverse button keeps its border when gradients are on,
    // though it draws no gradient itself.
    const hasGradient = RenderConstants.USE_GRADIENT_BUTTON && !withoutBG;
    const hasShadow = RenderConstants.SHADOWS_ON_BUTTON && !withoutBG && !hideShadow;
    // The gradient comes before the content and so lies behind it. A disabled button stays at 0.4,
    // pressed or not; a loading one cannot be pressed either but keeps full opacity. The owner's
    // style comes last and overrides all of this.
    return (
      <Pressable
        role="button"
        aria-label={title}
        aria-busy={isLoading === true}
        disabled={isLoading || isDisabled}
        onPress={() => onPress?.()}
        style={({ pressed }) => [
          style.box,
          !withoutBG && (reverse ? style.reverse : style.normal),
          !hasGradient && style.borderless,
          hasShadow && style.shadow,
          { opacity: isDisabled ? 0.4 : pressed ? 0.7 : 1 },
          rounded && style.rounded,
          this.props.style,
        ]}
      >
        {hasGradient && !reverse && (
          <Gradient
            colors={[ColorConstants.COLOR_BUTTON_GRADIENT_START, ColorConstants.COLOR_BUTTON_GRADIENT_END]}
            to="right"
            style={StyleSheet.absoluteFill}
          />
        )}
        {this.content()}
      </Pressable>
    );
  }

  private content() {
    const { title, image, isLoading, reverse, styleText } = this.props;
    const { style } = this;
    // Flattened into one object because the colour is read from it below, which a list of styles
    // would not allow. The last colour wins: styleText over reverse over the normal title.
    const titleStyle = StyleSheet.flatten([
      style.title,
      reverse && style.titleReverse,
      image && style.titleAfterImage,
      styleText,
    ]);
    // In the title's colour, which stands out from every look of the button.
    if (isLoading) return <ActivityIndicator color={titleStyle.color} />;
    // While loading, neither of these is drawn; the label on the button still gives its title to
    // screen readers.
    return (
      <>
        {image && <View style={style.image}>{image}</View>}
        <Text style={titleStyle} allowFontScaling={false}>
          {title}
        </Text>
      </>
    );
  }
}

/** Its colours are read at each drawing, as those of the gradient are: a host's theme may come while it stands. */
class GenericButtonViewStyle extends ContentViewStyle {
  /**
   * The two vertical paddings take 26 of the 46, which leaves 20, the height of the picture. The
   * hidden overflow cuts the gradient to the rounded corners.
   */
  box: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    // The same with a title, a picture or the indicator.
    minHeight: 46,
    paddingHorizontal: 25,
    paddingVertical: 13,
    borderRadius: 3,
    overflow: "hidden",
  };
  /**
   * A getter, not a field: a field would keep the colours that stood when the button was made.
   */
  get normal(): ViewStyle {
    const { COLOR_BUTTON: backgroundColor, COLOR_BUTTON_BORDER: borderColor } = ColorConstants;
    return { backgroundColor, borderColor, borderWidth: 1 };
  }
  get reverse(): ViewStyle {
    return { backgroundColor: "white", borderColor: ColorConstants.COLOR_BUTTON, borderWidth: 1 };
  }
  borderless: ViewStyle = { borderWidth: 0 };
  shadow: ViewStyle = {
    width: "100%",
    boxShadow: [{ offsetX: 0, offsetY: 4, blurRadius: 2, color: "#00000010" }],
  };
  /**
   * A field, so the radius is read once, when the button is made. It follows box in the list and
   * replaces its radius of 3.
   */
  rounded: ViewStyle = { borderRadius: RoundedConstants.BORDER_RADIUS };
  image: ViewStyle = { width: 20, height: 20 };
  get title(): TextStyle {
    return { ...kitText("BOLD", 14, ColorConstants.COLOR_BUTTON_TEXT), textAlign: "center" };
  }
  get titleReverse(): TextStyle {
    return { color: ColorConstants.COLOR_BUTTON };
  }
  titleAfterImage: TextStyle = { paddingLeft: 15 };
}
