/*
 * Describes ten animals, from gorilla to leafcutter ant, whose sizes run from 180 kilograms down
 * to half a gram and whose lives run from weeks to decades. That spread is why more unit helpers
 * are imported here: lengths use mm, cm or m, and life spans use weeks, months or years. Each
 * literal is checked against Animal at compile time, and the texts and amount calls then produce
 * the values at load. Nothing is computed between records, so one can be edited without affecting
 * the others.
 */
import { texts } from "../../texts";
import { cm, g, kg, m, mm, months, weeks, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * Amounts are normally low then high, but the monarch's g(0.5) passes one figure, so the amount
 * helper has to accept a single value. The ant has no weight, and only the gorilla has a height.
 * The monarch and the ant are both "plant" eaters, with eats narrowing that to nectar and fungus.
 * Some ranges join groups that the story separates: the tarantula's years(6, 20) runs from a
 * male's usual limit to a long-lived female. The monarch's weeks(2, 6) leaves out the migrating
 * generation, whose eight months appear only in the story, so keep both in mind when changing
 * either.
 */
export const tropics: Animal[] = [
  {
    name: texts("Gorille des plaines", "Laaglandgorilla", "Lowland gorilla"),
    picture: "gorilla",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(60, 180), life: years(40, 50), length: m(1, 1.1), height: m(1.4, 1.8) },
    about: texts(
      "Vers douze ans, le dos du mâle devient argenté : à lui désormais de trancher les disputes et de choisir l’heure de la sieste. On reconnaît un gorille aux plis de son nez, aussi personnels qu’une empreinte. S’il se frappe la poitrine, il ne se fâche pas, il donne de ses nouvelles.",
      "Rond zijn twaalfde wordt de rug van het mannetje zilvergrijs. Vanaf dan beslecht hij de ruzies en kiest hij het uur van het middagdutje. Elke gorilla heeft een eigen neusafdruk, zo persoonlijk als een vingerafdruk. Trommelt hij op zijn borst, dan is hij niet per se boos: hij laat weten wie hij is.",
      "Around the age of twelve a male’s back turns silver. From then on he settles the quarrels and decides when it is time for a nap. Keepers tell gorillas apart by the folds of the nose, which are as personal as fingerprints. Chest-beating need not mean anger: it says who he is, and how big.",
    ),
  },
  {
    name: texts("Paresseux à deux doigts", "Tweevingerige luiaard", "Two-toed sloth"),
    picture: "sloth",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(4, 8.5), life: years(25, 35), length: cm(54, 74) },
    about: texts(
      "Il mange, dort et naît la tête en bas, et ne descend de son arbre qu’une fois par semaine, pour aller aux toilettes. Son poil pousse du ventre vers le dos, afin que la pluie s’écoule. Des algues y verdissent : un camouflage qu’il cultive sans bouger.",
      "Hij eet, slaapt en wordt geboren met zijn kop naar beneden. Eén keer per week klimt hij naar beneden, om naar het toilet te gaan. Zijn haar groeit van buik naar rug, zodat de regen er vlot afloopt. Er leven groene algen in: camouflage waar hij niets voor hoeft te doen.",
      "He eats, sleeps and is born upside down, and climbs down just once a week, to go to the toilet. His hair grows from belly to back so that the rain runs off. Green algae live in it, which makes for camouflage without any effort. He would not have it any other way.",
    ),
  },
  {
    name: texts("Capucin brun", "Bruine kapucijnaap", "Tufted capuchin"),
    picture: "monkey",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(2, 4.5), life: years(25, 40), length: cm(32, 57) },
    about: texts(
      "Donnez-lui une noix et deux pierres : la première devient une enclume, la seconde un marteau. Les jeunes mettent des années à prendre le coup de main. Gardez bien vos lunettes et vos clés, car le capucin est aussi curieux que rapide.",
      "Geef hem een noot en twee stenen, en de ene wordt een aambeeld, de andere een hamer. Jonge aapjes oefenen er jaren op. Houd uw bril en uw sleutels goed vast, want een kapucijnaap is even nieuwsgierig als vlug.",
      "Give him a nut and two stones, and one becomes an anvil and the other a hammer. The young ones take years to get the knack. Hold on to your glasses and your keys: a capuchin is as quick as he is curious.",
    ),
  },
  {
    name: texts("Boa émeraude", "Groene hondskopboa", "Emerald tree boa"),
    picture: "snake",
    kind: "reptile",
    diet: "meat",
    facts: { weight: kg(1, 1.5), life: years(15, 20), length: m(1.5, 2) },
    about: texts(
      "Il naît rouge brique ou orange et ne devient vert qu’au bout d’un an. Enroulé sur sa branche, la tête posée au milieu, il attend parfois des jours entiers. Les fossettes autour de sa bouche sentent la chaleur d’un rongeur dans le noir complet.",
      "Hij wordt steenrood of oranje geboren en kleurt pas na een jaar groen. Opgerold over een tak, met zijn kop in het midden, kan hij dagenlang wachten. Met de groefjes rond zijn bek voelt hij in het pikdonker de warmte van een knaagdier.",
      "Born brick red or orange, it takes a year to turn green. Draped over a branch with its head in the middle, it may wait for days on end. The pits around its mouth feel the warmth of a rodent in total darkness.",
    ),
  },
  {
    name: texts("Iguane vert", "Groene leguaan", "Green iguana"),
    picture: "lizard",
    kind: "reptile",
    diet: "plant",
    facts: { weight: kg(3, 6), life: years(15, 20), length: m(1.2, 1.8) },
    about: texts(
      "Regardez le sommet de son crâne : une écaille pâle y cache un troisième œil, qui ne voit pas les images mais l’ombre d’un rapace. En cas de danger, l’iguane se laisse tomber dans la rivière. Et si on l’attrape par la queue, il la laisse à son agresseur et en fabrique une autre.",
      "Kijk boven op zijn kop: onder een bleke schub zit een derde oog. Beelden ziet hij er niet mee, wel de schaduw van een roofvogel. Bij gevaar laat een leguaan zich in de rivier vallen. Wie hem bij de staart grijpt, houdt alleen die staart over, en er groeit een nieuwe aan.",
      "Look at the top of his head: a pale scale there hides a third eye. It sees no pictures, but it does notice the shadow of a hawk. When in danger he drops straight into the river. Grab him by the tail and the tail is all you will have. He grows another.",
    ),
  },
  {
    name: texts("Rainette de White", "Koraalteenboomkikker", "White's tree frog"),
    picture: "frog",
    kind: "amphibian",
    diet: "insects",
    facts: { weight: g(40, 100), life: years(15, 20), length: cm(7, 11) },
    about: texts(
      "En Australie, cette grenouille placide s’installe volontiers dans les boîtes aux lettres et les toilettes. Elle boit par la peau, en s’asseyant dans une flaque. Ses doigts collants la tiennent à la verticale sur une vitre : cherchez-la à hauteur de votre nez.",
      "In Australië woont deze goedmoedige kikker graag in brievenbussen en toiletten. Drinken doet hij met zijn huid, door in een plas te gaan zitten. Met zijn kleefvingers hangt hij moeiteloos tegen een ruit: zoek hem eens ter hoogte van uw neus.",
      "In Australia this easy-going frog likes to move into letterboxes and lavatories. She drinks through her skin, simply by sitting in a puddle. Sticky fingers hold her upright on a pane of glass, so look for her at the height of your own nose.",
    ),
  },
  {
    name: texts("Monarque", "Monarchvlinder", "Monarch butterfly"),
    picture: "butterfly",
    kind: "insect",
    diet: "plant",
    eats: texts("Nectar", "Nectar", "Nectar"),
    facts: { weight: g(0.5), life: weeks(2, 6), length: cm(9, 10) },
    about: texts(
      "Un demi-gramme, et pourtant il vole du Canada au Mexique, près de quatre mille kilomètres. Ceux qui font le voyage vivent huit mois ; leurs enfants, quelques semaines. Dans la serre, portez un vêtement vif et restez immobile : on vous prendra peut-être pour une fleur.",
      "Hij weegt een halve gram en vliegt toch van Canada naar Mexico, bijna vierduizend kilometer ver. De reizigers worden acht maanden oud, hun kinderen maar enkele weken. Draag in de vlinderkas iets kleurigs en sta stil: misschien wordt u voor een bloem gehouden.",
      "He weighs half a gram and still flies from Canada to Mexico, close to four thousand kilometres. Those that make the journey live for eight months, their children for a few weeks. In the butterfly house, wear something bright and stand still. You may be taken for a flower.",
    ),
  },
  {
    name: texts("Roussette de Rodrigues", "Rodriguesvleerhond", "Rodrigues flying fox"),
    picture: "bat",
    kind: "mammal",
    diet: "fruit",
    facts: { weight: g(250, 350), life: years(15, 25), length: cm(18, 20) },
    about: texts(
      "Dans les années 1970, un cyclone de plus l’aurait effacée : il en restait moins de cent, sur une seule île de l’océan Indien. L’élevage dans les zoos et des arbres replantés l’ont sauvée, et elles sont aujourd’hui vingt mille. Au crépuscule, les nôtres déploient 90 centimètres d’ailes au-dessus du sentier.",
      "In de jaren zeventig leefden er nog geen honderd, op één eiland in de Indische Oceaan. Eén cycloon meer en ze waren verdwenen. Dankzij kweek in dierentuinen en nieuwe bomen zijn het er nu twintigduizend. Bij valavond vliegen de onze met 90 centimeter vleugels over het pad.",
      "In the 1970s fewer than a hundred were left, all on one island in the Indian Ocean. One more cyclone and they would have been gone. Breeding in zoos and newly planted trees have brought them back to twenty thousand. At dusk ours sail over the path on 90 centimetres of wing.",
    ),
  },
  {
    name: texts("Mygale noire du Brésil", "Zwarte vogelspin", "Brazilian black tarantula"),
    picture: "spider",
    kind: "invertebrate",
    diet: "insects",
    facts: { weight: g(20, 30), life: years(6, 20), length: cm(7, 8) },
    about: texts(
      "Sous la lampe, elle a l’air d’un morceau de velours. Elle ne tisse pas de toile pour chasser : ses poils sentent le pas d’un grillon dans le sol. Une femelle peut vivre vingt ans, un mâle rarement plus de six. Si vous en avez peur, dites-vous qu’elle préférerait que vous partiez, elle aussi.",
      "Onder de lamp lijkt ze van fluweel. Een web om te jagen spint ze niet: met haar haren voelt ze een krekel over de grond lopen. Een vrouwtje kan twintig jaar worden, een mannetje zelden ouder dan zes. Bent u bang voor spinnen? Zij heeft ook liever dat u doorloopt.",
      "In the lamplight she might be cut from velvet. She spins no web to hunt with, since her hairs feel a cricket walking across the soil. A female can live for twenty years, a male seldom more than six. If she frightens you, remember that she too would rather you moved along.",
    ),
  },
  {
    name: texts("Fourmi coupe-feuille", "Parasolmier", "Leafcutter ant"),
    picture: "ant",
    kind: "insect",
    diet: "plant",
    eats: texts("Champignons", "Schimmels", "Fungus"),
    facts: { life: months(3, 6), length: mm(2, 14) },
    about: texts(
      "Suivez le tuyau transparent : des milliers d’ouvrières y défilent, chacune sous une voile verte. Elles ne mangent pas ces feuilles ; elles en nourrissent un champignon qui, lui, nourrit toute la colonie. La reine peut régner plus de dix ans sur deux millions de filles.",
      "Volg de doorzichtige buis: duizenden werksters trekken erdoor, elk met een groen zeil boven het hoofd. Ze eten die blaadjes niet op maar voeden er een schimmel mee, en van die schimmel leeft de hele kolonie. De koningin heerst soms langer dan tien jaar over twee miljoen dochters.",
      "Follow the see-through pipe and you will meet thousands of workers, each under a green sail. They don’t eat the leaves. They feed them to a fungus, and the fungus feeds the colony. The queen may reign for over ten years, with two million daughters.",
    ),
  },
];
