import type * as phone from "./files";
import { LaterCode } from "./laterCode";

const workbookCode = new LaterCode(() => import("@e965/xlsx"));

/** A new field each time, or the same file could not be chosen twice. */
export const pickFile: typeof phone.pickFile = (accept) =>
  new Promise((resolve) => {
    const field = Object.assign(document.createElement("input"), { type: "file", accept, hidden: true });
    field.onchange = field.oncancel = () => {
      field.remove();
      resolve(field.files?.[0]);
    };
    document.body.append(field);
    field.click();
  });

export const saveText: typeof phone.saveText = (fileName, text, type) => {
  const href = URL.createObjectURL(new Blob([text], { type }));
  Object.assign(document.createElement("a"), { href, download: fileName }).click();
  URL.revokeObjectURL(href);
};

export const readSheet: typeof phone.readSheet = async (bytes) => {
  // The library would read any other bytes as a table of plain text. Every workbook is a ZIP archive.
  if (new TextDecoder().decode(bytes.slice(0, 2)) !== "PK") throw new Error("The file is no workbook.");
  const { read, utils } = await workbookCode.load();
  const { Sheets, SheetNames } = read(bytes);
  return utils.sheet_to_json(Sheets[SheetNames[0]], { header: 1, raw: false, defval: "", blankrows: false });
};

export const saveSheet: typeof phone.saveSheet = async (fileName, sheetName, rows) => {
  const { utils, writeFileXLSX } = await workbookCode.load();
  writeFileXLSX(utils.book_new(utils.aoa_to_sheet(rows), sheetName), fileName);
};
