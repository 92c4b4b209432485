/*
 * Opens addresses in a new tab and keeps a list of them. Links into the app come only through the
 * `openLink` handed to `offer`, which tells the listeners.
 */
import { offer } from "./bench";
import type * as phone from "./links";
import type { LinkEvent } from "./links";
import { createEvent } from "./listeners";

const linkOpened = createEvent<LinkEvent>();
const opened: string[] = [];

export const onLinkOpened: typeof phone.onLinkOpened = linkOpened.add;

export const openLink: typeof phone.openLink = async (url) => {
  if (!(await canOpenLink(url))) throw new Error(`A browser does not open ${url}`);
  opened.push(url);
  window.open(url, "_blank", "noopener");
};

/**
 * `canParse` goes first because `new URL` throws on text such as "map".
 */
export const canOpenLink: typeof phone.canOpenLink = async (url) =>
  URL.canParse(url) && ["http:", "https:", "mailto:", "tel:"].includes(new URL(url).protocol);

export const openPhoneSettings: typeof phone.openPhoneSettings = async () => {};

offer({ opened, openLink: (url) => linkOpened.tell({ url }) });
