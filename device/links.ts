import { Linking } from "react-native";
import type { Subscription } from "./listeners";

/** A link of the app's own scheme, opened while the app runs. */
export interface LinkEvent {
  url: string;
}

export function onLinkOpened(handler: (event: LinkEvent) => void): Subscription {
  return Linking.addEventListener("url", handler);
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
