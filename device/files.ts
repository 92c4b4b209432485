// Files that the user picks or downloads. Only a browser has them: no phone carries the library of workbooks.

/** `accepted` are endings of file names, with commas between them. Nothing when the user chooses none. */
export async function pickFile(_accepted: string): Promise<File | undefined> {
  return undefined;
}

export function saveText(_fileName: string, _text: string, _mediaType: string): void {}

/**
 * The rows of a workbook's first sheet that are not blank, an empty cell as the empty text. A number with a format of
 * its own, such as a date, is the text that it shows.
 */
export async function readSheet(_bytes: ArrayBuffer): Promise<(string | number)[][]> {
  return [];
}

type Row = (string | number | undefined)[];

/**
 * As a workbook of one sheet. An absent cell stays empty. When a text is too long for a cell it saves nothing, and
 * gives the first such row.
 */
export async function saveSheet(
  _fileName: string,
  _sheetName: string,
  _rows: Row[],
): Promise<Row | undefined> {
  return undefined;
}
