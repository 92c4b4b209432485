/*
 * Checks the browser's form of the HTML text from outside: what ends up in the frame's document,
 * and which window messages change its height or reach its link handler.
 */
import { act, render, screen } from "@testing-library/react";
import { HtmlText } from "./index";

test("a text sends its document nowhere else", () => {
  const refresh = 'http-equiv="refresh" content="0;url=https://elsewhere.example">';
  // Three spellings of the tag: upper case with a line break, one nested in another so that
  // cutting out the inner would join a new one, and a slash after the name.
  render(<HtmlText html={`<p>Otters</p><META\n${refresh}<me<meta>ta ${refresh}<meta/${refresh}`} />);
  const { srcdoc } = screen.getByTitle("HTML") as HTMLIFrameElement;
  const document = new DOMParser().parseFromString(srcdoc, "text/html");
  expect(document.querySelector("meta[http-equiv=refresh]")).toBeNull();
  expect(document.body.textContent).toContain("Otters");
});

test("a text listens to its own document alone", () => {
  const links: string[] = [];
  render(
    <>
      <HtmlText html="<p>Otters</p>" onLinkPress={(url) => links.push(url)} />
      <HtmlText html="<p>Foxes</p>" />
    </>,
  );
  const [otters, foxes] = screen.getAllByTitle("HTML") as HTMLIFrameElement[];
  const height = (frame?: HTMLElement) => frame?.parentElement?.style.height;
  const first = [height(otters), height(foxes)];
  const send = (source: Window | null | undefined, data: unknown) =>
    act(() => void window.dispatchEvent(new MessageEvent("message", { source, data })));

  send(window, '{"height":5000,"link":"https://elsewhere.example"}');
  send(foxes?.contentWindow, '{"link":"https://foxes.example"}');
  // "null" is valid JSON without fields, "9000px" is no number, and the object turns into "[object
  // Object]", which does not parse.
  for (const data of ["not JSON", "null", '{"height":"9000px"}', { height: 7000 }])
    send(otters?.contentWindow, data);
  expect([height(otters), height(foxes)]).toEqual(first);
  expect(links).toEqual([]);

  // The same kinds of news count once they come from the text's own frame.
  send(otters?.contentWindow, '{"height":321}');
  send(otters?.contentWindow, '{"link":"https://otters.example"}');
  expect([height(otters), height(foxes)]).toEqual(["321px", first[1]]);
  expect(links).toEqual(["https://otters.example"]);
});
