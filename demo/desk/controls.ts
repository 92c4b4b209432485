/*
 * Builds the panel beside the framed app out of bare DOM nodes: `element` makes a node, `section`
 * groups controls under a heading, and `benchControls` puts the whole together. A press goes
 * straight to the bench of the running frame, while the choice of a provider's answer goes through
 * the storage. The buttons share one output at the foot of the panel for what went wrong.
 */
import type { Bench } from "device/bench";
import { demoAccounts } from "../data/accounts";
import { plasticCards } from "../data/park/memberCards";
import { kitAccounts, languages, links, providerAccounts, pushes } from "./samples";

function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  members: object,
  ...children: (Node | string)[]
) {
  const made = document.createElement(tag);
  // Sets properties, not attributes, so members carry their DOM names, such as `ariaLabel` or
  // `onclick`. Strings among the children become text nodes and are not parsed as HTML.
  Object.assign(made, members);
  made.append(...children);
  return made;
}

const section = (title: string, ...controls: (Node | string)[]) =>
  element("section", { ariaLabel: title }, element("h2", {}, title), element("div", {}, ...controls));

/** What only a phone can do, as plain controls. The app may start again in its frame: `bench` gives the present one. */
export function benchControls(bench: () => Bench) {
  const complaint = element("output", {});
  // Clears the last complaint before it acts, so the output speaks of the latest press alone. A
  // press before the frame has a bench throws as well, and its message lands there too.
  const button = (title: string, act: () => void) => {
    function onclick() {
      complaint.value = "";
      try {
        act();
      } catch (failure) {
        complaint.value = (failure as Error).message;
      }
    }
    return element("button", { onclick }, title);
  };
  const code = element("input", { ariaLabel: "Code", value: plasticCards[0].code });
  // Reads the field at the press, so an edited code is the one that is scanned.
  function scan() {
    // The scanner adds its member when it first opens.
    if (!bench().scan) throw new Error("No scanner is open");
    bench().scan(code.value);
  }
  // An absolute platform address stands by itself and a relative one is resolved against this
  // page. The leading slash then replaces whatever path it had.
  const mails = new URL("/demo/mails", new URL(process.env.EXPO_PUBLIC_PLATFORM_URL ?? "", location.href));

  return element(
    "aside",
    {},
    element("h1", {}, "The bench"),
    "What only a phone can do. The app has it in the console too, as window.bench.",
    section(
      "Phone",
      button("Back button", () => bench().pressBack()),
      ...Object.entries(languages).map(([name, language]) =>
        button(name, () => bench().setLanguage(language)),
      ),
    ),
    section(
      "Open a link",
      ...links.map((path) => button(path, () => bench().openLink(`wildmere://${path}`))),
    ),
    section(
      "Send a push",
      ...Object.entries(pushes).map(([name, payload]) => button(name, () => bench().deliverPush(payload))),
    ),
    section("Hold a code before the camera", code, button("Scan", scan)),
    section("What the providers answer", ...(["apple", "facebook", "google"] as const).map(providerChoice)),
    section(
      `Accounts, all with the password ${demoAccounts[0].password}`,
      ...demoAccounts
        .filter(({ email }) => !(email in kitAccounts))
        .map(({ email }) => element("code", {}, email)),
    ),
    section(
      "Accounts for the kit, under these of its settings",
      ...Object.entries(kitAccounts).map(([email, settings]) =>
        element("div", {}, element("code", {}, email), settings),
      ),
    ),
    section(
      "More",
      element("a", { href: mails.href, target: "_blank" }, "E-mails sent"),
      element("a", { href: "/" }, "The park"),
      element("a", { href: "/kit" }, "The kit in another app"),
      element("a", { href: "/gallery" }, "The gallery"),
    ),
    complaint,
  );
}

/** The answers lie in the storage, which the frame shares: they can be read before its app has started. */
function providerChoice(provider: keyof typeof providerAccounts) {
  // Read afresh at each call, with an empty object when nothing is stored yet.
  const answers = () => JSON.parse(localStorage.getItem("bench") ?? "{}");
  const options = ["cancelled", "failed", "signed in"].map((text) => element("option", {}, text));
  const choice = element("select", {}, ...options);
  const answer = answers()[provider] ?? "cancelled";
  // Refusals are stored as their own words and a sign-in as the whole account, so whatever is not
  // a string shows as "signed in". The options must already be in the select, or setting its value
  // would choose none.
  choice.value = typeof answer === "string" ? answer : "signed in";
  choice.onchange = () => {
    const chosen = choice.value === "signed in" ? providerAccounts[provider] : choice.value;
    // Spreads the stored answers first, so that a choice for one provider keeps those of the other
    // two.
    localStorage.setItem("bench", JSON.stringify({ ...answers(), [provider]: chosen }));
  };
  return element("label", {}, `${provider} `, choice);
}
