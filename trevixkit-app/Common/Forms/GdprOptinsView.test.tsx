import { fireEvent, render, screen } from "@testing-library/react";
import { Application, Managers, TranslationManager } from "framework";
import { ManagersConstants, type Optin } from "platform-client";
import { Text } from "react-native";
import { GdprOptinsView } from "./GdprOptinsView";

const optin = (id: number, isMandatory: boolean, isChecked: boolean) =>
  ({ id, isMandatory, isChecked }) as Optin;

/**
 * The manager is registered before the page is drawn, because the view model resolves it while it
 * is being built. The second entry of the error list is true, so only a second row can show the
 * message.
 */
const open = (manager: object) => {
  const application = new Application({});
  application.register(ManagersConstants.GDPR_MANAGER, manager);
  application.register(
    Managers.TRANSLATION_MANAGER,
    new TranslationManager({ "gdpr.mandatory": { "fr-BE": "Needed" } }),
  );
  const owner = { onPressCheck: jest.fn(), onPressCheckAll: jest.fn(), onValidate: jest.fn() };
  render(
    <GdprOptinsView
      {...owner}
      clickOnText={jest.fn()}
      shouldShowErrorCheck={[false, true]}
      buttonTitle="Go on"
    />,
  );
  return owner;
};

const consents = (optins: Optin[]) => ({
  getOptins: () => optins,
  getJSXOptin: ({ id }: Optin) => <Text key={id}>{`Consent ${id}`}</Text>,
});

// The last two columns are the state that select-all asks for and whether the button works. An
// empty list counts as all ticked, hence false and true there.
test.each([
  ["an optional consent is missing", consents([optin(1, true, true), optin(2, false, false)]), true, true],
  ["a mandatory consent is missing", consents([optin(1, false, true), optin(2, true, false)]), true, false],
  ["all are given", consents([optin(1, true, true), optin(2, false, true)]), false, true],
  ["there are none", consents([]), false, true],
  ["the scheme has no list", {}, false, true],
])("when %s", (_, manager, selectsAll, canGoOn) => {
  const { onPressCheckAll, onValidate } = open(manager);
  // Select-all stands above the rows, so its box is the first one found.
  fireEvent.click(screen.getAllByRole("checkbox")[0]);
  expect(onPressCheckAll.mock.calls).toEqual([[selectsAll]]);
  fireEvent.click(screen.getByRole("button", { name: "Go on" }));
  expect(onValidate).toHaveBeenCalledTimes(canGoOn ? 1 : 0);
});

// Consent 1 starts ticked and reports false, consent 2 starts clear and reports true.
test("a press tells the owner the new state of a consent, and the owner's mark shows below its row", () => {
  const optins = [optin(1, false, true), optin(2, true, false)];
  const { onPressCheck } = open(consents(optins));
  fireEvent.click(screen.getByText("Consent 1"));
  fireEvent.click(screen.getByText("Consent 2"));
  expect(onPressCheck.mock.calls).toEqual([
    [optins[0], false],
    [optins[1], true],
  ]);
  expect(screen.getAllByRole("alert").map(({ textContent }) => textContent)).toEqual(["Needed"]);
});
