import { TrevixEndpoints } from "./TrevixEndpoints";

/** Where the platform is, and which of its tenants the app belongs to. The start-up services set both. */
export class PlatformAddress {
  static _urlConstants = "";
  static _tenantId = "";

  static getUrlConstants() {
    return PlatformAddress._urlConstants;
  }

  static setUrlConstants(url: string) {
    PlatformAddress._urlConstants = url;
  }

  /** The base of the token endpoint. */
  static getAppUrlConstants() {
    return PlatformAddress._urlConstants + TrevixEndpoints.TREVIX_APP_WITHOUT_API;
  }

  static getTenantId() {
    return PlatformAddress._tenantId;
  }

  static setTenantId(tenantId: string) {
    PlatformAddress._tenantId = tenantId;
  }
}
