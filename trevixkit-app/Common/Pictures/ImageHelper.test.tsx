/*
 * Pins which view `switchImage` picks for each kind of picture. The edge cases hold its checks in
 * place: only an exact ".svg" at the end of an address leads to a remote drawing, and the resource
 * 0 and the empty text are pictures although both are falsy.
 */
import { Picture } from "device/picture";
import type { AnimationData } from "device/vectorAnimation";
import type { ReactElement } from "react";
import { View } from "react-native";
import { SvgUri } from "react-native-svg";
import { LottieView } from "velmora-ui";
import { ImageHelper, type ImageValue } from "./ImageHelper";

jest.mock("device/vectorAnimation", () => ({ VectorAnimation: () => null }));

const animation: AnimationData = { v: "5.7.4", fr: 25, ip: 0, op: 25, w: 10, h: 10, assets: [], layers: [] };
const element = <View testID="drawing" />;

/** What is drawn, looked for below the box that gives an animation its size. */
const drawn = (image: ImageValue) => {
  const view = ImageHelper.switchImage(image, "contain", 10, 20) as ReactElement<{ children: ReactElement }>;
  // An animation comes inside a sizing box, so the view wanted is its child. The test element is a
  // View too and is told apart by identity, as it has no child to look at.
  return view?.type === View && view !== element ? view.props.children.type : view?.type;
};

test.each<[string, ImageValue, unknown]>([
  ["an address", "https://park.example/bear.png", Picture],
  ["a remote drawing", "https://park.example/bear.svg", SvgUri],
  ["an ending in capitals", "https://park.example/bear.SVG", Picture],
  ["a query after the ending", "https://park.example/bear.svg?v=2", Picture],
  ["an ending without its dot", "https://park.example/bearsvg", Picture],
  ["the empty text", "", Picture],
  ["a resource on a phone", 0, Picture],
  ["a resource in a browser", { uri: "/assets/bear.png", width: 10, height: 10 }, Picture],
  ["an element", element, View],
  ["an animation", animation, LottieView],
  ["the loader of an animation", async () => animation, LottieView],
  ["nothing", undefined, undefined],
  ["null", null, undefined],
])("%s is drawn by its own kind of view", (_, image, view) => {
  expect(drawn(image)).toBe(view);
});
