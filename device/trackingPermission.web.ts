/*
 * Resolves to true without putting any question to the visitor.
 */
import type * as phone from "./trackingPermission";

export const requestTracking: typeof phone.requestTracking = async () => true;
