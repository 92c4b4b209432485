// What the wallet and the pass list both write about a pass and its holder.
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { TranslationHelper } from "./TranslationHelper";

export const holderName = ({ firstName, lastName }: { firstName?: string; lastName?: string }) =>
  `${firstName ?? ""} ${lastName ?? ""}`;

export const expirationText = (endDate?: string | null) =>
  endDate ? DateFormatHelper.dateToString(endDate) : "/ ";

/** Both are empty without a birth date. */
export const birthTexts = (birthDate: string | null | undefined, now: Date) => ({
  date: birthDate ? DateFormatHelper.dateToString(birthDate) : "",
  age: birthDate ? String(DateFormatHelper.calculateAge(birthDate, now)) : "",
});

/** "30/09/2017 (8 ans)" */
export const birthLine = (date: string, age: string) =>
  `${date} (${age} ${TranslationHelper.translate("years")})`;

/** The gates know the holder's face. Other addresses show what stands in for one. */
export const hasPhoto = (holder?: { pictureUrl?: string } | null) =>
  holder?.pictureUrl?.includes("PERSON") ?? false;
