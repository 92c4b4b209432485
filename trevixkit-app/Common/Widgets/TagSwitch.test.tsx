/*
 * Renders the switch with two translated tags and checks what a press reports to the owner.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Application, Managers, TranslationManager } from "framework";
import { TagSwitch } from "./TagSwitch";

test("a press chooses a tag, and a second press takes the choice back", () => {
  new Application({}).register(
    Managers.TRANSLATION_MANAGER,
    new TranslationManager({ food: { "fr-BE": "Repas" }, gift: { "fr-BE": "Cadeaux" } }),
  );
  const changeLabel = jest.fn();
  render(<TagSwitch allLabels={["food", "gift"]} selectedLabel="food" changeLabel={changeLabel} />);
  fireEvent.click(screen.getByRole("radio", { name: "Cadeaux", checked: false }));
  // The owner here never hands back a new choice, so "food" is still the chosen tag although
  // "gift" was pressed before.
  fireEvent.click(screen.getByRole("radio", { name: "Repas", checked: true }));
  expect(changeLabel.mock.calls).toEqual([["gift"], [undefined]]);
});
