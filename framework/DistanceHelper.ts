/** A place on earth, in decimal degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS_IN_METRES = 6_371_000;

export class DistanceHelper {
  /** Metres along the great circle. */
  static distanceBetweenTwoPoints(from: Position, to: Position) {
    const { degreesToRadians } = DistanceHelper;
    const latitudes = degreesToRadians(to.latitude - from.latitude);
    const longitudes = degreesToRadians(to.longitude - from.longitude);
    // The haversine term, from 0 for equal places to 1 for opposite ones.
    const h =
      Math.sin(latitudes / 2) ** 2 +
      Math.cos(degreesToRadians(from.latitude)) *
        Math.cos(degreesToRadians(to.latitude)) *
        Math.sin(longitudes / 2) ** 2;
    // One degree of latitude apart gives an angle of 0.01745 and so about 111,195 metres; equal
    // places give 0.
    return EARTH_RADIUS_IN_METRES * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
  }

  static degreesToRadians(degrees: number) {
    return (degrees * Math.PI) / 180;
  }
}
