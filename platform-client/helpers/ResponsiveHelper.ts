import { Dimensions, PixelRatio, Platform } from "react-native";

/** The window's height for which the sizes of the app were drawn. */
const DRAWN_HEIGHT = 680;

const share = (percent: number | string, size: number) =>
  PixelRatio.roundToNearestPixel((size * Number.parseFloat(String(percent))) / 100);

/** Sizes that follow the phone's window. */
export class ResponsiveHelper {
  static widthScreen = 0;
  static heightScreen = 0;
  /** The size of the first store card drawn, for all others. */
  static widthStoreItem?: number;
  static heightStoreItem?: number;

  static init() {
    const { width, height } = Dimensions.get("window");
    ResponsiveHelper.widthScreen = width;
    ResponsiveHelper.heightScreen = height;
  }

  /** A font size for this window and the user's font scale. */
  static normalised(size: number) {
    const { height } = Dimensions.get("window");
    return PixelRatio.roundToNearestPixel(((size * height) / DRAWN_HEIGHT) * PixelRatio.getFontScale());
  }

  static getWidth(percent: number | string) {
    return share(percent, ResponsiveHelper.widthScreen);
  }

  static getHeight(percent: number | string) {
    return share(percent, ResponsiveHelper.heightScreen);
  }

  static isIphone() {
    return Platform.OS === "ios";
  }

  static setWidthStoreItem(width: number) {
    ResponsiveHelper.widthStoreItem = width;
  }

  static getWidthStoreItem() {
    return ResponsiveHelper.widthStoreItem;
  }

  static setHeightStoreItem(height: number) {
    ResponsiveHelper.heightStoreItem = height;
  }

  static getHeightStoreItem() {
    return ResponsiveHelper.heightStoreItem;
  }
}
