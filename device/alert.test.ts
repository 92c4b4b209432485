/*
 * Checks who hears a back press, and in which order alerts appear and close. Escape on the page
 * plays the back button, and alerts are found by their dialog role.
 */
import { fireEvent, screen } from "@testing-library/dom";
import { showAlert } from "./alert";
import { offBackPress, onBackPress } from "./backButton";

const pressBack = () => fireEvent.keyDown(document.body, { key: "Escape" });

test("a back press is offered to the newest listener first, and to no other once one has taken it", () => {
  const asked: string[] = [];
  // The new length is above 0, so this listener takes the press; the next one returns undefined
  // and lets it pass on.
  const root = () => asked.push("root") > 0;
  const page = () => void asked.push("page");
  const popup = () => {
    asked.push("popup");
    offBackPress(popup);
    return true;
  };
  for (const listener of [root, page, popup]) onBackPress(listener);

  // The popup takes the first press and removes itself, so the second reaches page and then root.
  pressBack();
  pressBack();

  expect(asked).toEqual(["popup", "page", "root"]);
  for (const listener of [root, page]) offBackPress(listener);
});

test("alerts wait for each other, and the app hears of no back press under them", () => {
  const page = jest.fn();
  // Raised while "No network" still waits, so it comes after that one.
  const remove = jest.fn(() => showAlert("Removed"));
  onBackPress(page);
  showAlert("Remove the pass?", "It stays valid.", [{ text: "Keep" }, { text: "Remove", onPress: remove }]);
  showAlert(undefined, "No network", undefined, { cancelable: true });

  // The first alert is not cancelable and stays.
  pressBack();
  expect(screen.getAllByRole("alertdialog")).toHaveLength(1);
  expect(screen.getByRole("alertdialog", { name: "Remove the pass?" }).textContent).toContain(
    "It stays valid.",
  );

  fireEvent.click(screen.getByRole("button", { name: "Remove" }));
  expect(remove).toHaveBeenCalledTimes(1);
  screen.getByRole("alertdialog", { name: "No network" });

  pressBack();
  screen.getByRole("alertdialog", { name: "Removed" });
  expect(page).not.toHaveBeenCalled();

  fireEvent.click(screen.getByRole("button", { name: "OK" }));
  expect(screen.queryByRole("alertdialog")).toBeNull();
  pressBack();
  expect(page).toHaveBeenCalledTimes(1);
  offBackPress(page);
});
