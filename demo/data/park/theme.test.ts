/*
 * Holds the park's theme colours to a contrast of at least 4.5, the WCAG AA minimum for normal
 * text.
 */
import { AppStyleManager } from "../../../src/Common/AppStyleManager";
import { contrast } from "../../../trevixkit-app/Common/Helpers/contrast";
import { theme } from "./theme";

test("white can be read on both colours, and the first one on sand", () => {
  // The theme stores bare hex digits, hence the added hash.
  const [first, second] = [`#${theme.Color}`, `#${theme.SecondaryColor}`];
  expect(contrast("#FFFFFF", first)).toBeGreaterThanOrEqual(4.5);
  expect(contrast("#FFFFFF", second)).toBeGreaterThanOrEqual(4.5);
  expect(contrast(first, new AppStyleManager().BASIC_BG_COLOR)).toBeGreaterThanOrEqual(4.5);
});
