import { type HttpResponse, httpClient } from "./httpClient";

/** Writes the fields as a form, in the order in which the record lists them. */
export function encodeForm(fields: Record<string, string>): string {
  return Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join("&");
}

export const formHeaders = { "Content-Type": "application/x-www-form-urlencoded" };

/**
 * Posts a form without the bearer token, as the sign-in grants need it. A 401 is a refused form like any
 * other failure: nothing is refreshed. Fails with an `HttpFailure`.
 */
export function formPost<T>(
  address: string,
  fields: Record<string, string>,
  headers: Record<string, string> = {},
): Promise<HttpResponse<T>> {
  return httpClient.request<T>({
    method: "post",
    url: address,
    headers: { ...headers, ...formHeaders },
    body: encodeForm(fields),
  });
}
