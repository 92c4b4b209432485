import type { contentLanguage } from "../Services/contentLanguage";
import type { GantnerProfile, MemberBarcode, MemberCard } from "../Services/MemberCardService";
import type { Inspiration } from "../Services/records";

/** Kinds of cards: those of the park, and below 0 the app's own. */
export const CardTypes = {
  WELCOME: 1,
  MAP: 2,
  MEMBER_OFFER: 3,
  RESTAURANTS: 6,
  RESORTS: 7,
  PICTURE: 11,
  MEMBER: -1,
  LINK_PASS: -2,
  GIFT: -3,
  TICKET: -4,
};

export interface FeedCard extends Inspiration {
  /** Stays the same when cards are added before it. */
  id: number;
}

/** What the cards say of the visitor. */
export interface Visitor {
  /** Of a member who is signed in. */
  firstName?: string;
  card?: MemberCard;
  tickets: MemberBarcode[];
  /** Undefined until the gates have answered or failed to. */
  profile?: GantnerProfile | null;
}

const NAME_PLACE = ", {0}";

/** The feed as it is shown. The records stay as they were received, so that it can be made again. */
export function prepareFeed(
  news: Inspiration[],
  language: ReturnType<typeof contentLanguage>,
  textColor: string,
  visitor: Visitor,
): FeedCard[] {
  const cards = news.map((card, id) => ({
    ...card,
    id,
    Show: true,
    TextColor: card.ListImageUrl ? "white" : textColor,
    Title: titleFor(visitor, card.TypeId, card[`Title${language}`] ?? ""),
    Content: card[`Content${language}`] ?? "",
    Btn: card[`Btn${language}`] ?? null,
  }));
  return [...cards.slice(0, 1), ...ownCards(visitor), ...cards.slice(1)];
}

function titleFor({ firstName }: Visitor, type: number, title: string) {
  if (type !== CardTypes.WELCOME) return title;
  return title.replace(NAME_PLACE, () => (firstName ? ` ${firstName}` : ""));
}

/** They follow the park's first card. */
function ownCards({ card, tickets, profile }: Visitor): FeedCard[] {
  const types: number[] = [];
  if (card) types.push(CardTypes.MEMBER);
  // A member known at the gates finds the tickets through the member card.
  const isKnown = card && (profile === undefined || fullName(profile) !== "");
  if (!isKnown && tickets.some(isTicket)) types.push(CardTypes.TICKET);
  return types.map((TypeId) => ({ id: TypeId, TypeId, Show: true }));
}

/** Annual passes are no tickets, the parking that comes with one is. */
const isTicket = ({ articleName }: MemberBarcode) =>
  !articleName?.includes("365") || /parking/i.test(articleName);

export const fullName = (person?: GantnerProfile | null) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(" ");

/** The background fades out towards the end of the feed. */
export function decorationOpacity(offset: number, feedHeight: number) {
  const distance = feedHeight - 800;
  return distance > 0 ? Math.min(1, Math.max(0, 1 - offset / distance)) : 1;
}
