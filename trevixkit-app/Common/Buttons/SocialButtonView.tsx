/*
 * Draws a sign-in button for one of four types, either wide with a label or as a small square with
 * the picture alone. The view asks its view model for the picture, the colours, the words and what
 * a press does, and each of these is looked up by the type. The colours live in two tables of the
 * style object, which the view model reads for the view. A host plugs in its own sign-in through
 * shared functions, unless the owner passes a handler.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ActivityIndicator, Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";
import { FunctionConstants } from "../Registries/FunctionConstants";
import { ImageConstants } from "../Registries/ImageConstants";

/**
 * The key of the picture, box and label tables. A new type needs an entry in each, and a branch in
 * click if the host is to handle it.
 */
type SocialType = "apple" | "normal" | "facebook" | "google";

interface SocialButtonProps {
  type: SocialType;
  /** With a label, to sign in or to sign up; anything else gives a square with the picture alone. */
  long?: "long" | "signup" | "short";
  rounded?: boolean;
  isLoading?: boolean;
  /** In place of what the host does for this type. */
  onPress?: () => void;
  /** Keeps its distance from the next one in a row that wraps. */
  cosmos?: boolean;
  fromCreateAccount?: boolean;
}

/** Signs in or up with an account of another service, or with an e-mail address. */
export class SocialButtonView extends ContentView<
  SocialButtonProps,
  object,
  SocialButtonViewModel,
  SocialButtonViewStyle
> {
  constructor(props: SocialButtonProps) {
    super(props);
    this.bind(new SocialButtonViewModel(this), new SocialButtonViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { rounded, isLoading, cosmos } = this.props;
    // Chooses the shape, the label and the picture's left margin together, so that the picture
    // stays centred in the square.
    const isWide = binding.isWide();
    return (
      <View style={cosmos && style.apart}>
        <Pressable
          role="button"
          aria-label={binding.getText()}
          aria-busy={isLoading === true}
          onPress={() => binding.click()}
          style={({ pressed }) => [
            isWide ? style.block : style.littleBlock,
            binding.getMyStyle(),
            rounded && style.rounded,
            pressed && style.pressed,
          ]}
        >
          <View style={[style.image, isWide && style.imageBeforeLabel]}>
            {isLoading ? (
              <ActivityIndicator color={binding.getTextStyle().color} />
            ) : (
              ImageHelper.switchImage(binding.getImage(), "contain")
            )}
          </View>
          {isWide && (
            <Text style={binding.getTextStyle()} allowFontScaling={false}>
              {binding.getText()}
            </Text>
          )}
        </Pressable>
      </View>
    );
  }
}

class SocialButtonViewModel extends ContentViewModel<SocialButtonProps, object, SocialButtonViewStyle> {
  constructor(view: SocialButtonView) {
    super(view);
    this.initialState({});
  }

  /**
   * An absent long counts as short and gives the square.
   */
  isWide() {
    const { long } = this.props();
    return long === "long" || long === "signup";
  }

  /**
   * The owner's handler replaces the host's function; they never both run. The normal type has no
   * host function, so it acts only through onPress.
   */
  click() {
    const { type, onPress } = this.props();
    if (onPress) onPress();
    else if (type === "apple") FunctionConstants.CLICK_APPLE();
    else if (type === "facebook") FunctionConstants.CLICK_FACEBOOK();
    else if (type === "google") FunctionConstants.CLICK_GOOGLE();
  }

  /**
   * Built at each call, so a picture the host puts in the constants later shows at the next
   * drawing.
   */
  getImage() {
    const images = {
      apple: ImageConstants.APPLE_IMAGE,
      normal: ImageConstants.SN_NORMAL_IMAGE,
      facebook: ImageConstants.FACEBOOK_IMAGE,
      google: ImageConstants.GOOGLE_IMAGE,
    };
    return images[this.props().type];
  }

  getMyStyle() {
    return this.style().boxes[this.props().type];
  }

  /**
   * Its colour also paints the busy indicator, so that one stands out from the box as the label
   * does.
   */
  getTextStyle() {
    return this.style().labels[this.props().type];
  }

  /** Also names the square button to screen readers. */
  getText() {
    const { type, long } = this.props();
    // Short and long share these words, which are fixed and not translated. In a sign-up, Apple's
    // words are fixed too, while the others go through the translations.
    if (long !== "signup") {
      return { apple: "Sign in with Apple", normal: "Email", facebook: "Facebook", google: "Google" }[type];
    }
    if (type === "apple") return "Sign up with Apple";
    // The normal type is called email in the keys: it gives generic.signup.email, while google
    // gives generic.signup.google.
    const way = type === "normal" ? "email" : type;
    return this.translate(`generic.signup.${way}`);
  }
}

const box = (backgroundColor: string, borderColor: string): ViewStyle => ({
  backgroundColor,
  borderColor,
  borderWidth: 1,
});

/**
 * The padding surrounds the words, so it also makes the gap between picture and label: 14 by
 * default, 10 for facebook.
 */
const label = (color: string, padding = 14): TextStyle => ({
  color,
  padding,
  fontSize: 16,
  fontFamily: FontConstants.FONT_MEDIUM,
});

class SocialButtonViewStyle extends ContentViewStyle {
  /** As high with every label. */
  block: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 50,
    borderRadius: 3,
  };
  littleBlock: ViewStyle = { width: 44, height: 44, alignItems: "center", justifyContent: "center" };
  /**
   * Laid over block or littleBlock, which set the shape and no colour.
   */
  boxes: Record<SocialType, ViewStyle> = {
    apple: box("white", "black"),
    normal: box("white", "white"),
    facebook: box("#4267B2", "#4267B2"),
    google: box("white", "#D8D8D8"),
  };
  /**
   * Filled when the button is made, so COLOR_APP is read at that moment and not at each drawing.
   */
  labels: Record<SocialType, TextStyle> = {
    apple: label("black"),
    normal: label(ColorConstants.COLOR_APP),
    facebook: label("white", 10),
    google: label("green"),
  };
  /**
   * Half of the wide button's 50, which makes its ends half circles; on the square of 44 it is
   * more than half the side and gives a circle.
   */
  rounded: ViewStyle = { borderRadius: 25 };
  pressed: ViewStyle = { opacity: 0.7 };
  apart: ViewStyle = { paddingRight: 8, paddingBottom: 8 };
  image: ViewStyle = { width: 22, height: 22, alignItems: "center", justifyContent: "center" };
  imageBeforeLabel: ViewStyle = { marginLeft: 14 };
}
