import { Platform } from "react-native";

/** Phones move a view without asking the app's logic for each frame; a browser has no such driver. */
export const onNativeDriver = Platform.OS !== "web";
