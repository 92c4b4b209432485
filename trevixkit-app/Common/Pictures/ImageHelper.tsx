import { Picture, type PictureProps, type PictureResource } from "device/picture";
import type { VectorAnimationProps } from "device/vectorAnimation";
import { isValidElement, type ReactElement } from "react";
import { type ImageStyle, type StyleProp, View } from "react-native";
import { SvgUri } from "react-native-svg";
import { LottieView } from "velmora-ui";

/** Whatever a screen can be told to show as a picture: an address, a resource, an element or an animation. */
export type ImageValue =
  string | PictureResource | ReactElement | VectorAnimationProps["source"] | null | undefined;

/** In points, or a share of the box around. */
export type Length = number | `${number}%`;

export type ResizeMode = "cover" | "contain" | "center";

const FITTING: Record<ResizeMode, PictureProps["contentFit"]> = {
  cover: "cover",
  contain: "contain",
  center: "scale-down",
};

const isPictureResource = (image: object | number): image is PictureResource =>
  typeof image === "number" || "uri" in image;

export class ImageHelper {
  /** Turns a picture of any kind into a view. Mind the order: the height comes before the width. */
  static switchImage(
    image: ImageValue,
    resizeMode: ResizeMode = "cover",
    height: Length = "100%",
    width: Length = "100%",
    style?: StyleProp<ImageStyle>,
    loop = false,
  ): ReactElement | null {
    if (image === null || image === undefined) return null;
    if (typeof image === "string" && image.endsWith(".svg")) {
      return <SvgUri uri={image} height={height} width={width} />;
    }
    if (typeof image === "string" || isPictureResource(image)) {
      return <Picture source={image} style={[{ width, height }, style]} contentFit={FITTING[resizeMode]} />;
    }
    if (isValidElement(image)) return image;
    return (
      <View style={{ width, height }}>
        <LottieView source={image} loop={loop} />
      </View>
    );
  }
}
