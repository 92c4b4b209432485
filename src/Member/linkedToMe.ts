// The platform does not tell which of a member's passes they use themselves: this phone remembers it.
import { Application, Managers } from "framework";
import { StorageKeys } from "../Common/StorageKeys";
import type { MemberSubscription } from "../Services/MemberCardService";

export type PassId = MemberSubscription["id"];

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export const fetchLinkedToMe = async () =>
  (await storage().fetch<PassId[]>(StorageKeys.PASS_LINK_TO_ME)) ?? [];

/** The list stays when the next member signs in on this phone: only what it says of their own passes counts. */
export async function usesOwnPass() {
  const passes = (await storage().fetch<MemberSubscription[]>(StorageKeys.SUBSCRIPTIONS)) ?? [];
  const linked = await fetchLinkedToMe();
  return passes.some(({ id, isMine }) => isMine && linked.includes(id));
}

export async function linkToMe(...ids: PassId[]) {
  await storage().store(StorageKeys.PASS_LINK_TO_ME, [...(await fetchLinkedToMe()), ...ids]);
}
