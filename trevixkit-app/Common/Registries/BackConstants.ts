import { withDefaults } from "platform-client";

/** Pages whose header shows a back arrow. */
export const BackConstants = withDefaults({
  NEWS: false,
  STORES: false,
});
