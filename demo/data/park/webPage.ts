import type { Texts } from "../../server/world";

/**
 * A page of the park's website. In its text a blank line parts two blocks; "## " begins a heading, "- " an entry
 * of a list, and a name in braces stands for something that is drawn up on the spot: {tickets}, {parking},
 * {memberships}, {shows}, {map}.
 */
export interface WebPage {
  /** Where it stands in each language, the language included. */
  path: Texts;
  title: Texts;
  picture: string;
  text: Texts;
}
