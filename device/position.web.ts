import type * as phone from "./position";
import type { Position } from "./position";
import { withinTenSeconds } from "./timeLimit";

// The browser's own time limit starts only once the visitor has given the permission.
export const readPosition: typeof phone.readPosition = () =>
  withinTenSeconds(
    new Promise<Position>((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
        ({ message }) => reject(new Error(message)),
        { maximumAge: 60_000 },
      ),
    ),
  );
