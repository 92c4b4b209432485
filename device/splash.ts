import * as SplashScreen from "expo-splash-screen";

/** Keeps the system's opening picture on the screen until it is hidden. Once hidden it cannot come back. */
export async function keepSplash(): Promise<void> {
  await SplashScreen.preventAutoHideAsync();
}

export function hideSplash(): void {
  SplashScreen.hide();
}
