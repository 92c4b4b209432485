/** The colours of the kit's drawings. */
export const INK = "#333333";
export const WHITE = "#FFFFFF";
/** Reads on light and on dark ground. */
export const ORANGE = "#FF8732";
/** The lines of coins and stars. A shade beside the orange, so that they stay golden where a host's own colour is another. */
export const COIN = "#FF8A32";
export const AMBER = "#FFC24B";
export const SAND = "#F8E9CF";
export const LEAF = "#A9C08F";

/** What a host puts in place of these, at any time: they are read when a picture is drawn. */
export const DrawingColors = { ORANGE, COIN, AMBER };

/** A colour, or a whole drawing. */
export const inHostColors = (drawing: string) =>
  drawing
    .replaceAll(ORANGE, DrawingColors.ORANGE)
    .replaceAll(COIN, DrawingColors.COIN)
    .replaceAll(AMBER, DrawingColors.AMBER);
