import type { MapProps, MapRegion } from "device/map";
import { Platform } from "react-native";
import { ParkSettings } from "../Common/AppConfig";

const GREY = "#bcbcbc";
const zoom = { smallest: 14, largest: 20 };
/** Of the view, in degrees, at a zoom level. */
const spanAt = (level: number) => 360 / 2 ** level;

const northEast = { latitude: 50.5925, longitude: 3.9002 };
const southWest = { latitude: 50.577, longitude: 3.8745 };

/** Only from a whole address: Android ends the app over any other. */
const tiles = ParkSettings.tileHost.startsWith("http")
  ? { template: `${ParkSettings.tileHost}/map/Tiles/{z}/{x}/{y}.webp`, cacheFolder: "Wildmere/Tiles" }
  : undefined;

/** The park's own tiles, with south on top. */
export const parkMap: MapProps = {
  camera: {
    center: { latitude: 50.5865999, longitude: 3.8885955 },
    heading: 180,
    pitch: 0,
    zoom: 18,
    altitude: 1000,
  },
  tiles,
  backdrop: {
    corners: [
      { latitude: 45, longitude: 0 },
      { latitude: 45, longitude: 5 },
      { latitude: 55, longitude: 5 },
      { latitude: 55, longitude: 0 },
    ],
    color: GREY,
  },
  backgroundColor: GREY,
  bottomPadding: 40,
  showsUser: true,
  spans: { smallest: spanAt(20), largest: spanAt(10) },
  // iOS keeps no limits of its own: see `isOffThePark`.
  ...(Platform.OS === "ios"
    ? { baseMap: "satellite", minZoom: 0, maxZoom: 25 }
    : {
        baseMap: "none",
        minZoom: zoom.smallest,
        maxZoom: zoom.largest,
        bounds: { northEast, southWest },
      }),
};

/** Too far away from the park, or too close to see anything of it. */
export function isOffThePark({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const level = Math.round(Math.log2(360 / longitudeDelta));
  return (
    latitude > northEast.latitude ||
    latitude < southWest.latitude ||
    longitude > northEast.longitude ||
    longitude < southWest.longitude ||
    level > zoom.largest ||
    level < zoom.smallest ||
    latitudeDelta > spanAt(zoom.smallest)
  );
}
