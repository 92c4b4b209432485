/** @jest-environment node */
import { MenuTypeEnum } from "../../../platform-client/enums";
import { Translations } from "../../../src/Common/translations";
import { restaurantMenu } from "../../data/restaurantMenu";
import { shopMenu } from "../../data/shopMenu";
import { languages } from "../world";
import { menuAnswer } from "./menuAnswer";
import { indexed, type Named } from "./menuCatalogue";

// The app follows ids from one flat list to another, so an id without a target would leave a gap
// in a menu. Both catalogues go through the same check.
test.each([
  ["ticket shop", shopMenu],
  ["restaurants", restaurantMenu],
])("every reference in the menu of the %s leads somewhere", (_name, catalogue) => {
  // Offering every coupon brings those with a code or a used loyalty coupon into the check as
  // well.
  const menu = menuAnswer(indexed(catalogue), { isSoldOut: () => false, isOffered: () => true });
  const { categories, items, modifierGroups, crossSellGroups, upSellGroups, coupon, reward } = menu;
  // Type and id together form the key, so a choice's id that is referred to as an item counts as
  // missing. Information and headings get a word of their own in place of a type.
  const known = new Set([
    ...categories.map(({ id }) => `${MenuTypeEnum.CATEGORY} ${id}`),
    ...items.map(({ id }) => `${MenuTypeEnum.ITEM} ${id}`),
    ...modifierGroups.map(({ id }) => `${MenuTypeEnum.MODIFIER_GROUP} ${id}`),
    ...crossSellGroups.map(({ id }) => `${MenuTypeEnum.CROSS_SELL} ${id}`),
    ...upSellGroups.map(({ id }) => `${MenuTypeEnum.UP_SELL} ${id}`),
    ...menu.additionalInfo.map(({ id }) => `information ${id}`),
    ...menu.entityGroups.map(({ id }) => `heading ${id}`),
  ]);
  const references = [
    ...[categories, items, modifierGroups, crossSellGroups, upSellGroups]
      .flat()
      .flatMap((one) => one.entities),
    ...modifierGroups.flatMap((group) => group.visibilityOverride ?? []),
    ...(coupon?.coupons ?? []).flatMap((one) => [...one.requiredEntities, ...one.freeEntities]),
    ...(reward?.rewards ?? []).flatMap((one) => one.requiredEntities),
    ...items.flatMap((item) => item.additionalInfoValue).map(({ id }) => ({ type: "information", id })),
    ...modifierGroups.flatMap(({ entityGroupId: id }) => (id ? { type: "heading", id } : [])),
  ];
  // Comparing with an empty list makes a failure print the references that lead nowhere.
  expect(references.filter(({ type, id }) => !known.has(`${type} ${id}`))).toEqual([]);
});

// Titles carry meaning for the app, so a new wording or translation in the shop's data can break
// it; each language is tested by itself.
test.each(languages)(
  "in %s the shop's titles hold the words by which the app tells products apart",
  (language) => {
    // Titles are put in small letters but the words are not, so a word with a capital would match
    // nothing.
    const holding = (list: Named[], ...keys: string[]) => {
      const words = keys.map((key) => String(Translations[key]?.[language]));
      return list.filter(({ title }) => words.some((word) => title[language].toLowerCase().includes(word)));
    };
    const sections = shopMenu.sections.flatMap((tab) => tab.sections ?? []);
    const passSections = sections.filter(({ id }) => id === "membership-cards" || id === "parking-cards");
    const passes = passSections.flatMap(({ products = [] }) => products);
    // `includes` compares objects by identity, which works because both lists take their products
    // from the same `shopMenu`.
    const visits = sections
      .flatMap(({ products = [] }) => products)
      .filter((product) => !passes.includes(product));

    // Every visit must hold one of these words and no pass may hold any. `filter` keeps the order,
    // so the result can be compared with `visits` directly.
    expect(holding([...visits, ...passes], "card", "parking", "parkingCamping")).toEqual(visits);
    expect(holding([...visits, ...passes], "member")).toEqual(passes);
    // The app asks for no date of the visit in these.
    expect(holding(sections, "member", "parkingCard")).toEqual(passSections);
  },
);
