import { ResponsiveHelper } from "platform-client";
import { Platform } from "react-native";

/** On an iPhone a form that is laid out as high as the window is not to bounce. */
export const fillsWindow = (height: number) =>
  Platform.OS === "ios" && height === ResponsiveHelper.getHeight("100%");
