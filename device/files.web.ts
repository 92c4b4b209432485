import type { CellObject } from "@e965/xlsx";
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
  // Dates that follow the reader's country would come in America's order.
  const { Sheets, SheetNames } = read(bytes, { cellNF: true, dense: true, dateNF: "dd/mm/yyyy" });
  const textOf = (cell?: CellObject) => {
    if (!cell || cell.t === "e") return "";
    // A date or a percentage is what it shows. A plain number, also as text, shows only its first digits.
    const isPlain = cell.t === "n" && (cell.z === "General" || cell.z === "@");
    return isPlain ? Number(cell.v) : utils.format_cell(cell);
  };
  // Only cells that are there: the range of a sheet may go on for a million empty rows.
  const rows = (Sheets[SheetNames[0]]["!data"] ?? [])
    .map((row) => Array.from(row, textOf))
    .filter((row) => row.some(isFilled));
  const first = rows.reduce((least, row) => Math.min(least, row.findIndex(isFilled)), Infinity);
  return rows.map((row) => row.slice(first));
};

const isFilled = (cell: string | number) => cell !== "";

/** The most characters that a cell of a workbook holds. */
const LONGEST = 32_767;

/** Readers take "_x000D_" in a text for a code, and drop a return before a line feed. */
const encode = (cell?: string | number) =>
  typeof cell === "string" ? cell.replace(/_(?=x[\da-f]{4}_)/gi, "_x005F_").replace(/\r\n/g, "\r\r\n") : cell;

export const saveSheet: typeof phone.saveSheet = async (fileName, sheetName, rows) => {
  const cells = rows.map((row) => row.map(encode));
  const tooLong = cells.findIndex((row) => row.some((cell) => String(cell).length > LONGEST));
  if (tooLong >= 0) return rows[tooLong];
  const { utils, writeFileXLSX } = await workbookCode.load();
  // With its texts in a list of their own: those in the cells themselves are decoded twice when they are read.
  writeFileXLSX(utils.book_new(utils.aoa_to_sheet(cells), sheetName), fileName, { bookSST: true });
};
