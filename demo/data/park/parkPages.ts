import { texts } from "../texts";
import type { WebPage } from "./webPage";

/** News and background: what the park does besides opening its gates. */
export const parkPages = {
  foundation: {
    path: texts(
      "fr/together-for-the-animals/fondation-engagez-vous",
      "nl/together-for-the-animals/foundation-engageer-u",
      "en/together-for-the-animals/foundation-get-involved",
    ),
    title: texts(
      "Engagez-vous avec la fondation",
      "Doe mee met de stichting",
      "Get involved with the foundation",
    ),
    picture: "otter",
    text: texts(
      `Chaque billet d’entrée verse un euro à la Fondation Wildmere. Mais nous avons aussi besoin de mains, d’yeux et d’un peu de votre jardin.

      ## Donner du temps
      Le premier samedi du mois, nous plantons des haies, posons des nichoirs ou nettoyons une berge. Gants et soupe fournis.

      ## Donner l’œil
      Vous avez vu un hérisson, une loutre ou un castor ? Notez l’endroit et l’heure, et écrivez à fondation@wildmere.example. Chaque observation compte dans le suivi des espèces.

      ## Parrainer
      Pour 5 € par mois, vous financez les colliers émetteurs de nos bisons dans les Carpates. Vous recevez leur trajet à chaque saison.`,
      `Van elk toegangsticket gaat één euro naar de Wildmere Foundation. Maar we kunnen ook handen, ogen en een stukje van uw tuin gebruiken.

      ## Geef wat tijd
      Elke eerste zaterdag van de maand planten we hagen, hangen we nestkasten op of maken we een oever schoon. Voor handschoenen en soep zorgen wij.

      ## Kijk mee
      Zag u een egel, een otter of een bever? Schrijf plaats en uur op en mail naar foundation@wildmere.example. Elke waarneming telt mee in het onderzoek.

      ## Word peter of meter
      Met 5 euro per maand betaalt u de zenders van onze wisenten in de Karpaten. Elk seizoen krijgt u te zien waar ze geweest zijn.`,
      `One euro of every admission ticket goes to the Wildmere Foundation. But we can also use hands, eyes and a little of your garden.

      ## Give some time
      On the first Saturday of each month we plant hedges, put up nest boxes or clean a river bank. We bring the gloves and the soup.

      ## Keep your eyes open
      Have you seen a hedgehog, an otter or a beaver? Note the place and time and write to foundation@wildmere.example. Every sighting helps to track the species.

      ## Sponsor an animal
      For €5 a month you pay for the radio collars of our bison in the Carpathians. Each season we send you the route they took.`,
    ),
  },
  gardeners: {
    path: texts(
      "fr/les-coups-de-coeur-des-jardiniers",
      "nl/de-favorieten-van-de-tuiniers",
      "en/gardeners-favourites",
    ),
    title: texts(
      "Les coups de cœur des jardiniers",
      "De favorieten van de tuiniers",
      "The gardeners’ favourites",
    ),
    picture: "tulip",
    text: texts(
      `Nos onze jardiniers soignent 4 000 arbres et 180 000 fleurs. Nous leur avons demandé où ils prennent leur pause.

      ## Mars : le sentier des magnolias
      « Derrière la ferme, tôt le matin, quand les merles sont encore seuls. » Sofie

      ## Juin : la roseraie du village
      « Quarante variétés anciennes. Approchez le nez de celle qui ne paie pas de mine. » Karim

      ## Octobre : les érables d’Asie
      « Le rouge ne dure que dix jours. Prévenez votre patron. » Luc

      ## Toute l’année : la bambouseraie
      « C’est aussi le garde-manger des pandas. On coupe, ils jugent. » Inès`,
      `Onze elf tuiniers zorgen voor 4.000 bomen en 180.000 bloemen. We vroegen waar zij pauze nemen.

      ## Maart: het magnoliapad
      ‘Achter de boerderij, vroeg in de ochtend, als alleen de merels er al zijn.’ Sofie

      ## Juni: de rozentuin van het dorp
      ‘Veertig oude rassen. Ruik zeker eens aan de onopvallendste.’ Karim

      ## Oktober: de esdoorns van Azië
      ‘Het rood duurt maar tien dagen. Neem op tijd verlof.’ Luc

      ## Het hele jaar: het bamboebos
      ‘Dat is ook de voorraadkast van de panda’s. Wij snoeien, zij keuren.’ Inès`,
      `Our eleven gardeners look after 4,000 trees and 180,000 flowers. We asked them where they take their break.

      ## March: the magnolia path
      “Behind the farm, early in the morning, when the blackbirds have it to themselves.” Sofie

      ## June: the rose garden in the village
      “Forty old varieties. Be sure to smell the plainest one.” Karim

      ## October: the maples of Asia
      “The red lasts for just ten days. Warn your boss.” Luc

      ## All year round: the bamboo grove
      “It doubles as the pandas’ larder. We cut, they judge.” Inès`,
    ),
  },
  birth: {
    path: texts(
      "fr/actualites/une-girafe-est-nee",
      "nl/nieuws/een-giraffe-geboren",
      "en/news/a-giraffe-is-born",
    ),
    title: texts("Bienvenue à Zuri", "Welkom, Zuri", "Welcome, Zuri"),
    picture: "giraffe",
    text: texts(
      `Elle est tombée de deux mètres, comme toutes les girafes, et s’est levée au bout de quarante minutes. Zuri mesurait 1,78 mètre à la naissance, un peu plus que la soigneuse qui veillait dans le foin depuis trois nuits.

      Sa mère, Amara, en est à son troisième petit et laisse volontiers les tantes faire la garde. Dès que le soleil chauffe la plaine, le troupeau sort au complet : le meilleur moment pour voir Zuri courir est la fin de la matinée.

      ## Pourquoi cela compte
      Il reste environ seize mille girafes réticulées dans la nature, moitié moins qu’il y a trente ans. Zuri fait partie d’un programme d’élevage qui réunit une quarantaine de parcs européens.`,
      `Ze viel van twee meter hoog, zoals alle giraffen, en stond na veertig minuten op haar poten. Zuri was bij haar geboorte 1,78 meter groot, net iets groter dan de verzorgster die al drie nachten in het hooi de wacht hield.

      Voor haar moeder Amara is het de derde keer, en ze laat het oppassen graag aan de tantes over. Zodra de zon de vlakte opwarmt, komt de hele kudde naar buiten. Wie Zuri wil zien rennen, komt het best op het einde van de voormiddag.

      ## Waarom dit telt
      In het wild leven nog zo’n zestienduizend netgiraffen, half zoveel als dertig jaar geleden. Zuri hoort bij een kweekprogramma van een veertigtal Europese parken.`,
      `She fell from a height of two metres, as all giraffes do, and was on her feet within forty minutes. At birth Zuri stood 1.78 metres tall, slightly taller than the keeper who had been waiting in the hay for three nights.

      Her mother, Amara, is on her third calf and happily leaves the aunts to babysit. As soon as the sun warms the plain the whole herd comes out, so the end of the morning is the best time to see Zuri run.

      ## Why it matters
      Some sixteen thousand reticulated giraffes are left in the wild, half as many as thirty years ago. Zuri belongs to a breeding programme shared by some forty European parks.`,
    ),
  },
  seasons: {
    path: texts("fr/au-fil-des-saisons", "nl/door-de-seizoenen", "en/through-the-seasons"),
    title: texts("Au fil des saisons", "Door de seizoenen heen", "Through the seasons"),
    picture: "halloween",
    text: texts(
      `## Printemps : les premiers pas
      De mars à juin, la ferme compte plus d’agneaux que de bottes. Les cigogneaux pointent le bec et les magnolias fleurissent derrière l’étable.

      ## Été : les soirées des lanternes
      Le samedi, quand le parc se vide, les soigneurs allument leur lanterne et vous emmènent voir qui s’éveille.

      ## Automne : Halloween chez les chauves-souris
      Pendant les vacances de la Toussaint, trois cents citrouilles gardent les sentiers. Les enfants les sculptent le matin, les ours les mangent le soir.

      ## Hiver : les nocturnes de Noël
      Mille lumières, des marrons chauds et des rennes qui se moquent du froid. En décembre, nous restons ouverts jusqu’à 21 h.`,
      `## Lente: de eerste stapjes
      Van maart tot juni telt de boerderij meer lammetjes dan laarzen. De jonge ooievaars steken hun snavel boven het nest uit en achter de stal bloeien de magnolia’s.

      ## Zomer: lantaarnavonden
      Op zaterdag, als het park leegloopt, steken de verzorgers hun lantaarn aan. Samen gaat u kijken wie er wakker wordt.

      ## Herfst: Halloween bij de vleermuizen
      In de herfstvakantie bewaken driehonderd pompoenen de paden. ’s Ochtends snijden de kinderen ze uit, ’s avonds eten de beren ze op.

      ## Winter: de kerstavonden
      Duizend lichtjes, warme kastanjes en rendieren die van geen kou willen weten. In december blijven we open tot 21 uur.`,
      `## Spring: first steps
      From March to June the farm has more lambs than wellies. Young storks peer over the edge of the nest, and the magnolias flower behind the barn.

      ## Summer: lantern evenings
      On Saturdays, when the park empties, the keepers light their lanterns and take you to see who is waking up.

      ## Autumn: Halloween with the bats
      In the autumn holidays three hundred pumpkins guard the paths. Children carve them in the morning, and bears eat them in the evening.

      ## Winter: Christmas evenings
      A thousand lights, hot chestnuts and reindeer who don’t mind the cold. In December we stay open until 9 p.m.`,
    ),
  },
  jobs: {
    path: texts("fr/travailler-au-parc", "nl/werken-in-het-park", "en/jobs"),
    title: texts("Travailler au parc", "Werken in het park", "Work at the park"),
    picture: "koala",
    text: texts(
      `Nous sommes 140 toute l’année, et 400 en été. En ce moment, nous cherchons :

      - Un soigneur ou une soigneuse pour la serre tropicale. Vous aimez les serpents, ou du moins ils ne vous dérangent pas.
      - Des cuisiniers pour la Cabane du Pêcheur, en journée uniquement.
      - Des étudiants pour juillet et août : petit train, boutiques, accueil. Deux langues sont un atout, trois un plaisir.

      Écrivez à jobs@wildmere.example et racontez-nous quel animal vous seriez au travail. Nous répondons à tout le monde.`,
      `We zijn met 140, en in de zomer met 400. Op dit moment zoeken we:

      - Een dierenverzorger (m/v/x) voor de tropische serre. U houdt van slangen, of hebt er op zijn minst niets tegen.
      - Koks voor De Vissershut, alleen overdag.
      - Jobstudenten voor juli en augustus, op het treintje, in de winkels en aan het onthaal. Twee talen is een troef, drie een feest.

      Schrijf naar jobs@wildmere.example en vertel ons welk dier u op het werk zou zijn. Iedereen krijgt antwoord.`,
      `There are 140 of us all year and 400 in summer. Right now we are looking for:

      - A keeper for the tropical house. You like snakes, or at least you don’t mind them.
      - Cooks for the Fisherman’s Hut, daytime only.
      - Students for July and August, on the little train, in the shops and at the welcome desk. Two languages are an asset, three are a joy.

      Write to jobs@wildmere.example and tell us which animal you would be at work. Everybody gets an answer.`,
    ),
  },
  contact: {
    path: texts("fr/contact", "nl/contact", "en/contact"),
    title: texts("Contact", "Contact", "Contact"),
    picture: "parrot",
    text: texts(
      `Par téléphone, tous les jours de 9 h 30 à 17 h : +32 68 55 01 00.

      Par écrit : bonjour@wildmere.example. Nous répondons dans les deux jours, sauf quand un éléphanteau naît.

      ## Objets trouvés
      Doudous, lunettes et doudous encore : l’accueil les garde trois mois. Décrivez-le bien, nous en avons beaucoup.

      ## Un animal en détresse ?
      Ne lui donnez ni lait ni pain. Mettez-le dans un carton, au calme, et appelez-nous.`,
      `Per telefoon, elke dag van 9.30 tot 17 uur: +32 68 55 01 00.

      Per mail: hallo@wildmere.example. U krijgt binnen twee dagen antwoord, behalve wanneer er een olifantje geboren wordt.

      ## Verloren voorwerpen
      Knuffels, brillen en nog meer knuffels: het onthaal bewaart ze drie maanden. Beschrijf de uwe goed, want we hebben er veel.

      ## Een dier in nood gevonden?
      Geef het geen melk en geen brood. Zet het in een doos op een rustige plek en bel ons.`,
      `By phone, every day from 9.30 a.m. to 5 p.m.: +32 68 55 01 00.

      By e-mail: hello@wildmere.example. We answer within two days, unless a baby elephant is born.

      ## Lost property
      Soft toys, glasses and more soft toys: the welcome desk keeps them for three months. Describe yours well, as we have plenty.

      ## Found an animal in trouble?
      Give it neither milk nor bread. Put it in a box somewhere quiet and call us.`,
    ),
  },
} satisfies Record<string, WebPage>;
