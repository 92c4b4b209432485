import type { Language, Texts } from "../world";

/** A plain page of the park’s web site; an empty line parts two paragraphs. */
export function page(language: Language, title: Texts, content: Texts) {
  const paragraphs = content[language].split("\n\n").map((paragraph) => `<p>${paragraph}</p>`);
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title[language]}</title>
<style>body { font: 16px/1.5 sans-serif; max-width: 40em; margin: 0 auto; padding: 1em }</style>
<h1>${title[language]}</h1>
${paragraphs.join("\n")}
</html>`;
}
