/*
 * Holds the French, Dutch and English labels for animal classes, diets and web pages, each looked
 * up by a fixed key.
 */
import { texts } from "../texts";

export const classWords = {
  mammal: texts("Mammifère", "Zoogdier", "Mammal"),
  bird: texts("Oiseau", "Vogel", "Bird"),
  reptile: texts("Reptile", "Reptiel", "Reptile"),
  amphibian: texts("Amphibien", "Amfibie", "Amphibian"),
  fish: texts("Poisson", "Vis", "Fish"),
  insect: texts("Insecte", "Insect", "Insect"),
  invertebrate: texts("Invertébré", "Ongewervelde", "Invertebrate"),
};

/**
 * `fish-food` is kept apart from the class key `fish`: Dutch and English use one word for both,
 * but French puts the diet in the plural.
 */
export const dietWords = {
  meat: texts("Carnivore", "Vleeseter", "Carnivore"),
  plant: texts("Herbivore", "Planteneter", "Herbivore"),
  fruit: texts("Fruits", "Fruit", "Fruit"),
  insects: texts("Insectes", "Insecten", "Insects"),
  "fish-food": texts("Poissons", "Vis", "Fish"),
  omnivore: texts("Omnivore", "Alleseter", "Omnivore"),
};

export const pageWords = {
  free: texts("gratuit", "gratis", "free"),
  otherPages: texts("À lire aussi", "Lees ook", "See also"),
};
