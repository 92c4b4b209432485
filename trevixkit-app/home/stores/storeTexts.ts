import type { Store } from "platform-client";

const NO_NAME = "NO TRANSLATION";

/** For a card of the list, in capitals: the first word of the name, and the rest. */
export function nameLines({ title, city }: Partial<Pick<Store, "title" | "city">>): [string, string] {
  if (title == null || city == null) return [NO_NAME, NO_NAME];
  const [first, ...rest] = title.toUpperCase().split(" ");
  return [first, rest.join(" ")];
}

/** For a card of the header: the name cut short, or its beginning with the whole of it underneath. */
export function getTitleStore(title: string, isInTwoLines: boolean): [main: string, small?: string] {
  if (!isInTwoLines) return [title.length > 20 ? `${title.slice(0, 19)}...` : title];
  const words = title.split(" ");
  return [words.slice(0, words[0].length > 3 ? 1 : 2).join(" "), `(${title})`];
}
