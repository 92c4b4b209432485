/*
 * Builds the farm animals' records once, when the module is first loaded, and gives every importer
 * the same array. Each record joins wording that went through texts with body figures that went
 * through the helpers from amounts, so no bare number stands in facts. Language is carried by
 * argument position alone: French, then Dutch, then English, in names and prose alike. Swapping
 * two strings would still compile, since all three are plain strings, and would put the wrong
 * language in front of a reader. The Animal import is type-only: it checks the literals below and
 * is gone at run time.
 */
import { texts } from "../../texts";
import { cm, g, kg, m, mm, weeks, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * Ranges are written low value first, as in kg(150, 250) for the donkey. The honeybee departs from
 * the pattern: its weight is a single figure, g(0.1), its life is in weeks(4, 6) rather than
 * years, and it adds an eats text, "Nectar", beside the broad diet "plant". Height is left out for
 * the rabbit and the bee, so code reading facts must cope without it. Repeat a word that is the
 * same in several languages, as "Lama" is in French and Dutch, because dropping it would shift the
 * later strings into the wrong place. Clock times sit inside the prose, so a new feeding hour
 * means editing three strings.
 */
export const farm: Animal[] = [
  {
    name: texts("Âne", "Ezel", "Donkey"),
    picture: "donkey",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(150, 250), life: years(30, 40), length: m(1.5, 2), height: m(1, 1.3) },
    about: texts(
      "On le dit têtu, il est surtout prudent : un cheval effrayé s’enfuit, un âne s’arrête et réfléchit. Son braiment s’entend à trois kilomètres, ce qui est pratique dans le désert et moins à six heures du matin. Caressez Gaspard à l’encolure, il adore ça.",
      "Koppig, zegt men, maar hij is vooral voorzichtig: een paard dat schrikt, vlucht, een ezel blijft staan en denkt na. Zijn gebalk draagt drie kilometer ver. Dat is handig in de woestijn, en iets minder om zes uur ’s ochtends. Aai Gaspard gerust in zijn hals, hij is er dol op.",
      "People call him stubborn, but he is just careful: a frightened horse bolts, a donkey stops and thinks. His bray carries for three kilometres, which is handy in the desert and less so at six in the morning. Do stroke Gaspard on the neck. He loves it.",
    ),
  },
  {
    name: texts("Trait ardennais", "Ardenner trekpaard", "Ardennes horse"),
    picture: "horse",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(700, 1000), life: years(20, 25), length: m(2.2, 2.5), height: m(1.55, 1.65) },
    about: texts(
      "Une tonne de muscles et le caractère d’un gros chien. Cette race, l’une des plus vieilles d’Europe, sort encore les troncs des forêts sans abîmer le sol. Le matin, Colline tire la charrette de foin de la ferme jusqu’aux éléphants : vous la croiserez vers 9 h 30.",
      "Een ton spieren en het karakter van een brave hond. Dit ras is een van de oudste van Europa en sleept nog altijd boomstammen uit het bos zonder de grond te beschadigen. ’s Ochtends trekt Colline de hooikar van de boerderij naar de olifanten. Rond half tien komt u haar tegen.",
      "A tonne of muscle with the temper of a big, kind dog. This breed, one of the oldest in Europe, still hauls logs out of the woods without harming the ground. In the morning Colline pulls the hay cart from the farm to the elephants. You will meet her at about half past nine.",
    ),
  },
  {
    name: texts("Cochon", "Varken", "Pig"),
    picture: "pig",
    kind: "mammal",
    diet: "omnivore",
    facts: { weight: kg(200, 300), life: years(15, 20), length: m(1.5, 1.8), height: cm(80, 90) },
    about: texts(
      "Il apprend son nom en une semaine, et un jeu en une journée. S’il se roule dans la boue, c’est qu’il ne transpire presque pas et que sa peau claire craint les coups de soleil. Au fond, rien de plus propre : jamais il ne salit l’endroit où il dort.",
      "Een varken kent zijn naam na een week en een spelletje na een dag. In de modder rollen moet het wel, want het zweet nauwelijks en zijn lichte huid verbrandt in de zon. Proper is het zeker: waar het slaapt, doet het nooit zijn behoefte.",
      "A pig learns its name in a week and a game in a day. It wallows because it hardly sweats, and because its pale skin burns in the sun. Underneath the mud lives a tidy animal, which never soils the place where it sleeps.",
    ),
  },
  {
    name: texts("Chèvre naine", "Dwerggeit", "Pygmy goat"),
    picture: "goat",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(20, 35), life: years(10, 15), length: cm(60, 80), height: cm(40, 50) },
    about: texts(
      "Avec ses pupilles rectangulaires, elle voit presque tout autour d’elle, y compris le plan du parc qui dépasse de votre sac. Elle le mangera. Entrez dans l’enclos quand vous voulez ; les chèvres qui en ont assez se retirent sur les rochers, où l’on ne grimpe pas.",
      "Met haar rechthoekige pupillen ziet ze bijna alles om zich heen, ook het plannetje dat uit uw rugzak steekt. Ze zal het opeten. U mag altijd binnen in de weide. Een geit die genoeg geaaid is, trekt zich terug op de rotsen, en daar klimmen we niet.",
      "With her letterbox pupils she sees almost all the way round, including the park map sticking out of your bag. She will eat it. Come into the paddock whenever you like. A goat who has had enough goes up to the rocks, and nobody follows her there.",
    ),
  },
  {
    name: texts("Mouton roux ardennais", "Ardense voskop", "Ardennes Red sheep"),
    picture: "ewe",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(60, 100), life: years(10, 12), length: m(1.1, 1.3), height: cm(60, 70) },
    about: texts(
      "Les agneaux naissent tout roux, puis leur laine blanchit et seules la tête et les pattes gardent la couleur du renard. Cette vieille race des plateaux ardennais a failli disparaître. À 10 h 30 et à 16 h, les plus jeunes prennent le biberon, et ils ont besoin de bras.",
      "De lammeren worden helemaal roodbruin geboren. Later wordt de wol wit en houden alleen kop en poten de kleur van een vos. Dit oude ras van de Ardense hoogvlakte was bijna verdwenen. Om 10.30 en 16 uur krijgen de kleinsten de fles, en daar zijn helpende handen welkom.",
      "The lambs are born russet all over. Later the fleece turns white, and only the head and legs keep the colour of a fox. This old breed of the Ardennes plateaux very nearly died out. At 10.30 a.m. and 4 p.m. the little ones get their bottles, and helping hands are welcome.",
    ),
  },
  {
    name: texts("Coq ardennais", "Ardenner haan", "Ardennes rooster"),
    picture: "rooster",
    kind: "bird",
    diet: "omnivore",
    facts: { weight: kg(1.8, 2.5), life: years(5, 8), length: cm(50, 60), height: cm(40, 45) },
    about: texts(
      "Il préfère dormir dans un pommier plutôt qu’au poulailler, même sous la neige. Chez les poules, chacun connaît sa place, et c’est toujours le chef qui chante le premier. Les œufs de la nuit sont sur le comptoir du marché dès l’ouverture, encore tièdes avec un peu de chance.",
      "Hij slaapt liever in een appelboom dan in het kippenhok, ook als het sneeuwt. Bij kippen kent iedereen zijn plaats, en de baas kraait altijd eerst. De eieren van de dag liggen op de boerenmarkt zodra het park opengaat, met wat geluk nog warm.",
      "He would rather sleep in an apple tree than in the henhouse, even in the snow. Chickens all know their place, and the boss always crows first. The day’s eggs are on the market counter when we open, still warm if you are lucky.",
    ),
  },
  {
    name: texts("Géant des Flandres", "Vlaamse reus", "Flemish Giant"),
    picture: "rabbit",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(6, 10), life: years(5, 8), length: cm(65, 80) },
    about: texts(
      "Ce lapin pèse autant qu’un teckel et vient de la région de Gand, où on l’élève depuis des siècles. Quand il est content, il bondit en se tortillant. Quand il ne l’est pas, il frappe le sol du pied. Asseyez-vous sur un ballot de paille et laissez-le venir à vous.",
      "Dit konijn weegt evenveel als een teckel en komt uit de streek van Gent, waar het al eeuwen wordt gekweekt. Is het blij, dan springt het kronkelend in de lucht. Is het boos, dan stampt het met zijn poot. Ga op een strobaal zitten en wacht tot het zelf komt.",
      "This rabbit weighs as much as a dachshund and comes from around Ghent, where it has been bred for centuries. When it is happy it leaps and twists in the air. When it is not, it thumps. Sit down on a straw bale and let it come to you.",
    ),
  },
  {
    name: texts("Lama", "Lama", "Llama"),
    picture: "llama",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(110, 200), life: years(15, 25), length: m(1.5, 2), height: m(1, 1.2) },
    about: texts(
      "Dans les Andes, il porte trente kilos sur des sentiers où aucun camion ne passe. Chargez-le d’un kilo de trop et il se couche, un point c’est tout. Les lamas crachent surtout entre eux, pour des histoires de foin. Évitez simplement de vous trouver au milieu.",
      "In de Andes draagt hij dertig kilo over paden waar geen vrachtwagen komt. Eén kilo te veel en hij gaat liggen, punt uit. Lama’s spuwen vooral naar elkaar, als er ruzie is om het hooi. Zorg er alleen voor dat u er niet tussen staat.",
      "In the Andes he carries thirty kilos along paths no lorry could take. Add one kilo too many and he lies down, and that is that. Llamas spit mostly at each other, over matters of hay. Just try not to stand in between.",
    ),
  },
  {
    name: texts("Abeille", "Honingbij", "Honeybee"),
    picture: "honeybee",
    kind: "insect",
    diet: "plant",
    eats: texts("Nectar", "Nectar", "Nectar"),
    facts: { weight: g(0.1), life: weeks(4, 6), length: mm(12, 15) },
    about: texts(
      "Celle qui a trouvé un tilleul en fleur rentre à la ruche et danse : l’angle donne la direction, la durée donne la distance. Toute une vie d’abeille tient dans moins d’une demi-cuillère à café de miel. Notre ruche vitrée vous laisse suivre le bal sans danger.",
      "Wie een lindeboom in bloei vond, vliegt terug naar de korf en danst: de hoek wijst de richting, de duur vertelt hoe ver. Een bij maakt in haar hele leven nog geen halve koffielepel honing. Door het glas van onze kast volgt u het bal zonder gevaar.",
      "A bee who has found a lime tree in flower comes home and dances: the angle gives the direction, the length the distance. Her life’s work comes to less than half a teaspoon of honey. Our hive has a glass wall, so you can watch the ball in safety.",
    ),
  },
];
