import type { User } from "platform-client";
import { countryOf } from "../../Common/Address/countries";
import { findLocality } from "../../Common/Address/postcodes";
import { dayInUtc } from "../../Common/calendarDay";
import type { GantnerPerson } from "../../Services/MemberCardService";

/** Who will use a pass, as the wizard's form holds them. */
export interface Beneficiary {
  firstName: string;
  lastName: string;
  /** The account's holder, as against somebody of the family. */
  headOfFamily: boolean;
  sex: "M" | "F" | "NA";
  /** At local midnight: who has a birthday today is of the new age all day. */
  birthDate: Date;
  birthDateAsString: string;
  /** As shown. */
  country: string;
  postalCode: string;
  /** Where the photo lies on the phone. */
  pictureUrl: string;
  /** The photo as Base64. */
  pictureData?: string;
}

const genders = { M: 1, F: 2, NA: 3 } as const;

/** Whatever zone the gates read it in, it stays the same day. */
const NOON = 12;

/** Nothing for a postcode that the country's list lacks. Countries without a list take any. */
async function townOf(countryLabel: string, postalCode: string) {
  const country = countryOf(countryLabel);
  return country?.postcodes ? findLocality(country.postcodes, postalCode) : country?.town;
}

export const checkPostCode = async (country: string, postalCode: string) =>
  (await townOf(country, postalCode)) !== undefined;

export const getTown = async (country: string, postalCode: string) =>
  (await townOf(country, postalCode)) ?? "-";

/** The gates tie the head of the family to their account. Everybody else gets a user name of their own. */
export async function gantnerPerson(
  form: Beneficiary,
  account: User | undefined,
  now: Date,
): Promise<GantnerPerson> {
  const { firstName, lastName, country, postalCode } = form;
  return {
    Name: { First: firstName, Last: lastName },
    Credential: { Username: account ? account.email : `${firstName}-${lastName}-${now.getTime()}` },
    BirthDate: dayInUtc(form.birthDate, NOON),
    Language: "fr",
    Id: account?.loyaltyCard?.code ?? "",
    Gender: genders[form.sex],
    Address: {
      Country: countryOf(country)?.code ?? "",
      ZipCode: postalCode,
      Town: await getTown(country, postalCode),
    },
    Picture: { Base64: form.pictureData ?? "" },
  };
}
