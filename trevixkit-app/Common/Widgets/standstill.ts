/** Without a scroll event for so long a row stands still. A browser has no event for it. */
export const STANDSTILL = 100;

/**
 * The page or card on which a row stands. None between two, where a finger may pause. Those whose width is no
 * whole number rest a hair beside their start.
 */
export function restingPlace(offset: number, width: number) {
  const place = Math.round(offset / width);
  return Math.abs(offset - place * width) <= 1 ? place : undefined;
}
