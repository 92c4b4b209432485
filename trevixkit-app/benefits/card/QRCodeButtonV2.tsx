/*
 * Draws a floating, pressable pill with a label and a picture, and hands presses to the host's
 * callback. It keeps no state; look and text come from the props. The outer view is an animated
 * one so that the host can drive the opacity, and the pressable inside fills it with a row.
 */
import { ContentView, ContentViewStyle } from "framework";
import {
  Animated,
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageHelper, type ImageValue } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import type { QRCodeButtonProps } from "./QRCodeButton";

interface QRCodeButtonV2Props extends QRCodeButtonProps {
  image?: ImageValue;
  style?: StyleProp<ViewStyle>;
  /** Takes the place of what `isLoyalty` sets, unless it is the number 0. */
  opacity?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}

/** The pill that floats over a page's lower right corner: a label and a picture. */
export class QRCodeButtonV2 extends ContentView<
  QRCodeButtonV2Props,
  object,
  PlainViewModel<QRCodeButtonV2Props>,
  QRCodeButtonV2Style
> {
  constructor(props: QRCodeButtonV2Props) {
    super(props);
    this.bind(new PlainViewModel(this), new QRCodeButtonV2Style(this));
  }

  /**
   * Later styles win: the pill's own, then the fade for a false `isLoyalty`, then the host's
   * style, then the explicit opacity. An undefined `isLoyalty` counts as not faded. An animated
   * value is an object and so passes the check even while it stands at 0, which lets a host fade
   * the pill out completely. The press handler is wrapped so that the callback receives no event.
   */
  render() {
    const { showQRCodePopup, isLoyalty, text, image, opacity } = this.props;
    const { style } = this;
    return (
      <Animated.View
        style={[
          style.pill,
          { opacity: isLoyalty === false ? 0.7 : 1 },
          this.props.style,
          opacity ? { opacity } : null,
        ]}
      >
        <Pressable role="button" aria-label={text} style={style.row} onPress={() => showQRCodePopup()}>
          <Text style={style.label} allowFontScaling={false}>
            {text}
          </Text>
          <View style={style.picture}>{ImageHelper.switchImage(image)}</View>
        </Pressable>
      </Animated.View>
    );
  }
}

class QRCodeButtonV2Style extends ContentViewStyle {
  /**
   * Anchored on the right without a width, so a longer label makes the pill grow to the left. The
   * radius is half the height, which rounds the ends fully.
   */
  pill: ViewStyle = {
    position: "absolute",
    right: 20,
    bottom: 20,
    zIndex: 10,
    height: RenderConstants.SIZE_QR_CODE,
    borderRadius: RenderConstants.SIZE_QR_CODE / 2,
    backgroundColor: ColorConstants.QR_V2_BG,
    boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 4, color: "rgba(0, 0, 0, 0.25)" }],
  };
  row: ViewStyle = { flexDirection: "row", alignItems: "center" };
  label: TextStyle = {
    paddingLeft: 20,
    paddingRight: 12,
    ...kitText("BOLD", 14, "white"),
  };
  /**
   * A square as high as the pill with half its side as radius, so a size of 60 gives a circle of
   * radius 30 that fits the rounded right end.
   */
  picture: ViewStyle = {
    width: RenderConstants.SIZE_QR_CODE,
    height: RenderConstants.SIZE_QR_CODE,
    borderRadius: RenderConstants.SIZE_QR_CODE / 2,
    boxShadow: [{ offsetX: 0, offsetY: 0, blurRadius: 10, color: "rgba(0, 0, 0, 0.07)" }],
  };
}
