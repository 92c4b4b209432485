/*
 * Turns an indexed menu into the flat lists that the app reads: categories, items, groups of
 * choices, coupons and rewards that point to each other by id and type. Nested sections are
 * flattened twice, once by `categories` for the structure and once by `items` for the products.
 * Texts stay in every language here, so the answer still has to be localised. What depends on the
 * moment or the member comes in through the two checks, which keeps the rest a pure conversion.
 */
import { MenuAdditionalInfoValueTypeEnum, MenuTypeEnum } from "../../../platform-client/enums";
import type { MenuCategory, MenuResponse } from "../../../platform-client/records/menu";
import { pictures, texts } from "../../data/texts";
import type { Texts } from "../world";
import type { Choice, Coupon, Menu, Named, Product, Section, Selection } from "./menuCatalogue";

/**
 * The keys serve as ids too: items refer to them in `additionalInfoValue`, and `additionalInfo`
 * gives their titles.
 */
const nutrients = {
  energy: { title: texts("Énergie", "Energie", "Energy"), unit: "kcal" },
  fat: { title: texts("Matières grasses", "Vetten", "Fat"), unit: "g" },
  sugar: { title: texts("Sucres", "Suikers", "Sugars"), unit: "g" },
  salt: { title: texts("Sel", "Zout", "Salt"), unit: "g" },
};
const nutrientIds = Object.keys(nutrients) as (keyof typeof nutrients)[];

/** A record of the app whose texts still stand in every language. */
export type InAllLanguages<T> = T extends string
  ? T | Texts
  : T extends object
    ? { [Field in keyof T]: InAllLanguages<T[Field]> }
    : T;

/** What a menu leaves to the moment and the member. */
export interface MenuChecks {
  /**
   * Asked for each product; a sold-out one stays in the menu, marked `outOfOrder`.
   */
  isSoldOut: (product: Product) => boolean;
  /**
   * A coupon that fails this is left out altogether.
   */
  isOffered: (coupon: Coupon) => boolean;
}

/** A store's menu as the app reads it. */
export function menuAnswer(menu: Menu, { isSoldOut, isOffered }: MenuChecks): InAllLanguages<MenuResponse> {
  // `map` supplies the index, so `orderIndex` starts at 0 again in each section and among the side
  // products.
  const item = (product: Product, orderIndex: number) => menuItem(product, orderIndex, isSoldOut(product));
  const items = (sections: Section[] = []): ReturnType<typeof item>[] =>
    sections.flatMap((section) => [...(section.products ?? []).map(item), ...items(section.sections)]);
  // A selection may name products as well as choices, so each id is looked up to give its
  // reference the right type. Whatever is not a choice goes out as an item, and no selection gives
  // an empty list.
  const pick = (selection?: Selection) =>
    (selection?.from ?? []).flatMap((id) =>
      refer([id], menu.entries.get(id)?.kind === "choice" ? MenuTypeEnum.MODIFIER_GROUP : MenuTypeEnum.ITEM),
    );
  // Sections are numbered from 0, so their count is the first free place: after four sections, 0
  // to 3, the tab gets 4. Coupons and rewards share that number.
  const lastTab = (id: string, title: Texts, scene: string) => ({
    id,
    title,
    picture: pictures(scene),
    orderIndex: menu.sections.length,
  });

  return {
    menus: [{ id: menu.id, categoryIds: menu.sections.map(({ id }) => id) }],
    categories: categories(menu.sections),
    items: [...items(menu.sections), ...menu.sideProducts.map(item)],
    modifierGroups: menu.choices.map(modifierGroup),
    upSellGroups: menu.upSells.map(({ id, products }) => ({
      id,
      entities: refer(products, MenuTypeEnum.ITEM),
    })),
    crossSellGroups: menu.crossSells.map((group) => ({
      ...head(group),
      entities: refer(group.products, MenuTypeEnum.ITEM),
    })),
    allergens: menu.allergens.map(head),
    additionalInfo: [...menu.allergens, ...nutrientIds.map((id) => ({ id, ...nutrients[id] }))].map(head),
    entityGroups: menu.headings,
    coupon: {
      ...lastTab("coupons", texts("Coupons", "Coupons", "Coupons"), "ticket"),
      coupons: menu.coupons.filter(isOffered).map((coupon) => ({
        ...head(coupon),
        remark: "",
        priceInfo: { price: coupon.price, overrides: [] },
        requiredEntities: pick(coupon.required),
        requiredEntityQuantity: coupon.required?.count ?? 0,
        requiredEntityRepeatable: false,
        freeEntities: pick(coupon.free),
        freeEntityQuantity: coupon.free?.count ?? 0,
        freeEntityRepeatable: false,
      })),
    },
    reward: {
      ...lastTab("rewards", texts("Cadeaux", "Cadeaus", "Rewards"), "gift"),
      rewards: menu.rewards.map((reward) => ({
        ...head(reward),
        points: reward.points,
        priceInfo: { price: reward.price, overrides: [] },
        requiredEntities: pick(reward.required),
      })),
    },
  };
}

/**
 * Lists that a product or choice leaves out become empty lists, so callers need no check.
 */
const refer = (ids: string[] = [], type: number) => ids.map((id) => ({ id, type }));

/**
 * The fields that most entries share. A missing description or picture becomes empty text, so the
 * fields are present in every answer.
 */
const head = ({ id, title, description, picture }: Named) => ({
  id,
  title,
  description: description ?? "",
  picture: picture ? pictures(picture) : { thumbnail: "", image: "" },
});

/**
 * Puts each section before those inside it, in one flat list. The nesting survives only in
 * `entities`, and `orderIndex` counts among sections of the same parent.
 */
const categories = (sections: Section[] = []): InAllLanguages<MenuCategory>[] =>
  sections.flatMap((section, orderIndex) => {
    const { sections: inner = [], products = [] } = section;
    // Inner sections come before the section's own products.
    const entities = [
      ...refer(inner.map(idOf), MenuTypeEnum.CATEGORY),
      ...refer(products.map(idOf), MenuTypeEnum.ITEM),
    ];
    return [{ ...head(section), entities, orderIndex }, ...categories(inner)];
  });
const idOf = ({ id }: Named) => id;

function menuItem(product: Product, orderIndex: number, outOfOrder: boolean) {
  const { pricesIn = {}, allergens = [], traces = [], nutrition } = product;
  // Joins number and unit into one text: an energy of 450 becomes "450 kcal". A product without
  // nutrition gets no facts at all.
  const facts = nutrition
    ? nutrientIds.map((id) => ({ id, value: `${nutrition[id]} ${nutrients[id].unit}` }))
    : [];
  // For allergens and traces the id says everything, so the value stays empty.
  const inform = (ids: string[], additionalInfoType: number) =>
    ids.map((id) => ({ id, value: "", additionalInfoType }));

  // Each entry of `pricesIn` becomes one override: `{ sauces: 50 }` gives the price 50 within the
  // group "sauces", while `price` holds elsewhere.
  return {
    ...head(product),
    subTitle: product.subTitle ?? "",
    plu: product.id,
    remark: "",
    priceInfo: {
      price: product.price,
      overrides: Object.entries(pricesIn).map(([modifierGroupId, price]) => ({ modifierGroupId, price })),
    },
    entities: [
      ...refer(product.choices, MenuTypeEnum.MODIFIER_GROUP),
      ...refer(product.upSells, MenuTypeEnum.UP_SELL),
      ...refer(product.crossSells, MenuTypeEnum.CROSS_SELL),
    ],
    allergens,
    additionalInfoValue: [
      ...inform(allergens, MenuAdditionalInfoValueTypeEnum.ALLERGEN),
      ...inform(traces, MenuAdditionalInfoValueTypeEnum.TRACES),
      ...facts.map((fact) => ({
        ...fact,
        additionalInfoType: MenuAdditionalInfoValueTypeEnum.NUTRIONAL_INFO,
      })),
    ],
    nutritionalInfo: facts.map(({ id, value }) => ({ name: nutrients[id].title, value })),
    visibilityOverride: [],
    containsAlcohol: product.containsAlcohol === true,
    outOfOrder,
    orderIndex,
  };
}

/**
 * `hiddenIn` names products, so `visibilityOverride` refers to items, although the group's other
 * limits concern its own entities.
 */
const modifierGroup = (choice: Choice) => ({
  ...head(choice),
  subTitle: choice.subTitle ?? "",
  remark: "",
  action: choice.action,
  minSelection: choice.min,
  maxSelection: choice.max,
  repeatable: choice.repeatable === true,
  entities: refer(choice.products, MenuTypeEnum.ITEM),
  visibilityOverride: refer(choice.hiddenIn, MenuTypeEnum.ITEM),
  entityGroupId: choice.heading,
});
