import { ApiEndpoints } from "../ApiEndpoints";
import { get, post } from "../Call";
import { operation } from "../PlatformOperation";
import { errorFirst, refused, service, successFirst, type Unused } from "../PlatformService";
import type {
  Membership,
  MembershipCodeRequest,
  MembershipConsumptionEntry,
  MembershipConsumptionRequest,
  MembershipDefinition,
  MembershipMetadata,
} from "../records/forms";

export class MembershipService extends service(
  { Gets: successFirst(() => get<MembershipDefinition[]>(ApiEndpoints.GET_TX_MEMBERSHIP)) },
  { needsData: true },
) {
  Get = refused;
}
export class MembershipOperation extends operation(MembershipService) {}

export class MembershipConsumptionService extends service(
  {
    Gets: successFirst(() => get(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION, "GetMembershipByUser")),
    /** A list that is not empty asks for the user's attention. */
    checkValidity: errorFirst(() => get<unknown[]>(ApiEndpoints.GET_TX_MEMBERSHIP_VALIDITY)),
    GetAllWithMetaData: successFirst(() =>
      get<MembershipConsumptionEntry[]>(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION),
    ),
    GetMembershipConsumptionFromScan: successFirst((code: string) =>
      get(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION, "GetMembershipConsumptionFromScan", code),
    ),
    ConfirmMembership: successFirst((request: MembershipCodeRequest) =>
      post(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION, "ConfirmMembershipConsumptions").body(request),
    ),
    AddMembershipConsumptions: successFirst(
      (request: { membership: Membership; pages: MembershipMetadata[][] }) =>
        post(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION, "AddMembershipConsumptions").body(request),
    ),
    Post: (_params: Unused, request: MembershipConsumptionRequest) =>
      post(ApiEndpoints.GET_TX_MEMBERSHIP_CONSUMPTION).body(request),
  },
  { needsData: true },
) {
  Get = refused;
}
export class MembershipConsumptionOperation extends operation(MembershipConsumptionService) {}
