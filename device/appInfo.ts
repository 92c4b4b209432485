import * as Application from "expo-application";
import * as Device from "expo-device";
import { Platform } from "react-native";

export interface AppInfo {
  version: string;
  build: string;
  os: "iOS" | "Android";
  /** The system's own count: iOS gives its version, Android its API level. */
  osVersion: string;
  deviceName: string;
  /** The model, such as "Pixel 9". */
  hardware: string;
}

export const appInfo: AppInfo = {
  version: Application.nativeApplicationVersion ?? "",
  build: Application.nativeBuildVersion ?? "",
  os: Platform.OS === "ios" ? "iOS" : "Android",
  osVersion: String(Device.platformApiLevel ?? Device.osVersion ?? ""),
  deviceName: Device.deviceName ?? "",
  hardware: Device.modelName ?? "",
};
