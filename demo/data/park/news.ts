/*
 * Supplies the cards of the home feed as one constant array, with their wording in French, Dutch
 * and English. A card carries its own short texts, while the longer article behind it stays in
 * parkPages or visitPages and is attached by reference, so an edit to such a page shows through
 * here without touching the feed. The numbers in cardTypes decide the kind of card, and array
 * order is feed order, so moving an entry moves its card.
 */
import type { Texts } from "../../server/world";
import { texts } from "../texts";
import { parkPages } from "./parkPages";
import { visitPages } from "./visitPages";
import type { WebPage } from "./webPage";

/** What a card of the home looks like and where its button leads. */
export const cardTypes = {
  welcome: 1,
  map: 2,
  memberOffer: 3,
  plain: 4,
  restaurants: 6,
  hotels: 7,
  picture: 11,
};

/**
 * Only the type and title are required, because the kinds of card fill in different parts. The
 * hotels card has nothing but a title, the welcome card adds a picture and text, and the giraffe
 * card uses everything except a view.
 */
export interface NewsCard {
  /**
   * Take this from cardTypes. The field is a plain number, so the compiler would also accept one
   * that is not in that table, such as 5.
   */
  type: number;
  /** Absent for a card without a picture. */
  picture?: string;
  /** Tells two cards with the same subject apart. */
  view?: string;
  /**
   * In the welcome card all three languages contain the same comma, space and {0}; keep that
   * sequence intact when rewording, even where French puts a space before the exclamation mark.
   */
  title: Texts;
  /**
   * Left out where the title says enough, as on the restaurants, hotels and seasons cards.
   */
  text?: Texts;
  /**
   * The label only. A card may have one without a page: the restaurants, map and membership cards
   * do, so their type is all that tells where the button goes.
   */
  button?: Texts;
  /**
   * Set on cards that open an article, each of which also has a button. For example, the giraffe
   * card points to parkPages.birth.
   */
  page?: WebPage;
}

/** In the order of the feed. ", {0}" stands for the visitor's first name, when the app knows it. */
export const news: NewsCard[] = [
  {
    type: cardTypes.welcome,
    picture: "elephant",
    title: texts("Bienvenue, {0} !", "Welkom, {0}!", "Welcome, {0}!"),
    text: texts(
      "Le parc est ouvert jusqu’à 18 h. Par quoi commencez-vous ?",
      "Het park is open tot 18 uur. Waar begint u?",
      "The park is open until 6 p.m. Where will you start?",
    ),
  },
  {
    type: cardTypes.plain,
    picture: "giraffe",
    title: texts("Bienvenue à Zuri", "Welkom, Zuri", "Welcome, Zuri"),
    text: texts(
      "Une petite girafe est née, et elle mesure déjà 1,78 mètre.",
      "Er is een giraffe geboren, en ze is nu al 1,78 meter groot.",
      "A baby giraffe is born, and she already stands 1.78 metres tall.",
    ),
    button: texts("Faire connaissance", "Maak kennis", "Meet her"),
    page: parkPages.birth,
  },
  {
    type: cardTypes.restaurants,
    title: texts("Une petite faim ?", "Honger gekregen?", "Feeling hungry?"),
    button: texts("Tous les restaurants", "Alle restaurants", "All restaurants"),
  },
  {
    type: cardTypes.map,
    picture: "otter",
    view: "map",
    title: texts("Où sont les loutres ?", "Waar zijn de otters?", "Where are the otters?"),
    text: texts(
      "La carte vous montre où vous êtes, et ce qui vous attend au prochain tournant.",
      "De kaart toont waar u bent en wat er om de hoek op u wacht.",
      "The map shows you where you are and what is waiting around the next bend.",
    ),
    button: texts("Ouvrir la carte", "Open de kaart", "Open the map"),
  },
  {
    type: cardTypes.memberOffer,
    picture: "tiger",
    title: texts("365 jours de parc", "365 dagen park", "365 days of the park"),
    text: texts(
      "Après trois visites, votre carte membre est remboursée.",
      "Na drie bezoeken hebt u uw membership terugverdiend.",
      "After three visits, a membership has paid for itself.",
    ),
    button: texts("Devenir membre", "Lid worden", "Become a member"),
  },
  {
    type: cardTypes.picture,
    picture: "halloween",
    title: texts("Au fil des saisons", "Door de seizoenen heen", "Through the seasons"),
    button: texts("Voir l’agenda", "Bekijk de agenda", "See what’s on"),
    page: parkPages.seasons,
  },
  {
    type: cardTypes.hotels,
    title: texts("Dormir au parc", "Slapen in het park", "Stay the night"),
  },
  {
    type: cardTypes.plain,
    title: texts("Un parc pour tous", "Een park voor iedereen", "A park for everyone"),
    text: texts(
      "Chemins sans marches, fauteuils roulants à emprunter, sacs calmes : nous avons pensé à votre confort.",
      "Paden zonder trappen, rolstoelen om te lenen en prikkeltassen: zo geniet iedereen van het park.",
      "Step-free paths, wheelchairs to borrow and calm bags, so that everybody can enjoy the day.",
    ),
    button: texts("En savoir plus", "Meer weten", "Find out more"),
    page: visitPages.accessibility,
  },
  {
    type: cardTypes.plain,
    picture: "otter",
    title: texts("Un euro pour les loutres", "Eén euro voor otters", "One euro for the otters"),
    text: texts(
      "Votre billet a rendu ses berges naturelles à six kilomètres de rivière.",
      "Uw ticket gaf zes kilometer rivier weer natuurlijke oevers.",
      "Your ticket gave six kilometres of river their natural banks back.",
    ),
    button: texts("Aider la fondation", "Steun de stichting", "Help the foundation"),
    page: parkPages.foundation,
  },
  {
    type: cardTypes.plain,
    title: texts("À demain ?", "Tot morgen?", "See you tomorrow?"),
    text: texts(
      "Le parc ouvre tous les jours à 10 h, aussi le dimanche et pendant les vacances.",
      "Het park gaat elke dag open om 10 uur, ook op zondag en in de vakanties.",
      "The park opens at 10 a.m. every day, Sundays and holidays included.",
    ),
  },
];
