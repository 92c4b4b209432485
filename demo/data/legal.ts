/*
 * Keeps the demo's legal documents, from the terms of a visit to the rules for rewards, each with
 * a title and a body in French, Dutch and English. A document is found by its key in one record,
 * and the texts helper turns the three strings into the Texts that the record's type asks for.
 * Other data refer to a document by that key as part of an address: a booster in loyalty.ts opens
 * "/pages/legal/loyalty_terms/:language". Renaming a key therefore breaks such an address without
 * an error from the compiler.
 */
import type { Texts } from "../server/world";
import { texts } from "./texts";

/**
 * What one document consists of. Both fields are required, so a document without a title or
 * without a body does not compile. The helper takes its strings in the order French, Dutch,
 * English; the compiler cannot notice two that have changed places. Keep the same paragraphs in
 * the same order in each language, so that a rule found in one can be found in the others.
 */
interface LegalText {
  /**
   * Stands apart from the body: no content below repeats it as a heading, so whatever shows the
   * document has to show both.
   */
  title: Texts;
  /** Paragraphs, an empty line between two of them. */
  content: Texts;
}

/**
 * Three keys are plain (terms, privacy, sales) and have counterparts that start with "cc_" and
 * "loyalty_"; "tracking_terms" stands alone. The record is typed by string, so the compiler
 * accepts a misspelled key, and looking it up gives undefined. Longer bodies are template
 * literals, where line breaks and spaces are part of the text: the continued paragraphs start at
 * the left margin because indentation would end up in the value, and removing an empty line would
 * join two paragraphs. Bodies of a single paragraph are ordinary strings. They use the typographic
 * apostrophe, which needs no escaping.
 */
export const legalTexts: Record<string, LegalText> = {
  terms: {
    title: texts("Conditions générales", "Algemene voorwaarden", "Terms and conditions"),
    content: texts(
      `Ces conditions valent pour toute visite de Wildmere et pour tout achat dans l’application.

Un billet donne droit à une entrée, à la date choisie. Gardez-le jusqu’à la sortie. Les enfants de moins de 12 ans visitent le parc accompagnés d’un adulte.

Restez sur les chemins, ne nourrissez pas les animaux et suivez les indications de nos soigneurs. Qui met des animaux ou des visiteurs en danger doit quitter le parc, sans remboursement.

Un billet daté peut être déplacé jusqu’à la veille de la visite. Le droit de rétractation ne s’applique pas aux loisirs à date fixe.`,
      `Deze voorwaarden gelden voor elk bezoek aan Wildmere en voor elke aankoop in de app.

Een ticket geeft recht op één toegang, op de gekozen datum. Bewaar het tot u het park verlaat. Kinderen jonger dan 12 jaar bezoeken het park samen met een volwassene.

Blijf op de paden, voeder de dieren niet en volg de aanwijzingen van onze verzorgers. Wie dieren of bezoekers in gevaar brengt, moet het park verlaten, zonder terugbetaling.

Een ticket met datum kan tot de dag voor het bezoek verplaatst worden. Het herroepingsrecht geldt niet voor vrijetijdsbesteding op een vaste datum.`,
      `These terms apply to every visit to Wildmere and to every purchase in the app.

A ticket entitles you to one entry, on the date you chose. Keep it until you leave. Children under 12 visit the park together with an adult.

Stay on the paths, do not feed the animals and follow the advice of our keepers. Anybody who puts animals or visitors at risk must leave the park, without a refund.

A dated ticket can be moved until the day before the visit. The right of withdrawal does not apply to leisure activities on a fixed date.`,
    ),
  },
  cc_terms: {
    title: texts("Commande en ligne", "Online bestellen", "Ordering online"),
    content: texts(
      `Vous commandez dans l’application et retirez votre repas au restaurant choisi, pendant ses heures d’ouverture.

La cuisine commence quand vous annoncez votre arrivée. Une commande non retirée le jour même est perdue.`,
      `U bestelt in de app en haalt uw maaltijd af in het gekozen restaurant, tijdens de openingsuren.

De keuken begint wanneer u uw aankomst meldt. Een bestelling die dezelfde dag niet wordt afgehaald, vervalt.`,
      `You order in the app and collect your meal at the restaurant you chose, during its opening hours.

The kitchen starts when you tell us that you have arrived. An order not collected on the same day is lost.`,
    ),
  },
  loyalty_terms: {
    title: texts("Programme de fidélité", "Spaarprogramma", "Loyalty programme"),
    content: texts(
      `Un euro dépensé dans le parc vaut un point, si vous montrez votre carte avant de payer.

Les points s’échangent contre des récompenses. Ils ne valent pas d’argent et s’effacent après deux ans sans achat.

Vous pouvez offrir vos points à un autre membre. Un cadeau ne se reprend pas.`,
      `Eén euro die u in het park uitgeeft, is één punt waard, als u uw kaart toont voor u betaalt.

U ruilt punten voor beloningen. Ze zijn geen geld waard en vervallen na twee jaar zonder aankoop.

U kunt punten aan een ander lid schenken. Een geschenk kan niet worden teruggenomen.`,
      `One euro spent in the park is worth one point, if you show your card before you pay.

Points are exchanged for rewards. They are not worth money and expire after two years without a purchase.

You can give points to another member. A gift cannot be taken back.`,
    ),
  },
  tracking_terms: {
    title: texts("Mesure d’audience", "Meting van het gebruik", "Measuring of usage"),
    content: texts(
      `Avec votre accord, nous comptons les pages que vous ouvrez, pour améliorer l’application. Sans votre accord, rien n’est compté.

Vous changez d’avis quand vous voulez, dans les réglages.`,
      `Met uw toestemming tellen we welke pagina’s u opent, om de app te verbeteren. Zonder uw toestemming tellen we niets.

U kunt op elk moment van gedachten veranderen, in de instellingen.`,
      `With your consent we count the pages you open, to make the app better. Without it nothing is counted.

You can change your mind at any time, in the settings.`,
    ),
  },
  privacy: {
    title: texts("Politique de vie privée", "Privacybeleid", "Privacy policy"),
    content: texts(
      `Nous gardons votre nom, votre adresse e-mail et vos achats, pour vos billets et votre carte de membre. Nous ne les vendons à personne.

Votre position sert à vous guider sur la carte ; elle ne quitte pas votre téléphone.

Vous pouvez lire, corriger ou effacer vos données dans votre profil. Effacer le compte efface tout, sauf les factures que la loi nous fait garder.

La photo d’un abonné sert à reconnaître son titulaire à l’entrée. Seuls nos agents d’accueil la voient, et elle est effacée trois mois après la fin de l’abonnement.

Pour un enfant de moins de 16 ans, c’est un parent qui crée le compte et qui répond aux questions de consentement.

Si vous vous connectez avec Apple, Facebook ou Google, nous recevons votre nom et votre adresse e-mail. Nous ne publions rien en votre nom et ne voyons pas vos contacts.

Les notifications ne partent que si vous les acceptez. Vous les arrêtez dans les réglages de votre téléphone.

Vos données sont conservées en Europe. Un compte resté cinq ans sans visite ni achat est effacé, après un dernier message de notre part.

Pour toute question, adressez-vous à l’accueil du parc. Nous répondons dans le mois. Si notre réponse ne vous convient pas, vous pouvez saisir l’autorité de protection des données.`,
      `We bewaren uw naam, uw e-mailadres en uw aankopen, voor uw tickets en uw lidkaart. We verkopen ze aan niemand.

Uw positie dient om u op de kaart de weg te wijzen; ze verlaat uw telefoon niet.

U kunt uw gegevens lezen, verbeteren of wissen in uw profiel. Wie zijn account wist, wist alles, behalve de facturen die we volgens de wet moeten bewaren.

De foto van een abonnee dient om de houder aan de ingang te herkennen. Alleen ons onthaal ziet ze, en ze wordt drie maanden na het einde van het abonnement gewist.

Voor een kind jonger dan 16 jaar maakt een ouder het account aan en beantwoordt die de vragen om toestemming.

Meldt u zich aan met Apple, Facebook of Google, dan ontvangen we uw naam en uw e-mailadres. We publiceren niets in uw naam en zien uw contacten niet.

Meldingen sturen we alleen als u ze aanvaardt. U zet ze uit in de instellingen van uw telefoon.

Uw gegevens worden in Europa bewaard. Een account zonder bezoek of aankoop in vijf jaar wordt gewist, na een laatste bericht van ons.

Met vragen kunt u terecht bij het onthaal van het park. We antwoorden binnen een maand. Bent u niet tevreden met ons antwoord, dan kunt u naar de toezichthouder voor gegevensbescherming stappen.`,
      `We keep your name, your e-mail address and your purchases, for your tickets and your member card. We sell them to nobody.

Your position serves to guide you on the map; it does not leave your phone.

You can read, correct or delete your data in your profile. Deleting the account deletes everything, except the invoices that the law makes us keep.

A pass holder’s photo serves to recognise them at the entrance. Only our reception staff see it, and it is deleted three months after the pass has ended.

For a child under 16, a parent creates the account and answers the questions about consent.

If you sign in with Apple, Facebook or Google, we receive your name and your e-mail address. We publish nothing in your name and do not see your contacts.

Notifications are sent only if you accept them. You stop them in the settings of your phone.

Your data are kept in Europe. An account without a visit or a purchase for five years is deleted, after a last message from us.

For any question, turn to the park’s reception. We answer within a month. If our answer does not satisfy you, you can go to the data protection authority.`,
    ),
  },
  cc_privacy: {
    title: texts("Vos commandes", "Uw bestellingen", "Your orders"),
    content: texts(
      "Le restaurant voit votre prénom et votre commande, rien d’autre. Le paiement passe par notre partenaire bancaire ; nous ne voyons jamais le numéro de votre carte.",
      "Het restaurant ziet uw voornaam en uw bestelling, verder niets. De betaling loopt via onze bankpartner; wij zien het nummer van uw kaart nooit.",
      "The restaurant sees your first name and your order, nothing else. Payments go through our banking partner; we never see the number of your card.",
    ),
  },
  loyalty_privacy: {
    title: texts("Votre carte de fidélité", "Uw klantenkaart", "Your loyalty card"),
    content: texts(
      "Nous retenons quand et où vous avez gagné ou utilisé des points, pour tenir votre solde et choisir vos offres.",
      "We onthouden wanneer en waar u punten verdiende of gebruikte, om uw saldo bij te houden en uw aanbiedingen te kiezen.",
      "We remember when and where you earned or used points, to keep your balance and to choose your offers.",
    ),
  },
  sales: {
    title: texts("Conditions de vente", "Verkoopvoorwaarden", "Terms of sale"),
    content: texts(
      `Tous les prix sont en euros, TVA comprise. Un achat est conclu dès que le paiement est accepté ; vos billets arrivent alors dans l’application.

Un abonnement vaut un an à partir de sa première utilisation et ne se prolonge pas tout seul.`,
      `Alle prijzen zijn in euro, btw inbegrepen. Een aankoop is gesloten zodra de betaling aanvaard is; uw tickets komen dan in de app.

Een abonnement geldt één jaar vanaf het eerste gebruik en wordt niet vanzelf verlengd.`,
      `All prices are in euros and include VAT. A purchase is made once the payment is accepted; your tickets then appear in the app.

A membership is valid for one year from its first use and does not renew itself.`,
    ),
  },
  cc_sales: {
    title: texts("Vente de repas", "Verkoop van maaltijden", "Sale of meals"),
    content: texts(
      "Une commande payée se change ou s’annule jusqu’à votre arrivée au restaurant. Ensuite la cuisine est au travail, et nous ne remboursons plus.",
      "Een betaalde bestelling kunt u wijzigen of annuleren tot u in het restaurant aankomt. Daarna is de keuken aan het werk en betalen we niet meer terug.",
      "A paid order can be changed or cancelled until you arrive at the restaurant. After that the kitchen is at work, and we no longer refund it.",
    ),
  },
  loyalty_sales: {
    title: texts("Récompenses", "Beloningen", "Rewards"),
    content: texts(
      "Une récompense se retire sur place, tant qu’il y en a. Elle ne se reprend pas et ne s’échange pas contre de l’argent.",
      "Een beloning haalt u ter plaatse af, zolang de voorraad strekt. Ze wordt niet teruggenomen en niet voor geld geruild.",
      "A reward is collected in the park, while stocks last. It cannot be returned or exchanged for money.",
    ),
  },
};
