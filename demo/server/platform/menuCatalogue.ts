import type { ModifierActionType } from "../../../platform-client/records/menu";
import type { Texts } from "../world";

export interface Named {
  id: string;
  title: Texts;
  description?: Texts;
  /** Name of a drawn scene. */
  picture?: string;
}

export interface Product extends Named {
  price: number;
  /** Its price when chosen in a choice, a coupon ("COUPON_" and its id) or a reward ("REWARD_" and its id). */
  pricesIn?: Record<string, number>;
  subTitle?: Texts;
  choices?: string[];
  /** Products offered in its place, and lists of products offered beside it. */
  upSells?: string[];
  crossSells?: string[];
  allergens?: string[];
  traces?: string[];
  nutrition?: { energy: number; fat: number; sugar: number; salt: number };
  containsAlcohol?: boolean;
  soldOut?: boolean;
  /** How many there are today. */
  stock?: number;
  /** The only day of the week it is sold for, 1 (Monday) to 7. */
  onlyOnDay?: number;
}

export interface Section extends Named {
  sections?: Section[];
  products?: Product[];
}

/** A question that comes with a product: "Which sauce?" */
export interface Choice extends Named {
  action: ModifierActionType;
  subTitle?: Texts;
  min: number;
  max: number;
  repeatable?: boolean;
  products: string[];
  /** Heading under which several choices share a page. */
  heading?: string;
  /** Products in whose configuration this choice is not asked. */
  hiddenIn?: string[];
}

/** Products, or choices, of which some must be taken. */
export interface Selection {
  from: string[];
  count: number;
}

export interface Coupon extends Named {
  price: number;
  required?: Selection;
  free?: Selection;
  /** The only stores that take it; every store when there are none. */
  storeIds?: number[];
  /** The coupon of the loyalty programme that is spent by it. */
  loyaltyCoupon?: number;
  /** The coupon stays hidden until the member gives this code. */
  code?: string;
}

export interface Reward extends Named {
  price: number;
  points: number;
  required?: Selection;
}

/** What a store sells, in the three languages of the park. */
export interface Catalogue {
  id: string;
  /** How many units of its prices make one euro. */
  unitsPerEuro: 1 | 100;
  sections: Section[];
  /** Products that stand in no section: ingredients, sauces, flavours. */
  sideProducts: Product[];
  choices: Choice[];
  upSells: { id: string; products: string[] }[];
  crossSells: { id: string; title: Texts; description: Texts; products: string[] }[];
  allergens: Named[];
  headings: { id: string; title: Texts }[];
  coupons: Coupon[];
  rewards: Reward[];
}

/** Everything a line of a basket can stand for. */
export type Entry =
  | ({ kind: "product" } & Product)
  | ({ kind: "choice" } & Choice)
  | ({ kind: "coupon" } & Coupon)
  | ({ kind: "reward" } & Reward);

/** A catalogue in which every entry is found by its id. */
export interface Menu extends Catalogue {
  entries: Map<string, Entry>;
}

export function indexed(catalogue: Catalogue): Menu {
  const products = [...productsIn(catalogue.sections), ...catalogue.sideProducts];
  const entries: Entry[] = [
    ...products.map((product) => ({ kind: "product" as const, ...product })),
    ...catalogue.choices.map((choice) => ({ kind: "choice" as const, ...choice })),
    ...catalogue.coupons.map((coupon) => ({ kind: "coupon" as const, ...coupon })),
    ...catalogue.rewards.map((reward) => ({ kind: "reward" as const, ...reward })),
  ];
  return { ...catalogue, entries: new Map(entries.map((entry) => [entry.id, entry])) };
}

export const productsIn = (sections: Section[] = []): Product[] =>
  sections.flatMap((section) => [...(section.products ?? []), ...productsIn(section.sections)]);
