/*
 * Tests when a text field takes the focus and when its error line appears. A small form keeps the
 * value and the outcome of the last check, as a real owner would, and the tests type, leave and
 * press through DOM events.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Application, Managers, TranslationManager } from "framework";
import { ProfileHelper } from "platform-client";
import { useState } from "react";
import { FormTextInput } from "./FormTextInput";

/**
 * The words are English but filed under fr-BE, the language that the form below asks for.
 */
const text = (english: string) => ({ "fr-BE": english });

beforeEach(() => {
  const texts = {
    "generic.email.title": text("Email"),
    "error.email.message.empty": text("Enter your email address"),
    "error.email.message.regex": text("This email address is not valid"),
  };
  // A new application for each test, so that no texts or services carry over.
  new Application({}).register(Managers.TRANSLATION_MANAGER, new TranslationManager(texts));
});

test.each([undefined, "generic.email.title"])(
  "a field with the title %s takes the focus when asked",
  (title) => {
    // The aria-label lets the field be found when it has no title.
    const field = (isFocused: boolean) => (
      <FormTextInput title={title} aria-label="Email" isFocused={isFocused} onChangeText={() => {}} />
    );
    // Being mounted with isFocused already true does not take the focus.
    const { rerender } = render(field(true));
    const input = screen.getByLabelText("Email");
    expect(document.activeElement).not.toBe(input);
    // The change from false to true is what asks for it.
    rerender(field(false));
    rerender(field(true));
    expect(document.activeElement).toBe(input);
    act(() => input.blur());
    // Still true after the blur, so there is no change and the focus is not taken back.
    rerender(field(true));
    expect(document.activeElement).not.toBe(input);
  },
);

function Form() {
  const [email, setEmail] = useState("");
  // The outcome is also the end of the error's key: regex leads to error.email.message.regex.
  const [outcome, setOutcome] = useState("correct");
  const texts = Application.current.resolve(Managers.TRANSLATION_MANAGER);
  return (
    <FormTextInput
      title="generic.email.title"
      value={email}
      onChangeText={setEmail}
      onEndEditing={() => setOutcome(ProfileHelper.verifyEmail(email))}
      isError={outcome !== "correct"}
      errorText={texts.translate(`error.email.message.${outcome}`, "fr-BE")}
    />
  );
}

test("a form says what is wrong with a field once it is left", () => {
  render(<Form />);
  const input = screen.getByLabelText("Email");
  // Goes through one whole visit to the field and returns the error's text, or undefined when
  // there is no alert. No mouse button is down here, so the error can be read at once.
  const leaveWith = (value: string) => {
    fireEvent.focus(input);
    fireEvent.change(input, { target: { value } });
    fireEvent.blur(input);
    return screen.queryByRole("alert")?.textContent;
  };
  expect(leaveWith("emma")).toBe("This email address is not valid");
  expect(leaveWith("")).toBe("Enter your email address");
  // A valid address also has to remove the error left by the visit before.
  expect(leaveWith("emma@example.be")).toBeUndefined();
});

test("an error line waits for the end of the press that left the field, so that the button stays in place", async () => {
  render(<Form />);
  // The press starts before the blur, as when a finger goes from the field straight to a button.
  // An error line inserted now would move that button before the release.
  fireEvent.mouseDown(document.body);
  fireEvent.blur(screen.getByLabelText("Email"));
  expect(screen.queryByRole("alert")).toBeNull();
  fireEvent.mouseUp(document.body);
  // Waits for the line, which need not be there at the very moment of the release.
  await screen.findByText("Enter your email address");
});
