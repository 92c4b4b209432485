/**
 * The largest letters with which no word of the text breaks on lines of this width. A letter of the park's
 * typefaces is about half as wide as high, and a short word may hold only wide ones.
 */
export function largestLetters(text: string | null | undefined, width: number) {
  const longest = Math.max(...(text ?? "").split(/[\s-]/).map((word) => word.length));
  return width / (1.5 + 0.47 * longest);
}

/** How many times larger than this size the phone's setting may make the letters. */
export const largestGrowth = (text: string | null | undefined, width: number, size: number) =>
  Math.max(1, largestLetters(text, width) / size);
