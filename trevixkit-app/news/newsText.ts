import type { NewsItem } from "platform-client";

/** Editors put notes between square brackets. They are not for readers, and none spans two lines. */
export const withoutNotes = (text: string) => text.replace(/\[.*\]/g, "").trimStart();

/** The text of a news item for a list, where nothing can be pressed: its address stands in the text. */
export function newsSummary({ description, url }: Pick<NewsItem, "description" | "url">) {
  // Taken out of each alone: an address may have brackets of its own, and what lies between stays.
  return withoutNotes(description ?? "").replace("{url}", () => withoutNotes(url ?? ""));
}
