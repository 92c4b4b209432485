/*
 * Builds the list of the park's stores once, when the module loads, as plain records that differ
 * mostly in their optional fields. Each record gets its position from `place`, its description in
 * three languages from `texts`, and nearly all its hours from `open`, which turns lists of days
 * and periods into flat rows. Amenities come from one shared table, so stores with the same
 * amenity point to the same object. Order counts: the first record has a role of its own.
 */
import { OrderTypes } from "../../platform-client/enums";
import type { Texts } from "../server/world";
import { place } from "./parkPlan";
import { texts } from "./texts";

/** One opening period; without hours the day is closed. 2400 is midnight, and a closing before the opening is tomorrow's. */
export interface OpeningHour {
  /** 1 is Monday, 7 is Sunday. */
  day: number;
  /**
   * Four digits as a string, hours then minutes, so that "0930" keeps its leading zero.
   */
  opening?: string;
  /**
   * The row stays under the day on which it opens: day 5 from "1800" to "0200" runs from Friday
   * evening into Saturday, and Saturday needs no row for those two hours.
   */
  closing?: string;
}

export interface StoreData {
  id: number;
  /**
   * One string for all languages, unlike the description.
   */
  title: string;
  description: Texts;
  position: { Lat: number; Long: number };
  phone: string;
  takesBookings?: boolean;
  /** Sections of the restaurants' menu that it serves; a store without them takes no orders in the app. */
  serves?: string[];
  /**
   * May be empty but not absent: the shop with id 8 has []. A type with hours of its own comes
   * with the matching list, as DRIVE does with `driveHours` in store 5 and DELIVERY with
   * `deliveryHours` in store 4.
   */
  orderTypes: number[];
  /**
   * A day can have several rows, one for each period, or a single row without times when it is
   * closed. Sunday at store 2 has three.
   */
  hours: OpeningHour[];
  /**
   * Stands apart from `hours` and need not fall within them: store 5 serves cars from "0730", an
   * hour before its door opens at "0830".
   */
  driveHours?: OpeningHour[];
  deliveryHours?: OpeningHour[];
  /**
   * Set beside the usual hours, not in place of them: store 7 keeps its full week of rows.
   */
  temporarilyClosed?: boolean;
  services?: { title: Texts; picture: string }[];
  /** Partners that bring the meals. */
  deliveries?: { name: string; picture: string }[];
}

/**
 * The numbers follow `OpeningHour.day`, so 1 to 5 run from Monday to Friday.
 */
const weekdays = [1, 2, 3, 4, 5];
const weekend = [6, 7];
const everyDay = [...weekdays, ...weekend];
/**
 * Makes one row for each pair of day and period, grouped by day: `open([2, 3], ["1130", "1430"],
 * ["1800", "2100"])` gives four rows, both of day 2 and then both of day 3. Without periods it
 * gives no rows at all, which is why a closed Monday is written by hand as `{ day: 1 }`.
 */
const open = (days: number[], ...periods: [opening: string, closing: string][]): OpeningHour[] =>
  days.flatMap((day) => periods.map(([opening, closing]) => ({ day, opening, closing })));

/**
 * Stores hold references to these entries, not copies, so a change made to one while the app runs
 * would show in every store that lists it.
 */
const services = {
  terrace: { title: texts("Terrasse", "Terras", "Terrace"), picture: "restaurant" },
  children: { title: texts("Coin enfants", "Kinderhoek", "Children’s corner"), picture: "toy" },
  vegetarian: {
    title: texts("Plats végétariens", "Vegetarische gerechten", "Vegetarian dishes"),
    picture: "salad",
  },
  view: {
    title: texts("Vue sur les animaux", "Uitzicht op de dieren", "View of the animals"),
    picture: "giraffe",
  },
};

// The first store sells the tickets: the app’s shop takes its menu from there.
export const stores: StoreData[] = [
  {
    id: 1,
    title: "Wildmere",
    description: texts(
      "Billets, parking et cartes membre.",
      "Tickets, parking en memberships.",
      "Tickets, parking and memberships.",
    ),
    position: place("entrance", 0),
    phone: "+32 68 55 01 00",
    orderTypes: [OrderTypes.ONSITE],
    hours: open(everyDay, ["0930", "1800"]),
  },
  {
    id: 2,
    title: "Trattoria del Lago",
    description: texts(
      "Pizzas au feu de bois au bord de la lagune.",
      "Pizza’s uit de houtoven aan de lagune.",
      "Wood-fired pizzas by the lagoon.",
    ),
    position: place("lagoon", 7),
    phone: "+32 68 55 01 02",
    takesBookings: true,
    serves: ["pizzas", "light", "desserts", "drinks"],
    orderTypes: [OrderTypes.ONSITE, OrderTypes.TAKEAWAY],
    // Closed on Monday; on Sunday it also serves breakfast.
    hours: [
      { day: 1 },
      ...open([2, 3, 4, 5], ["1130", "1430"], ["1800", "2100"]),
      ...open([6], ["1130", "2200"]),
      ...open([7], ["0900", "1030"], ["1130", "1500"], ["1800", "2100"]),
    ],
    services: [services.terrace, services.vegetarian],
  },
  {
    id: 3,
    title: "Le Baobab",
    description: texts(
      "Burgers et grillades face aux girafes.",
      "Burgers en grill met zicht op de giraffen.",
      "Burgers and grill facing the giraffes.",
    ),
    position: place("savanna", 10),
    phone: "+32 68 55 01 03",
    takesBookings: true,
    serves: ["burgers", "light", "children", "desserts", "drinks"],
    orderTypes: [OrderTypes.ONSITE, OrderTypes.TAKEAWAY],
    hours: [...open(weekdays, ["1100", "1730"]), ...open(weekend, ["1100", "1900"])],
    services: [services.view, services.children, services.terrace],
  },
  {
    id: 4,
    title: "Le Comptoir des Lodges",
    description: texts(
      "Ouvert jour et nuit pour les hôtes des lodges.",
      "Dag en nacht open voor de gasten van de lodges.",
      "Open day and night for the guests of the lodges.",
    ),
    position: place("lodges", 0),
    phone: "+32 68 55 01 04",
    serves: ["burgers", "pizzas", "light", "children", "desserts", "drinks"],
    orderTypes: [OrderTypes.ONSITE, OrderTypes.TAKEAWAY, OrderTypes.CURBSIDE, OrderTypes.DELIVERY],
    hours: open(everyDay, ["0000", "2400"]),
    deliveryHours: open(everyDay, ["1800", "2200"]),
    deliveries: [{ name: "Lodge Express", picture: "lodge" }],
    services: [services.vegetarian],
  },
  {
    id: 5,
    title: "Café du Portail",
    description: texts(
      "Un café avant la visite, aussi au volant.",
      "Koffie vóór het bezoek, ook aan het stuur.",
      "Coffee before your visit, at the wheel too.",
    ),
    position: place("entrance", 4),
    phone: "+32 68 55 01 05",
    serves: ["light", "desserts", "drinks"],
    orderTypes: [OrderTypes.TAKEAWAY, OrderTypes.DRIVE],
    hours: open(everyDay, ["0830", "1830"]),
    driveHours: open(everyDay, ["0730", "1100"]),
  },
  {
    id: 6,
    title: "Bar des Noctambules",
    description: texts(
      "Boissons et petite cuisine jusque tard dans la nuit.",
      "Drankjes en hapjes tot diep in de nacht.",
      "Drinks and small dishes until late at night.",
    ),
    position: place("village", 2),
    phone: "+32 68 55 01 06",
    serves: ["light", "drinks"],
    orderTypes: [OrderTypes.ONSITE],
    hours: open([5, 6], ["1800", "0200"]),
  },
  {
    id: 7,
    title: "Le Chariot de Glaces",
    description: texts(
      "En hiver, le chariot se repose.",
      "In de winter rust de ijskar uit.",
      "The cart takes a rest in winter.",
    ),
    position: place("polar", 11),
    phone: "+32 68 55 01 07",
    serves: ["desserts", "drinks"],
    orderTypes: [OrderTypes.TAKEAWAY],
    hours: open(everyDay, ["1100", "1730"]),
    temporarilyClosed: true,
  },
  {
    id: 8,
    title: "Boutique de la Savane",
    description: texts(
      "Peluches, livres et jouets en bois.",
      "Knuffels, boeken en houten speelgoed.",
      "Soft toys, books and wooden toys.",
    ),
    position: place("entrance", 5),
    phone: "+32 68 55 01 08",
    orderTypes: [],
    hours: open(everyDay, ["1000", "1830"]),
  },
  {
    id: 9,
    title: "La Cabane du Gardien",
    description: texts(
      "Un guichet qui ne ferme jamais, pour les lève-tôt et les couche-tard.",
      "Een loket dat nooit sluit, voor vroege vogels en nachtuilen.",
      "A hatch that never closes, for early birds and night owls.",
    ),
    position: place("forest", 10),
    phone: "+32 68 55 01 09",
    serves: ["burgers", "light", "desserts", "drinks"],
    orderTypes: [OrderTypes.ONSITE, OrderTypes.TAKEAWAY],
    hours: open(everyDay, ["0000", "2400"]),
  },
];
