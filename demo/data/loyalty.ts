/*
 * Holds what a member of the demo can earn, win or read: rewards, coupons, boosters, scratch
 * games, saving cards, receipt codes and news. The lists refer to each other by id, and the
 * compiler does not check these links. A scratch game names its coupon as the string "131", a
 * saving card as the number 132, and both belong to prizeCoupons, not to coupons. In the same way
 * a priority news item has its page in stories, under its own id. Removing or renumbering an entry
 * means following its id through the lists.
 */
import type { Texts } from "../server/world";
import { inDays, pictures, texts } from "./texts";

/**
 * The values are translation keys, not words to show, so a new tag also needs its text in a
 * translation table. Rewards go through this object instead of writing the key out, so that a
 * misspelled tag fails to compile.
 */
const tags = { food: "reward.tag.food", visit: "reward.tag.visit", gift: "reward.tag.gift" };

/**
 * Takes the picture fields from whatever the helper returns, so that the type follows when the
 * helper changes. Rewards are the one list here with a written type. It lets an entry leave out
 * points or tags and still be read in the same way as the others.
 */
interface DemoReward extends ReturnType<typeof pictures> {
  /**
   * Unique among the rewards, but no guide to their order: 107 stands before 106 in the list.
   */
  id: number;
  title: Texts;
  description: Texts;
  /**
   * Missing means that the reward costs nothing, as with the poster, which its text calls free for
   * every member. Code that compares or adds up prices has to allow for undefined: a comparison
   * such as balance >= undefined is false, which would keep the free reward out of reach.
   */
  points?: number;
  /**
   * Keys from the tags object above. A reward may have several, as the breakfast with the lemurs
   * has both visit and gift, or none at all, as the poster has. A filter must therefore cope with
   * a missing list as well as with more than one match.
   */
  tags?: string[];
}

/**
 * The priced rewards stand from cheap to dear: 80, 120, 200, 300, 500 and 1500 points. The free
 * poster sits between the last two, so the list as a whole is not sorted by price, and code that
 * needs an order has to sort for itself. The free one then needs a decision, since subtracting
 * undefined gives NaN, on which a sort cannot rely.
 */
export const rewards: DemoReward[] = [
  {
    id: 101,
    title: texts("Une boisson chaude", "Een warme drank", "A hot drink"),
    description: texts(
      "Un café, un thé ou un chocolat chaud dans le restaurant de votre choix.",
      "Een koffie, een thee of een warme chocolademelk in het restaurant van uw keuze.",
      "A coffee, a tea or a hot chocolate in the restaurant of your choice.",
    ),
    ...pictures("coffee"),
    points: 80,
    tags: [tags.food],
  },
  {
    id: 102,
    title: texts("Une glace deux boules", "Een ijsje met twee bollen", "Two scoops of ice cream"),
    description: texts(
      "Choisissez vos deux parfums au chariot de glaces, près des manchots.",
      "Kies uw twee smaken aan de ijskar bij de pinguïns.",
      "Pick your two flavours at the ice cream cart by the penguins.",
    ),
    ...pictures("icecream"),
    points: 120,
    tags: [tags.food],
  },
  {
    id: 103,
    title: texts("Un tour en petit train", "Een rit met het treintje", "A ride on the little train"),
    description: texts(
      "Un tour du parc pour toute la famille, jusqu’à cinq personnes.",
      "Een rit door het park voor het hele gezin, tot vijf personen.",
      "A tour of the park for the whole family, up to five people.",
    ),
    ...pictures("train"),
    points: 200,
    tags: [tags.visit],
  },
  {
    id: 104,
    title: texts("Parking offert", "Gratis parkeren", "Free parking"),
    description: texts(
      "Votre voiture se repose gratuitement pendant une journée de visite.",
      "Uw wagen staat een hele bezoekdag gratis op de parking.",
      "Your car rests free of charge for one day of your visit.",
    ),
    ...pictures("parking"),
    points: 300,
    tags: [tags.visit],
  },
  {
    id: 105,
    title: texts("Peluche panda roux", "Knuffel rode panda", "Red panda soft toy"),
    description: texts(
      "À retirer à la boutique de l’entrée. Un euro par peluche va à la protection des pandas roux.",
      "Af te halen in de winkel aan de ingang. Eén euro per knuffel gaat naar de bescherming van rode panda’s.",
      "Pick it up at the shop by the entrance. One euro of each toy goes to protecting red pandas.",
    ),
    ...pictures("toy"),
    points: 500,
    tags: [tags.gift],
  },
  {
    id: 107,
    title: texts("Un poster à colorier", "Een kleurposter", "A poster to colour in"),
    description: texts(
      "Offert à chaque membre, à l’accueil du parc.",
      "Gratis voor elk lid, aan het onthaal van het park.",
      "Free for every member, at the park’s reception.",
    ),
    ...pictures("zebra"),
  },
  {
    id: 106,
    title: texts("Petit-déjeuner avec les lémuriens", "Ontbijt met de maki’s", "Breakfast with the lemurs"),
    description: texts(
      "Avant l’ouverture, prenez le petit-déjeuner sur l’île des lémuriens avec leur soigneuse.",
      "Ontbijt vóór openingstijd op het makieiland, samen met hun verzorgster.",
      "Before the gates open, have breakfast on the lemurs’ island with their keeper.",
    ),
    ...pictures("lemur"),
    points: 1500,
    tags: [tags.visit, tags.gift],
  },
];

/** Coupon 123 can also be chosen in the restaurants' menus. */
export const coupons = [
  {
    id: 121,
    title: texts("−20 % sur une pizza", "−20 % op een pizza", "20% off a pizza"),
    description: texts(
      "Valable sur toutes les pizzas, à table ou à emporter.",
      "Geldig op alle pizza’s, ter plaatse of om mee te nemen.",
      "On every pizza, to eat in or to take away.",
    ),
    ...pictures("pizza"),
    endDate: inDays(30),
    storeIds: [2, 4],
    orderTypeIds: [1, 2],
    orderSourceIds: [1, 2],
    isMarketingAutomation: false,
    /** It has no code of its own: the order takes it off the price. */
    inOrderOnly: true,
  },
  {
    id: 122,
    title: texts("10 % à la boutique", "10 % in de winkel", "10% at the gift shop"),
    description: texts(
      "Sur tous les jouets et livres, hors promotions.",
      "Op al het speelgoed en alle boeken, behalve promoties.",
      "On all toys and books, except those already on offer.",
    ),
    ...pictures("gift"),
    endDate: inDays(60),
    storeIds: [],
    orderTypeIds: [],
    orderSourceIds: [4],
    isMarketingAutomation: false,
  },
  {
    id: 123,
    title: texts("Une gaufre offerte", "Een gratis wafel", "A free waffle"),
    description: texts(
      "Avec chaque menu commandé dans un restaurant du parc.",
      "Bij elk menu dat u in een restaurant van het park bestelt.",
      "With every menu ordered in one of the park’s restaurants.",
    ),
    ...pictures("waffle"),
    endDate: inDays(45),
    storeIds: [],
    orderTypeIds: [],
    orderSourceIds: [],
    isMarketingAutomation: false,
  },
  {
    id: 124,
    title: texts("Rien que pour vous : 5 €", "Alleen voor u: €\u00a05", "Just for you: €5"),
    description: texts(
      "Merci de votre dernière visite ! Cinq euros de réduction dès 25 € d’achat.",
      "Bedankt voor uw laatste bezoek! Vijf euro korting vanaf € 25.",
      "Thank you for your last visit! Five euros off when you spend €25 or more.",
    ),
    ...pictures("membership"),
    endDate: inDays(14),
    storeIds: [],
    orderTypeIds: [],
    orderSourceIds: [],
    isMarketingAutomation: true,
  },
];

/** These join a member's coupons once they are won. */
export const prizeCoupons = [
  {
    id: 131,
    title: texts("Gagné : une crêpe au sucre", "Gewonnen: een suikerpannenkoek", "Won: a sugar pancake"),
    description: texts(
      "Grattée et gagnée ! Montrez ce code à la caisse.",
      "Gekrast en gewonnen! Toon deze code aan de kassa.",
      "Scratched and won! Show this code at the till.",
    ),
    ...pictures("cake"),
    endDate: inDays(30),
    storeIds: [],
    orderTypeIds: [],
    orderSourceIds: [],
    isMarketingAutomation: true,
  },
  {
    id: 132,
    title: texts("Un repas enfant offert", "Een gratis kindermenu", "A free children’s meal"),
    description: texts(
      "Votre carte de gourmand est complète : le prochain repas enfant est pour nous.",
      "Uw smulkaart is vol: het volgende kindermenu is van ons.",
      "Your foodie card is full: the next children’s meal is on us.",
    ),
    ...pictures("fries"),
    endDate: inDays(90),
    storeIds: [],
    orderTypeIds: [],
    orderSourceIds: [],
    isMarketingAutomation: true,
  },
];

/**
 * Tells which kind of booster an entry is. The numbers are not consecutive, so they must not be
 * taken for positions in a list. Of the four kinds, custom is the one used more than once below,
 * and the only one whose entries carry a button.
 */
export const boosterTypes = { advancedProfile: 1, custom: 3, memberGetMember: 4, birthday: 5 };
/**
 * Says how to read a buttonUrl. An external one here is a page's address, with ":language" as a
 * place to be filled in, and an internal one is a route of the app, such as "/map/main". Both
 * start with a slash, so the address alone does not tell them apart, and the type has to be set
 * along with it.
 */
const buttonActions = { externalUrl: 1, internalUrl: 2 };

/**
 * The points promised in the texts, 100 for the questions and 50 for each friend, stand in no
 * field written here, so a change of the amount must be made in the wording of the three
 * languages. Completion has three forms: true for the installed app, left out for most entries,
 * and present but undefined for the invitation. The last two differ when objects are spread: {
 * isCompleted: false, ...booster } keeps false if the field is left out, but ends as undefined if
 * it is there. Do not drop that field as needless.
 */
export const boosters = [
  {
    id: 201,
    title: texts("Parlez-nous de vous", "Vertel ons over uzelf", "Tell us about yourself"),
    description: texts(
      "Quelques questions sur vos animaux préférés, et 100 points pour vous.",
      "Enkele vragen over uw lievelingsdieren, en 100 punten voor u.",
      "A few questions about your favourite animals, and 100 points for you.",
    ),
    ...pictures("giraffe"),
    boosterTypeId: boosterTypes.advancedProfile,
  },
  {
    id: 202,
    title: texts("Invitez un ami", "Nodig een vriend uit", "Invite a friend"),
    description: texts(
      "Votre ami s’inscrit avec votre code : vous recevez chacun 50 points.",
      "Uw vriend schrijft zich in met uw code: u krijgt allebei 50 punten.",
      "Your friend signs up with your code: you both get 50 points.",
    ),
    ...pictures("meerkat"),
    boosterTypeId: boosterTypes.memberGetMember,
    // It can be done again and again: the platform does not say whether it is completed.
    isCompleted: undefined,
  },
  {
    id: 203,
    title: texts("Joyeux anniversaire !", "Gelukkige verjaardag!", "Happy birthday!"),
    description: texts(
      "Le jour de votre anniversaire, vos points comptent double.",
      "Op uw verjaardag tellen uw punten dubbel.",
      "On your birthday every point counts twice.",
    ),
    ...pictures("cake"),
    boosterTypeId: boosterTypes.birthday,
  },
  {
    id: 204,
    title: texts("Comment gagner des points ?", "Hoe verdient u punten?", "How do I earn points?"),
    description: texts(
      "Un euro dépensé, un point gagné. Toutes les règles en une page.",
      "Eén euro uitgegeven, één punt verdiend. Alle regels op één pagina.",
      "One euro spent, one point earned. All the rules on one page.",
    ),
    ...pictures("owl"),
    boosterTypeId: boosterTypes.custom,
    buttonTitle: texts("Lire les règles", "Lees de regels", "Read the rules"),
    buttonActionTypeId: buttonActions.externalUrl,
    buttonUrl: "/pages/legal/loyalty_terms/:language",
  },
  {
    id: 205,
    title: texts("Trouvez le renard", "Zoek de vos", "Find the fox"),
    description: texts(
      "Il se cache bien. La carte du parc vous met sur la piste.",
      "Hij verstopt zich goed. De kaart van het park zet u op het spoor.",
      "He hides well. The map of the park puts you on his trail.",
    ),
    ...pictures("fox"),
    boosterTypeId: boosterTypes.custom,
    buttonTitle: texts("Ouvrir la carte", "Open de kaart", "Open the map"),
    buttonActionTypeId: buttonActions.internalUrl,
    buttonUrl: "/map/main",
  },
  {
    id: 206,
    title: texts("Installez l’application", "Installeer de app", "Install the app"),
    description: texts("C’est fait, merci !", "Dat is gebeurd, dank u!", "Done, thank you!"),
    ...pictures("parrot"),
    boosterTypeId: boosterTypes.custom,
    isCompleted: true,
  },
];

/**
 * Decides what the prizeData of a game means. With coupon it is the id of a prize coupon written
 * as text, so "131" must be turned into a number before it equals the id 131. With url it is an
 * address, as for the lion's portrait, and turning that into a number gives NaN. Look at the type
 * first, and change the two together.
 */
export const prizeTypes = { coupon: 4, url: 5 };

/** Scratch games. Every member gets these games once; who wins is settled before the scratching. */
export const vouchers = [
  {
    id: 301,
    title: texts("Grattez et dégustez", "Kras en smul", "Scratch and savour"),
    description: texts(
      "Une crêpe se cache peut-être sous la carte.",
      "Misschien zit er een pannenkoek onder de kaart.",
      "There may be a pancake under the card.",
    ),
    ...pictures("waffle"),
    prizeTypeId: prizeTypes.coupon,
    games: [
      { hasWon: true, prizeData: "131" },
      { hasWon: false, prizeData: "" },
    ],
  },
  {
    id: 302,
    title: texts("Un lion pour votre écran", "Een leeuw voor uw scherm", "A lion for your screen"),
    description: texts(
      "Grattez et gagnez le portrait de Simbo, notre lion.",
      "Kras en win het portret van Simbo, onze leeuw.",
      "Scratch and win the portrait of Simbo, our lion.",
    ),
    ...pictures("lion"),
    prizeTypeId: prizeTypes.url,
    games: [{ hasWon: true, prizeData: "/img/scene/lion.webp" }],
  },
];

/** Each purchase at a till puts a stamp on every card; a full card is worth its prize. */
export const savingCards = [
  {
    id: 401,
    title: texts("Carte du gourmand", "Smulkaart", "Foodie card"),
    description: texts(
      "Cinq achats, un repas enfant offert.",
      "Vijf aankopen, één gratis kindermenu.",
      "Five purchases, one free children’s meal.",
    ),
    image: "/img/scene/fries.webp",
    stampsQuantities: 5,
    prize: { points: 0, couponId: 132 },
  },
  {
    id: 402,
    title: texts("Carte de l’explorateur", "Ontdekkerskaart", "Explorer card"),
    description: texts(
      "Trois achats, 75 points.",
      "Drie aankopen, 75 punten.",
      "Three purchases, 75 points.",
    ),
    image: "/img/scene/elephant.webp",
    stampsQuantities: 3,
    prize: { points: 75, couponId: 0 },
  },
];

/** Codes printed on receipts, with the points they are worth. Each serves once. */
export const receipts: Record<string, number> = {
  "WILD-MERE-LION-2025": 45,
  "WILD-MERE-PAND-2026": 30,
  "ABCD-EFGH-IJKL-MNOP": 10,
};

/**
 * The page that a priority item's card opens on the kit's home. The app writes an item's address out below its text,
 * unless it holds the word "NoTranslation".
 */
const cardPage = (id: number) => `/pages/news/${id}/:language?inText=NoTranslation`;

/**
 * The offsets given to inDays run -2, -5, -9, -16, so a new item belongs at the top if the list is
 * to keep its order. They are worked out when the module loads, which keeps the news recent at
 * each start. The two items with a priority get their address from cardPage: cardPage(502) gives
 * "/pages/news/502/:language?inText=NoTranslation", and stories has the text under 502. The id is
 * written out again in that call, so a copied item needs both changed, and a story of its own.
 * Despite its name, isPriority holds a number: 0, 3 or 1.
 */
export const news = [
  {
    id: 501,
    title: texts("Deux loutres sont nées", "Twee otters geboren", "Two otters are born"),
    description: texts(
      "Mochi et Miso, cent grammes chacune, sont nées à l’aube dans leur terrier au bord de la rivière. Leur mère les porte encore dans sa gueule. À trois mois, elles nageront pour la première fois, face au pont. [Naissance]",
      "Mochi en Miso, elk honderd gram, zijn bij zonsopgang geboren in hun hol aan de rivier. Hun moeder draagt hen nog in haar bek. Na drie maanden zwemmen ze voor het eerst, tegenover de brug. [Geboorte]",
      "Mochi and Miso, a hundred grams each, were born at dawn in their den by the river. Their mother still carries them in her mouth. At three months they will swim for the first time, facing the bridge. [Birth]",
    ),
    ...pictures("otter"),
    url: "",
    priority: 0,
    isPriority: 0,
    startDate: inDays(-2),
  },
  {
    id: 502,
    title: texts("Nocturnes de Noël", "Kerstavonden", "Christmas evenings"),
    description: texts(
      "Mille lanternes, des marrons chauds et les animaux de la nuit : le parc ouvre jusqu’à 21 h.",
      "Duizend lantaarns, warme kastanjes en de dieren van de nacht: het park is open tot 21 uur.",
      "A thousand lanterns, hot chestnuts and the animals of the night: the park opens until 9 pm.",
    ),
    ...pictures("christmas"),
    url: cardPage(502),
    priority: 1,
    isPriority: 3,
    startDate: inDays(-5),
  },
  {
    id: 503,
    title: texts("Un nouveau spectacle d’oiseaux", "Een nieuwe vogelshow", "A new bird show"),
    description: texts(
      "Aigles, chouettes et aras volent au-dessus de vos têtes, chaque jour à 14 h 30.",
      "Arenden, uilen en ara’s vliegen over uw hoofd, elke dag om 14.30 uur.",
      "Eagles, owls and macaws fly over your heads, every day at 2.30 pm.",
    ),
    ...pictures("eagle"),
    url: "",
    priority: 0,
    isPriority: 0,
    startDate: inDays(-9),
  },
  {
    id: 504,
    title: texts("Dormir près des loups", "Slapen bij de wolven", "Sleep by the wolves"),
    description: texts(
      "Les lodges de la forêt ouvrent leurs réservations pour le printemps.",
      "De boslodges nemen reservaties aan voor de lente.",
      "The forest lodges now take bookings for spring.",
    ),
    ...pictures("lodge"),
    url: cardPage(504),
    priority: 2,
    isPriority: 1,
    startDate: inDays(-16),
  },
];

/** Pages behind the news, by the item's id. */
export const stories: Record<string, { title: Texts; content: Texts }> = {
  502: {
    title: texts("Nocturnes de Noël", "Kerstavonden", "Christmas evenings"),
    content: texts(
      "Les lanternes s’allument à 17 h. Suivez-les jusqu’aux loups, qui ne se réveillent qu’à la nuit tombée.",
      "De lantaarns gaan om 17 uur aan. Volg ze tot bij de wolven, die pas wakker worden als het donker is.",
      "The lanterns are lit at 5 pm. Follow them to the wolves, who only wake after dark.",
    ),
  },
  504: {
    title: texts("Dormir près des loups", "Slapen bij de wolven", "Sleep by the wolves"),
    content: texts(
      "Chaque lodge accueille quatre personnes, derrière une grande baie qui donne sur la forêt.",
      "Elke lodge biedt plaats aan vier personen, achter een groot raam dat uitkijkt op het bos.",
      "Each lodge sleeps four, behind a wide window that looks out on the forest.",
    ),
  },
};

/** Messages sent to members, which the home marks as unread until they are opened. */
export const messageCampaigns = [{ id: 601 }, { id: 602 }];
