/** A text of the park's content. The app adds what it shows in the language of the moment. */
export interface LocalizedText {
  TextFR: string;
  TextNL: string;
  TextEN: string;
  Text?: string;
}

export interface Name extends LocalizedText {
  /** Short enough for a row of a list. */
  TextCrop?: string;
}

export interface OpeningHour {
  /** "HH:MM:SS", like the end; an end of "00:00:…" makes the slot a single time. */
  StartHour: string;
  EndHour: string;
  Info: LocalizedText | null;
}

export interface ParkTheme {
  /** Six hexadecimal digits. */
  Color: string;
  SecondaryColor: string;
  HomeBottomImageUrl: string;
}

/** A card of the home's feed. The app's own cards have a negative kind and nothing else. */
export interface Inspiration {
  TypeId: number;
  Show?: boolean;
  /** The empty text: no picture. */
  ListImageUrl?: string;
  TitleFR?: string;
  TitleNL?: string;
  TitleEN?: string;
  ContentFR?: string;
  ContentNL?: string;
  ContentEN?: string;
  BtnFR?: string | null;
  BtnNL?: string | null;
  BtnEN?: string | null;
  Url?: string | null;
  UrlNL?: string | null;
  UrlEN?: string | null;
  Title?: string;
  Content?: string;
  Btn?: string | null;
  TextColor?: string;
}

/** What stands somewhere on the map. */
export interface MapPlace {
  Slug: string;
  /** A number, or its text. */
  Lat: number | string;
  Long: number | string;
  PinImageUrl: string;
}

/** A restaurant, a show or a shop. */
export interface Place extends MapPlace {
  Name: Name;
  Description: LocalizedText;
  OpeningHours?: OpeningHour[] | null;
  ListImageUrl: string;
  DetailImageUrl: string;
  category?: "restaurant" | "animation" | "shop";
  /** Kilometres, once the phone's position is known: "0.4km" on the map, "0.4" in the list of places. */
  distanceFromPosition?: string;
  Type?: string;
}

export interface Resort {
  ListImageUrl: string;
  Name: LocalizedText;
  /** Addresses; without the French one the resort has no page. */
  Url: { TextFR: string | null; TextNL: string | null; TextEN: string | null };
}

export interface Animal extends MapPlace {
  Name: Name;
  Description: LocalizedText;
  ReferredLetter: LocalizedText & { TextDisplay?: string };
  AnimalClass?: LocalizedText;
  Alimentation?: LocalizedText;
  Weight?: LocalizedText;
  Longevity?: LocalizedText;
  Width?: LocalizedText;
  AnimalHeight?: LocalizedText;
  ClassIconUrl?: string;
  FoodIconUrl?: string;
  DetailsBackgroundImageUrl?: string;
  ListImageUrl: string;
  DetailImageUrl: string;
  category?: "animal";
  Height?: number;
  distanceFromPosition?: string;
}

export interface InterestPoint extends MapPlace {
  /** "NOACCES" and "WC" have filters; others are never drawn. */
  Category: string;
}

export interface OtherPage {
  Type: string;
  /** Header picture. */
  Url: string;
  ContentFR: string;
  ContentNL: string;
  ContentEN: string;
}
