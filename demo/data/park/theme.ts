/** A forest green: on it and on sand a text can be read in the sun, and the park's gold shines beside it. */
export const theme = { Color: "2F6B3C", SecondaryColor: "3D7A45" };
