import type { Ticket } from "../platform/orderingTickets";

/** Somebody the gates know by face. */
export interface Person {
  id: string;
  firstName: string;
  lastName: string;
  birthDate: string;
  /** The app takes a person for registered when this holds the word PERSON. */
  pictureUrl: string;
  /** A photo that the app sent, as Base64. */
  photo?: string;
}

/** What this part of the back end keeps for one member. */
export interface ParkState {
  /** The member in person; absent until the gates know them. */
  self?: Person;
  family: Person[];
  /** Tickets and passes from before this server started. */
  earlierTickets: Ticket[];
  /** Codes of the plastic cards that were scanned. */
  cards: string[];
  /** Who uses a pass, by its id. Nobody here: the member. */
  holders: Map<string, Person>;
  address?: unknown;
}

export const newParkState = (): ParkState => ({
  family: [],
  earlierTickets: [],
  cards: [],
  holders: new Map(),
});
