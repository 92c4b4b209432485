import type { Coordinate, MapPin } from "./index";

/** Records from outside may hold text or nothing where a number belongs, and a phone's map fails on that. */
export function canBePlaced({ latitude, longitude }: Coordinate): boolean {
  return Number.isFinite(latitude) && Number.isFinite(longitude);
}

/** Looks the same at the same place. A page makes new pins at every drawing, hundreds of them. */
export function isSamePin(one: MapPin, other: MapPin): boolean {
  return (
    one.id === other.id &&
    one.coordinate.latitude === other.coordinate.latitude &&
    one.coordinate.longitude === other.coordinate.longitude &&
    one.name === other.name &&
    one.image === other.image &&
    one.content === other.content &&
    one.width === other.width &&
    one.height === other.height &&
    one.isRaised === other.isRaised
  );
}
