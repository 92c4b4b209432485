/*
 * Checks the texts against the source code itself: it reads the files of the app's folders,
 * collects the translation keys they name by pattern, and looks each up in the app's own table and
 * in the served one. Nothing of the app is rendered. Each test gathers the offenders in a list and
 * expects it to be empty, so a failure names them all at once.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join, relative } from "node:path";
import { Translations } from "../../src/Common/translations";
import { ownTexts } from "./messages";
import { serverTranslations } from "./translations";

const languages = ["fr-BE", "nl-BE", "en-GB"] as const;
/**
 * Later spreads win, so a server text replaces an own text of the same key, in the same order as
 * when the demo starts.
 */
const served = { ...ownTexts, ...serverTranslations };

const root = join(__dirname, "../..");
const floors = ["device", "framework", "velmora-ui", "platform-client", "trevixkit-app", "src"];

/** Dotted words that are no keys: files, hosts and identifiers of apps. */
const otherName =
  /\.(html|jpe?g|js|json|mp3|otf|png|svg|ttf|wasm|wav|webp|xlsx)$|\.(be|com|example|net|org)$|^(com|www)\./;

/**
 * Gives the first capture group of each match, so a pattern needs the g flag, without which
 * `matchAll` throws, and its key in group one.
 */
const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map((match) => match[1]);

/**
 * A line comment counts only at the start of a line or after white space, so the slashes of an
 * address within a string stay.
 */
const withoutComments = (source: string) => source.replace(/\/\*[\s\S]*?\*\/|(?<=^|\s)\/\/.*/gm, "");

/** The keys that a source file names: dotted words wherever they stand, plain words where they are translated. */
function keysIn(source: string) {
  const dotted = [
    ...all(source, /"(\w+\.[A-Za-z][\w.{}]*)"/g),
    ...all(source, />\s*(\w+\.[A-Za-z][\w.{}]*)\s*<\//g),
  ].filter((word) => /[a-z]{2}/.test(word) && !otherName.test(word));
  // Takes the arguments up to the first bracket; of these, only strings at the start or after ? or
  // : are keys. `translate(open ? "a" : "b")` gives both a and b.
  const translated = all(source, /(?:\btranslate(?:UpperCase)?|\bgetErrorWithKey)\(([^()]*)\)/g);
  return [
    ...dotted,
    ...translated.flatMap((input) => all(input, /(?:^|[?:])\s*"([^"]+)"/g)),
    ...all(source, />\s*(?:\{")?([\w.]+)(?:"\})?\s*<\/TranslationView>/g),
    ...all(source, /\btranslation(?:Touchable)?="([^"]+)"/g),
  ];
}

/** Keys put together while the app runs, with "*" for the part that varies: "generic.my.*". */
const familiesIn = (source: string) =>
  all(source, /`(\w+\.[^`\s]*\$\{[^`]*)`/g)
    .map((template) => template.replace(/\$\{[^}]*\}/g, "*"))
    .filter((family) => /^[\w.*]+$/.test(family) && !otherName.test(family));

const sources = floors.flatMap((floor) =>
  readdirSync(join(root, floor), { recursive: true, withFileTypes: true })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file.name))
    .map((file) => join(file.parentPath, file.name)),
);

const isComplete = (row: Partial<Record<string, string>> = {}) =>
  languages.every((language) => row[language]);
/**
 * One table must have all three languages by itself; two in one and the third in the other do not
 * count.
 */
const isAnswered = (key: string) => isComplete(Translations[key]) || isComplete(served[key]);

test("every key that the app names has a text in the three languages", () => {
  const known = [...Object.keys(Translations), ...Object.keys(served)];
  const hasMember = (family: string) => {
    // Dots are escaped before the star becomes ".+", or the dot of ".+" would be escaped too.
    // "generic.my.*" then asks for at least one character after the last dot.
    const pattern = new RegExp(`^${family.replaceAll(".", "\\.").replaceAll("*", ".+")}$`);
    return known.some((key) => pattern.test(key));
  };
  const unanswered = sources.flatMap((path) => {
    const source = withoutComments(readFileSync(path, "utf8"));
    const missing = [
      ...keysIn(source).filter((key) => !isAnswered(key)),
      ...familiesIn(source).filter((family) => !hasMember(family)),
    ];
    return [...new Set(missing)].map((key) => `${key} in ${relative(root, path)}`);
  });
  expect(unanswered).toEqual([]);
  expect(Object.keys(Translations).filter((key) => !isAnswered(key))).toEqual([]);
});

test("no served text hides one that the app has in the three languages", () => {
  expect(Object.keys(served).filter((key) => isComplete(Translations[key]))).toEqual([]);
});

test("a text has the same placeholders in every language", () => {
  // Sorted, since word order differs between languages: "{1} {0}" and "{0} {1}" both give
  // "{0},{1}". Repeats count, so "{0} {0}" differs from "{0}".
  const placeholders = (text = "") => (text.match(/\{\d\}/g) ?? []).sort().join();
  const uneven = Object.entries({ ...Translations, ...served }).filter(
    ([, row]) => new Set(Object.values(row).map(placeholders)).size > 1,
  );
  expect(uneven.map(([key]) => key)).toEqual([]);
});
