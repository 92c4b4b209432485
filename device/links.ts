import { Linking } from "react-native";
import type { Subscription } from "./listeners";

/** A link of the app's own scheme, opened while the app runs. */
export interface LinkEvent {
  url: string;
}

/** The way back from Facebook's or Google's sign-in on iOS. Their libraries hear it too, and it is no page. */
const SIGN_IN = /^(fb\d+|com\.googleusercontent\.apps\.[^:]+):/i;

export function onLinkOpened(handler: (event: LinkEvent) => void): Subscription {
  return Linking.addEventListener("url", (event) => {
    if (!SIGN_IN.test(event.url)) handler(event);
  });
}

/** Hands an address to the phone: a web page, a telephone number, another app. Fails when nothing opens it. */
export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** The schemes of other apps must stand in the configuration of both phones, or the answer is always no. */
export function canOpenLink(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}

export function openPhoneSettings(): Promise<void> {
  return Linking.openSettings();
}
