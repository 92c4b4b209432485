import type { Coordinate } from "device/map";
import { StorageKeys } from "../Common/StorageKeys";
import type { MapPlace, Name } from "../Services/records";

/** Anything that the park shows on its map. Points of interest have no name. */
export interface MapRecord extends MapPlace {
  Name?: Name;
  /** Of a point of interest, as the park sends it. */
  Category?: string;
  /** Kind of its marker. A restaurant that the home hands over has none. */
  category?: string;
  distanceFromPosition?: string;
}

export interface MapMarker {
  latlng: Coordinate;
  image: string;
  /** "param" is the one place that a details sheet handed over. */
  category: string;
  slug: string;
}

/** Which kinds the visitor wants to see. Shops always show. */
export interface MapFilters {
  showAnimals: boolean;
  showRestaurants: boolean;
  showAnimations: boolean;
  /** Places out of reach for a wheelchair. */
  showPMR: boolean;
  showToilets: boolean;
}

export const flags = {
  animal: "showAnimals",
  restaurant: "showRestaurants",
  animation: "showAnimations",
  NOACCES: "showPMR",
  WC: "showToilets",
} as const satisfies Record<string, keyof MapFilters>;

export type FilterKind = keyof typeof flags;
export const filterKinds = Object.keys(flags) as FilterKind[];

/** Where the records lie, and the kind of their markers. Points of interest tell their own. */
export const storedLists = [
  [StorageKeys.ANIMALS, "animal"],
  [StorageKeys.RESTOS, "restaurant"],
  [StorageKeys.ANIMATIONS, "animation"],
  [StorageKeys.SHOPS, "shop"],
  [StorageKeys.INTEREST_POINTS, "point"],
] as const;

export const toMarker = ({ Lat, Long, PinImageUrl, Slug }: MapPlace, category: string): MapMarker => ({
  latlng: { latitude: Number.parseFloat(String(Lat)), longitude: Number.parseFloat(String(Long)) },
  image: PinImageUrl,
  category,
  slug: Slug,
});

/** The markers to draw, kind after kind: the last ones lie in front. */
export function filterMarkers(markers: MapMarker[], filters: MapFilters): MapMarker[] {
  const shown = ["shop", ...filterKinds.filter((kind) => filters[flags[kind]])];
  return shown.flatMap((kind) => markers.filter(({ category }) => category === kind));
}
