import { withDefaults } from "platform-client";

/** Corners of the kit's buttons, fields and cards. */
export const RoundedConstants = withDefaults({
  /** The buttons of the kit's pages. Fields follow it when `ROUNDED_INPUT_TEXT` is false. */
  ROUNDED_INPUT: false,
  ROUNDED_INPUT_SOCIAL_LOGIN: false,
  /** Of rounded buttons, cards, blocks and badges. */
  BORDER_RADIUS: 24,
  /** Of the card on the second benefit page. */
  BORDER_RADIUS_SMALL: 10,
  /** Every text field of a form. */
  ROUNDED_INPUT_TEXT: true,
});
