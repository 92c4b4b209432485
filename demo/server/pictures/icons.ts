import { readFileSync } from "node:fs";

/**
 * The coloured icons the pictures are built from. The set is one big file: a single icon is cut out of its text,
 * since reading all of it as JSON would hold up every other answer.
 */
let text: string | undefined;

/** The drawing of an icon on its field of 32 × 32, or nothing when the set has none of that name. */
export function icon(name: string): string | undefined {
  text ??= readFileSync(require.resolve("@iconify-json/fluent-emoji/icons.json"), "utf8");
  const entry = `\t"${name}": {\n\t\t\t"body": `;
  const start = text.indexOf(entry);
  if (start < 0) return undefined;
  const body = start + entry.length;
  return JSON.parse(text.slice(body, text.indexOf("\n", body)).replace(/,$/, ""));
}
