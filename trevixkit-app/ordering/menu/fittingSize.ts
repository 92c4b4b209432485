/** Of the font's size: the average width of a letter in the kit's typefaces. */
export const LETTER_WIDTH = { regular: 0.58, bold: 0.63 };

/** The size, `most` at most, at which so many letters fit into a width. */
export const fittingSize = (
  letters: number,
  width: number,
  most: number,
  letterWidth = LETTER_WIDTH.regular,
) => Math.max(most * 0.6, Math.min(most, Math.floor(width / (letters * letterWidth))));

/** A line breaks between words: the longest one decides how large a title can be. */
export const longestWord = (title: string) => Math.max(...title.split(/[\s-]/).map(({ length }) => length));
