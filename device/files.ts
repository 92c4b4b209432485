// Files that the user picks or downloads. Only a browser has them: no phone carries the library of workbooks.

/** `accepted` are endings of file names, with commas between them. Nothing when the user chooses none. */
export async function pickFile(_accepted: string): Promise<File | undefined> {
  return undefined;
}

export function saveText(_fileName: string, _text: string, _mediaType: string): void {}

/** The rows of a workbook's first sheet that are not blank, each cell as the text that it shows. */
export async function readSheet(_bytes: ArrayBuffer): Promise<string[][]> {
  return [];
}

/** As a workbook of one sheet. An absent cell stays empty. */
export async function saveSheet(
  _fileName: string,
  _sheetName: string,
  _rows: (string | number | undefined)[][],
): Promise<void> {}
