import { initialInsets } from "device/safeArea";
import { Platform } from "react-native";

const none = { top: 0, bottom: 0 };

/** What the system's bars cover of the window on Android. The measures for iOS have room for them already. */
export const systemBars = (Platform.OS === "android" && initialInsets) || none;

/** What the system covers of the window on either phone, for measures that are the same on both. */
export const screenEdges = initialInsets ?? none;
