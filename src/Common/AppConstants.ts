import type { HttpManager, Key } from "framework";
import type { ProductManager } from "platform-client";

/** Ids of the park's own modules, and its own container keys. */
export const AppConstants = {
  /** Never registered: the park's home runs under the kit's `MODULE_HOME`. */
  Home: 900,
  Shop: 901,
  Member: 902,
  Map: 903,
  Animals: 904,
  /** The park's content backend. */
  HTTP_MANAGER_WMR: "HTTP_MANAGER_WMR" as Key<HttpManager>,
  /** The ticket shop's menu; the restaurants' one has a manager of the kit. */
  PRODUCT_MANAGER: "PRODUCT_MANAGER" as Key<ProductManager>,
};
