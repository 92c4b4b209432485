import { createElement, Fragment, type ReactNode } from "react";

let shown = 0;

/** Under a key of its own, a popup or toast that follows another begins anew instead of taking over its state. */
export const anew = (content: ReactNode) => createElement(Fragment, { key: ++shown }, content);
