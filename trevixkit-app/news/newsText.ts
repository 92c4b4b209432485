import type { NewsItem } from "platform-client";

/** Editors put notes between square brackets. None spans two lines. */
const NOTE = /\[.*\]/g;

export const withoutNotes = (text: string) => text.replace(NOTE, "").trimStart();

/** The card of a priority news makes a heading of them. */
export const notesOf = (text: string) => (text.match(NOTE) ?? []).join(",").replace(/[[\]]/g, "");

/** The text of a news item for a list, where nothing can be pressed: its address stands in the text. */
export function newsSummary({ description, url }: Pick<NewsItem, "description" | "url">) {
  // Taken out of each alone: an address may have brackets of its own, and what lies between stays.
  return withoutNotes(description ?? "").replace("{url}", () => withoutNotes(url ?? ""));
}
