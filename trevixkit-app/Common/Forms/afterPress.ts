/** On a phone a field keeps the focus while a button is pressed: there is nothing to wait for. */
export function afterPress(act: () => void) {
  act();
}
