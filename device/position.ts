import * as Location from "expo-location";
import { withinTenSeconds } from "./timeLimit";

export interface Position {
  latitude: number;
  longitude: number;
}

async function locate(): Promise<Position> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  if (!granted) throw new Error("The visitor does not tell the position");
  const { coords } = await Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.Low });
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/**
 * Where the visitor is now, roughly. Asks for the permission when needed. Fails after ten seconds: indoors,
 * or while the visitor thinks about the permission, the phone itself may never answer.
 */
export function readPosition(): Promise<Position> {
  return withinTenSeconds(locate());
}
