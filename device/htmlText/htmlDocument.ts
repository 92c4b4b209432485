import { useEffect, useMemo, useReducer } from "react";
import { useWindowDimensions } from "react-native";
import type { FontFile } from "../fonts";
import type { HtmlTextProps } from "./index";

/** Tells the app how high the document is, and which link was pressed. */
const REPORTER = `
const tell = (news) => {
  const text = JSON.stringify(news);
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, "*");
};
const measure = () => {
  const { width, height } = document.documentElement.getBoundingClientRect();
  if (width) tell({ height: Math.ceil(height) });
  return width > 0;
};
// A frame gets its width a little after its text.
const begin = (wait) => measure() || wait > 2000 || setTimeout(begin, wait, 2 * wait);
addEventListener("DOMContentLoaded", async () => {
  await Promise.allSettled([...document.fonts].map((font) => font.load()));
  begin(20);
  new ResizeObserver(measure).observe(document.documentElement);
  // The observer sleeps while the document is out of sight, and a picture that arrives must not wait for it.
  document.addEventListener("load", measure, true);
});
addEventListener("click", (event) => {
  const link = event.target.closest("a[href]");
  if (!link) return;
  event.preventDefault();
  tell({ link: link.href });
});
`;

/** The whole document. No script in it runs but the reporter, and no text can send it to another address. */
function toDocument(html: string, css: string): string {
  const pass = Math.random().toString(36).slice(2);
  return `<!doctype html><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${pass}'; frame-src 'none'">
<meta name="viewport" content="width=device-width, user-scalable=no">
<style>html { overflow: hidden } body { margin: 0 } img { max-width: 100% } ${css}</style>
<script nonce="${pass}">${REPORTER}</script>
<body>${html.replace(/<meta(?=[\s/>])/gi, "<wbr")}`;
}

/** Heights told by documents, so that a text that was shown before takes its place at once. */
const heights = new Map<string, number>();

/** What both forms share: the document, the height it takes, and the ear for what it tells. */
export function useHtmlDocument({ css = "", onLinkPress, ...props }: HtmlTextProps, fontFace = "") {
  const html = props.html ?? "";
  const { width } = useWindowDimensions();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const source = useMemo(() => toDocument(html, fontFace + css), [html, css, fontFace]);
  const key = `${width} ${css} ${html}`;
  return {
    source,
    height: heights.get(key) ?? guessHeight(html, width),
    hear(message: unknown): void {
      const { height, link } = readNews(message);
      if (typeof link === "string") onLinkPress?.(link);
      if (typeof height !== "number" || height === heights.get(key)) return;
      heights.set(key, height);
      redraw();
    },
  };
}

/** Anybody may send a message. */
function readNews(message: unknown): { height?: unknown; link?: unknown } {
  try {
    return JSON.parse(String(message)) ?? {};
  } catch {
    return {};
  }
}

/** Near enough that little moves when the document has told its height. */
function guessHeight(html: string, width: number): number {
  const lettersInLine = (width - 80) / 6.5;
  const blocks = html.split(/<\/(?:p|h\d|li|tr|div)>|<br/i);
  const lines = blocks.map((block) => Math.ceil(block.replace(/<[^>]*>/g, "").trim().length / lettersInLine));
  return lines.reduce((height, count) => height + 17 * count, 14 * (blocks.length - 1));
}

interface FontFace {
  css?: string;
  loading: Promise<void>;
}

const fontFaces = new Map<FontFile, FontFace>();

/**
 * The style sheet's rule for the font, with the whole file in it: each document would fetch the file again,
 * since it shares no cache with the app. Undefined while the file is being read.
 */
export function useFontFace(font: HtmlTextProps["font"], readAddress: (file: FontFile) => Promise<string>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const face = font && (fontFaces.get(font.file) ?? load(font, readAddress));
  const css = face ? face.css : "";
  useEffect(() => {
    if (css === undefined) face?.loading.then(redraw);
  }, [css, face]);
  return css;
}

function load(
  { name, file }: NonNullable<HtmlTextProps["font"]>,
  readAddress: (file: FontFile) => Promise<string>,
) {
  const face: FontFace = {
    loading: readAddress(file).then(
      (address) => {
        face.css = `@font-face { font-family: "${name}"; src: url("${address}") }\n`;
      },
      (error) => {
        console.warn(error);
        face.css = "";
      },
    ),
  };
  fontFaces.set(file, face);
  return face;
}
