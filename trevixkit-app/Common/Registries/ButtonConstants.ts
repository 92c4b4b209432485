import { withDefaults } from "platform-client";

/** Buttons of the kit that a host may want in their reversed form. */
export const ButtonConstants = withDefaults({
  /** "Create an account" in the header that the kit home shows to guests. */
  HOME_BUTTON_IS_REVERSE: false,
  /** The button on the card of a benefit's details. */
  BENEFIT_BUTTON_IS_REVERSE: false,
});
