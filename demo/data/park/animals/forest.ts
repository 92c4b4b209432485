/*
 * Holds the woodland animals as plain data, evaluated top to bottom on first import and then
 * shared by whoever imports it. For each entry the texts and amounts calls run first, and their
 * results become fields of the record, so both modules must have loaded before this array can be
 * built. Short codes such as kind and diet are language-neutral and suit comparisons, while name
 * and about carry the wording for visitors in French, Dutch and English. The Animal annotation
 * makes the compiler reject a missing required field or a misspelt key in these literals, but it
 * can't tell whether a figure or a translation is right.
 */
import { texts } from "../../texts";
import { cm, kg, m, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * One helper call covers both ends of a range, so the two numbers must share a unit. The red
 * deer's height is therefore m(0.95, 1.3), not 95 paired with 1.3, and the boar's stays in
 * centimetres up to 100. Units may still differ between fields of one animal: the boar's length is
 * m(1.1, 1.7) beside a height of cm(60, 100). The skunk, the owl and the hedgehog have no height.
 * Two French names, "Bison d'Europe" and "Grand-duc d'Europe", use a straight apostrophe where the
 * prose uses a curly one, so an exact text match must use the same character. Const fixes the
 * binding, not the contents: a push or sort by one importer would be seen by all.
 */
export const forest: Animal[] = [
  {
    name: texts("Ours brun", "Bruine beer", "Brown bear"),
    picture: "bear",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(100, 350), life: years(25, 30), length: m(1.4, 2.2), height: m(0.9, 1.2) },
    about: texts(
      "En automne, il mange vingt heures sur vingt-quatre ; en hiver, plus rien pendant des mois, et son cœur ne bat que dix fois par minute. L’ourse met au monde des petits de cinq cents grammes sans quitter sa tanière. De décembre à février, marchez doucement : ils dorment sous la butte.",
      "In de herfst eet hij twintig uur per dag, in de winter maandenlang niets, en dan klopt zijn hart maar tien keer per minuut. De berin krijgt haar jongen van vijfhonderd gram in haar winterhol. Stap van december tot februari zachtjes: onder de heuvel wordt geslapen.",
      "In autumn he eats for twenty hours a day. In winter he eats nothing for months, and his heart beats just ten times a minute. The female gives birth to cubs of five hundred grams without leaving her den. From December to February, tread softly: they are asleep under the mound.",
    ),
  },
  {
    name: texts("Renard roux", "Vos", "Red fox"),
    picture: "fox",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(4, 10), life: years(10, 14), length: cm(60, 85), height: cm(35, 45) },
    about: texts(
      "Il entend une souris ronger sous la neige, calcule son saut et retombe dessus, museau le premier. Rares sont les animaux qui s’adaptent si bien : la toundra, le désert et les poubelles de Bruxelles lui conviennent. Les nôtres ont été recueillis trop jeunes pour retourner en forêt.",
      "Hij hoort een muis knagen onder de sneeuw, berekent zijn sprong en landt er met zijn snuit bovenop. Weinig dieren passen zich zo makkelijk aan: toendra, woestijn of de vuilniszakken van Brussel, een vos vindt overal wel iets. De onze waren bij hun redding te jong om terug te keren naar het bos.",
      "He hears a mouse gnawing under the snow, works out his jump and lands on it nose first. Few animals adapt so well: tundra, desert or the bin bags of Brussels will all do. Ours were rescued too young to go back to the woods.",
    ),
  },
  {
    name: texts("Blaireau", "Das", "Badger"),
    picture: "badger",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(8, 15), life: years(10, 14), length: cm(60, 90), height: cm(25, 30) },
    about: texts(
      "Certains terriers servent depuis plus d’un siècle, et chaque génération creuse une chambre de plus. Le blaireau est maniaque : il sort sa litière, l’aère au soleil et la remplace par de la fougère fraîche. La nuit, il avale jusqu’à deux cents vers de terre.",
      "Sommige burchten zijn al meer dan een eeuw bewoond, en elke generatie graaft er een kamer bij. Een das is proper: hij sleept zijn beddengoed naar buiten om het te luchten en legt er vers varenblad voor in de plaats. ’s Nachts eet hij tot tweehonderd regenwormen.",
      "Some setts have been lived in for over a century, and each generation digs another room. Badgers are house-proud: they drag their bedding out to air in the sun and bring in fresh bracken. At night one badger can put away two hundred earthworms.",
    ),
  },
  {
    name: texts("Sanglier", "Everzwijn", "Wild boar"),
    picture: "boar",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(50, 150), life: years(10, 15), length: m(1.1, 1.7), height: cm(60, 100) },
    about: texts(
      "Son groin laboure le sol et plante, sans le vouloir, des glands et des faînes un peu partout. Les marcassins portent un pyjama rayé jusqu’à six mois. Les laies élèvent leurs petits ensemble : l’une surveille pendant que les autres mangent.",
      "Met zijn snuit ploegt hij de bosgrond om, en zonder het te weten plant hij overal eikels en beukennootjes. De biggen dragen tot zes maanden een gestreepte pyjama. De zeugen brengen hun jongen samen groot: de ene houdt de wacht terwijl de andere eten.",
      "His snout ploughs the forest floor and, without meaning to, plants acorns and beech nuts all over the place. Piglets wear striped pyjamas until they are six months old. The sows raise them together, one on guard while the others eat.",
    ),
  },
  {
    name: texts("Cerf élaphe", "Edelhert", "Red deer"),
    picture: "deer",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(100, 240), life: years(15, 20), length: m(1.6, 2.5), height: m(0.95, 1.3) },
    about: texts(
      "Ses bois tombent en fin d’hiver et repoussent de deux centimètres par jour : aucun os ne grandit plus vite. De la mi-septembre à la mi-octobre, le brame résonne dans toute l’Ardenne. Le vieux Silex commence toujours le premier, dès que la brume se lève.",
      "Zijn gewei valt op het einde van de winter af en groeit dan twee centimeter per dag: geen ander bot groeit zo snel. Van half september tot half oktober schalt het burlen door de hele Ardennen. De oude Silex begint er altijd als eerste mee, zodra de mist optrekt.",
      "His antlers fall at the end of winter and grow back by two centimetres a day. No other bone grows faster. From mid-September to mid-October the bellowing of stags fills the Ardennes. Old Silex is always the first to start, as soon as the mist lifts.",
    ),
  },
  {
    name: texts("Bison d'Europe", "Wisent", "European bison"),
    picture: "bison",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(300, 920), life: years(20, 25), length: m(2.4, 3.3), height: m(1.6, 1.95) },
    about: texts(
      "En 1927, le dernier bison sauvage d’Europe venait de mourir. Tous ceux d’aujourd’hui descendent de douze animaux de zoo. Plus de sept mille vivent de nouveau en liberté, et deux jeunes nés ici ont rejoint une harde des Carpates.",
      "In 1927 was de laatste wilde wisent van Europa dood. Alle dieren van nu stammen af van twaalf wisenten uit dierentuinen. Er leven er weer meer dan zevenduizend in het wild, en twee jongen uit ons park trekken vandaag mee met een kudde in de Karpaten.",
      "By 1927 the last wild bison in Europe was dead. Every one alive today descends from twelve zoo animals. More than seven thousand roam free again, and two youngsters born here have joined a herd in the Carpathians.",
    ),
  },
  {
    name: texts("Raton laveur", "Wasbeer", "Raccoon"),
    picture: "raccoon",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(4, 9), life: years(10, 20), length: cm(40, 70), height: cm(23, 30) },
    about: texts(
      "Il ne lave pas sa nourriture, il la regarde avec les doigts : mouillées, ses pattes perçoivent mieux les formes. En Europe, l’espèce prend la place d’animaux d’ici et ne peut plus être élevée. Nos quatre pensionnaires, anciens animaux de compagnie, finissent leurs jours au parc, et ils savent ouvrir les poubelles.",
      "Hij wast zijn eten niet, hij bekijkt het met zijn vingers: met natte poten voelt hij beter. In Europa verdringt de soort inheemse dieren, en kweken mag niet meer. Onze vier wasberen waren ooit huisdieren en blijven hier tot hun oude dag. Vuilnisbakken openen kunnen ze nog altijd.",
      "He isn’t washing his food, he is looking at it with his fingers, which feel more when wet. In Europe raccoons crowd out native animals and may no longer be bred. Our four are former pets who will grow old here. They can still open any bin.",
    ),
  },
  {
    name: texts("Moufette rayée", "Gestreept stinkdier", "Striped skunk"),
    picture: "skunk",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(2, 4), life: years(10, 15), length: cm(35, 45) },
    about: texts(
      "Elle prévient toujours : d’abord elle tape du pied, puis elle lève la queue. Seuls les sourds à ses manières reçoivent le jet, précis jusqu’à trois mètres. Il lui faut ensuite une dizaine de jours pour refaire ses réserves, raison de plus pour rester polie.",
      "Het waarschuwt altijd: eerst stampvoeten, dan de staart omhoog. Alleen wie dat negeert, krijgt de volle laag, raak tot op drie meter. Daarna duurt het een dag of tien voor de voorraad weer is aangevuld. Een stinkdier blijft dus liever beleefd.",
      "She always gives notice: first she stamps her feet, then up goes the tail. Only those who ignore her manners get sprayed, with good aim at up to three metres. It then takes her some ten days to refill, which is one more reason to stay polite.",
    ),
  },
  {
    name: texts("Grand-duc d'Europe", "Oehoe", "Eurasian eagle-owl"),
    picture: "owl",
    kind: "bird",
    diet: "meat",
    facts: { weight: kg(1.5, 4), life: years(20, 40), length: cm(56, 75) },
    about: texts(
      "Le plus grand hibou d’Europe tourne la tête de 270 degrés, faute de pouvoir bouger les yeux. Le bord effrangé de ses plumes étouffe le moindre bruit : il passe au-dessus de vous et vous n’entendez rien. Dans les années 1980, il est revenu nicher dans les carrières de Wallonie.",
      "De grootste uil van Europa draait zijn kop 270 graden, omdat hij zijn ogen niet kan bewegen. De gerafelde rand van zijn veren dempt elk geluid: hij vliegt over uw hoofd en u hoort niets. Sinds de jaren tachtig broedt hij opnieuw in Belgische steengroeven.",
      "Europe’s largest owl can turn its head by 270 degrees, since its eyes are fixed in place. The ragged edges of its feathers swallow every sound: it can pass right above you unheard. In the 1980s it came back to nest in the quarries of Belgium.",
    ),
  },
  {
    name: texts("Hérisson", "Egel", "Hedgehog"),
    picture: "hedgehog",
    kind: "mammal",
    diet: "insects",
    facts: { weight: kg(0.4, 1.2), life: years(4, 7), length: cm(20, 30) },
    about: texts(
      "Il porte six mille piquants, et chacun est un poil devenu creux et dur. Ici, c’est un hôpital : chaque automne, nous soignons une centaine de hérissons trop légers pour passer l’hiver. Vous voulez les aider ? Laissez un tas de feuilles au fond du jardin et un passage sous la clôture.",
      "Hij draagt zesduizend stekels, en elke stekel is een haar die hol en hard is geworden. Dit is een ziekenboeg: elke herfst verzorgen we zo’n honderd egels die te licht zijn om de winter door te komen. Helpen kan thuis: laat een hoop bladeren liggen en een opening onder de haag.",
      "He wears six thousand spines, each one a hair grown hollow and hard. This is a sick bay: every autumn we nurse a hundred or so hedgehogs that are too light to see the winter through. You can help at home with a heap of leaves and a gap under the fence.",
    ),
  },
];
