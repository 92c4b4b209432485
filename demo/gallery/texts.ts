/*
 * Holds the gallery's general texts and a small helper that builds each entry. The helper turns
 * three strings into an object keyed by language code, and the table stores these objects under
 * their translation keys.
 */
import type { TranslationTable } from "framework";

/**
 * Only the position tells the languages apart, and since all three are strings the type checker
 * does not notice a swap. For example, text("Fermer", "Sluiten", "Close") puts "Fermer" under
 * "fr-BE" and "Close" under "en-GB".
 */
const text = (french: string, dutch: string, english: string) => ({
  "fr-BE": french,
  "nl-BE": dutch,
  "en-GB": english,
});

/**
 * Labels that go with a value, such as "gallery.count", keep the space after their colon. Some
 * keys differ by little: "gallery.popup" opens a popup, while "gallery.popups" belongs to another
 * table.
 */
export const texts: TranslationTable = {
  "gallery.title": text("Galerie", "Galerij", "Gallery"),
  "gallery.details": text("Voir la loutre", "Toon de otter", "See the otter"),
  "gallery.widgets": text("Les composants", "De onderdelen", "The widgets"),
  "gallery.more": text("Encore des composants", "Nog meer onderdelen", "More widgets"),
  "gallery.popup": text("Ouvrir une fenêtre", "Open een venster", "Open a popup"),
  "gallery.popup.text": text("Une fenêtre", "Een venster", "A popup"),
  "gallery.popup.next": text("La suivante", "De volgende", "The next one"),
  "gallery.close": text("Fermer", "Sluiten", "Close"),
  "gallery.toast": text("Montrer un message", "Toon een bericht", "Show a message"),
  "gallery.toast.text": text("C’est noté.", "Genoteerd.", "Noted."),
  "gallery.back": text("Retour", "Terug", "Back"),
  "gallery.back.fox": text("Retour avec le renard", "Terug met de vos", "Back with the fox"),
  "gallery.parameters": text("Reçu : ", "Ontvangen: ", "Received: "),
  "gallery.count": text("Pressé : ", "Ingedrukt: ", "Pressed: "),
  "gallery.busy": text("Occupé", "Bezig", "Busy"),
  "gallery.lion": text("Lion", "Leeuw", "Lion"),
  "gallery.otter": text("Loutre", "Otter", "Otter"),
  "gallery.fox": text("Renard", "Vos", "Fox"),
  "gallery.chosen": text("Choisi : ", "Gekozen: ", "Chosen: "),
  "gallery.slider.reset": text("Remettre à zéro", "Terugzetten", "Reset"),
  "gallery.list.intro": text("Trois conseils :", "Drie tips:", "Three tips:"),
  "gallery.list.one": text("Arrivez tôt", "Kom vroeg", "Come early"),
  "gallery.list.two": text("Suivez le plan", "Volg het plan", "Follow the map"),
  "gallery.list.three": text("Parlez bas", "Praat zacht", "Speak softly"),
};
