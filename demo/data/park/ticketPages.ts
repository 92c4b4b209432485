import { texts } from "../texts";
import { sameName } from "./place";
import type { WebPage } from "./webPage";

/** The park's ticket shop on the web. It has one address for all languages. */
export const ticketPages: WebPage[] = [
  {
    path: sameName("tickets/Exhibitions/Overview"),
    title: texts("Billets d’un jour", "Dagtickets", "Day tickets"),
    picture: "ticket",
    text: texts(
      `{tickets}

      Choisissez votre date et payez dans l’onglet Shop de l’application : le code QR s’affiche aussitôt dans l’onglet Membres. Aux caisses du parc, les prix sont les mêmes, la file en plus.`,
      `{tickets}

      Kies uw datum en betaal in het tabblad Shop van de app. De QR-code staat meteen klaar in het tabblad Members. Aan de kassa van het park zijn de prijzen dezelfde, maar schuift u wel aan.`,
      `{tickets}

      Pick your date and pay in the Shop tab of the app, and the QR code appears in the Members tab at once. Prices at the gate are the same, but there is a queue.`,
    ),
  },
  {
    path: sameName("tickets/Exhibitions/Register"),
    title: texts("Ticket de parking", "Parkeerticket", "Parking ticket"),
    picture: "parking",
    text: texts(
      `{parking}

      Achetez votre place dans l’onglet Shop de l’application et présentez le code à la barrière. Elle est à vous jusqu’à la fermeture du parc.`,
      `{parking}

      Koop uw plaats in het tabblad Shop van de app en toon de code aan de slagboom. Ze is van u tot het park sluit.`,
      `{parking}

      Buy your space in the Shop tab of the app and show the code at the barrier. It is yours until the park closes.`,
    ),
  },
  {
    path: sameName("tickets/Home"),
    title: texts("Renouveler votre carte membre", "Uw membership verlengen", "Renew your membership"),
    picture: "membership",
    text: texts(
      `Votre carte arrive à échéance ? Renouvelez-la avant la date de fin : la nouvelle année commence alors le lendemain, et vous ne perdez pas un jour.

      {memberships}

      La photo et le nom du bénéficiaire sont repris automatiquement.`,
      `Loopt uw membership af? Verleng het voor de einddatum. Het nieuwe jaar begint dan de dag erna, zodat u geen dag verliest.

      {memberships}

      De naam en de foto van de houder nemen we automatisch over.`,
      `Is your membership about to end? Renew it before the end date. The new year then starts on the day after, so you don’t lose a single day.

      {memberships}

      The holder’s name and photo are carried over automatically.`,
    ),
  },
];
