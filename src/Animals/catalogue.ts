import type { contentLanguage } from "../Services/contentLanguage";
import type { Animal } from "../Services/records";

/** Heights of the pictures in each column of the wall, again and again from top to bottom. */
const HEIGHTS = [
  [260, 130, 180],
  [180, 260, 108],
  [130, 180, 260],
];

/** By letter, then by name. Compared as plain text: letters with an accent come last. */
export function sortAnimals(animals: Animal[], language: ReturnType<typeof contentLanguage>) {
  const letterOf = ({ ReferredLetter }: Animal) => ReferredLetter?.[`Text${language}`] ?? "";
  const nameOf = ({ Name }: Animal) => (Name?.Text ?? "").toLowerCase().replace("à", "a");
  return animals.sort(
    (one, other) => compare(letterOf(one), letterOf(other)) || compare(nameOf(one), nameOf(other)),
  );
}

const compare = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** Puts each letter over the first of its animals. */
export function markLetters(animals: Animal[]) {
  let letter = "0";
  for (const { ReferredLetter } of animals) {
    if (!ReferredLetter) continue;
    const { Text = "" } = ReferredLetter;
    ReferredLetter.TextDisplay = Text === letter ? undefined : Text;
    letter = Text;
  }
}

/** Deals the animals out to the three columns of the wall, and tells each the height of its picture. */
export function dealAnimals(animals: Animal[]) {
  return HEIGHTS.map((heights, column) => {
    const dealt = animals.filter((_, index) => index % 3 === column);
    dealt.forEach((animal, row) => {
      animal.Height = heights[row % 3];
    });
    return dealt;
  });
}
