/*
 * Works out what the member's banner shows: the stores in order, whether one general card replaces
 * them, the shortened name and the way to the map. Each call reads the current props, so nothing
 * here has to be kept up to date.
 */
import type { Position } from "framework";
import type { Basket, Store, User } from "platform-client";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { HomeHeaderViewModel } from "../HomeHeaderViewModel";
import { headerStores } from "./headerStores";
import { storeIdOfOpen } from "./homeOrders";

/** What the header hands on to its centre. */
export interface HeaderOrderProps {
  /** The current one. */
  basket?: Basket;
  stores: Store[];
  userPosition?: Position;
  isLoadingBasket: boolean;
  isLoadingGeolocation: boolean;
}

export interface HomeBannerHeaderProps extends HeaderOrderProps {
  urlImage?: string;
  user: User;
  isLoyalty: boolean;
}

const LONGEST_NAME = 7;

export class HomeBannerHeaderViewModel extends HomeHeaderViewModel<HomeBannerHeaderProps> {
  getStores() {
    const { stores, basket, userPosition } = this.props();
    return headerStores(stores, basket, userPosition);
  }

  /** Nothing says which store the member has in mind. */
  showOnlyOneItem() {
    const { stores, basket, userPosition } = this.props();
    // A favourite, a known position or an open basket is each enough to bring the store cards
    // back, and so is turning the setting off.
    return (
      RenderConstants.SHOW_ONLY_ONE_ITEM_IN_HEADER_IF_NO_LOC &&
      !userPosition &&
      !stores.some(({ isFavorite }) => isFavorite) &&
      storeIdOfOpen(basket) === undefined
    );
  }

  /** What follows the balance. */
  getName = () => {
    const name = this.props().user.firstName;
    if (!name) return "";
    // "Camille" has 7 letters and stays whole; "Alexandra" has 9 and becomes " | Alexand...". The
    // separator belongs to the name, so a member without one gets no stray bar.
    return ` | ${name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name}`;
  };

  onPressToMap = () => FunctionConstants.NAVIGATE_TO_MAP();
}
