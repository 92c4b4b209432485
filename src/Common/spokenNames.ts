import { contentLanguage } from "../Services/contentLanguage";

const names = {
  search: { FR: "Rechercher", NL: "Zoeken", EN: "Search" },
  filter: { FR: "Filtrer", NL: "Filteren", EN: "Filter" },
};

/** What a screen reader says of a control that shows only a drawing. */
export const spokenName = (control: keyof typeof names) => names[control][contentLanguage()];
