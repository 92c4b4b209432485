import type { User } from "platform-client";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";

/** The host decides by the answers of the advanced profile: a member who has none is not offered one. */
export const isOfferedMembership = (user?: User) =>
  Boolean(user?.advancedProfile && FunctionConstants.SHOW_MEMBERSHIPS_ONBOARDING(user));
