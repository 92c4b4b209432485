/*
 * Catches the listener that `onLinkOpened` gives to `Linking` and feeds it addresses by hand.
 */
import { Linking } from "react-native";

const { onLinkOpened } = require("./links.ts") as typeof import("./links");

test("the way back from a provider's sign-in is no link to a page", () => {
  const listen = jest.spyOn(Linking, "addEventListener");
  const opened: string[] = [];
  onLinkOpened(({ url }) => opened.push(url));
  const [[, open]] = listen.mock.calls;
  // The second holds "fb1:" further on, and still counts as a page because the pattern looks only
  // at the start.
  const pages = ["wildmere://member/login", "https://wildmere.example/fb1://map"];
  const returns = ["fb4021://authorize#token=1", "com.googleusercontent.apps.12-ab:/oauth2redirect?code=1"];
  for (const url of [...returns, ...pages]) open({ url });
  expect(opened).toEqual(pages);
});
