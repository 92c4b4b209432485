/** The height with which big tiles begin, until the tallest among them is known. */
export const BIG_TILE_HEIGHT = 155.3;

/** The change of state when a tile has been measured. A screen rounds to its pixels: less than one is no growth. */
export const tallest = ({ itemHeight }: { itemHeight: number }, height: number) =>
  height >= itemHeight + 1 ? { itemHeight: height } : null;
