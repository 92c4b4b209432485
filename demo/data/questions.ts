/*
 * Builds the profile questions as nested arrays, one inner array for each page. A question spreads
 * `blank` first and then sets what differs. The closing map stamps page and place, both counted
 * from zero, so moving a question renumbers it while its id stays: "Visits" has id 6 but gets
 * pageIndex 0 and orderIndex 3.
 */
import { texts } from "./texts";

/**
 * Must be spread before a question's own fields, or it would reset them. The spread is shallow:
 * questions without units of their own share this one empty array, so don't push to it.
 */
const blank = {
  isMandatory: false,
  parentUserMetadataId: null,
  userMetadataUnit: null,
  userMetadataUnits: [],
};

/**
 * The order matters: "Children" hangs on question 2 and takes entry 0, "yes", as its unit.
 * Swapping the two would tie it to "no".
 */
const childrenAnswers = [
  { id: 11, label: "yes", title: texts("Oui", "Ja", "Yes"), image: "" },
  { id: 12, label: "no", title: texts("Non", "Nee", "No"), image: "" },
] as const;

/**
 * The label also names the picture, so "lion" gives `/img/scene/lion.webp`; renaming a label needs
 * an image of that name.
 */
export const animal = (id: number, label: string, french: string, dutch: string, english: string) => ({
  id,
  label,
  title: texts(french, dutch, english),
  image: `/img/scene/${label}.webp`,
});

/** The questions that make up a member's advanced profile, page by page. */
export const profilePages = [
  [
    {
      ...blank,
      id: 1,
      name: "BirthDate",
      title: texts("Quand êtes-vous né ?", "Wanneer bent u geboren?", "When were you born?"),
      isMandatory: true,
      userMetadataType: { type: "datetime" },
    },
    {
      ...blank,
      id: 2,
      name: "HasChildren",
      title: texts("Venez-vous avec des enfants\u00a0?", "Komt u met kinderen?", "Do you bring children?"),
      isMandatory: true,
      userMetadataUnits: childrenAnswers,
      userMetadataType: { type: "string" },
    },
    {
      ...blank,
      id: 3,
      name: "Children",
      title: texts("Combien ?", "Hoeveel?", "How many?"),
      parentUserMetadataId: 2,
      userMetadataUnit: childrenAnswers[0],
      userMetadataType: { type: "string" },
    },
    {
      ...blank,
      id: 6,
      name: "Visits",
      title: texts("Venez-vous souvent ?", "Komt u vaak?", "Do you come often?"),
      userMetadataType: { type: "int" },
    },
  ],
  [
    {
      ...blank,
      id: 4,
      name: "FavouriteAnimals",
      title: texts(
        "Quels animaux préférez-vous ?",
        "Welke dieren ziet u het liefst?",
        "Which animals do you like best?",
      ),
      userMetadataUnits: [
        animal(21, "lion", "Lions", "Leeuwen", "Lions"),
        animal(22, "penguin", "Manchots", "Pinguïns", "Penguins"),
        animal(23, "elephant", "Éléphants", "Olifanten", "Elephants"),
        animal(24, "lemur", "Lémuriens", "Maki’s", "Lemurs"),
      ],
      userMetadataType: { type: "listofstring" },
    },
  ],
  [
    {
      ...blank,
      id: 5,
      name: "FavoriteStores",
      title: texts(
        "Où mangez-vous le plus souvent ?",
        "Waar eet u het vaakst?",
        "Where do you eat most often?",
      ),
      userMetadataType: { type: "listofstring" },
    },
  ],
].map((page, pageIndex) => page.map((question, orderIndex) => ({ ...question, pageIndex, orderIndex })));
