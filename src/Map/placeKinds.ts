/*
 * Gives each kind of place the title key, colour and drawing of its button, in one table that is
 * looked up by kind.
 */
import type { ComponentType } from "react";
import type { SvgProps } from "react-native-svg";
import {
  AccessDrawing,
  AnimalsDrawing,
  RestaurantDrawing,
  ShowDrawing,
  StoreDrawing,
  ToiletsDrawing,
} from "../assets/drawings";

/** How a kind of places looks on its button. */
export interface PlaceKind {
  /** Key of its name. */
  title: string;
  colour: string;
  Icon: ComponentType<SvgProps>;
}

/**
 * The keys are the filter kinds of the map plus "shop". `satisfies` checks the entries but keeps
 * the exact keys, so looking up an unknown kind does not compile.
 */
export const placeKinds = {
  animal: { title: "menu.Animals", colour: "#BA6618", Icon: AnimalsDrawing },
  restaurant: { title: "filter.Restaurants", colour: "#F8AD5D", Icon: RestaurantDrawing },
  animation: { title: "filter.Animations", colour: "#25A19E", Icon: ShowDrawing },
  shop: { title: "map.filter.shops", colour: "#9883BC", Icon: StoreDrawing },
  NOACCES: { title: "filter.PMR", colour: "#E4575C", Icon: AccessDrawing },
  WC: { title: "filter.Toilets", colour: "#0C4E83", Icon: ToiletsDrawing },
} satisfies Record<string, PlaceKind>;
