/*
 * Holds the places to eat in the park as plain data, built once when the module loads. Each entry
 * joins a name, a picture, a spot on the park plan, opening periods and a description. Wording
 * goes through texts in the order French, Dutch, English, while place turns an area and a number
 * into the position. The picture names are collected from this list for both scenes and pins, so a
 * new entry needs its picture in both forms.
 */
import { place } from "../parkPlan";
import { texts } from "../texts";
import { open, type Place, sameName } from "./place";

/**
 * Note for the first period of Le Baobab, 11:00 to 17:30. A Slot has no field for days, so this
 * wording is the only thing that ties the period to certain days; code that reads just start and
 * end can't tell on which days it applies.
 */
const weekdays = texts("en semaine", "op weekdagen", "on weekdays");
/**
 * Counterpart for the longer period of Le Baobab, 11:00 to 19:00. Both periods start at 11:00 and
 * overlap until 17:30, so without the two notes a visitor would see two conflicting closing times.
 */
const weekends = texts("le week-end", "in het weekend", "at weekends");

/**
 * Times are 24-hour strings with two-digit hours. An end may be earlier than its start: "18:00" to
 * "02:00" at the Bar des Noctambules runs past midnight, so 01:00 lies inside it although a plain
 * comparison with the start says no. Round the clock is written as "00:00" to "23:59". A note
 * belongs to one slot only, which is why the Trattoria repeats "except Mondays" for lunch and
 * dinner, while at the Stag Inn only the evening is tied to Saturdays. Descriptions quote times
 * too, such as the basket due back by 5 p.m. at the Bakery, which closes at 17:00; change them
 * together, in all three languages.
 */
export const restaurants: Place[] = [
  {
    name: sameName("Le Baobab"),
    picture: "burger",
    position: place("savanna", 10),
    hours: [open("11:00", "17:30", weekdays), open("11:00", "19:00", weekends)],
    about: texts(
      "Des burgers de bœuf belge, un grill au charbon de bois et, derrière la baie vitrée, les girafes qui passent. La terrasse donne sur le point d’eau : à l’heure du goûter, les zèbres y boivent à dix mètres de votre table.",
      "Burgers van Belgisch rund, een grill op houtskool en achter het raam de giraffen die voorbijstappen. Het terras kijkt uit op de drinkplaats: rond vier uur komen de zebra’s er drinken, op tien meter van uw tafel.",
      "Burgers of Belgian beef, a charcoal grill and giraffes strolling past the window. The terrace looks out over the water hole, and at teatime the zebras come to drink ten metres from your table.",
    ),
  },
  {
    name: sameName("Trattoria del Lago"),
    picture: "pizza",
    position: place("lagoon", 7),
    hours: [
      open("11:30", "14:30", texts("sauf le lundi", "niet op maandag", "except Mondays")),
      open("18:00", "21:00", texts("sauf le lundi", "niet op maandag", "except Mondays")),
    ],
    about: texts(
      "La pâte lève deux jours, le four à bois fait le reste en nonante secondes. Prenez place au bord de la lagune et gardez un œil sur votre croûte : les canards, eux, ne la quittent pas des yeux.",
      "Het deeg rijst twee dagen, de houtoven doet de rest in negentig seconden. Neem plaats aan de lagune en hou uw korstje in de gaten. De eenden doen dat ook.",
      "The dough rises for two days, and the wood oven does the rest in ninety seconds. Take a seat by the lagoon and keep an eye on your crust. The ducks certainly will.",
    ),
  },
  {
    name: texts("Pavillon des Bambous", "Bamboepaviljoen", "Bamboo Pavilion"),
    picture: "soup",
    position: place("asia", 10),
    hours: [open("11:30", "17:00")],
    about: texts(
      "Bouillons fumants, nouilles tirées à la main et raviolis vapeur, à déguster sous les lanternes. Les pandas déjeunent de l’autre côté du ruisseau, et ils mettent beaucoup plus de temps que vous.",
      "Dampende bouillon, met de hand getrokken noedels en gestoomde dumplings onder de lampions. Aan de overkant van de beek lunchen de panda’s, en die doen er heel wat langer over dan u.",
      "Steaming broth, hand-pulled noodles and dumplings, served under the lanterns. The pandas have their lunch on the other side of the stream, and they take a great deal longer over it than you will.",
    ),
  },
  {
    name: texts("La Friterie", "De Frituur", "The Chip Shop"),
    picture: "fries",
    position: place("village", 4),
    hours: [open("11:00", "18:00")],
    about: texts(
      "Des bintjes épluchées le matin, deux bains de friture et un cornet en papier, comme il se doit. Quatorze sauces au choix ; la maison penche pour l’andalouse.",
      "Bintjes die ’s ochtends geschild zijn, twee keer gebakken en in een papieren puntzak, zoals het hoort. U kiest uit veertien sauzen. Het huis houdt het op andalouse.",
      "Bintje potatoes peeled this morning, fried twice and served in a paper cone, as Belgium thinks proper. There are fourteen sauces to choose from. The house votes for andalouse.",
    ),
  },
  {
    name: texts("Gaufres & Cie", "Wafels & Co", "Waffles & Co"),
    picture: "waffle",
    position: place("village", 6),
    hours: [open("10:30", "18:00")],
    about: texts(
      "Légère et rectangulaire comme à Bruxelles, ou ronde et perlée de sucre comme à Liège ? Il faut choisir son camp, ou revenir l’après-midi. Les fraises viennent d’un producteur du village voisin, en saison seulement.",
      "Licht en rechthoekig zoals in Brussel, of rond en vol parelsuiker zoals in Luik? Kies een kamp, of kom in de namiddag terug voor het andere. De aardbeien komen van een teler uit het dorp hiernaast, alleen in het seizoen.",
      "Light and rectangular, as in Brussels, or round and full of pearl sugar, as in Liège? Pick a side, or come back in the afternoon for the other. The strawberries come from a grower in the next village, in season only.",
    ),
  },
  {
    name: texts("La Canopée", "De Boomkruin", "The Canopy"),
    picture: "salad",
    position: place("tropics", 10),
    hours: [open("11:00", "16:30")],
    about: texts(
      "Une cuisine de plantes au cœur de la serre : salades croquantes, bols de céréales, galettes de lentilles. Il y fait 24 degrés toute l’année, et il arrive qu’un papillon vienne goûter votre jus de mangue.",
      "Plantaardige keuken midden in de serre: knapperige salades, graankommen en linzenkoekjes. Het is er het hele jaar 24 graden, en soms komt een vlinder van uw mangosap proeven.",
      "Plant-based cooking in the heart of the greenhouse: crisp salads, grain bowls and lentil fritters. It is 24 degrees all year round, and now and then a butterfly will want to try your mango juice.",
    ),
  },
  {
    name: texts("L'Auberge du Cerf", "De Hertenherberg", "The Stag Inn"),
    picture: "chicken",
    position: place("forest", 10),
    hours: [
      open("12:00", "15:00"),
      open("18:00", "21:30", texts("le samedi", "op zaterdag", "on Saturdays")),
    ],
    about: texts(
      "Poulet rôti, croquettes maison et compote de pommes, servis devant la cheminée. Le samedi soir en automne, on coupe la musique : le brame du cerf suffit.",
      "Gebraden kip, huisgemaakte kroketten en appelmoes bij de open haard. Op zaterdagavond in de herfst gaat de muziek uit, want dan burlen de herten.",
      "Roast chicken, home-made croquettes and apple sauce by the fireplace. On Saturday evenings in autumn we turn the music off, since the stags provide their own.",
    ),
  },
  {
    name: texts("Cabane du Pêcheur", "De Vissershut", "Fisherman's Hut"),
    picture: "fish",
    position: place("river", 10),
    hours: [open("11:30", "17:00")],
    about: texts(
      "Truite fumée sur place, fish and chips et croquettes aux crevettes grises de la mer du Nord. Tout notre poisson vient d’une pêche durable. La loutre d’en face exige la même chose.",
      "Ter plaatse gerookte forel, fish-and-chips en garnaalkroketten met Noordzeegarnalen. Al onze vis is duurzaam gevangen. De otter hier tegenover stelt dezelfde eisen.",
      "Trout smoked on the spot, fish and chips, and croquettes with grey North Sea shrimps. All our fish is sustainably caught. The otter across the water insists on nothing less.",
    ),
  },
  {
    name: texts("La Tablée", "De Boerentafel", "The Farm Table"),
    picture: "cake",
    position: place("farm", 10),
    hours: [open("10:00", "17:30")],
    about: texts(
      "Tarte au riz, tarte au sucre et, le mercredi, le gâteau raté de la semaine à moitié prix. On s’assied à la grande table avec les autres. Le lait vient de l’étable, à trente pas.",
      "Rijsttaart, suikertaart en op woensdag de mislukte taart van de week tegen halve prijs. Iedereen schuift aan dezelfde lange tafel aan. De melk komt uit de stal, dertig stappen verder.",
      "Rice tart, sugar tart and, on Wednesdays, the failed cake of the week at half price. Everybody shares the one long table. The milk comes from the barn thirty steps away.",
    ),
  },
  {
    name: texts("La Boulangerie", "De Bakkerij", "The Bakery"),
    picture: "sandwich",
    position: place("village", 8),
    hours: [open("10:00", "17:00")],
    about: texts(
      "Pistolets garnis, baguettes et pain au levain, sortis du four toutes les deux heures. Demandez le panier pique-nique : nappe, couverts et jus de pomme compris, à rapporter avant 17 h.",
      "Belegde pistolets, stokbrood en zuurdesembrood, om de twee uur vers uit de oven. Vraag naar de picknickmand, met tafelkleed, bestek en appelsap. U brengt ze voor 17 uur terug.",
      "Filled rolls, baguettes and sourdough, fresh from the oven every two hours. Ask for the picnic basket, which comes with a tablecloth, cutlery and apple juice. Just bring it back by 5 p.m.",
    ),
  },
  {
    name: sameName("Café du Portail"),
    picture: "coffee",
    position: place("entrance", 4),
    hours: [open("08:30", "18:30")],
    about: texts(
      "Un café fraîchement torréfié avant que le parc n’ouvre, ou un chocolat chaud quand la journée s’achève. Pressé ? Le guichet pour voitures vous sert de 7 h 30 à 11 h.",
      "Vers gebrande koffie voor het park opengaat, of warme chocolademelk als de dag erop zit. Haast? Aan het autoloket wordt u van 7.30 tot 11 uur bediend.",
      "Freshly roasted coffee before the park opens, or hot chocolate when the day is done. In a hurry? The drive-through window serves from 7.30 to 11 a.m.",
    ),
  },
  {
    name: sameName("Le Chariot de Glaces"),
    picture: "icecream",
    position: place("polar", 11),
    hours: [open("11:00", "17:30", texts("d’avril à octobre", "van april tot oktober", "April to October"))],
    about: texts(
      "Douze parfums faits avec le lait de la ferme, dont un bleu banquise au goût tenu secret. En hiver, le chariot se repose : les ours polaires sont alors les seuls à réclamer de la glace.",
      "Twaalf smaken met melk van de boerderij, waaronder een ijsblauwe waarvan het recept geheim is. In de winter rust de kar uit. Alleen de ijsberen vragen dan nog om ijs.",
      "Twelve flavours made with milk from the farm, one of them iceberg blue with a secret recipe. In winter the cart takes a rest, as only the polar bears still ask for ice.",
    ),
  },
  {
    name: sameName("Bar des Noctambules"),
    picture: "drink",
    position: place("village", 2),
    hours: [
      open("18:00", "02:00", texts("vendredi et samedi", "vrijdag en zaterdag", "Fridays and Saturdays")),
    ],
    about: texts(
      "Cocktails, bières de la région et planches à partager pour ceux qui dorment au parc. Un micro placé dans la forêt diffuse en sourdine ce que disent les chouettes.",
      "Cocktails, streekbieren en hapjes om te delen voor wie in het park blijft slapen. Via een microfoon in het bos hoort u zachtjes wat de uilen te vertellen hebben.",
      "Cocktails, local beers and boards to share for those who are sleeping at the park. A microphone out in the forest softly plays whatever the owls have to say.",
    ),
  },
  {
    name: sameName("Le Comptoir des Lodges"),
    picture: "pasta",
    position: place("lodges", 0),
    hours: [open("00:00", "23:59", texts("jour et nuit", "dag en nacht", "day and night"))],
    about: texts(
      "Un plat de pâtes à minuit ou des œufs brouillés à cinq heures : la cuisine ne ferme jamais pour les hôtes des lodges. On vous livre aussi à la porte, de 18 h à 22 h.",
      "Pasta om middernacht of roerei om vijf uur ’s ochtends: voor wie in de lodges slaapt, gaat de keuken nooit dicht. Van 18 tot 22 uur leveren we ook aan huis.",
      "A bowl of pasta at midnight or scrambled eggs at five: the kitchen never closes for guests of the lodges. From 6 to 10 p.m. we also deliver to your door.",
    ),
  },
];
