import { inDays } from "../texts";

/** A plastic card that can be scanned into the app, with the names its holder must type. */
export interface PlasticCard {
  code: string;
  firstName: string;
  lastName: string;
  birthDate: string;
  /** Name of the picture that the gates know the holder by. */
  portrait: string;
  /** The shop's product it is; absent for a card that is no membership, such as a gift card. */
  product?: string;
  endDate: string;
  /** Somebody else has linked it already. */
  isTaken?: boolean;
}

const lena = { firstName: "Lena", lastName: "Peeters", birthDate: "1988-04-12T00:00:00", portrait: "woman" };

export const plasticCards: PlasticCard[] = [
  { ...lena, code: "6703100000004217", product: "member-adult", endDate: inDays(212) },
  {
    code: "6703100000004225",
    firstName: "Noé",
    lastName: "Peeters",
    birthDate: "2017-09-30T00:00:00",
    portrait: "boy",
    product: "member-child",
    endDate: inDays(21),
  },
  {
    code: "6703100000009919",
    firstName: "Margot",
    lastName: "Lejeune",
    birthDate: "1961-01-08T00:00:00",
    portrait: "old-woman",
    product: "member-senior",
    endDate: inDays(97),
    isTaken: true,
  },
  { ...lena, code: "6703200000000045", endDate: inDays(300) },
];
