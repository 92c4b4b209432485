/*
 * Answers the app's calls for texts, banners, a version check, a country check and feedback, and
 * serves legal texts and news stories as HTML pages. Visitors reach the handlers under
 * `openCalls`; those under `memberCalls` are for members, and the one for feedback reads the
 * account it is given. The pages are plain routes outside both groups, and take type or id and
 * language from their address. Legal texts and stories are both looked up through `found`, which
 * refuses a name it doesn't know.
 */
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { banners } from "../../data/banners";
import { faqs } from "../../data/faq";
import { legalTexts } from "../../data/legal";
import { messageCampaigns, stories } from "../../data/loyalty";
import { ownTexts } from "../../data/messages";
import { serverTranslations } from "../../data/translations";
import { languageFrom, languages, type Routes } from "../world";
import { type Fields, memberCalls, openCalls, Refusal } from "./calls";
import { page } from "./page";
import { needs } from "./requestForms";

/** Versions of the app: the one in the stores, and the oldest that still works. */
const versions = { newest: "1.0.0", oldest: "0.9.0" };

/** Countries whose addresses the platform accepts. */
const countries = ["BE", "FR", "DE", "PL", "UK", "LUX", "NL"];

export const contentRoutes: Routes = (app, world) => {
  const feedback: Fields[] = [];

  openCalls(app, world, {
    [`GET ${E.GET_TX_TRANSLATIONS}`]: () =>
      Object.entries({ ...ownTexts, ...serverTranslations }).map(([key, texts]) => ({
        key,
        translationValues: languages.map((languageKey) => ({ languageKey, value: texts[languageKey] })),
      })),
    [`GET ${E.GET_TX_FAQS}/:language`]: () => faqs,
    [`GET ${E.GET_TX_LEGAL_TEXT}/:type/:language`]: ({ params }) => {
      // The shop opens the general terms as a web page, so these go out as an address.
      if (params.type === "terms") return { content: "/pages/legal/terms/:language" };
      // The title stays behind here; only the page under `/pages/legal` shows it.
      return { content: found(legalTexts, params.type).content };
    },
    [`GET ${E.GET_TX_BANNERS_ANONYMOUS}`]: () => banners,
    // Answers 2 below the oldest version, 1 from there up to the newest, and 0 from the newest on:
    // 0.8.5 gives 2, 0.9.3 gives 1, 1.0.0 gives 0.
    [`POST ${E.POST_TX_VALIDITY}`]: ({ body }) => {
      needs(body, "os", "versionNumber");
      const version = String(body.versionNumber);
      // This test must come first, because a version below the oldest is also below the newest and
      // would otherwise get 1.
      if (isOlder(version, versions.oldest)) return 2;
      return isOlder(version, versions.newest) ? 1 : 0;
    },
  });

  memberCalls(app, world, {
    [`GET ${E.GET_TX_BANNERS}`]: () => banners,
    [`GET ${E.GET_TX_MESSAGE_CAMPAIGNS}`]: () => messageCampaigns,
    [`GET ${E.GET_TX_ISCOUNTRYVALID}/:one/:other`]: ({ params }) =>
      [params.one, params.other].every((country) => countries.includes(String(country))),
    [`POST ${E.POST_TX_FEEDBACK}`]: ({ account, body }) => {
      needs(body, "orderSourceId", "rating");
      feedback.push({ from: account.email, ...body });
    },
  });

  app.get("/pages/legal/:type/:language", async (request, reply) => {
    const { type, language } = request.params as Record<string, string>;
    const { title, content } = found(legalTexts, type);
    return reply.type("text/html").send(page(languageFrom(language), title, content));
  });
  app.get("/pages/news/:id/:language", async (request, reply) => {
    const { id, language } = request.params as Record<string, string>;
    const { title, content } = found(stories, id);
    return reply.type("text/html").send(page(languageFrom(language), title, content));
  });
};

/**
 * `Object.hasOwn` keeps a name from the address, such as "constructor", from finding something
 * that every object inherits.
 */
function found(documents: typeof legalTexts, name = "") {
  const document = Object.hasOwn(documents, name) ? documents[name] : undefined;
  if (!document) throw new Refusal("DocumentUnknown", `No document "${name}"`);
  return document;
}

/**
 * Numeric comparison reads 0.10.0 as newer than 0.9.0, where plain text order would put it first.
 * Equal versions compare as 0, so neither is older.
 */
const isOlder = (version: string, than: string) => version.localeCompare(than, "en", { numeric: true }) < 0;
