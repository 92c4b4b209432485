/*
 * Opens whole applications on a simulated phone and walks through them as a user would. The phone
 * helper presses, types and looks for texts, and its steps reject when a page breaks a rule, which
 * the last table checks on purpose. Applications are imported inside the tests, so each is loaded
 * only when its test runs.
 */
import { pageUnder } from "device/focus";
import type { ComponentType, ReactElement, ReactNode } from "react";
import {
  AccessibilityInfo,
  AppRegistry,
  FlatList,
  Platform,
  Pressable,
  ScrollView,
  View,
} from "react-native";
import { openKitHost, tourKitHost } from "./kitHost";
import { signInAtPark } from "./park";
import { openOnPhone } from "./phone";

test("every page of the gallery opens", async () => {
  const { default: GalleryApplication } = await import("../demo/gallery/GalleryApplication");
  await (await openOnPhone(<GalleryApplication />)).tour();
});

test("the kit's host as it comes: every page and popup opens", async () => {
  await tourKitHost(await openKitHost());
});

test("a visitor looks around the park, and changes the language on the way", async () => {
  // Through the entry, which must have named the root by the time it ends.
  const register = jest.spyOn(AppRegistry, "registerComponent");
  // Loaded with require, which returns only after the entry has run: a root registered later would
  // be missing from the calls read next.
  require("../index");
  // The platform is given a function that returns the component, hence the call of root.
  const roots = new Map(register.mock.calls.map(([name, root]) => [name, root()]));
  expect([...roots.keys()]).toEqual(["Wildmere", "main"]);
  const Root = roots.get("Wildmere") as ComponentType;
  const phone = await openOnPhone(<Root />);
  await phone.press("Skip");
  await phone.see("Welcome, Zuri");
  await phone.press("Shop");
  await phone.press("Map");
  await phone.see("Le Baobab");
  await phone.setLanguage("nl-BE");
  await phone.press("Dieren");
  await phone.press("Afrikaanse olifant");
  await phone.see("Beschrijving");
  // Android closes the description with its back button, the other platform with the button on the
  // page; both must end without it.
  if (Platform.OS === "android") await phone.pressBack();
  else await phone.press("Sluiten");
  await phone.miss("Beschrijving");
  await phone.press("Inspiratie");
  // The language chosen on the map must still hold on the first page.
  await phone.see("Welkom, Zuri");
});

test("every page and popup of the park opens, to a guest and to a member", async () => {
  const { ParkApplication } = await import("../src/App/ParkApplication");
  const phone = await openOnPhone(<ParkApplication />);
  // Toured twice, since the sign-in between the two can change what the same pages draw.
  await phone.tour();
  await signInAtPark(phone);
  await phone.tour();

  await phone.open("/map");
  await phone.press(/^Le Baobab/);
  await phone.open("/benefits");
  await phone.press(/Une boisson chaude/);
  const { parkPopUps } = await import("./popUps");
  for (const popUp of parkPopUps()) await phone.show(popUp);
});

test("a screen reader goes to a popup, and back to what was pressed", async () => {
  const move = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  const { default: KitApplication } = await import("../demo/kit/KitApplication");
  const { scanner } = await import("./popUps");
  const phone = await openOnPhone(<KitApplication />);
  // The page is found by its capturing click handler, through which it learns what was pressed
  // last. find fails unless exactly one element matches.
  const page = phone.screen.root.find(({ props }) => props.onClickCapture);
  const pressed = {};
  await phone.do(() => page.props.onClickCapture({ target: pressed }));
  await phone.show(scanner());
  // The move of focus comes some time after the popup, so the test waits for the first call; if
  // none comes, the test's time limit ends the wait.
  while (move.mock.calls.length === 0) await phone.rest();
  expect(move).toHaveBeenLastCalledWith(
    expect.objectContaining({ props: expect.objectContaining({ role: "dialog" }) }),
    "focus",
  );
  await phone.open("/host");
  // Exactly one call has been made so far, for the popup. Opening another page takes the popup
  // away, and the second call must go back to the pressed element.
  while (move.mock.calls.length === 1) await phone.rest();
  expect(move).toHaveBeenLastCalledWith(pressed, "focus");
});

// Each row is a page with one fault and a part of the message it must cause. The bare text is a 0,
// which React draws although it is falsy.
test.each<[string, () => ReactNode, string]>([
  ["throws", () => JSON.parse("{"), "SyntaxError"],
  ["holds a bare text", () => <View>{0}</View>, "Text outside a text element"],
  [
    "scrolls a list twice",
    () => (
      <ScrollView>
        <FlatList data={[]} renderItem={null} />
      </ScrollView>
    ),
    "A list inside",
  ],
  [
    "leaves a screen reader the buttons under its popup",
    () => (
      <>
        <Pressable role="button" aria-label="Pay" />
        <View role="dialog" aria-modal />
      </>
    ),
    'finds "Pay"',
  ],
  ["stays hidden after its popup has gone", () => <View {...pageUnder(true)} />, "no popup shows"],
  ["has a browser's style", () => <View style={{ width: "100vw" as "100%" }} />, 'width "100vw"'],
])("a step fails at a page that %s", async (_fault, page, message) => {
  const { default: KitApplication } = await import("../demo/kit/KitApplication");
  const { HostPage } = await import("../demo/kit/HostPage");
  const phone = await openOnPhone(<KitApplication />);
  // Replaces the drawing on the prototype, so that the page the host makes itself is affected too.
  const draw = jest.spyOn(HostPage.prototype, "render").mockImplementation(page as () => ReactElement);
  await expect(phone.open("/host")).rejects.toThrow(message);
  // With the real drawing back, the same phone must open the page: one failed step may not spoil
  // the next.
  draw.mockRestore();
  await phone.open("/host");
});
