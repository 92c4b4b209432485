import { Application } from "framework";
import {
  BasketManager,
  ManagersConstants,
  ProductManager,
  SettingServiceConstants,
  StartupServices,
} from "platform-client";

/** The demo back end serves the gallery and the platform from one address. */
export const platformUrl = `${globalThis.location?.origin ?? ""}/platform`;
export const tenantId = "5f1c8f3e-6d0b-4f0a-9d57-2f4f6f1b7a10";

/** Registers the platform's managers in the order of the app's own start. */
export function startPlatform() {
  const { current } = Application;
  SettingServiceConstants.PROJECT_TYPE = "c&c";
  current.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  current.register(ManagersConstants.BASKET_MANAGER, new BasketManager());
  StartupServices.init(platformUrl, tenantId);
}
