import { createEvent } from "device/listeners";

const changed = createEvent<void>();

/** The member's coins, as text. Every price is in coins. */
export class PointsHelpers {
  private static points?: string;

  static setPoints(points: string) {
    if (points === PointsHelpers.points) return;
    PointsHelpers.points = points;
    changed.tell();
  }

  static onChange = changed.add;

  static getPoints() {
    return PointsHelpers.points;
  }

  static isUnlock(price: number) {
    return balance() >= price;
  }

  static isUnlockString(price: string) {
    return balance() >= Number.parseInt(price, 10);
  }

  /** Over 100 when there is more than enough. */
  static getPercentage(price?: number) {
    return price ? ((balance() || 0) / price) * 100 : 0;
  }

  /** What is still missing. */
  static getReste(price: number) {
    return String(price - (balance() || 0));
  }
}

/** Not a number before the first profile: then no price is reached, not even 0. */
const balance = () => Number.parseInt(PointsHelpers.getPoints() ?? "", 10);
