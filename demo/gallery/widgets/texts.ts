/*
 * Holds the texts of the small widgets page in three languages, built by the shared helper from
 * French, Dutch and English in that order.
 */
import type { TranslationTable } from "framework";
import { texts as text } from "../../data/texts";

/**
 * The five animal names are reached through the page's list of tags, so keys and list must change
 * together. In the consent sentence, braces mark the parts that become links. The page finds them
 * by the braces alone, so each translation may word and place them freely but must keep its braces
 * paired.
 */
export const kitWidgetTexts: TranslationTable = {
  "gallery.kit": text("Les petites pièces", "De kleine stukken", "The small pieces"),
  "gallery.kit.look": text(
    "Étiquettes séparées ou jointes",
    "Losse of vaste labels",
    "Labels apart or joined",
  ),
  "gallery.kit.tag": text("Étiquette : ", "Label: ", "Tag: "),
  "gallery.kit.link": text("Lien : ", "Link: ", "Link: "),
  "gallery.kit.runs": text("Courses finies : ", "Gelopen: ", "Runs ended: "),
  "gallery.kit.run.part": text("Aux trois quarts", "Tot driekwart", "To three quarters"),
  "gallery.kit.run.all": text("Jusqu’au bout", "Tot het einde", "To the end"),
  "gallery.kit.birds": text("Oiseaux", "Vogels", "Birds"),
  "gallery.kit.monkeys": text("Singes", "Apen", "Monkeys"),
  "gallery.kit.cats": text("Grands félins", "Grote katten", "Big cats"),
  "gallery.kit.reptiles": text("Reptiles", "Reptielen", "Reptiles"),
  "gallery.kit.fish": text("Poissons", "Vissen", "Fish"),
  "gallery.kit.consent": text(
    "J’accepte les {conditions du programme} et la {politique de confidentialité}, et je veux des nouvelles des loutres.",
    "Ik aanvaard de {voorwaarden van het programma} en het {privacybeleid}, en ik wil nieuws van de otters.",
    "I accept the {terms of the programme} and the {privacy policy}, and I want news of the otters.",
  ),
};
