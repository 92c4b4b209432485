/*
 * Renders what LinkTextHelper.transform returns, compares the visible text and then clicks every
 * link to see which tokens come back.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Application } from "framework";
import { LinkTextHelper } from "./LinkTextHelper";

beforeAll(() => {
  new Application({});
});

// Columns: name, text, tokens, labels, text shown, tokens handed back by the links.
test.each([
  ["no token", "Just a text", [], [], "Just a text", []],
  ["a token in the middle", "Read {url} now", ["{url}"], ["here"], "Read here now", ["{url}"]],
  ["a token that the text lacks", "Read this: ", ["{url}"], ["here"], "Read this: here", ["{url}"]],
  ["an empty label", "Read {url}", ["{url}"], [""], "Read ", []],
  [
    "tokens in another order",
    "{0} and {1}",
    ["{1}", "{0}"],
    ["sales", "terms"],
    "terms and sales",
    ["{0}", "{1}"],
  ],
  ["a token twice", "{0}, {0}!", ["{0}", "{0}"], ["terms", "terms"], "terms, terms!", ["{0}", "{0}"]],
])("%s", (_, text, tokens, labels, shown, links) => {
  const onPress = jest.fn();
  const { container } = render(LinkTextHelper.transform(text, tokens, labels, onPress));
  expect(container.textContent).toBe(shown);
  // Clicks follow the order on the page, so the tokens {1}, {0} of "{0} and {1}" come back as {0},
  // {1}. An empty label leaves no link to click.
  for (const link of screen.queryAllByRole("link")) fireEvent.click(link);
  expect(onPress.mock.calls.flat()).toEqual(links);
});

test("each token needs a label", () => {
  expect(() => LinkTextHelper.transform("{0}", ["{0}"], [], () => {})).toThrow(
    "need to have the same length",
  );
});
