import type { ConfigContext, ExpoConfig } from "expo/config";
import {
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withEntitlementsPlist,
} from "expo/config-plugins";

import type { NativeKeys } from "./device/nativeKeys";

const { env } = process;

/** Apps that the park hands visitors over to. A phone answers that an app is there only for schemes named here. */
const otherApps = ["fb", "instagram", "waze", "maps", "comgooglemaps", "geo", "tel", "mailto"];

const withQueries: ConfigPlugin = (config) =>
  withAndroidManifest(config, (edited) => {
    const intent = otherApps.map((scheme) => ({
      action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
      data: [{ $: { "android:scheme": scheme } }],
    }));
    const { manifest } = edited.modResults;
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return edited;
  });

/** The app has no dark form. By night Android would write in white into its white fields. */
const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (edited) => {
    const theme = edited.modResults.resources.style?.find(({ $ }) => $.name === "AppTheme");
    if (theme) theme.$.parent = "Theme.AppCompat.Light.NoActionBar";
    return edited;
  });

/** These two need a signing certificate, even for the simulator. Their libraries add them unasked. */
const withoutSignedEntitlements: ConfigPlugin = (config) =>
  withEntitlementsPlist(config, (edited) => {
    delete edited.modResults["com.apple.developer.applesignin"];
    delete edited.modResults["aps-environment"];
    return edited;
  });

/** A store takes each number once. */
const buildNumber = env.BUILD_NUMBER || "1";

const fontFile = (family: string, cut: string) =>
  `node_modules/@expo-google-fonts/${family.toLowerCase()}/${cut}/${family}_${cut}.ttf`;

/** By the names that the styles use on Android. iOS reads the same names out of the files. */
const typefaces: [name: string, family: string, cuts: string[]][] = [
  ["Inter.ttf", "Inter", ["400Regular", "700Bold"]],
  ["Rufina-Regular", "Rufina", ["400Regular"]],
  ["Montserrat", "Montserrat", ["400Regular", "700Bold"]],
  ["Montserrat-Regular", "Montserrat", ["400Regular", "700Bold"]],
  ["Montserrat-Medium", "Montserrat", ["500Medium"]],
  ["Montserrat-SemiBold", "Montserrat", ["600SemiBold"]],
  ["Montserrat-Bold", "Montserrat", ["700Bold"]],
];

/** Built in, since a phone does not lay a screen out again for a font that comes after it. */
const fonts = {
  android: {
    fonts: typefaces.map(([fontFamily, family, cuts]) => ({
      fontFamily,
      fontDefinitions: cuts.map((cut) => ({ path: fontFile(family, cut), weight: Number.parseInt(cut, 10) })),
    })),
  },
  ios: {
    fonts: [...new Set(typefaces.flatMap(([, family, cuts]) => cuts.map((cut) => fontFile(family, cut))))],
  },
};

const nativeKeys: NativeKeys = {
  androidMap: Boolean(env.GOOGLE_MAPS_KEY),
  facebook: Boolean(env.FACEBOOK_APP_ID),
  googleOnIos: Boolean(env.GOOGLE_IOS_URL_SCHEME),
};

/** Why the app asks for a permission, in the visitor's language. */
const reasons = {
  en: {
    NSCameraUsageDescription: "To scan cards and codes, and to take the photo on your pass.",
    NSLocationWhenInUseUsageDescription: "To show you on the map of the park.",
    NSPhotoLibraryUsageDescription: "To choose the photo on your pass.",
    NSUserTrackingUsageDescription: "Facebook signs you in only if it may recognise this phone.",
  },
  fr: {
    NSCameraUsageDescription: "Pour scanner cartes et codes, et prendre la photo de votre pass.",
    NSLocationWhenInUseUsageDescription: "Pour vous situer sur le plan du parc.",
    NSPhotoLibraryUsageDescription: "Pour choisir la photo de votre pass.",
    NSUserTrackingUsageDescription: "Facebook ne vous connecte que s’il peut reconnaître ce téléphone.",
  },
  nl: {
    NSCameraUsageDescription: "Om kaarten en codes te scannen en de foto voor je pas te nemen.",
    NSLocationWhenInUseUsageDescription: "Om te tonen waar je bent op het plan van het park.",
    NSPhotoLibraryUsageDescription: "Om de foto op je pas te kiezen.",
    NSUserTrackingUsageDescription: "Facebook meldt je alleen aan als het deze telefoon mag herkennen.",
  },
};

type Plugins = NonNullable<ExpoConfig["plugins"]>;

/** The sign-in services need an identity of the app, which is a setting of the build. */
function signInPlugins(): Plugins {
  const plugins: Plugins = ["expo-apple-authentication"];
  if (env.FACEBOOK_APP_ID) {
    const options = {
      appID: env.FACEBOOK_APP_ID,
      clientToken: env.FACEBOOK_CLIENT_TOKEN,
      displayName: "Wildmere",
      scheme: `fb${env.FACEBOOK_APP_ID}`,
      isAutoInitEnabled: true,
    };
    plugins.push(["react-native-fbsdk-next", options]);
  }
  if (env.GOOGLE_IOS_URL_SCHEME) {
    plugins.push(["@react-native-google-signin/google-signin", { iosUrlScheme: env.GOOGLE_IOS_URL_SCHEME }]);
  }
  return plugins;
}

export default (_: ConfigContext): ExpoConfig => ({
  name: "Wildmere",
  slug: "wildmere",
  version: "1.0.0",
  scheme: "wildmere",
  orientation: "portrait",
  icon: "./src/assets/icon.png",
  // Android would take these texts without a default, on which the lint of a release build fails.
  locales: Object.fromEntries(Object.entries(reasons).map(([language, ios]) => [language, { ios }])),
  extra: { nativeKeys },
  runtimeVersion: { policy: "appVersion" },
  // The app looks for updates itself, and shows what it does.
  updates: { url: env.UPDATES_URL, enabled: Boolean(env.UPDATES_URL), checkAutomatically: "NEVER" },
  ios: {
    bundleIdentifier: "be.wildmere.app",
    buildNumber,
    appleTeamId: env.APPLE_TEAM_ID,
    supportsTablet: false,
    usesAppleSignIn: true,
    infoPlist: {
      CFBundleAllowMixedLocalizations: true,
      LSApplicationQueriesSchemes: otherApps,
      ...reasons.fr,
    },
  },
  android: {
    package: "be.wildmere.app",
    versionCode: Number(buildNumber),
    // Without it a phone gets no address for notifications.
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    // Libraries ask for what they could do. The park records no sound, changes no setting of the phone, draws
    // over no other app and shows no advertisements.
    blockedPermissions: [
      "android.permission.RECORD_AUDIO",
      "android.permission.MODIFY_AUDIO_SETTINGS",
      "android.permission.WRITE_SETTINGS",
      "android.permission.SYSTEM_ALERT_WINDOW",
      "com.google.android.gms.permission.AD_ID",
    ],
    adaptiveIcon: { foregroundImage: "./src/assets/adaptive-icon.png", backgroundColor: "#313131" },
  },
  web: { bundler: "metro", output: "single", favicon: "./src/assets/favicon.png" },
  plugins: [
    // First, so that it runs after the plugins that add them.
    ...(env.APPLE_TEAM_ID ? [] : [withoutSignedEntitlements as unknown as string]),
    // Built with Xcode 27, an app without a scene manifest ends at its launch.
    ["expo-build-properties", { ios: { enableSceneSupport: true } }],
    ["expo-font", fonts],
    ["expo-splash-screen", { image: "./src/assets/splash.png", imageWidth: 232, backgroundColor: "#313131" }],
    // The channel that the app makes. Android would list the park's notifications under "Miscellaneous".
    [
      "expo-notifications",
      { icon: "./src/assets/notification.png", color: "#B88C09", defaultChannel: "default" },
    ],
    ["react-native-maps", { androidGoogleMapsApiKey: env.GOOGLE_MAPS_KEY }],
    "expo-camera",
    "expo-location",
    "expo-image-picker",
    "expo-secure-store",
    "expo-tracking-transparency",
    "expo-localization",
    // Stores refuse an app that asks to play in the background and never does.
    ["expo-audio", { enableBackgroundPlayback: false }],
    ...signInPlugins(),
    withQueries as unknown as string,
    withLightTheme as unknown as string,
  ],
});
