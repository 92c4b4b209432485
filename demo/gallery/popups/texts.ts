/*
 * Holds the texts of the popups page in French, Dutch and English, keyed by translation key. The
 * imported helper takes the three languages by position, so their order must be the same in each
 * entry. The page passes these keys to its components, which look up the words.
 */
import type { TranslationTable } from "framework";
import { texts as text } from "../../data/texts";

/**
 * The entries from buttons to row, except those the page names in full, are reached through keys
 * put together from a prefix and a short name: "field" becomes "gallery.popups.field". A search
 * for the full key therefore does not find that use, and a renamed key must be changed in the
 * page's list too. The labels for choices and closings end in a colon and a space because a number
 * goes with them.
 */
export const popupTexts: TranslationTable = {
  "gallery.popups": text("Fenêtres et boutons", "Vensters en knoppen", "Popups and buttons"),
  "gallery.popups.look": text("Changer d’habits", "Andere kleren", "Change clothes"),
  "gallery.popups.buttons": text("Deux boutons", "Twee knoppen", "Two buttons"),
  "gallery.popups.link": text("Un bouton et un lien", "Een knop en een link", "A button and a link"),
  "gallery.popups.single": text("Un seul bouton", "Eén knop", "A single button"),
  "gallery.popups.message": text("Un message", "Een bericht", "A message"),
  "gallery.popups.question": text("Une question d’âge", "Een vraag over leeftijd", "A question of age"),
  "gallery.popups.field": text("Un champ", "Een veld", "A field"),
  "gallery.popups.tall": text("Plus haut que l’écran", "Hoger dan het scherm", "Taller than the screen"),
  "gallery.popups.row": text("Deux à la suite", "Twee na elkaar", "Two in a row"),
  "gallery.popups.veil": text("Patienter", "Even wachten", "Wait a moment"),
  "gallery.popups.widgets": text("Les autres pièces", "De andere stukken", "The other pieces"),
  "gallery.popups.chosen": text("Choix : ", "Keuzes: ", "Choices: "),
  "gallery.popups.closed": text("Fermetures : ", "Gesloten: ", "Closings: "),
  "gallery.popups.none": text("Aucune loutre ici", "Geen otters hier", "No otters here"),
  "gallery.popups.mail": text("Consultez vos e-mails", "Bekijk uw e-mails", "Check your emails"),
  "gallery.popups.mail.text": text(
    "Nous vous avons envoyé un lien pour choisir un nouveau mot de passe.",
    "We hebben u een link gestuurd om een nieuw wachtwoord te kiezen.",
    "We have sent you a link to choose a new password.",
  ),
  "gallery.popups.understood": text("Compris", "Begrepen", "Understood"),
  "gallery.popups.age": text("Avez-vous 18 ans ?", "Bent u 18 jaar?", "Are you 18?"),
  "gallery.popups.age.text": text(
    "Ce menu contient de l’alcool.",
    "Dit menu bevat alcohol.",
    "This menu contains alcohol.",
  ),
  "gallery.popups.yes": text("Oui", "Ja", "Yes"),
  "gallery.popups.no": text("Non", "Nee", "No"),
};
