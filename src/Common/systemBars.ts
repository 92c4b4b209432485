import { Platform } from "react-native";
import { initialWindowMetrics } from "react-native-safe-area-context";

const none = { top: 0, bottom: 0 };

/** What the system's bars cover of the window on Android. The measures for iOS have room for them already. */
export const systemBars = (Platform.OS === "android" && initialWindowMetrics?.insets) || none;
