import { Application } from "framework";
import {
  BasketManager,
  ManagersConstants,
  ProductManager,
  SettingServiceConstants,
  StartupServices,
} from "platform-client";
import settings from "../settings.json";

/** The demo back end serves the gallery and the platform from one address. */
export const platformUrl = `${globalThis.location?.origin ?? ""}/platform`;
export const tenantId = settings.EXPO_PUBLIC_TENANT_ID;

/** Registers the platform's managers in the order of the app's own start. */
export function startPlatform() {
  const { current } = Application;
  SettingServiceConstants.PROJECT_TYPE = "c&c";
  current.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  current.register(ManagersConstants.BASKET_MANAGER, new BasketManager());
  StartupServices.init(platformUrl, tenantId);
}
