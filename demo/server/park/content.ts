/*
 * Answers the park's content requests from the data files, with one GET address for each entry of
 * `resources`. Each entry is a function that turns data records into the fields of the answer when
 * the request comes, and puts the server's origin in front of picture and page addresses. Animals,
 * restaurants, shows and shops share one base record for their pins, to which position and texts
 * are added. The routes for news pictures, pages and members are registered along with these.
 */
import { animals } from "../../data/park/animals";
import type { Animal } from "../../data/park/animals/animal";
import { hotels } from "../../data/park/hotels";
import { infoPages } from "../../data/park/infoPages";
import { interestPoints } from "../../data/park/interestPoints";
import { cardTypes, type NewsCard, news } from "../../data/park/news";
import type { Place, Slot } from "../../data/park/place";
import { restaurants } from "../../data/park/restaurants";
import { shops } from "../../data/park/shops";
import { shows } from "../../data/park/shows";
import { theme } from "../../data/park/theme";
import { classWords, dietWords } from "../../data/park/words";
import { place, type Zone } from "../../data/parkPlan";
import { type Language, languages, type Routes, type Texts } from "../world";
import { toHtml } from "./markup";
import { memberRoutes } from "./members";
import { newsPictureRoutes } from "./newsPictures";
import { pageAddress, pageRoutes } from "./pages";
import { inFields, localizedText } from "./wording";

export const parkRoutes: Routes = (app, world) => {
  for (const [resource, records] of Object.entries(resources)) {
    // The origin is read inside the handler because it is still empty while routes are registered:
    // createServer fills it in after listening. Handing it over earlier would give addresses
    // without a host.
    app.get(`/park/api/${resource}`, async () => ({ ServiceResultData: records(world.origin) }));
  }
  newsPictureRoutes(app, world);
  pageRoutes(app, world);
  memberRoutes(app, world);
};

const resources: Record<string, (origin: string) => unknown[]> = {
  // The picture address comes after the spread, so it wins over a field of the same name in the
  // theme.
  themes: (origin) => [{ ...theme, HomeBottomImageUrl: drawing(origin, "skyline") }],
  news: (origin) => news.map((card) => newsRecord(origin, card)),
  restaurants: (origin) => restaurants.map((restaurant) => placeRecord(origin, restaurant, "restaurant")),
  animations: (origin) => shows.map((show) => placeRecord(origin, show, "animation")),
  shops: (origin) => shops.map((shop) => placeRecord(origin, shop, "shop")),
  resorts: (origin) =>
    hotels.map((hotel) => ({
      Name: localizedText(hotel.title),
      ListImageUrl: scene(origin, hotel.picture, "hotel"),
      Url: localizedText(inEach((language) => pageAddress(origin, hotel, language))),
    })),
  // The index of an animal in its zone's list is the spot handed to `place`, so reordering the
  // list gives the animals other spots.
  animals: (origin) =>
    Object.entries(animals).flatMap(([zone, residents]) =>
      residents.map((animal, spot) => animalRecord(origin, animal, place(zone as Zone, spot))),
    ),
  // These points bring their own slug and have no name, so they don't go through `pinned`. The
  // category also serves as the kind of the pin.
  interestPoints: (origin) =>
    interestPoints.map(({ category, picture, position, slug }) => ({
      Slug: slug,
      Category: category,
      PinImageUrl: pin(origin, picture, category),
      ...position,
    })),
  otherPages: (origin) =>
    Object.entries(infoPages).map(([type, { picture, text }]) => ({
      Type: type,
      Url: `${origin}/img/backdrop/${picture}.webp`,
      ...inFields(
        "Content",
        inEach((language) => toHtml(text[language], language, origin)),
      ),
    })),
};

/** Another occasion gives another view of the same subject: a show with seals doesn't repeat the seals' own picture. */
const scene = (origin: string, name: string, occasion: string) =>
  `${origin}/img/scene/${name}.webp?of=${occasion}`;
/** Pins wear the colour of their kind's filter. */
const pin = (origin: string, name: string, kind: string) => `${origin}/img/pin/${name}.png?kind=${kind}`;
const drawing = (origin: string, name: string) => `${origin}/img/drawing/${name}.svg`;

/**
 * Calls `write` once for each language and keys the results by language code, the shape that
 * `localizedText` and `inFields` are given here.
 */
const inEach = (write: (language: Language) => string) =>
  Object.fromEntries(languages.map((language) => [language, write(language)])) as Texts;

/** What everything with a pin on the map has. Its English name, written as in an address, tells it from all others. */
const pinned = (origin: string, { name, picture }: Pick<Place, "name" | "picture">, kind: string) => ({
  Slug: name["en-GB"]
    .normalize("NFD")
    .replace(/[\u0300-\u036f’']/g, "")
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-"),
  Name: localizedText(name),
  ListImageUrl: scene(origin, picture, kind),
  DetailImageUrl: `${scene(origin, picture, kind)}&size=large`,
  PinImageUrl: pin(origin, picture, kind),
});

/**
 * Shared by restaurants, shows and shops, which have hours and a fixed position. Animals have
 * neither, hence a record function of their own.
 */
const placeRecord = (origin: string, place: Place, kind: string) => ({
  ...pinned(origin, place, kind),
  ...place.position,
  Description: localizedText(place.about),
  OpeningHours: place.hours.map(openingHour),
});

/** The app takes an end at midnight for no end at all. */
const openingHour = ({ end = "00:00", note, start }: Slot) => ({
  StartHour: `${start}:00`,
  EndHour: `${end}:00`,
  Info: note ? localizedText(note) : null,
});

/**
 * NFD splits an accented letter into the letter and its accent, so "Écureuil" gives "E" and not
 * "É". An empty text gives an empty letter.
 */
const firstLetter = (text: string) => text.normalize("NFD").charAt(0).toUpperCase();

function animalRecord(origin: string, animal: Animal, position: ReturnType<typeof place>) {
  const { about, diet, eats, facts, kind, name } = animal;
  // A box without a value would look as if it had failed to load.
  const fact = (text?: Texts) => localizedText(text ?? inEach(() => "–"));
  // ReferredLetter is worked out for each language, since the same animal may begin with another
  // letter there. A text in `eats` replaces the general words for the diet, but the food icon
  // still follows `diet`.
  return {
    ...pinned(origin, animal, "animal"),
    ...position,
    Description: localizedText(about),
    ReferredLetter: localizedText(inEach((language) => firstLetter(name[language]))),
    AnimalClass: localizedText(classWords[kind]),
    Alimentation: localizedText(eats ?? dietWords[diet]),
    Weight: fact(facts.weight),
    Longevity: fact(facts.life),
    Width: fact(facts.length),
    AnimalHeight: fact(facts.height),
    ClassIconUrl: drawing(origin, kind),
    FoodIconUrl: drawing(origin, diet),
    DetailsBackgroundImageUrl: drawing(origin, "leaves"),
  };
}

/**
 * Cards of the picture type show a plain scene, and the other types take theirs from /img/news/. A
 * card without a picture gets an empty address, and without a view of its own it uses "news".
 */
function cardPicture(origin: string, { picture, type, view = "news" }: NewsCard) {
  if (!picture) return "";
  return type === cardTypes.picture
    ? scene(origin, picture, view)
    : `${origin}/img/news/${picture}.webp?of=${view}`;
}

function newsRecord(origin: string, card: NewsCard) {
  const { button, page, text, title, type } = card;
  // Stays undefined for a card without a page, which makes all three address fields below null.
  const address =
    page &&
    inFields(
      "Url",
      inEach((language) => pageAddress(origin, page, language)),
    );
  // The French address goes into the plain `Url` and only Dutch and English have a suffix, so
  // `address` can't be spread like the titles. A card without text still gets its Content fields,
  // filled with empty strings.
  return {
    TypeId: type,
    ListImageUrl: cardPicture(origin, card),
    ...inFields("Title", title),
    ...inFields("Content", text ?? inEach(() => "")),
    ...inFields("Btn", button),
    Url: address?.UrlFR ?? null,
    UrlNL: address?.UrlNL ?? null,
    UrlEN: address?.UrlEN ?? null,
  };
}
