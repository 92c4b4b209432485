import Constants from "expo-constants";
import type { AppInfo } from "./appInfo";

const configuration = Constants.expoConfig;

/** Like everything that differs between the phones, a browser takes Android's. */
export const appInfo: AppInfo = {
  version: configuration?.version ?? "",
  build: String(configuration?.android?.versionCode ?? 1),
  os: "Android",
  osVersion: "",
  deviceName: "Browser",
  hardware: "",
};
