import { requestTrackingPermissionsAsync } from "expo-tracking-transparency";

/** Asks the visitor on iOS, once; later it gives the same answer. Other systems have no such question. */
export async function requestTracking(): Promise<boolean> {
  return (await requestTrackingPermissionsAsync()).granted;
}
