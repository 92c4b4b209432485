/*
 * Builds the list of ten large land mammals, giraffe to koala, in one exported array with no logic
 * of its own. Names and stories pass through texts in three languages, while measurements pass
 * through unit helpers, so a figure and its unit stay together in every fact. The finished array
 * is created once, and all importers receive that same array. Code that wants another order should
 * sort a copy, because an in-place sort or push would be seen by every other user of the list.
 */
import { texts } from "../../texts";
import { cm, kg, m, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * Every record here gives weight, life and length, and all but the koala add a height, so a reader
 * of facts must cope with height being absent. Units may differ within one record: the leopard has
 * length m(1, 1.6) beside height cm(57, 70), which is 0.57 to 0.7 metres. Figures inside the
 * stories are ordinary prose, not derived from facts or a timetable. Makena's age of 41 and the
 * giraffe walkway times of 11 and 15 h are typed into each of the three languages, so a change
 * means editing all three strings.
 */
export const savanna: Animal[] = [
  {
    name: texts("Girafe réticulée", "Netgiraffe", "Reticulated giraffe"),
    picture: "giraffe",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(700, 1900), life: years(20, 25), length: m(3.8, 4.7), height: m(4.5, 5.5) },
    about: texts(
      "Son pelage est un filet de lignes blanches tendu sur des taches rousses, et aucun filet ne ressemble à un autre. D’une langue longue de 45 centimètres, elle cueille les feuilles d’acacia entre les épines. À 11 h et à 15 h, montez sur la passerelle : vous serez à hauteur de ses yeux.",
      "Haar vacht is een net van witte lijnen over roestbruine vlekken, en geen twee netten zijn gelijk. Met een tong van 45 centimeter plukt ze acaciablaadjes tussen de doornen vandaan. Kom om 11 of 15 uur naar de loopbrug: daar kijkt u een giraffe recht in de ogen.",
      "Her coat is a net of white lines thrown over russet patches, and no two nets are alike. With a tongue 45 centimetres long she picks acacia leaves from between the thorns. Climb the walkway at 11 a.m. or 3 p.m. and you can look a giraffe straight in the eye.",
    ),
  },
  {
    name: texts("Lion d'Afrique", "Afrikaanse leeuw", "African lion"),
    picture: "lion",
    kind: "mammal",
    diet: "meat",
    facts: { weight: kg(120, 250), life: years(15, 20), length: m(1.4, 2.5), height: m(0.9, 1.2) },
    about: texts(
      "Simbo dort jusqu’à vingt heures par jour, puis un seul rugissement rappelle à toute la vallée qui est chez lui : on l’entend à huit kilomètres. La chasse est l’affaire des lionnes, qui s’y mettent à plusieurs. Venez tôt le matin ou en fin d’après-midi si vous voulez trouver la troupe debout.",
      "Simbo slaapt tot twintig uur per dag en laat dan met één brul weten van wie de vlakte is: dat geluid draagt acht kilometer ver. Jagen doen vooral de leeuwinnen, en liefst samen. Kom vroeg in de ochtend of in de late namiddag als u de troep op de been wilt zien.",
      "Simbo sleeps for up to twenty hours a day, then reminds the whole valley whose home this is with a roar that carries eight kilometres. Hunting is mostly left to the lionesses, who work as a team. Come early or late in the day to find the pride on its feet.",
    ),
  },
  {
    name: texts("Éléphant d'Afrique", "Afrikaanse olifant", "African elephant"),
    picture: "elephant",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(3000, 6000), life: years(60, 70), length: m(5.5, 7.5), height: m(2.4, 3.4) },
    about: texts(
      "La même trompe arrache un arbre et ramasse une cacahuète. Le troupeau suit Makena, 41 ans, qui connaît chaque point d’eau du parc et décide quand il est temps de se baigner. Ses grandes oreilles ne servent pas qu’à entendre : en les agitant, elle rafraîchit le sang qui les traverse.",
      "Dezelfde slurf trekt een boom uit de grond en raapt een pinda op. De kudde volgt Makena, 41 jaar oud, die elke drinkplaats kent en beslist wanneer het tijd is voor een bad. Haar grote oren zijn er niet alleen om te horen: door ermee te wapperen koelt ze haar bloed af.",
      "The same trunk can uproot a tree and pick up a peanut. The herd follows Makena, who is 41, knows every water hole in the park and decides when it is time for a bath. Those big ears are not only for listening: flapping them cools the blood that runs through them.",
    ),
  },
  {
    name: texts("Zèbre des plaines", "Steppezebra", "Plains zebra"),
    picture: "zebra",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(175, 385), life: years(20, 25), length: m(2.2, 2.5), height: m(1.1, 1.45) },
    about: texts(
      "À quoi servent les rayures ? Surtout à semer les taons : les insectes piqueurs ratent leur atterrissage sur ce fond qui danse. Pour les zèbres eux-mêmes, c’est une carte d’identité. Un poulain apprend le dessin de sa mère dès les premières heures de sa vie.",
      "Waar dienen die strepen voor? Vooral om dazen te misleiden: stekende vliegen missen hun landing op dat dansende patroon. Voor zebra’s onderling is het een identiteitskaart. Een veulen leert de tekening van zijn moeder al in de eerste uren van zijn leven.",
      "What are the stripes for? Above all for fooling horseflies, which keep missing their landing on that dizzy pattern. Among zebras they work as a name tag: a foal learns its mother’s stripes within hours of being born.",
    ),
  },
  {
    name: texts("Rhinocéros blanc", "Witte neushoorn", "White rhinoceros"),
    picture: "rhinoceros",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(1600, 2300), life: years(40, 50), length: m(3.4, 4), height: m(1.5, 1.8) },
    about: texts(
      "Blanc, il ne l’est que de nom : il prend la couleur de la boue où il s’est roulé. Sa large lèvre carrée rase l’herbe comme une tondeuse, jusqu’à cinquante kilos par jour. Sa corne est faite de la même matière que vos ongles, et c’est pour elle que les braconniers le tuent.",
      "Wit is hij alleen in naam: hij heeft de kleur van de modder waarin hij het laatst lag. Met zijn brede, rechte lip maait hij tot vijftig kilo gras per dag. Zijn hoorn bestaat uit dezelfde stof als uw nagels, en toch doden stropers hem erom.",
      "White in name only, he wears the colour of the last mud he rolled in. His wide, square lip mows up to fifty kilos of grass a day. His horn is made of the same stuff as your fingernails, and poachers kill for it all the same.",
    ),
  },
  {
    name: texts("Hippopotame", "Nijlpaard", "Hippopotamus"),
    picture: "hippopotamus",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(1300, 2500), life: years(40, 50), length: m(2.9, 5), height: m(1.3, 1.65) },
    about: texts(
      "Il passe la journée dans l’eau sans vraiment nager : il marche sur le fond et remonte respirer toutes les cinq minutes, même endormi. Sa peau produit un liquide rougeâtre qui le protège du soleil et des microbes. Le soir, il quitte le bassin pour brouter.",
      "Hij brengt de dag in het water door, maar echt zwemmen doet hij niet: hij wandelt over de bodem en komt om de vijf minuten boven om adem te halen, zelfs in zijn slaap. Zijn huid maakt een rossig vocht aan dat hem beschermt tegen zon en bacteriën. ’s Avonds gaat hij aan land om te grazen.",
      "He spends the day in the water without really swimming: he strolls along the bottom and comes up for air every five minutes, even in his sleep. His skin makes its own reddish sun cream, which keeps germs away too. In the evening he comes ashore to graze.",
    ),
  },
  {
    name: texts("Dromadaire", "Dromedaris", "Dromedary"),
    picture: "camel",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(400, 600), life: years(35, 40), length: m(2.2, 3.4), height: m(1.8, 2) },
    about: texts(
      "Sa bosse ne contient pas d’eau, mais de la graisse, de quoi tenir des semaines quand rien ne pousse. S’il trouve un puits, il avale cent litres en dix minutes. Deux rangées de cils et des narines qui se ferment : une tempête de sable ne l’arrête pas.",
      "In zijn bult zit geen water maar vet, genoeg om wekenlang door te komen als er niets groeit. Vindt hij een put, dan drinkt hij honderd liter in tien minuten. Met een dubbele rij wimpers en neusgaten die dicht kunnen, houdt geen zandstorm hem tegen.",
      "There is no water in that hump but fat, enough to see him through weeks when nothing grows. Show him a well and he will drink a hundred litres in ten minutes. Two rows of lashes and nostrils that shut keep the sandstorm out.",
    ),
  },
  {
    name: texts("Léopard d'Afrique", "Afrikaans luipaard", "African leopard"),
    picture: "leopard",
    kind: "mammal",
    diet: "meat",
    facts: { weight: kg(28, 65), life: years(15, 20), length: m(1, 1.6), height: cm(57, 70) },
    about: texts(
      "Il vit jusque dans les faubourgs de Nairobi, et presque personne ne l’y voit. Pour avoir la paix avec les lions, il hisse ses proies dans les arbres, même plus lourdes que lui. Levez donc les yeux : notre femelle Neema passe ses après-midi sur la plus haute branche, une patte pendante.",
      "Hij leeft tot in de buitenwijken van Nairobi, en toch krijgt bijna niemand hem daar te zien. Om de leeuwen voor te zijn sleept hij zijn prooi de boom in, ook als die zwaarder is dan hijzelf. Kijk dus omhoog: ons vrouwtje Neema ligt ’s middags op de hoogste tak, met één poot omlaag.",
      "He lives as close as the suburbs of Nairobi, yet hardly anybody there ever sees him. To keep his meals from the lions he hauls them up a tree, even when they are heavier than he is. So look up: our female, Neema, spends her afternoons on the highest branch with one paw dangling.",
    ),
  },
  {
    name: texts("Kangourou roux", "Rode reuzenkangoeroe", "Red kangaroo"),
    picture: "kangaroo",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(18, 85), life: years(15, 20), length: m(0.85, 1.4), height: m(1.3, 1.8) },
    about: texts(
      "À la naissance, il n’est pas plus gros qu’un haricot et grimpe seul jusqu’à la poche, où il restera huit mois. Adulte, il franchit neuf mètres d’un bond, et plus il va vite, moins l’effort lui coûte. Sa queue lui sert de balancier, et de cinquième patte quand il broute.",
      "Bij de geboorte is hij niet groter dan een boon, en toch klimt hij zelf naar de buidel, waar hij acht maanden blijft. Volwassen springt hij negen meter ver. Zijn staart houdt hem in evenwicht en doet dienst als vijfde poot wanneer hij graast.",
      "Born no bigger than a bean, he climbs to the pouch on his own and stays there for eight months. Fully grown, he clears nine metres in one leap. His tail keeps him balanced at speed and serves as a fifth leg while he grazes.",
    ),
  },
  {
    name: texts("Koala", "Koala", "Koala"),
    picture: "koala",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(4, 15), life: years(13, 18), length: cm(60, 85) },
    about: texts(
      "Les feuilles d’eucalyptus nourrissent si peu que le koala économise chaque geste : il dort près de vingt heures par jour. Il est aussi très difficile, et renifle chaque branche avant d’y goûter. Les nôtres reçoivent deux fois par semaine des rameaux frais, cultivés sous serre.",
      "Eucalyptusblad voedt zo weinig dat een koala op elke beweging bespaart: hij slaapt bijna twintig uur per dag. Kieskeurig is hij ook, want elke tak wordt eerst besnuffeld. De onze krijgen twee keer per week verse twijgen uit de serre.",
      "Eucalyptus leaves are such poor food that a koala saves every movement and sleeps for close to twenty hours a day. He is a fussy eater too, and sniffs each branch before he tries it. Ours get fresh sprigs from a greenhouse twice a week.",
    ),
  },
];
