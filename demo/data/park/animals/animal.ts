import type { Texts } from "../../../server/world";

export type AnimalClass = "mammal" | "bird" | "reptile" | "amphibian" | "fish" | "insect" | "invertebrate";
export type Diet = "meat" | "plant" | "fruit" | "insects" | "fish-food" | "omnivore";

export interface Animal {
  name: Texts;
  /** Name of the picture that shows it. */
  picture: string;
  kind: AnimalClass;
  diet: Diet;
  /** Said in place of the usual word for its diet. */
  eats?: Texts;
  /** From head to rump for mammals, to the tip of the tail for the others; a height is to the shoulder where four legs stand. */
  facts: {
    weight?: Texts;
    life: Texts;
    length?: Texts;
    height?: Texts;
  };
  about: Texts;
}
