/** How much light a colour such as "#B88C09" gives, from 0 to 1. */
function luminance(color: string) {
  const [red, green, blue] = [1, 3, 5].map(
    (at) => (Number.parseInt(color.slice(at, at + 2), 16) / 255) ** 2.2,
  );
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** How well a text stands out from its ground, from 1 to 21. A small one can be read from 4.5 on. */
export function contrast(text: string, ground: string) {
  const [dark, light] = [text, ground].map(luminance).sort((one, other) => one - other);
  return (light + 0.05) / (dark + 0.05);
}
