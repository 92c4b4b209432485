import { DateFormatHelper } from "../../Common/DateFormatHelper";
import { parkPictures } from "../../Common/parkPictures";
import type { MemberBarcode } from "../../Services/MemberCardService";
import type { PassId } from "../linkedToMe";
import { birthTexts, expirationText, hasPhoto, holderName } from "../passTexts";

export interface WalletCard {
  id: PassId;
  name?: string;
  pictureUrl: string;
  /** Its place in the wallet, from 0. */
  number: number;
  /** What the gate reads. */
  code: string;
  birthDate: string;
  isTicket: boolean;
  ExpirationDate: string;
  /** The holder's whole name. */
  lastName: string;
  Age: string;
  expiredSoon: boolean;
}

export interface WalletOwner {
  /** The photo by which the gates know the member; empty when they know none. */
  pictureUrl: string;
  linkedToMe: PassId[];
}

const WARNING_DAYS = 30;
const DAY = 86_400_000;

const isNamed = ({ articleName }: MemberBarcode, word?: string) =>
  Boolean(word && articleName?.toLowerCase().includes(word));

/**
 * Every ticket, and the memberships that open a gate: those with their holder's photo, and parking cards. A pass
 * that nobody is named for yet shows the member's own photo, and stays out until they have linked it.
 */
export function walletCards(
  barcodes: MemberBarcode[],
  owner: WalletOwner,
  membershipWords: (string | undefined)[],
  now: Date,
) {
  const isTicket = (barcode: MemberBarcode) => !membershipWords.some((word) => isNamed(barcode, word));
  const hasHolder = (barcode: MemberBarcode) =>
    hasPhoto(barcode) && (barcode.pictureUrl !== owner.pictureUrl || owner.linkedToMe.includes(barcode.id));
  return barcodes
    .filter((barcode) => isTicket(barcode) || isNamed(barcode, "parking") || hasHolder(barcode))
    .map((barcode, number) => cardOf(barcode, number, isTicket(barcode), now));
}

function cardOf(barcode: MemberBarcode, number: number, isTicket: boolean, now: Date): WalletCard {
  const { id, articleName, endDate, pictureUrl = "" } = barcode;
  const birth = birthTexts(barcode.birthDate, now);
  const photo = hasPhoto(barcode) ? pictureUrl : "";
  const daysLeft = endDate ? (DateFormatHelper.toDate(endDate).getTime() - now.getTime()) / DAY : Infinity;
  return {
    id,
    name: articleName ?? undefined,
    pictureUrl: isTicket ? parkPictures.defaultTicket : photo,
    number,
    code: barcode.barcode,
    birthDate: birth.date,
    isTicket,
    ExpirationDate: expirationText(endDate),
    lastName: holderName(barcode),
    Age: birth.age,
    expiredSoon: !isTicket && daysLeft < WARNING_DAYS,
  };
}
