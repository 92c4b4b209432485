import { withDefaults } from "platform-client";

/** Pictures of the pages that complete a profile and set up two-factor sign-in. */
export const SizeConstants = withDefaults({
  HEIGHT_FINALIZE_PROFILE: 29,
  WIDTH_FINALIZE_PROFILE: 45,
  WIDTH_PROFILE_2FA: 45,
  HEIGHT_PROFILE_2FA: 45,
});
