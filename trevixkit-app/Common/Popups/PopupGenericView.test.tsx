/*
 * Drives real popups through the application's popup manager and checks how a frame closes, hands
 * over to the next one and answers the back button. Fake timers carry the animations, so a test
 * must wait before it looks at the outcome. Texts are looked up in square brackets, the form in
 * which the translated keys appear here.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { askBackListeners, onBackPress } from "device/backButton/backListeners";
import { Application, Managers } from "framework";
import { Text } from "react-native";
import { PopupGenericView } from "./PopupGenericView";
import { TwoButtonPopup } from "./TwoButtonPopup";

// In tests the toolkit ends every animation at once. Here their time counts.
jest.mock("react-native-web/dist/vendor/react-native/Animated/AnimatedMock", () =>
  jest.requireActual("react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation"),
);

const closeFunction = jest.fn();

const show = (title: string, onPressLeftButton?: () => void, isClosable?: boolean) =>
  Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(
    <PopupGenericView height="50" isClosable={isClosable} closeFunction={closeFunction}>
      <TwoButtonPopup
        title={title}
        description=""
        titleButtonLeft="yes"
        onPressLeftButton={onPressLeftButton}
        showOnlyOneButton
      />
    </PopupGenericView>,
  );

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const titles = () => ["first", "second"].filter((title) => screen.queryByText(`[${title}]`));
const pressYes = () => fireEvent.click(screen.getByRole("button", { name: "[yes]" }));

beforeEach(() => {
  jest.useFakeTimers();
  // Shared by the popups of all tests, so its count has to start at zero each time.
  closeFunction.mockClear();
  render(<Application />);
});

afterEach(() => jest.useRealTimers());

// The second case asks for its popup after 500 ms, the default length of an Animated timing, so it
// meets the very end of the first slide. In both, the end of the first popup must not close the
// second.
test.each([
  ["at once", () => show("second")],
  ["when the first has just left", () => void setTimeout(() => show("second"), 500)],
])("a choice opens the next popup %s", (_when, next) => {
  act(() => show("first", next));
  pressYes();
  wait(2000);
  expect(titles()).toEqual(["second"]);
  expect(closeFunction).toHaveBeenCalledTimes(1);
  pressYes();
  wait(2000);
  expect(titles()).toEqual([]);
});

test("a popup inside a page keeps its backdrop when another one comes and goes over it", () => {
  render(
    <PopupGenericView height="75">
      <Text>page</Text>
    </PopupGenericView>,
  );
  wait(2000);
  act(() => show("first"));
  wait(2000);
  pressYes();
  wait(2000);
  // The frame draws its backdrop just before the sheet. The popup that left faded its own value to
  // 0, not this one.
  const backdrop = screen.getByRole("dialog").previousElementSibling as HTMLElement;
  expect(backdrop.style.opacity).toBe("0.5");
});

test("the back button closes a popup once, and goes on to the page when it may not", () => {
  const page = jest.fn(() => true);
  onBackPress(page);
  act(() => show("first"));
  // The second press comes while the sheet is leaving: it is still taken, but closes nothing
  // again.
  for (const _press of [1, 2]) act(() => void askBackListeners());
  wait(2000);
  expect(titles()).toEqual([]);
  expect(closeFunction).toHaveBeenCalledTimes(1);
  expect(page).not.toHaveBeenCalled();

  act(() => show("second", undefined, false));
  act(() => void askBackListeners());
  wait(2000);
  expect(titles()).toEqual(["second"]);
  expect(page).toHaveBeenCalledTimes(1);
});
