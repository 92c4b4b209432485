/*
 * Presses three widgets in turn, each drawn alone, and checks that their owner's handler runs once
 * and gets no argument.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Application } from "framework";
import type { ReactElement } from "react";
import { CloseButtonView } from "../Buttons/CloseButtonView";
import { GenericButtonView } from "../Buttons/GenericButtonView";
import { PageHeaderView } from "./PageHeaderView";

// Pages hand over `navigateToPrevious`, which would take the press for the number of pages to go back.
test.each<[string, (onPress: () => void) => ReactElement]>([
  ["the arrow of a page", (onPress) => <PageHeaderView back onPress={onPress} />],
  ["a button", (onPress) => <GenericButtonView title="Back" onPress={onPress} />],
  ["a cross", (onPress) => <CloseButtonView onPress={onPress} />],
])("%s tells its owner of the press and nothing more", (_, draw) => {
  new Application({});
  const onPress = jest.fn();
  render(draw(onPress));
  fireEvent.click(screen.getByRole("button"));
  // One call with an empty argument list. A press event passed along would give `[[event]]`, and a
  // second call `[[], []]`; both fail.
  expect(onPress.mock.calls).toEqual([[]]);
});
