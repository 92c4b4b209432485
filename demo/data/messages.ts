import type { Texts } from "../server/world";
import { orderingMessages } from "./orderingMessages";
import { texts } from "./texts";

/** Texts behind the keys that this server itself sends: tags, history titles, consents, refusals. */
export const ownTexts: Record<string, Texts> = {
  ...orderingMessages,

  "reward.tag.food": texts("Manger et boire", "Eten", "Food and drink"),
  "reward.tag.visit": texts("Visite", "Bezoek", "Your visit"),
  "reward.tag.gift": texts("Cadeaux", "Cadeaus", "Gifts"),
  "coupon.use.in.order": texts(
    "Commander avec ce coupon",
    "Bestel met deze coupon",
    "Order with this coupon",
  ),

  "history.welcome": texts("Bienvenue", "Welkom", "Welcome"),
  "history.purchase": texts("Achat", "Aankoop", "Purchase"),
  "history.receipt": texts("Ticket de caisse", "Kassabon", "Receipt"),
  "history.reward": texts("Récompense", "Beloning", "Reward"),
  "history.savingcard": texts("Carte complète", "Volle kaart", "Full card"),
  "history.profile": texts("Profil complété", "Profiel ingevuld", "Profile completed"),
  "history.friend": texts("Un ami invité", "Een vriend uitgenodigd", "A friend invited"),
  "history.sent": texts("Points offerts", "Punten geschonken", "Points given"),
  "history.received": texts("Points reçus", "Punten gekregen", "Points received"),

  "optin.core.terms.privacy": texts(
    "J’accepte les {conditions générales} et la {politique de vie privée}",
    "Ik aanvaard de {algemene voorwaarden} en het {privacybeleid}",
    "I accept the {terms and conditions} and the {privacy policy}",
  ),
  "optin.core.marketing": texts(
    "Je veux recevoir les nouvelles du parc, comme l’explique la {politique de vie privée}",
    "Ik wil nieuws van het park ontvangen, zoals uitgelegd in het {privacybeleid}",
    "I want to receive news from the park, as explained in the {privacy policy}",
  ),
  "optin.core.newsletter": texts(
    "Je m’abonne à la lettre mensuelle, comme l’explique la {politique de vie privée}",
    "Ik schrijf me in op de maandelijkse nieuwsbrief, zoals uitgelegd in het {privacybeleid}",
    "I subscribe to the monthly newsletter, as explained in the {privacy policy}",
  ),
  "optin.core.tracking": texts(
    "J’accepte la mesure d’audience, comme l’explique la {politique de vie privée}",
    "Ik aanvaard het meten van het gebruik, zoals uitgelegd in het {privacybeleid}",
    "I accept the measuring of usage, as explained in the {privacy policy}",
  ),
  "optin.loyalty.cgu.privacy": texts(
    "Je participe au programme de fidélité, selon ses {conditions} et sa {politique de vie privée}",
    "Ik doe mee aan het spaarprogramma, volgens de {voorwaarden} en het {privacybeleid}",
    "I take part in the loyalty programme, under its {terms} and {privacy policy}",
  ),
  "optin.cc.cgu.sales": texts(
    "Je commande en ligne selon les {conditions d’utilisation} et les {conditions de vente}",
    "Ik bestel online volgens de {gebruiksvoorwaarden} en de {verkoopvoorwaarden}",
    "I order online under the {terms of use} and the {terms of sale}",
  ),

  Children: texts("Nombre d’enfants", "Aantal kinderen", "Number of children"),
  Visits: texts("Visites par an", "Bezoeken per jaar", "Visits a year"),
  Age: texts("Âge", "Leeftijd", "Age"),
  BusStop: texts("Arrêt de bus", "Bushalte", "Bus stop"),
  School: texts("École", "School", "School"),
  CardUntil: texts("Carte valable jusqu’au", "Kaart geldig tot", "Card valid until"),

  UserUnknown: texts(
    "Nous ne trouvons personne à ce nom.",
    "We vinden niemand met die naam.",
    "We cannot find anybody with this name.",
  ),
  WrongPassword: texts(
    "L’ancien mot de passe est incorrect.",
    "Het oude wachtwoord is niet juist.",
    "The old password is not correct.",
  ),
  EmailAlreadyUsed: texts(
    "Cette adresse e-mail appartient à un autre compte.",
    "Dit e-mailadres hoort bij een ander account.",
    "This e-mail address belongs to another account.",
  ),
  ConsentUnknown: texts(
    "Nous ne trouvons plus vos choix.",
    "We vinden uw keuzes niet meer.",
    "We can no longer find your choices.",
  ),
  DocumentUnknown: texts(
    "Cette page n’existe plus.",
    "Deze pagina bestaat niet meer.",
    "This page is no longer there.",
  ),
  BenefitUnknown: texts(
    "Cet avantage n’existe plus.",
    "Dit voordeel bestaat niet meer.",
    "This benefit is no longer there.",
  ),
  NotEnoughPoints: texts(
    "Vous n’avez pas assez de points.",
    "U hebt niet genoeg punten.",
    "You do not have enough points.",
  ),
  LoyaltyCardUnknown: texts(
    "Nous ne connaissons pas cette carte.",
    "We kennen deze kaart niet.",
    "We do not know this card.",
  ),
  CardNotFull: texts(
    "Il manque encore des tampons sur cette carte.",
    "Er ontbreken nog stempels op deze kaart.",
    "This card still lacks some stamps.",
  ),
  ReceiptUnknown: texts(
    "Nous ne connaissons pas ce ticket de caisse.",
    "We kennen deze kassabon niet.",
    "We do not know this receipt.",
  ),
  ReceiptAlreadyUsed: texts(
    "Ce ticket de caisse a déjà été enregistré.",
    "Deze kassabon is al geregistreerd.",
    "This receipt has already been registered.",
  ),
  MembershipUnknown: texts(
    "Nous ne connaissons pas ce code de membre.",
    "We kennen deze lidcode niet.",
    "We do not know this member code.",
  ),
};
