import { showAlert } from "device/alert";
import { type OrderTypes, type Store, type User, withDefaults } from "platform-client";
import { openModule } from "../Helpers/openModule";
import { ModulesConstants } from "./ModulesConstants";

/** Points at which kit pages hand over to the host app. What a host is expected to supply says its name here. */
export const FunctionConstants = withDefaults({
  /** The argument becomes the parameters of the page: a `store` opens the map on it. */
  NAVIGATE_TO_MAP: (parameters?: { store?: Store }): void =>
    openModule(ModulesConstants.MODULE_STORES, "", parameters),
  /** The stored session has been looked up: the first page is known. */
  BEHAVIOUR_AFTER_GET_TOKEN: (): void => {},
  /** Somebody has signed in: what the host keeps of the member before must go. */
  FORGET_MEMBER: (): void => {},
  CLICK_ORDERTYPE_RESTAURANT: (_orderType: OrderTypes, _store: Store): void =>
    showAlert("CLICK_ORDERTYPE_RESTAURANT"),
  CLICK_SIMPLE_CONNECT: (): void => showAlert("CLICK_SIMPLE_CONNECT"),
  CLICK_SIMPLE_REGISTER: (): void => showAlert("CLICK_SIMPLE_REGISTER"),
  CLICK_FACEBOOK: (): void => console.log("CLICK_FACEBOOK"),
  CLICK_APPLE: (): void => console.log("CLICK_APPLE"),
  CLICK_GOOGLE: (): void => console.log("CLICK_GOOGLE"),
  /** The stores in which a benefit can be used. */
  CLICK_STORE_COUPONS: (_storeIds: Store["id"][]): void => showAlert("CLICK STORECOUPONS"),
  /** Whether memberships are offered to this user. */
  SHOW_MEMBERSHIPS_ONBOARDING: (_user: User): boolean => false,
});
