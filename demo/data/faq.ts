/*
 * Lists the questions and answers of the demo's help, in French, Dutch and English. There is no
 * logic here: each entry pairs a short question with its answer, and both go through the same
 * helper, which takes the three languages in that fixed order. A swapped argument would still
 * compile, since all three are strings, and would show a visitor the wrong language.
 */
import { texts } from "./texts";

/**
 * The entries have no id, so only their place in the array tells them apart. Some answers repeat
 * rules that also stand elsewhere, and must change together with them: one euro for one point is
 * also in the loyalty terms of legal.ts and in a booster of loyalty.ts, and moving a visit to
 * another date is also in the general terms, which set the limit at the day before. A changed fact
 * has to be changed in the three languages, as nothing compares them.
 */
export const faqs = [
  {
    title: texts("Puis-je venir avec mon chien ?", "Mag mijn hond mee?", "Can I bring my dog?"),
    description: texts(
      "Les chiens ne peuvent pas entrer dans le parc, car leur odeur inquiète nos animaux. Les chiens d’assistance sont les bienvenus.",
      "Honden mogen het park niet in, want hun geur maakt onze dieren onrustig. Assistentiehonden zijn welkom.",
      "Dogs cannot enter the park, as their scent unsettles our animals. Assistance dogs are welcome.",
    ),
  },
  {
    title: texts("Où montrer mon billet ?", "Waar toon ik mijn ticket?", "Where do I show my ticket?"),
    description: texts(
      "Ouvrez l’onglet Membres : le code QR de votre billet se scanne directement à l’entrée.",
      "Open het tabblad Members: de QR-code van uw ticket wordt meteen aan de ingang gescand.",
      "Open the Members tab: the QR code of your ticket is scanned right at the entrance.",
    ),
  },
  {
    title: texts("Comment gagner des points ?", "Hoe spaar ik punten?", "How do I collect points?"),
    description: texts(
      "Montrez votre carte à chaque achat dans le parc : un euro vaut un point.",
      "Toon uw kaart bij elke aankoop in het park: één euro is één punt.",
      "Show your card with every purchase in the park: one euro is one point.",
    ),
  },
  {
    title: texts("Puis-je pique-niquer ?", "Mag ik picknicken?", "Can I have a picnic?"),
    description: texts(
      "Oui, sur les tables près de la plaine de jeux et du lac. Merci de ne pas nourrir les animaux.",
      "Ja, aan de tafels bij de speeltuin en het meer. Voeder de dieren alstublieft niet.",
      "Yes, at the tables by the playground and the lake. Please do not feed the animals.",
    ),
  },
  {
    title: texts(
      "Le parc est-il accessible en fauteuil roulant ?",
      "Is het park toegankelijk met een rolstoel?",
      "Is the park accessible by wheelchair?",
    ),
    description: texts(
      "Presque partout. Des fauteuils se prêtent gratuitement à l’accueil.",
      "Bijna overal. Aan het onthaal kunt u gratis een rolstoel lenen.",
      "Almost everywhere. Wheelchairs can be borrowed free of charge at the welcome desk.",
    ),
  },
  {
    title: texts(
      "Je ne peux pas venir à la date choisie",
      "Ik kan niet komen op de gekozen datum",
      "I cannot come on the date I chose",
    ),
    description: texts(
      "Écrivez-nous avant votre visite : nous changeons la date sans frais.",
      "Schrijf ons vóór uw bezoek: we veranderen de datum gratis.",
      "Write to us before your visit: we change the date free of charge.",
    ),
  },
];
