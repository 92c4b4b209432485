/*
 * Holds the two kinds of consent in the demo: the optins, tied to a module and to legal texts, and
 * the cookie types, which carry their own wording. An optin has only a translation key, so its
 * sentence must be found in a translation table, while a cookie type brings its title and
 * description in French, Dutch and English. Only the first optin is mandatory.
 */
import { texts } from "./texts";

/**
 * The optins take their moduleId from here, so a changed number moves each consent that uses it:
 * core stands behind optins 1, 2, 3 and 6, loyalty behind 4 and ordering behind 5. These numbers
 * are not optin ids, although the ranges overlap: optin 4 belongs to module 1, and module 4 is
 * core.
 */
const modules = { loyalty: 1, ordering: 2, core: 4 };

/**
 * Consents a member is asked for. The last parts of a key name the documents its sentence links to,
 * one for each legal text.
 */
export const optins = [
  {
    id: 1,
    moduleId: modules.core,
    translationKey: "optin.core.terms.privacy",
    legalTextIds: [1, 2],
    isMandatory: true,
  },
  {
    id: 2,
    moduleId: modules.core,
    translationKey: "optin.core.marketing",
    legalTextIds: [2],
    isMandatory: false,
  },
  {
    id: 3,
    moduleId: modules.core,
    translationKey: "optin.core.tracking",
    legalTextIds: [2],
    isMandatory: false,
  },
  {
    id: 4,
    moduleId: modules.loyalty,
    translationKey: "optin.loyalty.cgu.privacy",
    legalTextIds: [3, 4],
    isMandatory: false,
  },
  {
    id: 5,
    moduleId: modules.ordering,
    translationKey: "optin.cc.cgu.sales",
    legalTextIds: [5, 6],
    isMandatory: false,
  },
  {
    id: 6,
    moduleId: modules.core,
    translationKey: "optin.core.newsletter",
    legalTextIds: [2],
    isMandatory: false,
  },
];

/**
 * The name stays in English, whatever the visitor's language; title and description are the parts
 * that are translated. The ids start again at 1, so id 2 here and optin 2 above are different
 * things, and an id means something only together with its list.
 */
export const cookieTypes = [
  {
    id: 1,
    name: "Statistics",
    title: texts("Statistiques", "Statistieken", "Statistics"),
    description: texts(
      "Nous comptons les pages vues pour améliorer l’application.",
      "We tellen de bekeken pagina’s om de app te verbeteren.",
      "We count the pages viewed to make the app better.",
    ),
  },
  {
    id: 2,
    name: "Profiling",
    title: texts("Offres sur mesure", "Aanbiedingen op maat", "Offers made for you"),
    description: texts(
      "Nous choisissons vos offres d’après vos visites.",
      "We kiezen uw aanbiedingen op basis van uw bezoeken.",
      "We choose your offers by your visits.",
    ),
  },
];
