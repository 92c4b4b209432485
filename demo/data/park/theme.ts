/** The park's gold, deeper than the app's own: on it and on sand a text can be read in the sun. */
export const theme = { Color: "845F0F", SecondaryColor: "946C11" };
