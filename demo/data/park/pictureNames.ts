/*
 * Gathers picture names from the park's content into three lists, grouped by the kind of picture
 * asked for. The content modules are read once, when this module loads, so an entry added to one
 * of those lists brings its picture along without a change here. Drawings are the exception: they
 * come from the keys of two word tables plus two names written out by hand.
 */
import { animals } from "./animals";
import { hotels } from "./hotels";
import { interestPoints } from "./interestPoints";
import { plasticCards } from "./memberCards";
import { news } from "./news";
import { parkPages } from "./parkPages";
import { restaurants } from "./restaurants";
import { shops } from "./shops";
import { shows } from "./shows";
import { ticketPages } from "./ticketPages";
import { visitPages } from "./visitPages";
import { classWords, dietWords } from "./words";

/**
 * Both the scene and the pin list draw on this, so a new animal, restaurant, show or shop needs
 * its picture in both forms. The animals are grouped under keys, hence the flattening; the other
 * three are plain lists.
 */
const pinned = [...Object.values(animals).flat(), ...restaurants, ...shows, ...shops];
/**
 * Pages sit under keys in both groups, so only their values count. They feed the scenes but not
 * the pins.
 */
const pages = [visitPages, parkPages].flatMap((group) => Object.values(group));

/**
 * Owners without a picture vanish, because an empty array flattens to nothing. The Set keeps the
 * first of any repeated name: pictures "a", none, "b", "a" give ["a", "b"]. Repeats are removed
 * within one call only, not between calls.
 */
const names = (...owners: { picture?: string }[][]) => [
  ...new Set(owners.flat().flatMap(({ picture }) => picture ?? [])),
];

/** Every picture that the park's content shows, by the address it stands under. */
export const pictureNames = {
  scene: [
    ...names(pinned, pages, hotels, ticketPages, news),
    ...new Set(plasticCards.map((card) => card.portrait)),
  ],
  pin: names(pinned, interestPoints),
  drawing: [...Object.keys(classWords), ...Object.keys(dietWords), "leaves", "skyline"],
};
