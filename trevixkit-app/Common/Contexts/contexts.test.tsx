/*
 * Checks who wins when both a context and an owner give the same property, and that the news flag
 * follows the read marks. Small components wrapped by the context helpers report what they
 * received.
 */
import { act, render, screen } from "@testing-library/react";
import { Application } from "framework";
import { useEffect } from "react";
import { Text } from "react-native";
import { NewsHelper } from "../Helpers/NewsHelper";
import { PopupContextProvider, withPopupContext } from "../Popups/PopupContext";
import { NewsContextProvider, withNewsContext } from "./NewsContext";
import { StyleContextProvider, withStyleContext } from "./StyleContext";

test("a popup's content is told by its owner first, a page by the root first", () => {
  const answers: string[] = [];
  // The void matters: push returns a number, and an effect may return nothing but a cleanup
  // function.
  const say = (answer: string) => () => void answers.push(answer);
  const Content = withPopupContext(({ closePopup }: { closePopup: () => void }) => {
    // Calls whichever closePopup the merge let through, once the content is on screen.
    useEffect(closePopup);
    return null;
  });
  const Page = withStyleContext(
    ({ changeSafeAreaColor }: { changeSafeAreaColor: (color: string) => void }) => {
      useEffect(() => changeSafeAreaColor("red"));
      return null;
    },
  );
  // The first content has its own closePopup and answers owner; the second has none and falls back
  // to the frame.
  render(
    <PopupContextProvider backgroundColor="" changeBackgroundColor={() => {}} closePopup={say("frame")}>
      <Content closePopup={say("owner")} />
      <Content />
    </PopupContextProvider>,
  );
  // Here both give the function and the root's is the one called, the reverse of the popup.
  render(
    <StyleContextProvider changeSafeAreaColor={say("root")}>
      <Page changeSafeAreaColor={say("owner")} />
    </StyleContextProvider>,
  );
  expect(answers).toEqual(["owner", "frame", "root"]);
});

test("the dot of the news goes with the last one read, in this run and the next", async () => {
  new Application({});
  // Filled in by Dot as it draws, so that the test can call the provider's function from outside.
  let refresh = () => {};
  const Dot = withNewsContext(
    ({
      hasUnreadedNews,
      refreshUnreadedNews,
    }: {
      hasUnreadedNews: boolean;
      refreshUnreadedNews: () => void;
    }) => {
      refresh = refreshUnreadedNews;
      return <Text>{hasUnreadedNews ? "dot" : "none"}</Text>;
    },
  );
  render(
    <NewsContextProvider>
      <Dot />
    </NewsContextProvider>,
  );
  // The flag is state that changes on refresh alone, so it is refreshed inside act before the text
  // is read.
  const shown = () => {
    act(() => refresh());
    return screen.getByText(/dot|none/).textContent;
  };
  await NewsHelper.init([1, 2]);
  // One of the two is read and 2 is left, so the dot stays.
  await NewsHelper.readNews(1);
  expect(shown()).toBe("dot");
  await NewsHelper.readNews(2);
  expect(shown()).toBe("none");

  // Emptying the set in memory imitates a new start: the read marks have to outlive it. The id 1
  // comes back as the text "1" and must still count as read.
  NewsHelper.unReadedNews = new Set();
  await NewsHelper.init(["1", 2]);
  expect(shown()).toBe("none");
  await NewsHelper.init([3]);
  expect(shown()).toBe("dot");
});
