/*
 * Checks that a button already on screen takes both its new colours from the shared constants at
 * its next drawing.
 */
import { render, screen } from "@testing-library/react";
import { Application } from "framework";
import { ColorConstants } from "../Registries/ColorConstants";
import { GenericButtonView } from "./GenericButtonView";

test("a theme that comes while a button stands colours its text along with its ground", () => {
  new Application({});
  const { rerender } = render(<GenericButtonView title="Ok" />);
  // Changes the constants in place, then draws the same button again without mounting it anew;
  // #1B1B1B is rgb(27, 27, 27).
  Object.assign(ColorConstants, { COLOR_BUTTON: "#C9A845", COLOR_BUTTON_TEXT: "#1B1B1B" });
  rerender(<GenericButtonView title="Ok" />);
  expect(getComputedStyle(screen.getByText("Ok")).color).toBe("rgb(27, 27, 27)");
  expect(getComputedStyle(screen.getByRole("button")).backgroundColor).toBe("rgb(201, 168, 69)");
});
