// The platform does not tell which of a member's passes they use themselves: this phone remembers it.
import { Application, Managers } from "framework";
import { StorageKeys } from "../Common/StorageKeys";
import type { MemberSubscription } from "../Services/MemberCardService";

export type PassId = MemberSubscription["id"];

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export const fetchLinkedToMe = async () =>
  (await storage().fetch<PassId[]>(StorageKeys.PASS_LINK_TO_ME)) ?? [];

export async function linkToMe(...ids: PassId[]) {
  await storage().store(StorageKeys.PASS_LINK_TO_ME, [...(await fetchLinkedToMe()), ...ids]);
}
