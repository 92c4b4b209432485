/** The colours of the kit's drawings, which a host replaces as pictures, not as colours. */
export const INK = "#333333";
export const WHITE = "#FFFFFF";
/** Reads on light and on dark ground. */
export const ORANGE = "#FF8732";
export const AMBER = "#FFC24B";
export const SAND = "#F8E9CF";
export const LEAF = "#A9C08F";
