/*
 * Checks that assigning some colours, as a host does, changes those and no others.
 */
import { ColorConstants } from "./ColorConstants";

test("a colour that began with another keeps it when a host assigns that one", () => {
  const before = { ...ColorConstants };
  const park = {
    COLOR_APP: "#2f6b3c",
    COLOR_TEXT: "#2b2620",
    COLOR_BUTTON: "#2f6b3c",
    COLOR_SWITCH: "green",
  };
  Object.assign(ColorConstants, park);
  expect(ColorConstants).toEqual({ ...before, ...park });
  // The track keeps its starting value although COLOR_SWITCH is now green.
  expect(ColorConstants.COLOR_SWITCH_TRACK).toBe("#E2132450");
});
