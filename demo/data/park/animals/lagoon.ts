/*
 * Describes the birds of the lagoon as an array of literals, with no logic of its own beyond the
 * helper calls that fill in the fields. Control passes through once, at first import; after that,
 * readers just walk finished objects. The entries stand in a hand-chosen order, neither
 * alphabetical nor by size, and an importer that loops over the array gets them in that order
 * unless it sorts a copy. Facts that a program may compare are kept apart from the prose, so
 * changing a weight range leaves any figure quoted in the about text as it was.
 */
import { texts } from "../../texts";
import { cm, g, kg, m, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * Picture is a key in its own right and can't be worked out from the name: the cardinal uses
 * "bird" and the raven uses "blackbird". Renaming an animal should therefore leave its picture
 * alone. Within this list each key occurs once. The cardinal also has an eats text, which spells
 * out "Seeds and insects" where diet has just "omnivore", and its weight goes through g(40, 50)
 * while the others use kg. Only the flamingo gives a height. Some prose repeats a fact: the swan's
 * "twelve kilos" lies inside kg(7, 15), and a narrower range could leave the sentence
 * contradicting it.
 */
export const lagoon: Animal[] = [
  {
    name: texts("Flamant de Cuba", "Caribische flamingo", "American flamingo"),
    picture: "flamingo",
    kind: "bird",
    diet: "omnivore",
    facts: { weight: kg(2.2, 2.8), life: years(40, 50), length: m(1.2, 1.4), height: m(1.2, 1.45) },
    about: texts(
      "Il naît gris. Le rose vient des petites crevettes et des algues qu’il filtre, le bec à l’envers. Sur une patte, il ne se fatigue pas : l’articulation se bloque d’elle-même. Au printemps, deux cents flamants paradent ensemble et tournent la tête au même instant.",
      "Hij wordt grijs geboren. Het roze komt van de garnaaltjes en algen die hij ondersteboven uit het water zeeft. Op één poot staan kost hem geen moeite, want het gewricht klikt vanzelf vast. In de lente dansen tweehonderd flamingo’s samen en draaien ze allemaal tegelijk hun kop.",
      "He is born grey. The pink comes from the tiny shrimps and algae he sifts with his bill upside down. Standing on one leg is no effort, because the joint locks by itself. In spring two hundred flamingos parade together and turn their heads at the very same moment.",
    ),
  },
  {
    name: texts("Cygne tuberculé", "Knobbelzwaan", "Mute swan"),
    picture: "swan",
    kind: "bird",
    diet: "plant",
    facts: { weight: kg(7, 15), life: years(15, 25), length: m(1.25, 1.6) },
    about: texts(
      "Pour décoller, ses douze kilos ont besoin de trente mètres d’eau, à la course. Le couple reste uni d’année en année et défend son nid contre tout le monde, barques comprises. Le pain lui fait du mal ; les granulés du distributeur lui font plaisir.",
      "Om op te stijgen moet hij met zijn twaalf kilo dertig meter over het water rennen. Een koppel blijft jaar na jaar samen en verdedigt het nest tegen iedereen, roeibootjes inbegrepen. Van brood wordt hij ziek. Met de korrels uit de automaat doet u hem wel een plezier.",
      "To get his twelve kilos off the ground he has to run across thirty metres of water. A pair stays together year after year and guards its nest against all comers, rowing boats included. Bread does him harm, but the pellets from the dispenser are very welcome.",
    ),
  },
  {
    name: texts("Canard colvert", "Wilde eend", "Mallard"),
    picture: "duck",
    kind: "bird",
    diet: "omnivore",
    facts: { weight: kg(0.7, 1.6), life: years(10, 15), length: cm(50, 65) },
    about: texts(
      "Personne ne l’a invité : il est venu tout seul, et il est resté. Il dort d’un œil, l’autre moitié du cerveau montant la garde. En mai, les canetons sautent du nid un jour après l’éclosion et traversent le chemin en file indienne. On s’arrête, on les laisse passer.",
      "Niemand heeft hem uitgenodigd. Hij kwam vanzelf en is gebleven. Slapen doet hij met één oog open, terwijl de helft van zijn hersenen de wacht houdt. In mei springen de kuikens een dag na het uitkomen uit het nest en steken ze in een rijtje het pad over. Even wachten dus.",
      "Nobody invited him. He flew in by himself and stayed. He sleeps with one eye open while half of his brain stands guard. In May the ducklings leap from the nest a day after hatching and cross the path in single file. Please stop and let them through.",
    ),
  },
  {
    name: texts("Oie cendrée", "Grauwe gans", "Greylag goose"),
    picture: "goose",
    kind: "bird",
    diet: "plant",
    facts: { weight: kg(2.2, 4.5), life: years(15, 20), length: cm(75, 90) },
    about: texts(
      "L’oison suit le premier être qu’il voit bouger : l’une des nôtres a longtemps pris notre jardinier pour sa mère. En voyage, les oies volent en V et se relaient en tête, là où le vent fatigue le plus. Comme gardienne, elle vaut bien un chien, et elle le sait.",
      "Een gansje volgt het eerste wat het ziet bewegen. Een van de onze hield onze tuinman lang voor haar moeder. Op reis vliegen ganzen in een V en lossen ze elkaar vooraan af, waar de wind het hardst trekt. Als waakhond is een gans onovertroffen, en dat weet ze zelf ook.",
      "A gosling follows the first thing it sees move, and one of ours long took the gardener for her mother. On their travels geese fly in a V and take turns at the front, where the wind is hardest. As a watchdog she has no equal, and she knows it.",
    ),
  },
  {
    name: texts("Ara rouge", "Geelvleugelara", "Scarlet macaw"),
    picture: "parrot",
    kind: "bird",
    diet: "fruit",
    facts: { weight: kg(0.9, 1.2), life: years(40, 50), length: cm(81, 96) },
    about: texts(
      "Son bec casse une noix du Brésil, sa langue en sort délicatement l’amande. Les couples volent si près l’un de l’autre que leurs ailes se touchent presque. À 12 h 30 et à 16 h 30, douze aras traversent le ciel de la lagune, et ils reviennent parce qu’ils le veulent bien.",
      "Met zijn snavel kraakt hij een paranoot, met zijn tong peutert hij er netjes de kern uit. Koppels vliegen zo dicht naast elkaar dat hun vleugels elkaar haast raken. Om 12.30 en 16.30 uur scheren twaalf ara’s over de lagune, en terugkomen doen ze uit vrije wil.",
      "His beak cracks a Brazil nut and his tongue neatly lifts out the kernel. Pairs fly so close together that their wings nearly touch. At 12.30 and 4.30 p.m. twelve macaws cross the sky above the lagoon, and they come back because they choose to.",
    ),
  },
  {
    name: texts("Cardinal rouge", "Rode kardinaal", "Northern cardinal"),
    picture: "bird",
    kind: "bird",
    diet: "omnivore",
    eats: texts("Graines et insectes", "Zaden en insecten", "Seeds and insects"),
    facts: { weight: g(40, 50), life: years(10, 15), length: cm(21, 24) },
    about: texts(
      "Le mâle est rouge de la huppe à la queue, et plus il l’est, mieux il nourrit ses petits. Fait rare chez les oiseaux chanteurs, la femelle chante aussi, souvent depuis le nid, pour commander le repas. Tendez l’oreille sous la volière : un sifflet qui descend, c’est lui.",
      "Het mannetje is rood van kuif tot staart, en hoe roder, hoe beter hij zijn jongen voedt. Ook het vrouwtje zingt, wat zeldzaam is bij zangvogels. Vaak doet ze dat op het nest, om eten te bestellen. Hoort u in de volière een dalend gefluit, dan is hij het.",
      "The male is red from crest to tail, and the redder he is, the better he feeds his chicks. The female sings too, which is rare among songbirds, often from the nest and often to order dinner. A whistle sliding down the scale in the aviary? That is him.",
    ),
  },
  {
    name: texts("Grand corbeau", "Raaf", "Common raven"),
    picture: "blackbird",
    kind: "bird",
    diet: "omnivore",
    facts: { weight: kg(0.8, 1.5), life: years(20, 40), length: cm(54, 67) },
    about: texts(
      "Il cache sa nourriture, mais fait semblant de la cacher ailleurs s’il se sait observé. Les jeunes glissent sur la neige, sur le dos, rien que pour le plaisir. Odin imite le sifflet du petit train : si vous courez vers la gare pour rien, c’est à lui qu’il faut vous plaindre.",
      "Hij verstopt zijn eten, maar doet alsof hij dat ergens anders doet wanneer iemand meekijkt. Jonge raven glijden op hun rug van een besneeuwde helling, zomaar voor de lol. Odin bootst het fluitje van het treintje na. Rent u voor niets naar het station, dan weet u aan wie het ligt.",
      "He hides his food, but if he knows he is being watched he pretends to hide it somewhere else. Young ravens slide down snowy slopes on their backs just for fun. Odin can do the whistle of the little train, so if you run to the station for nothing, blame him.",
    ),
  },
];
