// The roads to the two backends, and what they need. The root registers them; they stand apart from it because
// the entry asks for the news before there is a root.
import { AuthManager, HttpManager, StorageManager } from "framework";
import { AppConfig } from "../Common/AppConfig";

const TIME_OUT = 32_000;

const { baseUrl, clientId, clientSecret, tenantId, wildmereServicesUrl } = AppConfig;

export const storage = new StorageManager();

export const auth = new AuthManager(
  `${baseUrl}/app/Connect/Token`,
  clientId,
  clientSecret,
  storage,
  tenantId,
);

async function _getToken() {
  const token = await auth.getTokenFromDisk();
  return token ? `Bearer ${token.access_token}` : "";
}

export const platformBackend = new HttpManager(baseUrl, _getToken, auth, TIME_OUT);
platformBackend.addCustomHeader("tenant-id", tenantId);

export const contentBackend = new HttpManager(wildmereServicesUrl, _getToken, auth, TIME_OUT);
