import { texts } from "../texts";
import type { WebPage } from "./webPage";

/** What one wants to know before a visit. */
export const visitPages = {
  prepare: {
    path: texts("fr/preparer-votre-visite", "nl/uw-bezoek-voorbereiden", "en/prepare-your-visit"),
    title: texts("Préparer votre visite", "Uw bezoek voorbereiden", "Prepare your visit"),
    picture: "ticket",
    text: texts(
      `Une journée suffit pour voir le parc, deux pour en profiter. Voici ce que nos habitués savent déjà.

      ## Avant de partir
      - Achetez vos billets dans l’application : vous passez la grille sans faire la file.
      - Prenez de bonnes chaussures. Le grand tour fait six kilomètres.
      - Regardez le ciel. S’il pleut, commencez par la serre tropicale et l’aquarium.

      ## Sur place
      - Le matin, filez d’abord au fond du parc, chez les ours et les loups : tout le monde commence par l’entrée.
      - Entre midi et une heure, les restaurants sont pleins et les enclos sont à vous.
      - Les animaux sont les plus actifs une heure avant la fermeture.

      ## Bon à savoir
      Des casiers, des poussettes et des fauteuils roulants vous attendent à l’accueil. Les pique-niques sont les bienvenus près de la plaine de jeux et du lac. Nos amis les chiens restent à la maison, sauf les chiens d’assistance.`,
      `In één dag ziet u het park, in twee dagen geniet u er pas echt van. Dit weten onze vaste bezoekers al.

      ## Voor u vertrekt
      - Koop uw tickets in de app, dan wandelt u zonder aanschuiven door de poort.
      - Trek stevige schoenen aan. De grote ronde is zes kilometer lang.
      - Kijk naar de lucht. Regent het, begin dan in de tropische serre en het aquarium.

      ## In het park
      - Ga ’s ochtends eerst helemaal naar achteren, naar de beren en de wolven. Alle anderen beginnen vooraan.
      - Tussen twaalf en een zitten de restaurants vol en hebt u de dieren voor u alleen.
      - Een uur voor sluitingstijd zijn de dieren het levendigst.

      ## Goed om te weten
      Aan het onthaal vindt u kastjes, kinderwagens en rolstoelen. Picknicken mag bij de speeltuin en aan het meer. Honden blijven thuis, behalve assistentiehonden.`,
      `One day is enough to see the park, two are enough to enjoy it. Here is what our regulars already know.

      ## Before you leave
      - Buy your tickets in the app and walk through the gate without queueing.
      - Wear good shoes. The full round is six kilometres long.
      - Check the sky. If it rains, start with the tropical house and the aquarium.

      ## In the park
      - In the morning, head straight for the bears and wolves at the far end. Everybody else starts at the entrance.
      - Between noon and one the restaurants are full and the animals are all yours.
      - The animals are liveliest in the hour before closing time.

      ## Good to know
      Lockers, pushchairs and wheelchairs are waiting at the welcome desk. Picnics are welcome by the playground and the lake. Dogs have to stay at home, except assistance dogs.`,
    ),
  },
  hours: {
    path: texts("fr/heures-d-ouverture", "nl/openingsuren", "en/opening-hours"),
    title: texts("Heures d’ouverture", "Openingsuren", "Opening hours"),
    picture: "elephant",
    text: texts(
      `Le parc est ouvert tous les jours de 10 h à 18 h, aussi le dimanche et pendant les vacances. Dernière entrée à 16 h 30. Nous fermons le 25 décembre et le 1er janvier.

      ## En soirée
      - Soirée des lanternes : le samedi jusqu’à 23 h, avec un billet du soir.
      - Nocturnes de Noël : en décembre jusqu’à 21 h.

      ## Spectacles et repas des animaux
      {shows}

      En cas d’orage ou de grand vent, les oiseaux restent au nid et les heures peuvent changer.`,
      `Het park is elke dag open van 10 tot 18 uur, ook op zondag en in de vakanties. Binnenkomen kan tot 16.30 uur. Op 25 december en 1 januari zijn we gesloten.

      ## ’s Avonds
      - Lantaarnavond: op zaterdag tot 23 uur, met een avondticket.
      - Kerstavonden: in december tot 21 uur.

      ## Shows en voedermomenten
      {shows}

      Bij onweer of harde wind blijven de vogels op hun nest en kunnen de uren veranderen.`,
      `The park is open every day from 10 a.m. to 6 p.m., Sundays and holidays included. Last entry is at 4.30 p.m. We are closed on 25 December and 1 January.

      ## In the evening
      - Lantern evenings: Saturdays until 11 p.m., with an evening ticket.
      - Christmas evenings: in December until 9 p.m.

      ## Shows and feeding times
      {shows}

      In a thunderstorm or a strong wind the birds stay home, and times may change.`,
    ),
  },
  prices: {
    path: texts("fr/tarifs", "nl/tarieven", "en/prices"),
    title: texts("Tarifs", "Tarieven", "Prices"),
    picture: "ticket",
    text: texts(
      `Tous les spectacles, l’aquarium et la plaine de jeux sont compris dans le prix d’entrée.

      {tickets}

      ## Parking
      {parking}

      ## Vous changez d’avis ?
      Écrivez-nous avant la date de votre visite : nous la déplaçons sans frais.`,
      `Alle shows, het aquarium en de speeltuin zijn in de toegangsprijs begrepen.

      {tickets}

      ## Parking
      {parking}

      ## Toch een andere dag?
      Schrijf ons vóór de datum van uw bezoek, dan verplaatsen we die gratis.`,
      `All shows, the aquarium and the playground are included in the price of admission.

      {tickets}

      ## Parking
      {parking}

      ## Changed your mind?
      Write to us before the day of your visit and we will move it free of charge.`,
    ),
  },
  access: {
    path: texts("fr/acces-et-parking", "nl/bereikbaarheid-en-parking", "en/getting-here"),
    title: texts("Accès et parking", "Bereikbaarheid en parking", "Getting here and parking"),
    picture: "parking",
    text: texts(
      `## En train
      Descendez à la halte Wildmere. Un sentier bordé de tilleuls mène à l’entrée en douze minutes, et une navette gratuite roule toutes les demi-heures de 9 h 30 à 18 h 30.

      ## À vélo
      Le parc se trouve sur le réseau points-nœuds. Deux cents places couvertes et des prises pour vélos électriques vous attendent à côté de la grille.

      ## En voiture
      Comptez cinquante minutes depuis Bruxelles. Le parking est à cinq minutes à pied de l’entrée. Achetez votre ticket dans l’application et présentez le code à la barrière. Vingt bornes de recharge se trouvent dans la zone verte.

      {parking}`,
      `## Met de trein
      Stap af aan de halte Wildmere. Een pad tussen de linden brengt u in twaalf minuten naar de ingang. Van 9.30 tot 18.30 uur rijdt er om het halfuur een gratis pendelbus.

      ## Met de fiets
      Het park ligt aan het fietsknooppuntennetwerk. Naast de poort staan tweehonderd overdekte plaatsen en stopcontacten voor elektrische fietsen.

      ## Met de auto
      Vanuit Brussel bent u vijftig minuten onderweg. De parking ligt op vijf minuten wandelen van de ingang. Koop uw ticket in de app en toon de code aan de slagboom. In de groene zone staan twintig laadpalen.

      {parking}`,
      `## By train
      Get off at Wildmere halt. A path lined with lime trees takes you to the entrance in twelve minutes, and a free shuttle runs every half hour from 9.30 a.m. to 6.30 p.m.

      ## By bike
      The park lies on the numbered cycle network. Next to the gate you will find two hundred covered stands and sockets for electric bikes.

      ## By car
      Allow fifty minutes from Brussels. The car park is five minutes’ walk from the entrance. Buy your ticket in the app and show the code at the barrier. There are twenty charging points in the green zone.

      {parking}`,
    ),
  },
  accessibility: {
    path: texts("fr/accessibilite", "nl/toegankelijkheid", "en/accessibility"),
    title: texts("Un parc pour tous", "Een park voor iedereen", "A park for everyone"),
    picture: "elephant",
    text: texts(
      `Les chemins principaux sont plats et revêtus, et le petit train embarque les fauteuils roulants dans sa dernière voiture. Quatre endroits ne se rejoignent que par des marches : le pont de corde, la grotte aux loutres, la tour de guet et l’affût aux oiseaux. La carte de l’application les montre avec le filtre PMR.

      ## À l’accueil
      - Des fauteuils roulants se prêtent gratuitement.
      - Un sac calme, avec casque antibruit et plan des lieux tranquilles, est à votre disposition.
      - Des audioguides décrivent vingt enclos aux visiteurs malvoyants.

      ## Toilettes
      Toutes nos toilettes ont une cabine adaptée. Celle du village est équipée d’une table à langer pour adultes.`,
      `De hoofdpaden zijn vlak en verhard, en rolstoelen rijden mee in de laatste wagon van het treintje. Vier plaatsen bereikt u alleen via trappen: de touwbrug, de ottergrot, de uitkijktoren en de vogelkijkhut. Op de kaart in de app vindt u ze met de filter voor beperkte mobiliteit.

      ## Aan het onthaal
      - Rolstoelen leent u gratis.
      - Er ligt een prikkeltas klaar, met een gehoorbeschermer en een plan van de rustige plekken.
      - Audiogidsen beschrijven twintig dierenverblijven voor slechtziende bezoekers.

      ## Toiletten
      Al onze toiletten hebben een aangepaste cabine. In het dorp is er ook een verzorgingstafel voor volwassenen.`,
      `The main paths are flat and paved, and the little train takes wheelchairs in its last carriage. Four places can only be reached by steps: the rope bridge, the otters’ cave, the watchtower and the bird hide. The map in the app shows them with the reduced-mobility filter.

      ## At the welcome desk
      - Wheelchairs can be borrowed free of charge.
      - Ask for a calm bag, with ear defenders and a plan of the quiet spots.
      - Audio guides describe twenty enclosures for visitors with impaired sight.

      ## Toilets
      All our toilets have an adapted cubicle. The one in the village also has a changing table for adults.`,
    ),
  },
  plan: {
    path: texts("fr/plan-du-parc", "nl/parkplan", "en/park-plan"),
    title: texts("Plan du parc", "Plan van het park", "Plan of the park"),
    picture: "train",
    text: texts(
      `Sept mondes autour d’une lagune. Le sud est en haut, comme sur les panneaux du parc.

      {map}

      Depuis l’entrée, le village est à cinq minutes. La savane et la ferme s’étendent d’un côté, l’Asie et la forêt de l’autre. Au-delà de la lagune viennent la rivière, la serre tropicale et le Grand Nord. Dans l’application, l’onglet Carte vous montre où vous êtes.`,
      `Zeven werelden rond een lagune. Het zuiden ligt boven, net als op de borden in het park.

      {map}

      Vanaf de ingang is het vijf minuten naar het dorp. Aan de ene kant liggen de savanne en de boerderij, aan de andere kant Azië en het bos. Voorbij de lagune komt u bij de rivier, de tropische serre en het Hoge Noorden. In de app ziet u op de kaart waar u bent.`,
      `Seven worlds around a lagoon. South is at the top, just as it is on the signs in the park.

      {map}

      The village is five minutes from the entrance. The savanna and the farm lie on one side, Asia and the forest on the other. Beyond the lagoon come the river, the tropical house and the Far North. In the app, the Map tab shows you where you are.`,
    ),
  },
  membership: {
    path: texts("fr/devenir-membre", "nl/lid-worden", "en/membership"),
    title: texts("Devenir membre", "Lid worden", "Become a member"),
    picture: "membership",
    text: texts(
      `Trois visites, et la carte membre est remboursée. Les suivantes sont pour le plaisir : une heure après l’école, un café avec les loutres, le brame du cerf un soir de septembre.

      {memberships}

      ## Comment faire ?
      Achetez votre carte dans l’onglet Shop de l’application, puis enregistrez le nom et la photo du bénéficiaire. Son code QR ouvre la grille le jour même.`,
      `Na drie bezoeken hebt u uw membership terugverdiend. De volgende zijn puur plezier: een uurtje na school, koffie bij de otters, burlende herten op een avond in september.

      {memberships}

      ## Hoe werkt het?
      Koop uw membership in het tabblad Shop van de app en registreer daarna de naam en de foto van de houder. Met de QR-code gaat de poort nog dezelfde dag open.`,
      `Three visits and a membership has paid for itself. The rest are pure pleasure: an hour after school, a coffee with the otters, the stags bellowing on a September evening.

      {memberships}

      ## How does it work?
      Buy your membership in the Shop tab of the app, then register the holder’s name and photo. The QR code opens the gate that same day.`,
    ),
  },
  benefits: {
    path: texts("fr/devenir-membre/avantages", "nl/lid-worden/voordelen", "en/membership/benefits"),
    title: texts("Les avantages des membres", "Voordelen voor leden", "Member benefits"),
    picture: "gift",
    text: texts(
      `- L’entrée du parc, 365 jours durant, sans réservation.
      - La porte des membres, sans file, dès 9 h 30.
      - Un point de fidélité par euro dépensé dans le parc.
      - Quatre matinées par an dans les coulisses, avec les soigneurs.
      - Le parking à l’année à prix réduit.

      Votre carte reste dans le téléphone : ouvrez l’onglet Membres et présentez le code.`,
      `- Een jaar lang naar het park, zonder reserveren.
      - De ledenpoort, zonder aanschuiven, vanaf 9.30 uur.
      - Eén spaarpunt per euro die u in het park uitgeeft.
      - Vier ochtenden per jaar achter de schermen, met de verzorgers.
      - Een voordelige parkeerkaart voor het hele jaar.

      Uw kaart zit in uw telefoon: open het tabblad Members en toon de code.`,
      `- Admission for 365 days, with no booking.
      - The members’ gate from 9.30 a.m., with no queue.
      - One loyalty point for every euro spent in the park.
      - Four mornings a year behind the scenes with the keepers.
      - Parking all year round at a reduced price.

      Your card lives in your phone: open the Members tab and show the code.`,
    ),
  },
} satisfies Record<string, WebPage>;
