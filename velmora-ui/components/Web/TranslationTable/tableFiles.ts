import type { Cell } from "../Table/RowsViewModel";

export const KEY = "Key";

/** The key first. A text that the row lacks is absent, which is not the empty text: that would show as "[key]". */
export type Cells = (Cell | undefined)[];

export interface Table {
  headers: string[];
  rows: Cells[];
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function toCell(value: unknown) {
  if (value === undefined || value === null) return undefined;
  return typeof value === "string" || typeof value === "number" ? value : JSON.stringify(value);
}

/** Nothing for a text that is no JSON object of objects. Each text lies under its own language, whatever the order. */
export function fromJson(text: string): Table | undefined {
  let file: unknown;
  try {
    file = JSON.parse(text);
  } catch {
    return undefined;
  }
  if (!isRecord(file) || !Object.values(file).every(isRecord)) return undefined;
  const rows = Object.entries(file).map(
    ([key, texts]) => [key, new Map(Object.entries(texts as object))] as const,
  );
  const languages = [...new Set(rows.flatMap(([, texts]) => [...texts.keys()]))];
  return {
    headers: [KEY, ...languages],
    rows: rows.map(([key, texts]) => [key, ...languages.map((language) => toCell(texts.get(language)))]),
  };
}

const firstDoubled = (names: string[]) => {
  const known = new Set<string>();
  return names.find((name) => known.size === known.add(name).size);
};

/** A key or column that JSON cannot hold twice, though the table does. */
export const doubledName = ({ headers, rows }: Table) =>
  firstDoubled(rows.map(([key]) => String(key ?? ""))) ?? firstDoubled(headers.slice(1));

/** Written by hand: two rows may carry one key, and an object would put numeric ones first. */
export function toJson({ headers, rows }: Table) {
  const member = (name: Cell | undefined, value: string) => `${JSON.stringify(String(name ?? ""))}:${value}`;
  const textsOf = (cells: Cells) =>
    cells.flatMap((cell, column) =>
      column > 0 && cell !== undefined ? member(headers[column], JSON.stringify(cell)) : [],
    );
  return `{${rows.map((cells) => member(cells[0], `{${textsOf(cells).join()}}`)).join()}}`;
}

/** The columns end before the first without a name; nothing when that is the first. An empty cell is a missing text. */
export function fromSheet([names = [], ...lines]: Cell[][]): Table | undefined {
  const gap = names.indexOf("");
  const headers = names.slice(0, gap < 0 ? undefined : gap).map(String);
  if (headers.length === 0) return undefined;
  const cellOf = (line: Cell[], column: number) =>
    column > 0 && line[column] === "" ? undefined : line[column];
  return { headers, rows: lines.map((line) => headers.map((_, column) => cellOf(line, column))) };
}
