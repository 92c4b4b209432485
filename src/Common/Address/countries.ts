import { translate } from "framework";
import { BelgianPostcodes, FrenchPostcodes, type PostcodeList } from "./postcodes";

interface Listed {
  postcodes: PostcodeList;
  /** Of its postcodes. */
  length: number;
}

/** Where the park knows no postcodes, one town stands for the whole country. */
interface Unlisted {
  postcodes?: undefined;
  zipCode: string;
  town: string;
}

/** `key` names its text. `code` is what the platform knows it by, which is not always the ISO code. */
export type Country = { key: string; code: string } & (Listed | Unlisted);

const countries: Country[] = [
  { key: "Belgium", code: "BE", postcodes: BelgianPostcodes, length: 4 },
  { key: "France", code: "FR", postcodes: FrenchPostcodes, length: 5 },
  { key: "Allemagne", code: "DE", zipCode: "10115", town: "BERLIN" },
  { key: "Nederland", code: "NL", zipCode: "1012 BB", town: "Amsterdam" },
  { key: "Luxembourg", code: "LUX", zipCode: "1161", town: "Luxembourg" },
  { key: "GB", code: "UK", zipCode: "E14 5NR", town: "London" },
  { key: "World", code: "PL", zipCode: "01-871", town: "Warszawa" },
];

/** In the app's language, Belgium first. */
export const countryLabels = () => countries.map(({ key }) => translate(key) || key);

export const countryOf = (label: string): Country | undefined => countries[countryLabels().indexOf(label)];
