// These cannot be loaded without a phone, and bring a form of their own for tests.
import "react-native-gesture-handler/jestSetup";
import "../node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup";

jest.mock("@react-native-async-storage/async-storage", () =>
  jest.requireActual("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("react-native-fbsdk-next", () => jest.requireActual("react-native-fbsdk-next/jest/mocks").default);
jest.mock("react-native-keyboard-controller", () =>
  jest.requireActual("react-native-keyboard-controller/jest"),
);
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);

jest.mock("react-native-worklets", () => jest.requireActual("react-native-worklets/lib/module/mock"));

// Neither can these, which bring none. What the phone draws there is its own affair.
jest.mock("react-native-maps", () => ({
  __esModule: true,
  default: "Map",
  Marker: "Marker",
  Polygon: "Polygon",
  // Android ends the app over a template that is no whole address.
  UrlTile: ({ urlTemplate }: { urlTemplate: string }) => void new URL(urlTemplate),
}));
jest.mock("react-native-webview", () => ({ WebView: "WebView" }));

// The runner's form keeps files in its memory, where those that come with the app are missing.
jest.mock("expo-file-system", () => ({
  ...jest.requireActual("expo-file-system"),
  File: class {
    base64 = async () => "";
  },
}));

// The runner's forms of these answer nothing at all, where a phone always has an answer.
jest.mock("expo-camera", () => ({
  CameraView: "Camera",
  useCameraPermissions: () => [{ granted: true }, async () => {}],
}));
jest.mock("expo-network", () => ({ getNetworkStateAsync: async () => ({ isConnected: true }) }));
jest.mock("expo-notifications", () => ({
  getLastNotificationResponse: () => null,
  addNotificationReceivedListener() {},
  addNotificationResponseReceivedListener() {},
}));
jest.mock("expo-secure-store", () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});
jest.mock("../device/nativeKeys", () => ({
  nativeKeys: { androidMap: true, facebook: true, googleOnIos: true },
}));
jest.mock("expo-updates", () => ({ isEnabled: false }));
jest.mock("expo-audio", () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: () => ({ addListener() {} }),
}));
jest.mock("expo-tracking-transparency", () => ({
  requestTrackingPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock("expo-brightness", () => ({
  getBrightnessAsync: async () => 0.5,
  isUsingSystemBrightnessAsync: async () => false,
  setBrightnessAsync: async () => {},
}));
jest.mock("expo-location", () => ({
  Accuracy: {},
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  // In the middle of the park.
  getCurrentPositionAsync: async () => ({ coords: { latitude: 50.5866, longitude: 3.8886 } }),
}));
