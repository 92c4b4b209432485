/*
 * Keeps two things on a member's account: the answers to the advanced profile and the memberships.
 * Profile calls replace or merge the answers, and the first full save earns points. The calls that
 * add a membership all end in join, which looks up the programme and appends a dated copy to the
 * member's list; the other membership calls read those lists or the catalogue.
 */
import { randomUUID } from "node:crypto";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { membershipCodes, memberships } from "../../data/memberships";
import { profilePages } from "../../data/questions";
import { inDays } from "../../data/texts";
import type { Account, Routes } from "../world";
import { type Fields, memberCalls, Refusal } from "./calls";
import { movePoints } from "./loyaltyState";

/** Points for a member who answers the questions of the advanced profile for the first time. */
const thanks = 100;

const CONSUMPTION = E.GET_TX_MEMBERSHIP_CONSUMPTION;

export const questionnaireRoutes: Routes = (app, world) => {
  // Shared by all members, so a code confirmed by one is spent for everyone. It lives in memory
  // and starts empty whenever the routes are registered.
  const usedCodes = new Set<string>();

  memberCalls(app, world, {
    [`GET ${E.GET_L_ADVANCED_PROFILE_PAGES}`]: () => profilePages,
    [`GET ${E.GET_L_ADVANCED_PROFILE}`]: ({ account }) => account.user.advancedProfile,
    [`PUT ${E.PUT_L_ADVANCED_PROFILE}`]: ({ account, body }) => {
      account.user.advancedProfile = body;
      // The flag is tested before it is set, otherwise nobody would earn the points. Saving single
      // answers leaves it alone, so a full save afterwards still earns them.
      if (!account.user.isAdvanced) movePoints(account, thanks, "history.profile");
      account.user.isAdvanced = true;
    },
    [`PUT ${E.PUT_L_ADVANCED_PROFILE_SINGLE_PROPERTY}`]: ({ account, body }) => saveAnswers(account, body),

    [`GET ${E.GET_TX_MEMBERSHIP}`]: () => memberships,
    // Lists memberships whose warning date has gone by. Those that have ended stay in the list
    // too, since their warning date is also past.
    [`GET ${E.GET_TX_MEMBERSHIP_VALIDITY}`]: ({ account }) =>
      account.loyalty.memberships.filter(
        ({ membershipConsumption: { warningDate } }) => warningDate < inDays(0),
      ),
    [`GET ${CONSUMPTION}`]: ({ account }) => account.loyalty.memberships,
    [`GET ${CONSUMPTION}/GetMembershipByUser`]: ({ account }) => account.loyalty.memberships,
    [`GET ${CONSUMPTION}/GetMembershipConsumptionFromScan/:code`]: ({ params }) => {
      // Searches every member's memberships, because the code scanned may belong to someone else.
      // The uuid must match exactly, capitals included.
      const scanned = world.accounts
        .flatMap(({ loyalty }) => loyalty.memberships)
        .find(({ membershipConsumption }) => membershipConsumption.uuid === params.code);
      if (!scanned) throw new Refusal("MembershipUnknown");
      return scanned;
    },
    [`POST ${CONSUMPTION}`]: ({ account, body }) => {
      const { membershipId } = body.membershipConsumption as { membershipId: number };
      join(account, membershipId, randomUUID().toUpperCase(), body.json as Fields);
    },
    [`POST ${CONSUMPTION}/AddMembershipConsumptions`]: ({ account, body }) => {
      const { id } = body.membership as { id: number };
      join(account, id, randomUUID().toUpperCase(), {});
    },
    [`POST ${CONSUMPTION}/ConfirmMembershipConsumptions`]: ({ account, body }) => {
      const { uuid } = body.membershipConsumption as { uuid: string };
      // hasOwn keeps inherited names such as "toString" from passing as codes. A spent code gets
      // the same refusal as an unknown one.
      if (!Object.hasOwn(membershipCodes, uuid) || usedCodes.has(uuid))
        throw new Refusal("MembershipUnknown");
      join(account, membershipCodes[uuid], uuid, {});
      // Marked only after join has succeeded, so a refused membership does not use up the code.
      usedCodes.add(uuid);
    },
  });
};

function saveAnswers(account: Account, answers: Fields) {
  // New answers win over old ones and the rest is kept. The merge is one level deep: a list or an
  // object in an answer replaces the earlier one whole.
  account.user.advancedProfile = { ...(account.user.advancedProfile as Fields), ...answers };
}

/** A membership lasts a year; a month before its end the app reminds the member. */
export function join(
  account: Account,
  membershipId: number | undefined,
  uuid: string,
  json: Fields,
  daysLeft = 365,
) {
  // An unknown or missing id is refused before anything is added to the member's list.
  const programme = memberships.find(({ membership }) => membership.id === membershipId);
  if (!programme) throw new Refusal("MembershipUnknown", `No membership ${membershipId}`);
  const list = account.loyalty.memberships;
  // Ids count from 1 for each member, so two members can both have id 1; only the uuid tells them
  // apart. With 365 days left the warning falls on day 335; with 10 left it lies 20 days back, so
  // the reminder is due at once. The programme is copied so that the end date does not end up in
  // the shared catalogue.
  list.push({
    membershipConsumption: {
      id: list.length + 1,
      uuid,
      warningDate: inDays(daysLeft - 30),
      membership: { ...programme.membership, endDate: inDays(daysLeft) },
    },
    json,
  });
}
