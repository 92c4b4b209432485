import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Wildmere",
  slug: "wildmere",
  version: "1.0.0",
  scheme: "wildmere",
  orientation: "portrait",
  userInterfaceStyle: "light",
  ios: { bundleIdentifier: "be.wildmere.app", supportsTablet: false },
  android: { package: "be.wildmere.app" },
  web: { bundler: "metro", output: "single" },
};

export default config;
