/*
 * Plays a visitor who answers the card question, types a number and changes the answer back, with
 * the real switch bar and text field underneath. The owner's two handlers are mocks, so the test
 * sees just what the field reports.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Application, Managers, TranslationManager } from "framework";
import { SwitchTypes } from "platform-client";
import { SwitchField } from "./SwitchField";

test("the answer yes asks for the card's number and reports it under its name", () => {
  const texts = {
    "generic.no": { "fr-BE": "Non" },
    "generic.yes": { "fr-BE": "Oui" },
    "generic.code.title": { "fr-BE": "Numéro" },
  };
  // Registered before the render, since the answers are translated while the field is drawn.
  new Application({}).register(Managers.TRANSLATION_MANAGER, new TranslationManager(texts));
  const owner = { handleOnChangeLabel: jest.fn(), handleChangeText: jest.fn() };
  render(<SwitchField switchType={SwitchTypes.CODE} {...owner} />);
  const press = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));

  // No is the default answer, so this press changes nothing and must stay silent.
  press("Non");
  expect(owner.handleOnChangeLabel).not.toHaveBeenCalled();
  press("Oui");
  fireEvent.change(screen.getByLabelText("Numéro"), { target: { value: "42" } });
  press("Non");
  expect(screen.queryByLabelText("Numéro")).toBeNull();
  expect(owner.handleOnChangeLabel.mock.calls).toEqual([["yes"], ["no"]]);
  expect(owner.handleChangeText.mock.calls).toEqual([["42", "code"]]);
});
