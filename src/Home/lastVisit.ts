import { keepsServerCopy } from "framework";
import type { User } from "platform-client";
import type { GantnerProfile } from "../Services/MemberCardService";
import type { Inspiration } from "../Services/records";
import type { HomeState } from "./HomeViewModel";

/** What the home showed when it was left, and what that was made of. */
interface Visit {
  session: number;
  language: string;
  /** How far the feed was scrolled. */
  offset: number;
  state: HomeState;
  news?: Inspiration[];
  account?: User;
  gantnerProfile?: GantnerProfile | null;
}

let last: Visit | undefined;

keepsServerCopy(() => {
  last = undefined;
});

export function keepVisit(visit: Visit) {
  last = visit;
}

/** A return begins with it, so that nothing jumps under the thumb while the same answers come again. */
export const lastVisit = (session: number, language: string) =>
  last?.session === session && last.language === language ? last : undefined;
