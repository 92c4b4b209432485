/*
 * Pins down the exact JSON that the existence check sends for each provider, with and without an
 * address and with both settings of the Apple flag.
 */
import { openIdRequest, type ProviderUser } from "./providerUser";

const facebook = (email?: string): ProviderUser => ({
  type: "facebook",
  result: { id: "f1", first_name: "Robin", last_name: "Faure", email },
  token: "token",
});
const apple = (email?: string | null): ProviderUser => ({
  type: "apple",
  result: { user: "a1", identityToken: "token", email },
});
/**
 * The names and the token may be null here, as the request takes only the id and the address.
 */
const google: ProviderUser = {
  type: "google",
  result: { user: { id: "g1", email: "r@x.be", givenName: null, familyName: null }, idToken: null },
};

// A missing Facebook address drops out of the JSON, a missing Apple one becomes null or the word
// "null", and an empty Apple one stays empty.
test.each([
  [facebook("r@x.be"), true, '{"providerKey":"f1","loginProvider":"Facebook","email":"r@x.be"}'],
  [facebook(), true, '{"providerKey":"f1","loginProvider":"Facebook"}'],
  [google, false, '{"providerKey":"g1","loginProvider":"Google","email":"r@x.be"}'],
  [apple(), false, '{"providerKey":"a1","loginProvider":"Apple","email":null}'],
  [apple(null), false, '{"providerKey":"a1","loginProvider":"Apple","email":null}'],
  [apple(), true, '{"providerKey":"a1","loginProvider":"Apple","email":"null"}'],
  [apple(null), true, '{"providerKey":"a1","loginProvider":"Apple","email":"null"}'],
  [apple(""), true, '{"providerKey":"a1","loginProvider":"Apple","email":""}'],
])("the existence check, case %#", (user, isAppleEmailText, body) => {
  // Compared as text, because `toEqual` would not tell an undefined `email` from an absent one.
  expect(JSON.stringify(openIdRequest(user, isAppleEmailText))).toBe(body);
});
