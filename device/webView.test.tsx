/*
 * Checks that a web view, inside an HTML text as inside a web page, is replaced after its process
 * has ended. A button stands in for the library's view, so another DOM node shows that the key has
 * changed, and fake timers decide when the replacement comes.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useEffect } from "react";

/** Ends as on iOS at a click, as on Android at a double one, and tells it again when it is taken away. */
function PhoneWebView({ onContentProcessDidTerminate, onRenderProcessGone }: Record<string, () => void>) {
  // The callback is returned as the effect's cleanup, so it runs when the button unmounts.
  useEffect(() => onContentProcessDidTerminate, [onContentProcessDidTerminate]);
  return <button type="button" onClick={onContentProcessDidTerminate} onDoubleClick={onRenderProcessGone} />;
}

jest.doMock("react-native-webview", () => ({ WebView: PhoneWebView }));

// The phone's forms.
const { HtmlText } = require("./htmlText/index.tsx") as typeof import("./htmlText");
const { WebPage } = require("./webPage/index.tsx") as typeof import("./webPage");

test.each([
  ["text", <HtmlText key="text" html="<p>Otters</p>" />],
  ["page", <WebPage key="page" url="https://park.example" />],
])("a %s whose process the phone has ended is drawn anew, once each time and never at once", (_, element) => {
  jest.useFakeTimers();
  render(element);
  for (const end of [fireEvent.click, fireEvent.doubleClick]) {
    const ended = screen.getByRole("button");
    end(ended);
    expect(screen.getByRole("button")).toBe(ended);
    act(() => jest.runOnlyPendingTimers());
    const fresh = screen.getByRole("button");
    expect(fresh).not.toBe(ended);
    // The old view's unmounting has set a second timer. It asks for the same life as the first, so
    // the view stays.
    act(() => jest.runOnlyPendingTimers());
    expect(screen.getByRole("button")).toBe(fresh);
  }
  jest.useRealTimers();
});
