import { Managers } from "framework";
import { startPlatform } from "../testPlatform";
import { GoogleMapOperation } from "./addressLookup";
import { ImpersonationOperation } from "./profile";

const TOKEN = { access_token: "a", refresh_token: "r" };

test.each([
  ["a token", { data: TOKEN }, ["success"], TOKEN],
  ["no access token", { data: {} }, ["error"], undefined],
  ["null", { data: null }, ["error"], undefined],
  ["a reply without data", {}, [], undefined],
])("a code exchanged for %s", async (_case, body, called, token) => {
  const { application, requests } = startPlatform(() => ({ status: 200, body }));
  const seen: string[] = [];
  await new ImpersonationOperation().ExchangeToken(
    "K7Q2",
    () => seen.push("error"),
    () => seen.push("success"),
  );
  expect(requests).toMatchObject([{ method: "POST", path: "ordering/api/exchangetoken/K7Q2", body: "{}" }]);
  expect(seen).toEqual(called);
  expect(application.resolve(Managers.AUTH_MANAGER).token).toEqual(token);
});

test("the address look-up sends nothing without a key", async () => {
  const fetch = jest.fn();
  globalThis.fetch = fetch;
  expect(await new GoogleMapOperation().autoComplete("Rue")).toBeUndefined();
  expect(fetch).not.toHaveBeenCalled();
});
