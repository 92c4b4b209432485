import type { HttpFailure } from "framework";
import { firstError } from "platform-client";

/** Why the platform refuses to link a card, in its own spelling. */
export enum MemberCardErrors {
  GENERICERROR = "generic.erroroccured",
  CARDUNKNWON = "CardUnknwon",
  NOTMEMBERCARD = "NotMemberCard",
  LOYALTYALREADYUSED = "LoyaltyAlreadyUsed",
  MEMBERCARDALREADYLINKEDTOUSER = "MemberCardAlreadyLinkedToUser",
  COULDNOTFINDCARD = "CouldNotFindCard",
  USERNOTFOUND = "UserNotFound",
}

/** These are keys of texts too. */
const explained = [
  MemberCardErrors.CARDUNKNWON,
  MemberCardErrors.NOTMEMBERCARD,
  MemberCardErrors.LOYALTYALREADYUSED,
  MemberCardErrors.MEMBERCARDALREADYLINKEDTOUSER,
];

/** The key of what the member is told. */
export const cardErrorKey = (failure?: HttpFailure) =>
  explained.find((key) => key === firstError(failure)?.key) ?? MemberCardErrors.GENERICERROR;
