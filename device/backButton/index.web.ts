import { offer } from "../bench";
import { askBackListeners } from "./backListeners";

export { offBackPress, onBackPress } from "./backListeners";

let cover: (() => void) | undefined;

/** While something of the system lies over the app, such as an alert, the app hears of no press. */
export function coverApp(handlePress: (() => void) | undefined): void {
  cover = handlePress;
}

function pressBack(): void {
  if (cover) cover();
  else askBackListeners();
}

// On the way down, since text fields keep their keys to themselves.
window.addEventListener(
  "keydown",
  (event) => {
    if (event.key !== "Escape" || event.repeat || event.isComposing || event.defaultPrevented) return;
    event.preventDefault();
    pressBack();
  },
  { capture: true },
);

offer({ pressBack });
