/*
 * Checks the links built for each app and platform, then that the list of apps fills up as the
 * mocked phone answers.
 */
import { canOpenLink } from "device/links";
import { Platform } from "react-native";
import { NavigationAppsHelper } from "./NavigationAppsHelper";

jest.mock("device/links");

const place = { latitude: 50.5, longitude: -4.25 };

test.each([
  ["android", "WAZE", "waze://?ll=50.5,-4.25&navigate=yes"],
  ["ios", "PLAN", "maps://maps.apple.com/?daddr=50.5,-4.25"],
  ["ios", "MAPS", "comgooglemaps://?daddr=50.5,-4.25&directionsmode=driving&x-source=Corvelle"],
  ["android", "MAPS", "https://www.google.com/maps/dir/?api=1&destination=50.5,-4.25&travelmode=driving"],
] as const)("on %s, %s opens with the way to a place", (os, app, link) => {
  jest.replaceProperty(Platform, "OS", os);
  expect(NavigationAppsHelper.getLink(app, place)).toBe(link);
});

test("an app is offered once the phone says that it is there", async () => {
  // A rejection must count as a missing app. MAPS is found through its https link, so this holds
  // while the platform is not ios.
  jest.mocked(canOpenLink).mockImplementation(async (link) => {
    if (link.startsWith("maps:")) throw new Error("This scheme is not in the configuration");
    return link.startsWith("waze:") || link.startsWith("https:");
  });
  NavigationAppsHelper.init();
  expect(NavigationAppsHelper.getAvailableApp()).toEqual([]);
  // The answers arrive in promise callbacks, which all run before this timer fires; until then the
  // list is empty.
  await new Promise((resolve) => setTimeout(resolve));
  expect(NavigationAppsHelper.getAvailableApp()).toEqual(["MAPS", "WAZE"]);
});
