import { processColor } from "react-native";

/** Red, green and blue, from 0 to 255. */
const channels = (color: string) => [16, 8, 0].map((shift) => (Number(processColor(color)) >> shift) & 0xff);

/** How much light a colour gives, from 0 to 1. */
function luminance(color: string) {
  const [red, green, blue] = channels(color).map((channel) => {
    const share = channel / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** How well a text stands out from its ground, from 1 to 21. A small one can be read from 4.5 on. */
export function contrast(text: string, ground: string) {
  const [dark, light] = [text, ground].map(luminance).sort((one, other) => one - other);
  return (light + 0.05) / (dark + 0.05);
}

/** The colour as it is where a small text in it can be read on this ground, else as much darker or lighter as that takes. */
export function readable(color: string, ground: string) {
  const end = contrast("white", ground) > contrast("black", ground) ? 255 : 0;
  const from = channels(color);
  let shade = color;
  for (let step = 1; step <= 20 && contrast(shade, ground) < 4.5; step++) {
    const mixed = from.map((channel) => Math.round(channel + ((end - channel) * step) / 20));
    shade = `rgb(${mixed.join(", ")})`;
  }
  return shade;
}
