/*
 * Checks how a title is split at its parentheses and to which cross-sell group a menu item leads,
 * the latter with a real product manager filled by hand.
 */
import { Application } from "framework";
import { type MenuItem, type MenuResponse, MenuTypeEnum, ProductManager } from "platform-client";
import { crossSellGroupOf } from "./offer";
import { regexGetSubTitle, regexGetTitle } from "./productTitle";

// In the second row the subtitle runs from the first parenthesis to the last and loses all four of
// them. "Ticket(s)" stays whole because no space precedes its parenthesis.
test.each([
  ["Ticket adulte (12 ans et plus)", "Ticket adulte", "12 ans et plus"],
  ["Famille  (2 adultes) et (2 enfants) !", "Famille", "2 adultes et 2 enfants"],
  ["Ticket(s)", "Ticket(s)", ""],
  ["Ticket (sans fin", "Ticket (sans fin", ""],
  [undefined, "", ""],
])("the title %s", (text, title, subtitle) => {
  expect([regexGetTitle(text), regexGetSubTitle(text)]).toEqual([title, subtitle]);
});

test("the offer is that of the first cross-sell reference, if the menu has it", () => {
  new Application({});
  const menu = new ProductManager();
  const parking = { id: "parking", entities: [] };
  menu.setMenuResponse({
    crossSellGroups: [{ id: "extras", entities: [] }, parking],
  } as unknown as MenuResponse);
  // Its id is that of a cross-sell group too, so only the check of the type keeps it from being
  // chosen.
  const extras = { id: "extras", type: MenuTypeEnum.MODIFIER_GROUP };
  const offerOf = (...entities: object[]) => crossSellGroupOf({ entities } as MenuItem, menu);

  expect(offerOf(extras, { id: "parking", type: MenuTypeEnum.CROSS_SELL })).toBe(parking);
  expect(offerOf(extras)).toBeUndefined();
  expect(offerOf({ id: "gone", type: MenuTypeEnum.CROSS_SELL })).toBeUndefined();
});
