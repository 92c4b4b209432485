/*
 * Registers a phone at the notification hub with one signed PUT request. The connection string is
 * split into its fields, the hub's address is built from the endpoint, and that address with an
 * expiry time is signed by the shared key. A missing field or an answer that is not ok rejects the
 * promise.
 */
import { hmac } from "@noble/hashes/hmac.js";
import { sha256 } from "@noble/hashes/sha2.js";
import { utf8ToBytes } from "@noble/hashes/utils.js";

export interface Installation {
  installationId: string;
  platform: "apns" | "fcmv1";
  pushChannel: string;
  tags: string[];
}

/** "Endpoint=…;SharedAccessKeyName=…;SharedAccessKey=…"; the key itself may hold "=". */
function readConnectionString(text: string): Record<string, string | undefined> {
  // Cut at the first "=" alone: "SharedAccessKey=a+b/c==" gives the value "a+b/c==". A ";" at the
  // end adds just an empty name.
  return Object.fromEntries(
    text.split(";").map((part) => [part.slice(0, part.indexOf("=")), part.slice(part.indexOf("=") + 1)]),
  );
}

/** The authorisation by which the hub knows the holder of the key, good until the time given in seconds. */
function signForHub(address: string, keyName: string, key: string, expiry: number): string {
  // The signed text and `sr` must be the same string, so both use this one.
  const resource = encodeURIComponent(address.toLowerCase());
  const signature = hmac(sha256, utf8ToBytes(key), utf8ToBytes(`${resource}\n${expiry}`));
  const text = encodeURIComponent(btoa(String.fromCharCode(...signature)));
  return `SharedAccessSignature sr=${resource}&sig=${text}&se=${expiry}&skn=${keyName}`;
}

export async function registerAtHub(
  connectionString: string,
  hubName: string,
  installation: Installation,
): Promise<void> {
  const { Endpoint, SharedAccessKeyName, SharedAccessKey } = readConnectionString(connectionString);
  if (!Endpoint || !SharedAccessKeyName || !SharedAccessKey) {
    throw new Error("The hub's connection string lacks its endpoint or its key");
  }
  const hub = `${Endpoint.replace(/^sb:/, "https:").replace(/\/$/, "")}/${hubName}`;
  const expiry = Math.floor(Date.now() / 1000) + 3600;
  const response = await fetch(`${hub}/installations/${installation.installationId}?api-version=2020-06`, {
    method: "PUT",
    headers: {
      "Content-Type": "application/json",
      Authorization: signForHub(hub, SharedAccessKeyName, SharedAccessKey, expiry),
    },
    body: JSON.stringify(installation),
  });
  if (!response.ok) throw new Error(`The hub refused the registration: ${response.status}`);
}
