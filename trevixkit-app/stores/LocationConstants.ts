import { withDefaults } from "platform-client";

/** What the map of the stores shows at first: its centre, and its height and width in degrees. */
export const LocationConstants = withDefaults({
  LATITUDE: 50.60797496773115,
  LONGITUDE: 4.278638204837655,
  LATITUDE_DELTA: 5,
  LONGITUDE_DELTA: 5,
});
