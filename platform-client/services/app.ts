/*
 * Describes a group of platform calls as small entries that turn arguments into a request. The
 * service function makes a class of such entries, and operation wraps that class for callers, who
 * add their callbacks after the arguments. The error callback comes first, except in entries
 * wrapped by successFirst. Entries ending in gives(0) hand back 0 instead of what the platform
 * answers.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put } from "../Call";
import type { AppValidityStatus } from "../enums";
import { operation } from "../PlatformOperation";
import { service, successFirst, type Unused } from "../PlatformService";
import type { TrackingCookieType, TrackingCookieValue } from "../records/account";
import type { AppVersion, Feedback } from "../records/content";
import type { PointsHistoryEntry } from "../records/loyalty";

export class TicketService extends service(
  {
    /** The code printed on a till receipt, in groups of four: "ABCD-EFGH-IJKL-MNOP". */
    Post: (_params: Unused, receipt: { hash: string }) =>
      post(ApiEndpoints.POST_L_TICKET).body(receipt).gives(0),
  },
  { needsData: true },
) {}
/**
 * Declared as a class rather than a constant, so the name can be used as a type too.
 */
export class TicketOperation extends operation(TicketService) {}

/**
 * The parameter does not reach the request; it holds the first place, so callers write Gets({},
 * onError, onSuccess).
 */
export class HistoryService extends service(
  { Gets: (_params?: Unused) => get<PointsHistoryEntry[]>(ApiEndpoints.GET_L_HISTORY) },
  { needsData: true },
) {}
export class HistoryOperation extends operation(HistoryService) {}

export class FeedbackService extends service(
  {
    Post: (_params: Unused, feedback: Feedback) =>
      post(ApiEndpoints.POST_TX_FEEDBACK).body(feedback).gives(0),
  },
  { needsData: true },
) {}
export class FeedbackOperation extends operation(FeedbackService) {}

export class ValidityService extends service(
  {
    // There is no gives(0) here because the caller needs the status from the answer.
    Post: (_params: Unused, version: AppVersion) =>
      post<AppValidityStatus>(ApiEndpoints.POST_TX_VALIDITY).body(version),
  },
  { needsData: true },
) {}
export class ValidityOperation extends operation(ValidityService) {}

export class ValidatorService extends service(
  {
    // Both values go into the path in this order: "X" and "Y" end in iscountryvalid/X/Y. Both are
    // strings, so the compiler does not notice a swap.
    IsCountryValid: (first: string, second: string) =>
      get<boolean>(ApiEndpoints.GET_TX_ISCOUNTRYVALID, first, second),
  },
  { needsData: true },
) {}
export class ValidatorOperation extends operation(ValidatorService) {}

/** Whether the user accepts push notifications. */
export class NotificationService extends service(
  {
    Get: (_params?: Unused) => get<boolean>(ApiEndpoints.GET_TX_NOTIFICATIONS),
    // The choice is sent twice, as the last part of the path and as the body.
    Put: (isAccepted: boolean) =>
      put(ApiEndpoints.PUT_TX_NOTIFICATIONS, isAccepted).body(isAccepted).gives(0),
  },
  { needsData: true },
) {}
export class NotificationOperation extends operation(NotificationService) {}

/**
 * Success comes before error in these four entries. Post gives the guid that GetByGuid takes; Put
 * gives undefined. Both wrap the list in an object under trackingCookieValues.
 */
export class TrackingCookieService extends service(
  {
    Get: successFirst(() => get<TrackingCookieType[]>(ApiEndpoints.GET_TX_TRACKING_COOKIE_TYPE)),
    GetByGuid: successFirst((guid: string) =>
      get<TrackingCookieValue[]>(ApiEndpoints.GET_TX_TRACKING_COOKIE_VALUE, guid),
    ),
    /** Gives the guid under which the platform keeps the choices. */
    Post: successFirst((trackingCookieValues: TrackingCookieValue[]) =>
      post<string>(ApiEndpoints.POST_TX_TRACKING_COOKIE_VALUE).body({ trackingCookieValues }),
    ),
    Put: successFirst((trackingCookieValues: TrackingCookieValue[]) =>
      put(ApiEndpoints.PUT_TX_TRACKING_COOKIE_VALUE)
        .body({ trackingCookieValues })
        .anyAnswer()
        .gives(undefined),
    ),
  },
  { needsData: true },
) {}
export class TrackingCookieOperation extends operation(TrackingCookieService) {}
