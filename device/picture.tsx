import { Image } from "expo-image";
import type { ReactNode } from "react";
import type { ImageStyle, StyleProp } from "react-native";

/** A picture that ships with the app: a number on a phone, its address and size in a browser. */
export type PictureResource = number | { uri: string; width?: number; height?: number };

export interface PictureProps {
  /** An address or a resource. Without one the box stays empty. */
  source?: string | PictureResource | null;
  /** "cover" when absent. */
  contentFit?: "cover" | "contain" | "scale-down";
  /** Gives the box its size: the picture has none of its own. */
  style?: StyleProp<ImageStyle>;
}

/** A photo or a vector drawing. One that was seen shows again without a network. */
export const Picture = (props: PictureProps): ReactNode => <Image {...props} />;

/** Fetches a picture that a later page shows, and answers whether it is kept. */
export const keepPicture = (address: string): Promise<boolean> =>
  Image.prefetch(address, "disk").catch(() => false);
