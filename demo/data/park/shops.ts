/*
 * Holds the park's shops as plain data in the same Place shape as the restaurants and shows, so
 * code that handles one list can handle the others. Each entry calls place for its position, open
 * for its hours and texts for wording in French, Dutch and English, in that order; sameName stands
 * in where one name serves all three. Everything is evaluated once, on loading. The pictures named
 * here end up in both the scene and the pin list.
 */
import { place } from "../parkPlan";
import { texts } from "../texts";
import { open, type Place, sameName } from "./place";

/**
 * Each shop has a single opening period without a note, so its hours read as the same for any day;
 * an exception would need a note or a second slot. open returns one Slot, hence the brackets
 * around it. Area and number pairs differ from those of the restaurants and shows: in the village
 * the shops take 10 and 11, the restaurants 2, 4, 6 and 8, the shows 0 and 13. Some descriptions
 * depend on the hours: the Boutique de la Savane closes at 18:30, half an hour after the park by
 * its own text, and the Sweet Mill's 11 a.m. and 3 p.m. sessions must fall within 10:30 to 18:00.
 */
export const shops: Place[] = [
  {
    name: sameName("Boutique de la Savane"),
    picture: "toy",
    position: place("entrance", 5),
    hours: [open("10:00", "18:30")],
    about: texts(
      "Près de trois cents peluches, du colibri à la girafe grandeur nature, et des jouets en bois fabriqués dans le Jura. La boutique reste ouverte une demi-heure après le parc, pour ceux qui n’arrivent pas à choisir.",
      "Bijna driehonderd knuffels, van kolibrie tot levensgrote giraf, en houten speelgoed uit de Jura. De winkel blijft een halfuur langer open dan het park, voor wie niet kan kiezen.",
      "Close to three hundred soft toys, from hummingbird to life-size giraffe, and wooden toys made in the Jura. The shop stays open half an hour later than the park, for those who can’t decide.",
    ),
  },
  {
    name: texts("Librairie du Naturaliste", "Natuurboekhandel", "The Naturalist's Books"),
    picture: "book",
    position: place("village", 10),
    hours: [open("10:30", "18:00")],
    about: texts(
      "Guides d’oiseaux, albums illustrés, cartes de randonnée et deux fauteuils où personne ne vous presse. Nos soigneurs y laissent leurs coups de cœur, avec un petit mot écrit à la main.",
      "Vogelgidsen, prentenboeken, wandelkaarten en twee zetels waar niemand u opjaagt. Onze verzorgers leggen er hun lievelingsboeken neer, met een handgeschreven briefje erbij.",
      "Bird guides, picture books, walking maps and two armchairs where nobody will hurry you. Our keepers leave their favourites here, each with a handwritten note.",
    ),
  },
  {
    name: texts("Comptoir du Safari", "Safariwinkel", "The Safari Store"),
    picture: "hat",
    position: place("savanna", 12),
    hours: [open("10:00", "17:30")],
    about: texts(
      "Le soleil tape, ou la pluie s’est invitée ? Chapeaux, ponchos, gourdes et jumelles, à louer ou à emporter. Les casquettes sont cousues dans les anciens uniformes de nos équipes.",
      "Schijnt de zon te hard, of regent het plots? Hier vindt u hoeden, poncho’s, drinkflessen en verrekijkers, te koop of te huur. De petten zijn genaaid uit oude uniformen van onze ploeg.",
      "Too much sun, or an unexpected shower? Find hats, ponchos, water bottles and binoculars here, to buy or to hire. The caps are sewn from our team’s old uniforms.",
    ),
  },
  {
    name: texts("Bazar de la Soie", "Zijdebazaar", "The Silk Bazaar"),
    picture: "gift",
    position: place("asia", 12),
    hours: [open("10:30", "17:30")],
    about: texts(
      "Thés, cerfs-volants, carnets reliés à la main et cloches à vent, achetés directement aux artisans. Chaque étiquette porte le nom de celle ou celui qui a fait l’objet.",
      "Thee, vliegers, met de hand gebonden schriftjes en windgongen, rechtstreeks bij de makers gekocht. Op elk etiket staat de naam van wie het gemaakt heeft.",
      "Teas, kites, hand-bound notebooks and wind chimes, bought straight from the people who make them. Each label bears the name of the maker.",
    ),
  },
  {
    name: texts("Marché de la Ferme", "Boerenmarkt", "The Farm Market"),
    picture: "honey-pot",
    position: place("farm", 12),
    hours: [open("10:00", "17:30")],
    about: texts(
      "Le miel de nos ruches, les œufs du matin, du fromage de chèvre et des légumes cultivés derrière la grange. Payez vos achats maintenant et retirez-les au frais, à la sortie, avant 18 h.",
      "Honing uit onze kasten, eieren van vanochtend, geitenkaas en groenten van achter de schuur. Betaal nu en haal uw aankopen voor 18 uur gekoeld op aan de uitgang.",
      "Honey from our hives, this morning’s eggs, goat’s cheese and vegetables grown behind the barn. Pay now and pick your shopping up, nicely chilled, at the exit before 6 p.m.",
    ),
  },
  {
    name: texts("Confiserie du Moulin", "De Snoepmolen", "The Sweet Mill"),
    picture: "candy",
    position: place("village", 11),
    hours: [open("10:30", "18:00")],
    about: texts(
      "Cuberdons, caramels au beurre salé et sucettes tirées sous vos yeux à 11 h et à 15 h. Les chocolats en forme de patte de panda contiennent du praliné, pas du bambou.",
      "Neuzekes, karamellen met gezouten boter en lolly’s die om 11 en 15 uur voor uw neus worden gemaakt. In de chocolaatjes met een pandapoot zit praliné, geen bamboe.",
      "Cuberdons, salted butter caramels and lollipops pulled before your eyes at 11 a.m. and 3 p.m. The chocolates shaped like a panda’s paw are filled with praline, not bamboo.",
    ),
  },
  {
    name: texts("L'Œil du Parc", "Fotohuis", "The Photo House"),
    picture: "camera",
    position: place("lagoon", 10),
    hours: [open("10:00", "18:00")],
    about: texts(
      "Vous retrouvez ici la photo prise à l’entrée, imprimée en deux minutes ou envoyée sur votre téléphone. On y prête aussi des téléobjectifs pour la journée, contre une pièce d’identité.",
      "Hier vindt u de foto terug die aan de ingang is gemaakt, in twee minuten afgedrukt of naar uw telefoon gestuurd. U kunt er ook voor een dag een telelens lenen, op vertoon van uw identiteitskaart.",
      "This is where you find the picture taken of you at the entrance, printed in two minutes or sent to your phone. You can also borrow a telephoto lens for the day if you leave some ID.",
    ),
  },
  {
    name: texts("Le Vestiaire du Nord", "De Noordkaap", "The Northern Wardrobe"),
    picture: "scarf",
    position: place("river", 13),
    hours: [open("10:30", "17:00")],
    about: texts(
      "Écharpes, bonnets et moufles en laine de nos moutons, filée à quarante kilomètres d’ici. Il reste toujours une paire de chaussettes sèches pour ceux qui étaient au premier rang chez les phoques.",
      "Sjaals, mutsen en wanten van de wol van onze schapen, veertig kilometer verderop gesponnen. Er ligt altijd een paar droge sokken klaar voor wie bij de zeehonden op de eerste rij zat.",
      "Scarves, hats and mittens in wool from our own sheep, spun forty kilometres from here. There is always a pair of dry socks left for those who sat in the front row with the seals.",
    ),
  },
];
