const HOST = "[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\\.\\S{2,}";

/** A back end on the developer's own machine has a host without a dot. */
const ADDRESS = new RegExp(
  `^(?:(?:https?://(?:www\\.|(?!www))|www\\.)${HOST}|http://localhost[:/]\\S+)$`,
  "i",
);

/** Whether a legal text is nothing but the address of its page. */
export const isWebAddress = (text: string) => ADDRESS.test(text);
