/** "Ticket adulte (12 ans et plus)": the name, and what stands from its first parenthesis to its last. */
const WITH_SUBTITLE = /(.+?)\s+(\(.*\))/;

export const regexGetTitle = (title?: string) => title?.match(WITH_SUBTITLE)?.[1] ?? title ?? "";

export const regexGetSubTitle = (title?: string) =>
  title?.match(WITH_SUBTITLE)?.[2].replace(/[()]/g, "") ?? "";
