/*
 * Dresses the kit in a green theme and checks that its texts stand out from the grounds they lie
 * on. The colours are written into the kit's shared constants, so they have to be set before any
 * are read.
 */
import { Application } from "framework";
import { ColorConstants, contrast } from "trevixkit-app";
import { UiManagers } from "velmora-ui";
import { AppStyleManager } from "./AppStyleManager";
import { colourKit } from "./colourKit";

/**
 * The style is registered first because `colourKit` takes its colours from the current one.
 */
function dress(color: string, secondColor: string) {
  const style = new AppStyleManager();
  style.PRIMARY_COLOR = style.GRADIANT_START_COLOR = `#${color}`;
  style.GRADIANT_END_COLOR = `#${secondColor}`;
  new Application({}).register(UiManagers.STYLE_MANAGER, style);
  colourKit();
}

type Colour = keyof typeof ColorConstants;

/**
 * The first name in each row is the ground, the rest lie on it. Some of these texts keep the kit's
 * own colour, and button texts are checked against both ends of the gradient.
 */
const texts: [ground: Colour, ...texts: Colour[]][] = [
  ["BACKGROUND_APP_COLOR", "SECOND_COLOR_TEXT", "COLOR_POSITIV_POINTS", "DELETE_PROFILE_COLOR_TEXT"],
  ["BG_BASKET_ITEM_SUMMARY", "BASKET_ITEM_SUMMARY_TITLE", "BASKET_ITEM_SUMMARY_PRICE", "BUTTON_SUMMARY_TEXT"],
  ["COLOR_BUTTON", "BUTTON_FLOW_TEXT", "COLOR_SWITCH_TEXT_ACTIVE", "BLOCK_ORDER_TITLE_SELECTED"],
  ["COLOR_BUTTON_GRADIENT_START", "COLOR_BUTTON_TEXT"],
  ["COLOR_BUTTON_GRADIENT_END", "COLOR_BUTTON_TEXT"],
];

test("in a deep green the kit's texts can be read on their grounds, and none of these is gold", () => {
  dress("2F6B3C", "3D7A45");
  const faint = texts.flatMap(([ground, ...onIt]) =>
    onIt.filter((text) => contrast(ColorConstants[text], ColorConstants[ground]) < 4.5),
  );
  expect(faint).toEqual([]);
  expect(texts.map(([ground]) => ColorConstants[ground])).not.toContain("#C9A845");
});
