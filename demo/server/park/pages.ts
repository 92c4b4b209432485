/*
 * Answers with whole HTML pages, put together on request from texts in the data folder. The visit,
 * park and hotel pages have a path for each language, while a ticket page has one path and takes
 * its language from the request's header. Both kinds end in the same drawing function, which sets
 * the title, text and links in the chosen language.
 */
import { hotels } from "../../data/park/hotels";
import { parkPages } from "../../data/park/parkPages";
import { theme } from "../../data/park/theme";
import { ticketPages } from "../../data/park/ticketPages";
import { visitPages } from "../../data/park/visitPages";
import type { WebPage } from "../../data/park/webPage";
import { pageWords } from "../../data/park/words";
import { type Language, languages, type Routes } from "../world";
import { toHtml } from "./markup";
import { written } from "./wording";

/**
 * Gives the same paths that pageRoutes registers for visit, park and hotel pages, so the two must
 * change together. A ticket page answers at its fr-BE path alone.
 */
export const pageAddress = (origin: string, page: WebPage, language: Language) =>
  `${origin}/pages/${page.path[language]}`;

/** The park's website and its ticket shop, as far as the app opens them. */
export const pageRoutes: Routes = (app, world) => {
  for (const page of [...Object.values(visitPages), ...Object.values(parkPages), ...hotels]) {
    for (const language of languages) {
      app.get(`/pages/${page.path[language]}`, async (_request, reply) =>
        reply.type("text/html").send(draw(page, language, world.origin)),
      );
    }
  }
  for (const page of ticketPages) {
    app.get(`/pages/${page.path["fr-BE"]}`, async (request, reply) => {
      // The first two letters decide: "nl-BE,nl;q=0.9" gives "nl", which finds "nl-BE". Without
      // the header the search is for "undefined-", which matches nothing, and French remains.
      const spoken = request.headers["accept-language"]?.slice(0, 2);
      const language = languages.find((one) => one.startsWith(`${spoken}-`)) ?? "fr-BE";
      return reply.type("text/html").send(draw(page, language, world.origin));
    });
  }
};

/**
 * Put together once, when the module loads. The "#" before the theme's colour is written here, so
 * the data must hold the digits alone.
 */
const style = `
  body { margin: 0; background: #e7e3d9; color: #1b1b1b; font: 16px/1.55 Inter, system-ui, sans-serif }
  header { background: #313131 center / cover; height: 210px; display: flex; align-items: end }
  h1 { color: white; font: 600 27px/1.2 Rufina, Georgia, serif; margin: 0; padding: 70px 20px 18px; flex: 1;
    background: linear-gradient(transparent, #000a) }
  main { max-width: 640px; margin: 0 auto; padding: 20px 20px 28px }
  main > :first-child { margin-top: 0 }
  h2 { font: 600 20px/1.3 Rufina, Georgia, serif; margin: 28px 0 8px; color: #${theme.Color} }
  ul { padding-left: 20px } li { margin: 6px 0 }
  table { width: 100%; border-collapse: collapse; background: white; border-radius: 10px; overflow: hidden }
  td, th { padding: 11px 14px; border-top: 1px solid #e7e3d9; text-align: left }
  th { text-align: right; white-space: nowrap }
  .map { transform: rotate(180deg); border-radius: 10px; overflow: hidden }
  .map div { display: flex } .map img { flex: 1; min-width: 0 }
  nav { background: #313131; padding: 18px 20px 26px; color: white }
  nav a { color: white; display: inline-block; padding: 10px 18px 10px 0 }`;

function draw(page: WebPage, language: Language, origin: string) {
  const title = written(page.title, language);
  const { access, hours, prepare, prices } = visitPages;
  // The order here is the order on the page. The filter compares objects, not paths, so the page
  // leaves out its own link only when it is the very object from the data.
  const links = [prepare, hours, prices, access, parkPages.contact]
    .filter((other) => other !== page)
    .map(
      (other) => `<a href="${pageAddress(origin, other, language)}">${written(other.title, language)}</a>`,
    );
  // HTML lets the head and body tags be left out: the parser adds them, so the style's rule for
  // body still applies.
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} · Wildmere</title>
<style>${style}</style>
<header style="background-image: url(${origin}/img/scene/${page.picture}.webp?size=large)"><h1>${title}</h1></header>
<main>${toHtml(written(page.text, language), language, origin)}</main>
<nav>${pageWords.otherPages[language]}<br>${links.join("")}</nav>
</html>`;
}
