import { texts } from "../texts";
import type { WebPage } from "./webPage";

/** Places to sleep in the park; the title of its page is the hotel's name. */
export const hotels: WebPage[] = [
  {
    path: texts("fr/dormir/hotel-de-la-lagune", "nl/slapen/lagunehotel", "en/stay/lagoon-hotel"),
    title: texts("Hôtel de la Lagune", "Lagunehotel", "Lagoon Hotel"),
    picture: "hotel",
    text: texts(
      `Quarante-huit chambres au-dessus de l’eau. Le matin, vous ouvrez les rideaux sur deux cents flamants qui font leur toilette.

      ## Dans votre chambre
      - Un grand lit et deux lits superposés
      - Des jumelles et un carnet d’observation
      - Une baignoire sous la fenêtre

      ## Compris dans le séjour
      - Le petit-déjeuner sur le ponton
      - L’entrée du parc pour deux jours
      - Une heure de promenade avant l’ouverture

      À partir de 189 € la nuit pour quatre personnes.`,
      `Achtenveertig kamers boven het water. ’s Ochtends doet u de gordijnen open en kijkt u naar tweehonderd flamingo’s die zich wassen.

      ## In uw kamer
      - Een tweepersoonsbed en een stapelbed
      - Een verrekijker en een schriftje voor uw waarnemingen
      - Een bad onder het raam

      ## Inbegrepen
      - Ontbijt op het ponton
      - Twee dagen toegang tot het park
      - Een uur wandelen voor de poort opengaat

      Vanaf € 189 per nacht voor vier personen.`,
      `Forty-eight rooms above the water. In the morning you open the curtains on two hundred flamingos having their wash.

      ## In your room
      - A double bed and a bunk bed
      - Binoculars and a notebook for what you see
      - A bath under the window

      ## Included
      - Breakfast on the jetty
      - Admission to the park for two days
      - An hour’s walk before the gates open

      From €189 a night for four people.`,
    ),
  },
  {
    path: texts("fr/dormir/lodges-des-loups", "nl/slapen/wolvenlodges", "en/stay/wolf-lodges"),
    title: texts("Lodges des Loups", "Wolvenlodges", "Wolf Lodges"),
    picture: "lodge",
    text: texts(
      `Seule une vitre vous sépare de la meute. Les loups passent surtout à l’aube et à la tombée du jour, et parfois l’un d’eux s’assied pour vous regarder dîner.

      ## Votre lodge
      - Douze chalets en mélèze, pour six personnes
      - Un poêle à bois, avec un panier de bûches par soir
      - Une terrasse côté forêt

      ## Le soir
      Un soigneur frappe à la porte à 21 h pour la promenade des hurlements. Habillez-vous chaudement.

      À partir de 279 € la nuit.`,
      `Tussen u en de roedel zit alleen een ruit. De wolven komen vooral langs bij het ochtendgloren en in de schemering, en soms gaat er een zitten om te kijken hoe u eet.

      ## Uw lodge
      - Twaalf chalets in lorkenhout, voor zes personen
      - Een houtkachel, met elke avond een mand blokken
      - Een terras aan de boskant

      ## ’s Avonds
      Om 21 uur klopt een verzorger aan voor de huilwandeling. Kleed u warm aan.

      Vanaf € 279 per nacht.`,
      `Only a window stands between you and the pack. The wolves mostly pass at dawn and dusk, and now and then one sits down to watch you eat.

      ## Your lodge
      - Twelve larch chalets, each for six people
      - A wood stove, with a basket of logs every evening
      - A terrace facing the forest

      ## In the evening
      At 9 p.m. a keeper knocks on the door for the howling walk. Dress warmly.

      From €279 a night.`,
    ),
  },
  {
    path: texts("fr/dormir/camp-des-acacias", "nl/slapen/acaciakamp", "en/stay/acacia-camp"),
    title: texts("Camp des Acacias", "Acaciakamp", "Acacia Camp"),
    picture: "camping",
    text: texts(
      `De la toile, un vrai lit et, au loin, le rire des hyènes. Le camp domine la savane : de la terrasse, on compte les girafes comme d’autres comptent les moutons.

      ## Votre tente
      - Cinq places, avec plancher, douche et couvertures en laine
      - Un brasero devant l’entrée
      - Pas de télévision, mais un ciel noir et une carte des étoiles

      Le camp est ouvert de mai à septembre. À partir de 159 € la nuit, petit-déjeuner autour du feu compris.`,
      `Tentdoek, een echt bed en in de verte het lachen van de hyena’s. Het kamp kijkt uit over de savanne: hier telt u geen schaapjes, maar giraffen.

      ## Uw tent
      - Vijf slaapplaatsen, een houten vloer, een douche en wollen dekens
      - Een vuurkorf voor de ingang
      - Geen televisie, wel een donkere hemel en een sterrenkaart

      Het kamp is open van mei tot september. Vanaf € 159 per nacht, met ontbijt bij het vuur.`,
      `Canvas, a proper bed and, far off, hyenas laughing. The camp looks out over the savanna, so you can count giraffes instead of sheep.

      ## Your tent
      - Five beds, a wooden floor, a shower and woollen blankets
      - A fire bowl by the door
      - No television, but a dark sky and a map of the stars

      The camp is open from May to September. From €159 a night, including breakfast by the fire.`,
    ),
  },
  {
    path: texts("fr/dormir/huttes-du-castor", "nl/slapen/beverhutten", "en/stay/beaver-huts"),
    title: texts("Huttes du Castor", "Beverhutten", "Beaver Huts"),
    picture: "hut",
    text: texts(
      `Huit huttes rondes sur pilotis, au bord de la rivière. Une trappe vitrée dans le plancher s’ouvre sur l’eau ; laissez la petite lampe allumée, les castors n’en ont pas peur.

      ## Votre hutte
      - Deux adultes et deux enfants, sous un toit de chaume
      - Une barque pour rejoindre le restaurant
      - Des bottes dans toutes les pointures

      À partir de 209 € la nuit. Les huttes se rejoignent par une passerelle sans marches.`,
      `Acht ronde hutten op palen, aan de oever van de rivier. In de vloer zit een glazen luik boven het water. Laat het lampje gerust branden, de bevers zijn er niet bang voor.

      ## Uw hut
      - Twee volwassenen en twee kinderen, onder een rieten dak
      - Een roeibootje om naar het restaurant te varen
      - Laarzen in alle maten

      Vanaf € 209 per nacht. Naar de hutten loopt een vlonderpad zonder trappen.`,
      `Eight round huts on stilts beside the river. A glass hatch in the floor looks down into the water. Leave the little lamp on, as the beavers don’t mind it.

      ## Your hut
      - Two adults and two children under a thatched roof
      - A rowing boat to take you to the restaurant
      - Wellies in every size

      From €209 a night. A boardwalk without steps leads to the huts.`,
    ),
  },
  {
    path: texts("fr/dormir/ferme-du-vallon", "nl/slapen/dalhoeve", "en/stay/valley-farm"),
    title: texts("Ferme du Vallon", "De Dalhoeve", "Valley Farm"),
    picture: "house-with-garden",
    text: texts(
      `Une ferme carrée de 1782, avec six appartements autour de la cour. Le coq chante à 6 h. Nous avons essayé de lui en parler.

      ## À la ferme
      - Les enfants ramassent les œufs et nourrissent les lapins à 8 h
      - Une cuisine équipée et une table de dix mètres dans la grange
      - Un four à pain, allumé le vendredi

      À partir de 175 € la nuit pour cinq personnes, trois nuits minimum pendant les vacances scolaires.`,
      `Een vierkantshoeve uit 1782, met zes appartementen rond de binnenkoer. De haan kraait om 6 uur. We hebben het er met hem over gehad, zonder resultaat.

      ## Op de hoeve
      - Om 8 uur rapen de kinderen eieren en geven ze de konijnen eten
      - Een volledig ingerichte keuken en een tafel van tien meter in de schuur
      - Een broodoven, die op vrijdag wordt aangestoken

      Vanaf € 175 per nacht voor vijf personen, in de schoolvakanties voor minstens drie nachten.`,
      `A square farmstead from 1782, with six apartments around the courtyard. The rooster crows at 6 a.m. We have tried talking to him about it.

      ## On the farm
      - At 8 a.m. the children collect the eggs and feed the rabbits
      - A fully fitted kitchen, and a ten-metre table in the barn
      - A bread oven, lit on Fridays

      From €175 a night for five people, with a minimum of three nights in the school holidays.`,
    ),
  },
  {
    path: texts("fr/dormir/hameau-du-renard", "nl/slapen/vossenhof", "en/stay/fox-hamlet"),
    title: texts("Hameau du Renard", "Het Vossenhof", "Fox Hamlet"),
    picture: "houses",
    text: texts(
      `Dix petites maisons de brique autour d’un verger, à l’orée du bois. Idéal pour venir à plusieurs familles : les enfants disparaissent dans les pommiers et ne reviennent que pour manger.

      ## Votre maison
      - Trois chambres, huit lits et un jardin clôturé
      - Un barbecue et un lave-linge, que vous serez contents d’avoir
      - Deux maisons de plain-pied, adaptées aux fauteuils roulants

      À partir de 245 € la nuit. Le renard passe vers 22 h ; rentrez vos chaussures.`,
      `Tien bakstenen huisjes rond een boomgaard, aan de rand van het bos. Ideaal om met een paar gezinnen te komen: de kinderen verdwijnen tussen de appelbomen en komen alleen terug om te eten.

      ## Uw huis
      - Drie slaapkamers, acht bedden en een omheinde tuin
      - Een barbecue en een wasmachine, en daar zult u blij mee zijn
      - Twee gelijkvloerse huizen, aangepast voor rolstoelen

      Vanaf € 245 per nacht. De vos komt langs rond 22 uur, dus zet uw schoenen binnen.`,
      `Ten little brick houses around an orchard at the edge of the wood. Perfect for a few families together: the children vanish among the apple trees and only come back to eat.

      ## Your house
      - Three bedrooms, eight beds and a fenced garden
      - A barbecue and a washing machine, which you will be glad of
      - Two single-storey houses, adapted for wheelchairs

      From €245 a night. The fox comes by at around 10 p.m., so take your shoes inside.`,
    ),
  },
];
