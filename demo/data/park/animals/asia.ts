/*
 * Holds the animals of one zone as plain data, built once when the module loads. Names and stories
 * go through texts, and figures through the unit helpers, which write them out per language at
 * that moment. What readers of the list get is therefore finished text, not numbers to sort or
 * calculate with: m(1.6, 2.1) has become "1.6–2.1 m" in English and "1,6–2,1 m" in French. The
 * texts are given by position, French, Dutch, then English, and since all three are strings the
 * compiler won't notice two that have been swapped.
 */
import { texts } from "../../texts";
import { cm, g, kg, m, years } from "../amounts";
import type { Animal } from "./animal";

/**
 * The helpers only add a unit and never convert, so both bounds must be in the unit of the helper:
 * the panda is m(1.2, 1.9) long but cm(60, 90) high. Give the lower bound first, as the range is
 * written in the order received. Trailing zeros are not kept, so m(2.4, 3) reads "2.4–3 m". Only
 * life is required among the facts; the peafowl and the scorpion leave out height. Times and
 * numbers inside a story are typed out by hand in each language, so moving the orangutan's puzzle
 * from 13.30 means editing three strings.
 */
export const asia: Animal[] = [
  {
    name: texts("Tigre de Sibérie", "Siberische tijger", "Siberian tiger"),
    picture: "tiger",
    kind: "mammal",
    diet: "meat",
    facts: { weight: kg(110, 230), life: years(15, 20), length: m(1.6, 2.1), height: m(0.8, 1.1) },
    about: texts(
      "C’est le plus grand des félins, et l’un des rares à aimer l’eau : par temps chaud, cherchez-le dans l’étang. Ses rayures ne sont pas seulement dans le poil ; rasé, il les porterait encore sur la peau. Il en reste environ cinq cents dans les forêts de l’Extrême-Orient russe.",
      "Hij is de grootste van alle katten, en een van de weinige die van water houden: zoek hem op warme dagen in de vijver. Zijn strepen zitten niet alleen in zijn vacht maar ook op zijn huid. In de bossen van het Russische Verre Oosten leven er nog zo’n vijfhonderd.",
      "He is the biggest of all cats, and one of the few that like water: on a warm day, look for him in the pond. Shave him and the stripes would still be there, on his skin. Some five hundred are left in the forests of the Russian Far East.",
    ),
  },
  {
    name: texts("Panda géant", "Reuzenpanda", "Giant panda"),
    picture: "panda",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(80, 125), life: years(20, 30), length: m(1.2, 1.9), height: cm(60, 90) },
    about: texts(
      "Son estomac est celui d’un carnivore, son menu presque entièrement du bambou : il lui faut donc manger douze heures par jour, et jusqu’à vingt kilos. Un os du poignet, allongé en faux pouce, l’aide à tenir les tiges. Bao préfère les pousses tendres et laisse les vieilles feuilles à sa voisine Lian.",
      "Hij heeft de maag van een vleeseter en leeft bijna alleen van bamboe. Daarom eet hij twaalf uur per dag, tot twintig kilo. Een verlengd polsbotje dient als duim om de stengels vast te houden. Bao kiest de malse scheuten en laat de oude bladeren aan zijn buurvrouw Lian.",
      "He has a meat-eater’s stomach and lives almost entirely on bamboo, so he has to eat for twelve hours a day, up to twenty kilos of it. A stretched wrist bone serves as a thumb to hold the stalks. Bao picks the tender shoots and leaves the old leaves to Lian next door.",
    ),
  },
  {
    name: texts("Orang-outan de Bornéo", "Borneose orang-oetan", "Bornean orangutan"),
    picture: "orangutan",
    kind: "mammal",
    diet: "fruit",
    facts: { weight: kg(30, 100), life: years(45, 55), length: cm(80, 100), height: m(1.1, 1.4) },
    about: texts(
      "Chaque soir, il se tresse un nouveau lit de branches, parfois avec un toit contre la pluie. Une mère garde son petit près d’elle sept ou huit ans, le temps de lui apprendre deux cents fruits et la saison de chacun. À 13 h 30, nos soigneurs lui proposent un casse-tête : essayez de trouver avant lui.",
      "Elke avond vlecht hij een nieuw bed van takken, soms met een dak tegen de regen. Een moeder houdt haar jong zeven tot acht jaar bij zich, want er zijn honderden vruchten te leren kennen. Om 13.30 uur krijgt hij van de verzorgers een puzzel: probeer hem voor te zijn.",
      "Every evening he weaves himself a new bed of branches, sometimes with a roof against the rain. A mother keeps her young close for seven or eight years, as there are hundreds of fruits to learn. At 1.30 p.m. the keepers hand him a puzzle: try to solve it first.",
    ),
  },
  {
    name: texts("Chameau de Bactriane", "Tweebultige kameel", "Bactrian camel"),
    picture: "two-hump-camel",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(450, 650), life: years(35, 40), length: m(2.3, 3.5), height: m(1.6, 1.8) },
    about: texts(
      "Dans le désert de Gobi, il gèle à moins trente en hiver et il fait plus quarante en été : le chameau supporte les deux. Au printemps, son manteau d’hiver s’en va par plaques et lui donne un air négligé. N’ayez crainte, il n’est pas malade, il se change.",
      "In de Gobiwoestijn vriest het ’s winters dertig graden en wordt het ’s zomers veertig graden warm. De kameel kan beide aan. In de lente valt zijn wintervacht met hele plukken uit, en dan ziet hij er wat sjofel uit. Maak u geen zorgen: hij is niet ziek, hij kleedt zich om.",
      "In the Gobi Desert it is thirty below in winter and forty above in summer, and this camel puts up with both. In spring his winter coat comes off in rags and he looks thoroughly unkempt. Don’t worry, he isn’t ill. He is getting changed.",
    ),
  },
  {
    name: texts("Buffle d'eau", "Waterbuffel", "Water buffalo"),
    picture: "water-buffalo",
    kind: "mammal",
    diet: "plant",
    facts: { weight: kg(400, 900), life: years(20, 25), length: m(2.4, 3), height: m(1.3, 1.5) },
    about: texts(
      "Pour un buffle, une belle journée commence par un bain de boue : elle le rafraîchit et décourage les moustiques. Ses larges sabots ne s’enfoncent pas dans les rizières, qu’il laboure depuis cinq mille ans. Et la vraie mozzarella ? C’est avec le lait des bufflonnes qu’on la fait.",
      "Een goede dag begint voor een waterbuffel met een modderbad: dat verkoelt en houdt de muggen weg. Op zijn brede hoeven zakt hij niet weg in de rijstvelden, die hij al vijfduizend jaar helpt ploegen. En echte mozzarella? Die wordt van buffelmelk gemaakt.",
      "A good day starts with a mud bath, which keeps a buffalo cool and the mosquitoes away. His broad hooves don’t sink into the rice fields he has helped to plough for five thousand years. Real mozzarella, by the way, is made from buffalo milk.",
    ),
  },
  {
    name: texts("Paon bleu", "Blauwe pauw", "Indian peafowl"),
    picture: "peacock",
    kind: "bird",
    diet: "omnivore",
    facts: { weight: kg(2.7, 6), life: years(15, 20), length: m(1, 2.3) },
    about: texts(
      "Il se promène où il veut, y compris entre les tables du restaurant. Le mâle fait la roue au printemps avec quelque cent cinquante plumes, puis les perd toutes en août. Celles que vous trouvez par terre sont à vous ; celles qu’il porte encore sont à lui.",
      "Hij wandelt waar hij wil, ook tussen de tafels van het restaurant. In de lente pronkt het mannetje met zo’n honderdvijftig veren, in augustus verliest hij ze allemaal. Wat u op de grond vindt, mag u houden. Wat nog aan de pauw zit, is van hem.",
      "He wanders wherever he likes, including between the restaurant tables. In spring the male fans out some hundred and fifty feathers, and in August he drops the lot. The ones on the ground are yours to keep. The ones he is still wearing are his.",
    ),
  },
  {
    name: texts("Scorpion forestier", "Aziatische bosschorpioen", "Asian forest scorpion"),
    picture: "scorpion",
    kind: "invertebrate",
    diet: "insects",
    facts: { weight: g(10, 25), life: years(6, 8), length: cm(10, 12) },
    about: texts(
      "Éteignez la lampe, allumez la lumière noire : le scorpion brille d’un vert bleuté, et personne ne sait vraiment pourquoi. Malgré son allure, il se fie plus à ses pinces qu’à son dard. La mère porte ses petits sur le dos jusqu’à leur première mue.",
      "Licht uit, uv-lamp aan: de schorpioen gloeit blauwgroen op, en niemand weet precies waarom. Hij ziet er gevaarlijk uit, maar vertrouwt meer op zijn scharen dan op zijn angel. De moeder draagt haar jongen op de rug tot hun eerste vervelling.",
      "Switch off the light, switch on the UV lamp, and the scorpion glows blue-green. Nobody is quite sure why. For all its looks, it relies on its pincers more than on its sting. The mother carries her young on her back until their first moult.",
    ),
  },
];
