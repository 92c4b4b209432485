/*
 * Supplies the records for nine water animals, from otter to porcupinefish, as plain data built
 * while the module loads. Each record goes through the same helpers: texts takes the French, Dutch
 * and English wording in that order, and the amount helpers take a low and a high figure in the
 * unit they are named after. Since those calls run at load time, the two helper modules must
 * already be evaluated, so an import cycle back to this list could make them fail. The Animal
 * import is type-only and leaves nothing behind at run time.
 */
import { texts } from "../../texts";
import { cm, g, kg, m, months, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * The three strings in a texts call are told apart by position alone, so swapping two still
 * compiles and shows the wrong language. Where the diet group is too broad, eats names the food:
 * the octopus is "fish-food" with crabs, the jellyfish the same with plankton, the porcupinefish
 * with shellfish. The other six leave eats out. Facts may be partial too: the jellyfish has no
 * weight, and no record here gives a height. Units suit the animal, so the turtle's kg(0.4, 1) and
 * the tang's g(500, 600) cover similar weights, and the bare numbers can't be compared without
 * their helper.
 */
export const river: Animal[] = [
  {
    name: texts("Loutre d'Europe", "Europese otter", "Eurasian otter"),
    picture: "otter",
    kind: "mammal",
    diet: "fish-food",
    facts: { weight: kg(5, 12), life: years(10, 15), length: cm(57, 95) },
    about: texts(
      "Cinquante mille poils par centimètre carré : l’eau n’atteint jamais sa peau. La loutre avait presque disparu de Belgique ; des rivières plus propres lui permettent de revenir, une patte après l’autre. Les repas de Nils et Ondine ont lieu derrière la grande vitre, sous la surface.",
      "Vijftigduizend haren per vierkante centimeter: water komt nooit tot op zijn huid. De otter was zo goed als verdwenen uit België, maar dankzij schonere rivieren keert hij voorzichtig terug. Nils en Ondine krijgen hun eten onder water, vlak achter de grote ruit.",
      "Fifty thousand hairs to the square centimetre keep the water from ever touching her skin. Otters had all but vanished from Belgium, and cleaner rivers are slowly bringing them back. Nils and Ondine have their meals under water, right behind the big window.",
    ),
  },
  {
    name: texts("Castor d'Europe", "Europese bever", "Eurasian beaver"),
    picture: "beaver",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(13, 30), life: years(10, 15), length: cm(80, 100) },
    about: texts(
      "Ses incisives sont orange parce qu’elles contiennent du fer, et elles ne cessent jamais de pousser. En une nuit, il abat un saule ; en un mois, il change un ruisseau en étang où s’installent grenouilles et libellules. Quand sa queue claque sur l’eau, toute la famille plonge.",
      "Zijn snijtanden zijn oranje omdat er ijzer in zit, en ze blijven altijd groeien. In één nacht velt hij een wilg. In één maand maakt hij van een beek een vijver waar kikkers en libellen komen wonen. Klapt zijn staart op het water, dan duikt de hele familie onder.",
      "His front teeth are orange because there is iron in them, and they never stop growing. In a night he can fell a willow. In a month he can turn a stream into a pond where frogs and dragonflies move in. When his tail slaps the water, the whole family dives.",
    ),
  },
  {
    name: texts("Crocodile du Nil", "Nijlkrokodil", "Nile crocodile"),
    picture: "crocodile",
    kind: "reptile",
    diet: "meat",
    facts: { weight: kg(225, 750), life: years(60, 70), length: m(3, 5) },
    about: texts(
      "Il peut rester des heures sans bouger, au point que l’on nous demande chaque jour s’il est vrai. Il l’est. La même mâchoire qui brise un os transporte avec douceur les petits de la sortie du nid jusqu’à l’eau. Un repas par semaine lui suffit amplement.",
      "Hij kan uren roerloos liggen. Elke dag vraagt er wel iemand of hij echt is. Dat is hij. Met dezelfde kaken waarmee hij botten kraakt, draagt de moeder haar jongen voorzichtig van het nest naar het water. Eén maaltijd per week is ruim genoeg.",
      "He can lie still for hours, and every day someone asks us whether he is real. He is. The jaws that crack bones also carry the hatchlings, very gently, from the nest to the water. One meal a week is plenty.",
    ),
  },
  {
    name: texts("Cistude d'Europe", "Europese moerasschildpad", "European pond turtle"),
    picture: "turtle",
    kind: "reptile",
    diet: "omnivore",
    facts: { weight: kg(0.4, 1), life: years(40, 60), length: cm(12, 20) },
    about: texts(
      "Par beau temps, elles s’alignent sur le tronc comme des assiettes qui sèchent. Au moindre pas, plouf, plus personne. La chaleur du nid décide du sexe des petits : en dessous de 28 degrés, surtout des mâles. L’hiver, elles dorment dans la vase, au fond de l’étang.",
      "Bij mooi weer zitten ze op een rij op hun boomstam, als borden die drogen. Eén stap te dichtbij en plons, iedereen weg. De warmte van het nest bepaalt of er mannetjes of vrouwtjes uit de eieren komen. ’s Winters slapen ze in de modder op de bodem van de vijver.",
      "In fine weather they line up on their log like plates left to dry. One step too close and, plop, nobody’s home. The warmth of the nest decides whether the eggs become males or females. In winter they sleep in the mud at the bottom of the pond.",
    ),
  },
  {
    name: texts("Requin à pointes noires", "Zwartpuntrifhaai", "Blacktip reef shark"),
    picture: "shark",
    kind: "fish",
    diet: "fish-food",
    facts: { weight: kg(10, 15), life: years(15, 25), length: m(1.2, 1.6) },
    about: texts(
      "Il ne s’arrête jamais : c’est en avançant qu’il fait passer l’eau, et l’oxygène, dans ses branchies. Des pores sur son museau perçoivent le battement de cœur d’un poisson caché sous le sable. Il est timide, et nos plongeurs nettoient son bassin en sa compagnie.",
      "Stilhangen doet hij niet: door te blijven zwemmen stroomt er vers water langs zijn kieuwen. Met poriën in zijn snuit voelt hij de hartslag van een vis die onder het zand zit. Hij is schuw, en onze duikers poetsen het aquarium gewoon in zijn gezelschap.",
      "He never stops, because swimming is what pushes fresh water through his gills. Pores in his snout can feel the heartbeat of a fish hidden under the sand. He is a shy animal, and our divers clean the tank with him in it.",
    ),
  },
  {
    name: texts("Pieuvre commune", "Gewone octopus", "Common octopus"),
    picture: "octopus",
    kind: "invertebrate",
    diet: "fish-food",
    eats: texts("Crabes", "Krabben", "Crabs"),
    facts: { weight: kg(3, 10), life: months(12, 24), length: cm(60, 100) },
    about: texts(
      "Trois cœurs, du sang bleu et huit bras qui pensent un peu par eux-mêmes. Elle ouvre un bocal en moins d’une minute, change de couleur en moins d’une seconde et se glisse par un trou grand comme une pièce de deux euros. Le couvercle de son aquarium ferme à clé, et pour cause.",
      "Drie harten, blauw bloed en acht armen die een beetje voor zichzelf denken. Hij opent een bokaal binnen de minuut, verandert binnen de seconde van kleur en past door een gat zo groot als een munt van twee euro. Er zit niet voor niets een slot op zijn aquarium.",
      "Three hearts, blue blood and eight arms that do some of their own thinking. She opens a jam jar in under a minute, changes colour in under a second and fits through a hole the size of a two-euro coin. There is a reason why her tank has a lock.",
    ),
  },
  {
    name: texts("Méduse lune", "Oorkwal", "Moon jellyfish"),
    picture: "jellyfish",
    kind: "invertebrate",
    diet: "fish-food",
    eats: texts("Plancton", "Plankton", "Plankton"),
    facts: { life: months(8, 12), length: cm(25, 40) },
    about: texts(
      "Ni cerveau, ni cœur, ni os : la méduse est faite d’eau à 95 %, et flotte dans les mers depuis cinq cents millions d’années. Les quatre anneaux que l’on voit à travers son ombrelle servent à la reproduction. Asseyez-vous dans la salle bleue, on y oublie vite l’heure.",
      "Geen hersenen, geen hart en geen botten: een kwal bestaat voor 95 % uit water en drijft al vijfhonderd miljoen jaar door de zee. De vier ringen die u door haar scherm heen ziet, dienen voor de voortplanting. Ga even zitten in de blauwe zaal, de tijd staat er stil.",
      "No brain, no heart, no bones: a jellyfish is 95% water and has been drifting through the seas for five hundred million years. The four rings that show through the bell are for making more jellyfish. Take a seat in the blue room and lose track of time.",
    ),
  },
  {
    name: texts("Chirurgien bleu", "Picassodoktersvis", "Regal blue tang"),
    picture: "tropical-fish",
    kind: "fish",
    diet: "omnivore",
    facts: { weight: g(500, 600), life: years(10, 20), length: cm(25, 30) },
    about: texts(
      "Son nom lui vient d’une épine tranchante comme un scalpel, repliée de chaque côté de la queue. La nuit, son bleu pâlit et il se couche sur le flanc entre les coraux. En broutant les algues, il empêche le récif d’étouffer : un jardinier, plutôt qu’un chirurgien.",
      "Zijn naam dankt hij aan een stekel zo scherp als een scalpel, aan weerskanten van de staart. ’s Nachts verbleekt zijn blauw en gaat hij op zijn zij tussen het koraal liggen. Hij graast de algen weg die het rif zouden verstikken. Eigenlijk is hij dus eerder tuinman dan dokter.",
      "Surgeonfish get their name from a spine as sharp as a scalpel on either side of the tail. At night his blue fades and he lies down on his side among the corals. He grazes away the algae that would smother the reef, which makes him more of a gardener than a surgeon.",
    ),
  },
  {
    name: texts("Poisson porc-épic", "Egelvis", "Porcupinefish"),
    picture: "blowfish",
    kind: "fish",
    diet: "fish-food",
    eats: texts("Coquillages", "Schelpdieren", "Shellfish"),
    facts: { weight: kg(0.5, 1.5), life: years(8, 10), length: cm(20, 50) },
    about: texts(
      "Quand un prédateur approche, il avale de l’eau à toute vitesse et devient un ballon hérissé d’épines. C’est épuisant : nous ne l’effrayons jamais pour le spectacle. Le reste du temps, il broie des coquillages avec son bec et regarde passer les visiteurs, les yeux ronds.",
      "Komt er een rover te dicht bij, dan slikt hij razendsnel water en wordt hij een ballon vol stekels. Dat put hem uit, dus laten we hem nooit schrikken voor de show. De rest van de tijd kraakt hij schelpen met zijn snavel en kijkt hij met grote ogen naar de bezoekers.",
      "When a predator comes too close he gulps water and turns into a ball of spikes. It wears him out, so we never startle him for show. The rest of the time he crunches shells with his beak and stares, round-eyed, at the visitors.",
    ),
  },
];
