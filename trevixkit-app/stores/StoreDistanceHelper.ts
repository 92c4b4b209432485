import { DistanceHelper, type Position } from "framework";
import type { Store } from "platform-client";

type Located = Pick<Store, "lattitude" | "longitude">;

/** Some stores give their degrees as texts. One without a position gives no numbers. */
export const positionOf = ({ lattitude, longitude }: Located): Position => ({
  latitude: Number.parseFloat(String(lattitude)),
  longitude: Number.parseFloat(String(longitude)),
});

/** How far stores are from the user. */
export class StoreDistanceHelper extends DistanceHelper {
  /** "523.40M", "1.50KM", "154KM". */
  static changeToKM(metres: number) {
    if (metres < 1000) return `${metres.toFixed(2)}M`;
    const kilometres = metres / 1000;
    return `${kilometres.toFixed(kilometres > 100 ? 0 : 2)}KM`;
  }

  /** A store without a position lies behind all others. */
  static metresTo(store: Located, from: Position) {
    const metres = DistanceHelper.distanceBetweenTwoPoints(from, positionOf(store));
    return Number.isNaN(metres) ? Number.MAX_VALUE : metres;
  }

  /** No text where one of the two positions is not known. */
  static distanceText(store: Located, from?: Position) {
    const metres = from ? StoreDistanceHelper.metresTo(store, from) : Number.MAX_VALUE;
    return metres === Number.MAX_VALUE ? "" : StoreDistanceHelper.changeToKM(metres);
  }

  /** Sorts the list itself, nearest first. */
  static sortStores<T extends Located>({ coords }: { coords: Position }, stores: T[]) {
    return StoreDistanceHelper.sortStoresLatLng(coords, stores);
  }

  static sortStoresLatLng<T extends Located>(from: Position, stores: T[]) {
    const { metresTo } = StoreDistanceHelper;
    return stores.sort((a, b) => metresTo(a, from) - metresTo(b, from));
  }
}
