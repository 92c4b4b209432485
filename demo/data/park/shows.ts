/*
 * Holds the park's shows and attractions as plain data, in the Place shape that restaurants and
 * shops also use. Two kinds of hours live side by side: at lists moments when a performance
 * begins, and open gives a period during which visitors can come and go. Code that reads the hours
 * has to tell them apart by whether a slot has an end. Positions come from place, wording from
 * texts in French, Dutch and English order, and the pictures are collected for scenes as well as
 * pins.
 */
import { place } from "../parkPlan";
import { texts } from "../texts";
import { at, open, type Place } from "./place";

/**
 * The helper decides what two times mean. at("11:30", "14:30") yields two slots, { start: "11:30"
 * } and { start: "14:30" }, so two performances; open("11:30", "14:30") would be one period of
 * three hours. at already returns an array and takes no brackets, while open returns one slot and
 * needs them, as with the train and the Adventure Wood. How long a performance lasts stands only
 * in its description, such as twenty-five minutes for the birds of prey, so an end time can't be
 * worked out from the data. The penguin text repeats its 2 p.m. start in all three languages and
 * must change along with "14:00".
 */
export const shows: Place[] = [
  {
    name: texts("Les Maîtres du ciel", "Meesters van de lucht", "Masters of the Sky"),
    picture: "eagle",
    position: place("lagoon", 9),
    hours: at("11:30", "14:30"),
    about: texts(
      "Aigles, faucons et grands-ducs volent en liberté, si bas qu’ils ébouriffent les cheveux du troisième rang. Nos fauconniers racontent pendant vingt-cinq minutes comment on gagne la confiance d’un rapace. Restez assis : pour un faucon, un bras levé est un perchoir.",
      "Arenden, valken en oehoes vliegen vrij rond, zo laag dat uw haar ervan in de war raakt. Vijfentwintig minuten lang vertellen onze valkeniers hoe je het vertrouwen van een roofvogel wint. Blijf zitten, want voor een valk is een opgestoken arm een tak.",
      "Eagles, falcons and eagle-owls fly free, low enough to ruffle the hair in the third row. For twenty-five minutes our falconers explain how to win the trust of a bird of prey. Please stay seated: to a falcon, a raised arm is a perch.",
    ),
  },
  {
    name: texts("Les phoques à table", "Zeehonden aan tafel", "Seals at the Table"),
    picture: "seal",
    position: place("polar", 10),
    hours: at("11:00", "15:30"),
    about: texts(
      "Quinze kilos de harengs, cinq phoques et beaucoup d’éclaboussures. Pendant le repas, la soigneuse contrôle les dents, les yeux et les nageoires : chaque tour que vous voyez sert à un examen vétérinaire. Les deux premiers rangs sont mouillés, et ce n’est pas une façon de parler.",
      "Vijftien kilo haring, vijf zeehonden en heel wat gespetter. Onder het eten kijkt de verzorgster tanden, ogen en vinnen na: elk kunstje dat u ziet, hoort bij een medische controle. Op de eerste twee rijen wordt u nat, en dat bedoelen we letterlijk.",
      "Fifteen kilos of herring, five seals and a good deal of splashing. While they eat, the keeper checks teeth, eyes and flippers: every trick you see is part of a health check. The first two rows get wet, and we do mean wet.",
    ),
  },
  {
    name: texts("Le goûter des girafes", "Giraffenvieruurtje", "Giraffe Snack Time"),
    picture: "giraffe",
    position: place("savanna", 11),
    hours: at("11:00", "15:00"),
    about: texts(
      "Montez sur la passerelle, prenez une branche et tenez-la bien : une langue mauve de 45 centimètres s’occupe du reste. Cinquante branches par séance, premiers arrivés, premiers servis. Un ascenseur mène à la passerelle.",
      "Klim op de loopbrug, neem een tak en hou hem goed vast: een paarse tong van 45 centimeter doet de rest. Er zijn vijftig takken per beurt, dus wees op tijd. Er is een lift naar de loopbrug.",
      "Climb the walkway, take a branch and hold on tight: a purple tongue 45 centimetres long will do the rest. There are fifty branches each time, first come, first served. A lift takes you up to the walkway.",
    ),
  },
  {
    name: texts("La promenade des manchots", "Pinguïnwandeling", "Penguin Walk"),
    picture: "penguin",
    position: place("polar", 12),
    hours: at("14:00"),
    about: texts(
      "Personne ne les y oblige : à 14 h, la porte s’ouvre, et sort qui veut. Ils sont d’ordinaire une vingtaine à faire le tour de la place, en s’arrêtant devant chaque lacet défait. Restez derrière la ligne bleue et accroupissez-vous, ils sont curieux.",
      "Niemand dwingt hen: om 14 uur gaat de deur open, en wie wil, komt naar buiten. Meestal maakt een twintigtal pinguïns een rondje over het plein, met een halte bij elke losse schoenveter. Blijf achter de blauwe lijn en ga op uw hurken zitten, want ze zijn nieuwsgierig.",
      "Nobody makes them do it: at 2 p.m. the door opens, and whoever feels like it comes out. Some twenty of them usually tour the square, stopping at every loose shoelace. Stay behind the blue line and crouch down, for they are curious.",
    ),
  },
  {
    name: texts("Malin comme un orang-outan", "Slim als een orang-oetan", "Clever as an Orangutan"),
    picture: "orangutan",
    position: place("asia", 11),
    hours: at("13:30"),
    about: texts(
      "Une boîte, trois verrous, une poignée de noix à l’intérieur. Gempa a besoin de quatre minutes en moyenne, et les visiteurs, à qui l’on remet la même boîte, de sept. Le soigneur répond ensuite à vos questions sur Bornéo et ses forêts.",
      "Een doos, drie sloten en een handvol noten binnenin. Gempa heeft er gemiddeld vier minuten voor nodig. De bezoekers krijgen dezelfde doos en doen er zeven over. Daarna beantwoordt de verzorger uw vragen over Borneo en zijn bossen.",
      "One box, three bolts and a handful of nuts inside. Gempa takes four minutes on average. Visitors are given the same box and take seven. Afterwards the keeper answers your questions about Borneo and its forests.",
    ),
  },
  {
    name: texts("Le vol des aras", "De vlucht van de ara's", "Flight of the Macaws"),
    picture: "parrot",
    position: place("lagoon", 8),
    hours: at("12:30", "16:30"),
    about: texts(
      "Douze aras décollent de la tour, passent sous le pont, frôlent l’eau et rentrent dîner. Le tout dure neuf minutes, sans musique ni commentaire : leurs cris suffisent. Le meilleur endroit ? Le milieu du pont.",
      "Twaalf ara’s stijgen op van de toren, vliegen onder de brug door, scheren over het water en gaan weer naar huis om te eten. Dat duurt negen minuten, zonder muziek of uitleg, want lawaai maken ze zelf. De beste plaats is midden op de brug.",
      "Twelve macaws take off from the tower, dive under the bridge, skim the water and go home for dinner. It takes nine minutes, with no music and no commentary, as they bring their own noise. The best spot is the middle of the bridge.",
    ),
  },
  {
    name: texts("Le biberon des agneaux", "Lammetjes aan de fles", "Bottle Time for Lambs"),
    picture: "ewe",
    position: place("farm", 11),
    hours: at("10:30", "16:00"),
    about: texts(
      "Tenez le biberon incliné, à hauteur de tête, et des deux mains : un agneau de dix jours tire plus fort qu’on ne le croit. De mars à juin, il y en a pour tous les enfants. Le reste de l’année, ce sont les chevreaux qui ont soif.",
      "Hou de fles schuin, op kophoogte en met twee handen, want een lammetje van tien dagen trekt harder dan u denkt. Van maart tot juni is er voor elk kind een flesje. De rest van het jaar zijn het de geitjes die dorst hebben.",
      "Hold the bottle at a slant, level with the lamb’s head, and use both hands: a ten-day-old pulls harder than you would think. From March to June there is a bottle for every child. For the rest of the year it is the kids, the goat kind, that are thirsty.",
    ),
  },
  {
    name: texts("Marionnettes au moulin", "Poppenkast in de molen", "Puppets at the Mill"),
    picture: "theatre",
    position: place("village", 0),
    hours: at("13:00", "16:00"),
    about: texts(
      "Un renard veut manger moins de poules, les poules aimeraient le croire. Une demi-heure de rires à partir de trois ans, presque sans paroles, pour que tout le monde comprenne. Il fait chaud dans le moulin en hiver et frais en été.",
      "Een vos wil minder kippen eten, en de kippen zouden dat graag geloven. Een halfuur plezier vanaf drie jaar, bijna zonder woorden, zodat iedereen kan volgen. In de molen is het ’s winters warm en ’s zomers koel.",
      "A fox wants to eat fewer hens, and the hens would like to believe him. Half an hour of laughs for ages three and up, with hardly any words, so that everybody can follow. The mill is warm in winter and cool in summer.",
    ),
  },
  {
    name: texts("La parade du soir", "De avondparade", "The Evening Parade"),
    picture: "show",
    position: place("village", 13),
    hours: at("17:15"),
    about: texts(
      "Une fanfare, des échassiers et un éléphant de sept mètres en osier, mené par six personnes cachées dans ses pattes. Le cortège part de la place du village et raccompagne les visiteurs jusqu’à la sortie. On a le droit de danser.",
      "Een fanfare, steltlopers en een rieten olifant van zeven meter lang, voortbewogen door zes mensen in zijn poten. De stoet vertrekt op het dorpsplein en brengt de bezoekers tot aan de uitgang. Meedansen mag.",
      "A brass band, stilt walkers and a seven-metre wicker elephant, moved by six people hidden in its legs. The parade sets off from the village square and sees visitors all the way to the exit. Dancing is allowed.",
    ),
  },
  {
    name: texts("Le petit train", "Het treintje", "The Little Train"),
    picture: "train",
    position: place("entrance", 2),
    hours: [open("10:30", "17:30")],
    about: texts(
      "Un tour du parc en trente-cinq minutes, avec un arrêt à la savane, à la ferme et au village. Un départ toutes les vingt minutes. Les poussettes et les fauteuils roulants montent dans la dernière voiture.",
      "Een rondrit door het park in vijfendertig minuten, met haltes bij de savanne, de boerderij en het dorp. Om de twintig minuten vertrekt er een. Kinderwagens en rolstoelen rijden mee in de laatste wagon.",
      "A tour of the park in thirty-five minutes, with stops at the savanna, the farm and the village. Trains leave every twenty minutes. Pushchairs and wheelchairs travel in the last carriage.",
    ),
  },
  {
    name: texts("Le Bois des aventuriers", "Het Avonturenbos", "Adventure Wood"),
    picture: "playground",
    position: place("forest", 11),
    hours: [open("10:00", "18:00")],
    about: texts(
      "Des filets tendus entre les chênes, un toboggan de douze mètres et une rivière à barrer comme un castor. Prévoyez des vêtements de rechange : il y a toujours un barrage qui cède.",
      "Netten tussen de eiken, een glijbaan van twaalf meter en een beek om af te dammen zoals een bever. Breng droge kleren mee, want er is altijd wel een dam die het begeeft.",
      "Nets strung between the oaks, a twelve-metre slide and a stream to dam like a beaver. Bring a change of clothes, because there is always one dam that gives way.",
    ),
  },
];
