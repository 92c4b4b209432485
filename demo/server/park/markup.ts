/*
 * Turns the simple markup of page texts into HTML, block by block, with an empty line between
 * blocks. The first line of a block decides whether it becomes a heading, list, map, table or
 * paragraph. Tables are filled from the show and shop data in the language asked for, and the map
 * is a grid of tile images under the given origin.
 */
import { shows } from "../../data/park/shows";
import { pageWords } from "../../data/park/words";
import { toPosition } from "../../data/parkPlan";
import { shopMenu } from "../../data/shopMenu";
import type { Language } from "../world";

/** Turns the text of a page (see `WebPage`) into HTML. */
export const toHtml = (text: string, language: Language, origin: string) =>
  text
    .trim()
    .split(/\n\s*\n/)
    .map((block) => blockToHtml(block.trim(), language, origin))
    .join("\n");

function blockToHtml(block: string, language: Language, origin: string): string {
  const [first = "", ...rest] = block.split(/\n\s*/);
  // Lines right below a heading are treated as a block of their own, so "## Prices" followed by
  // "{day}" gives a heading and a table. Each call drops a line, so this ends.
  if (first.startsWith("## ")) {
    return `<h2>${first.slice(3)}</h2>${rest.length ? blockToHtml(rest.join("\n"), language, origin) : ""}`;
  }
  if (first.startsWith("- ")) {
    // Two characters are cut from every line, so each line of a list must begin with "- ".
    return `<ul>${[first, ...rest].map((line) => `<li>${line.slice(2)}</li>`).join("")}</ul>`;
  }
  // {map} and {shows} must come before the section pattern, which fits them too and would look for
  // a shop section of that name.
  if (first === "{map}") return map(origin);
  if (first === "{shows}") return table(timetable(language));
  const section = /^\{(\w+)\}$/.exec(first)?.[1];
  return section ? table(prices(section, language)) : `<p>${[first, ...rest].join(" ")}</p>`;
}

const table = (rows: [string, string][]) =>
  `<table>${rows.map(([name, value]) => `<tr><td>${name}</td><th>${value}</th></tr>`).join("")}</table>`;

/**
 * A show at 11:00 to 11:30 and again at 15:00 reads "11:00–11:30, 15:00". Rows are sorted by that
 * text, which follows the clock only if hours have two digits.
 */
const timetable = (language: Language) =>
  shows
    .map(({ hours, name }): [string, string] => [
      name[language],
      hours.map(({ start, end }) => (end ? `${start}–${end}` : start)).join(", "),
    ])
    .sort(([, one], [, other]) => one.localeCompare(other));

/** The shop's own prices, by the section they stand in. */
function prices(section: string, language: Language): [string, string][] {
  const found = shopMenu.sections.find(({ id }) => id === section);
  if (!found) throw new Error(`The shop has no section ${section}`);
  const euros = new Intl.NumberFormat(language, {
    style: "currency",
    currency: "EUR",
    maximumFractionDigits: 0,
  });
  // Only products one level down, in the subsections, are listed. A price of 0 or none shows the
  // word for free; others are rounded to whole euros.
  return (found.sections ?? [])
    .flatMap(({ products = [] }) => products)
    .map(({ price, title }) => [title[language], price ? euros.format(price) : pageWords.free[language]]);
}

/** The tiles that hold the whole park. They are painted for a map with south on top, so the page turns them. */
function map(origin: string) {
  const zoom = 16;
  // `range` only counts upwards, so this must be the north-west corner and the next one the
  // south-east. Swapped corners would give no tiles.
  const [left, top] = tileAt(toPosition({ x: 1150, y: 1200 }), zoom);
  const [right, bottom] = tileAt(toPosition({ x: -1150, y: -2050 }), zoom);
  const rows = range(top, bottom).map((row) =>
    range(left, right).map(
      (column) => `<img alt="" src="${origin}/cdn/map/Tiles/${zoom}/${column}/${row}.webp">`,
    ),
  );
  return `<div class="map">${rows.map((tiles) => `<div>${tiles.join("")}</div>`).join("")}</div>`;
}

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

/**
 * The usual Web Mercator numbering: columns count from the west and rows from the north. At zoom
 * 16, longitude 3.88 gives 183.88 / 360 × 65536 = 33474.3, so column 33474.
 */
function tileAt({ Lat, Long }: ReturnType<typeof toPosition>, zoom: number) {
  const northing = Math.asinh(Math.tan((Lat * Math.PI) / 180)) / Math.PI;
  return [(Long + 180) / 360, (1 - northing) / 2].map((share) => Math.floor(share * 2 ** zoom));
}
