/*
 * Tests the consent manager against a simulated platform: loading and saving, a sign-out in the
 * middle of a request, and the legal text behind each link. Most checks read the manager directly;
 * the confirmation test goes through a rendered popup. The mocked analytics module shows which
 * tracking choice was applied last.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { setCollection } from "device/analytics";
import { Managers, TranslationManager } from "framework";
import { ErrorManagementHelper, GDPRModules, GDPRType, LegalType, type Optin } from "platform-client";
import { type Answer, startPlatform } from "../../../platform-client/testPlatform";
import { KitManagers } from "../Registries/KitManagers";
import { GDPRManagerV2 } from "./GDPRManagerV2";
import { PopupGDPROldUsersView } from "./PopupGDPROldUsersView";

jest.mock("device/analytics");

/**
 * The manager uses legalTextIds for its length alone, so the ids themselves can be equal.
 */
const optin = (id: number, moduleId: GDPRModules, translationKey: string, links: number): Optin => ({
  id,
  moduleId,
  translationKey,
  legalTextIds: Array(links).fill(1),
  isChecked: false,
  isMandatory: false,
  hasChanged: false,
});

test("consents are kept, changed and sent", async () => {
  const loyalty = optin(1, GDPRModules.Loyalty, "optin.loyalty", 0);
  const tracking = optin(2, GDPRModules.CORE, "optin.tracking", 0);
  // The platform answers through a function that reads this variable, so a new value applies from
  // the next request on.
  let answer: Answer = { status: 200, body: { data: { optins: [loyalty, tracking], isOldUser: true } } };
  const { requests } = startPlatform(() => answer);
  const manager = new GDPRManagerV2();
  const onChange = jest.fn();
  manager.setListener(onChange);
  const onError = jest.spyOn(ErrorManagementHelper, "getTrevixError").mockImplementation();

  await manager.getFreshOptins();
  expect(manager.getOptins()).toEqual([loyalty, tracking]);
  // Of the two records just the tracking one reaches setCollection, and it is unticked.
  expect(setCollection).toHaveBeenLastCalledWith(false);

  // The platform cannot take the choice, yet it holds on this phone.
  answer = { status: 500 };
  // A copy is passed, so the tick seen below was carried over to the held record by its id.
  await manager.saveOptin({ ...tracking, isChecked: true }, true);
  expect(requests.at(-1)).toMatchObject({ method: "PUT", path: "app/api/tx/optin/2/true" });
  expect(manager.getOptins()[1].isChecked).toBe(true);
  expect(setCollection).toHaveBeenLastCalledWith(true);

  // The answer is still 500: the old list stays, the listener is not called again, and the error
  // count becomes two, one for the save and one for this load.
  await manager.getFreshOptins();
  expect(manager.isLoadingOptins).toBe(true);
  expect(manager.getOptins()).toHaveLength(2);
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledTimes(2);

  // What a new account will be asked for says nothing of the member.
  answer = { status: 200, body: { data: { optins: [loyalty] } } };
  await manager.getFreshOptins(true);
  expect(manager.getOptins()).toEqual([loyalty]);
  // The anonymous reply replaces the list but leaves isOldUser as the first load set it.
  expect([manager.isLoadingOptins, manager.isOldUser()]).toEqual([false, true]);
  expect(onChange).toHaveBeenCalledTimes(2);
});

test("a list that was asked for before a sign-out is dropped, and nobody keeps waiting", async () => {
  const optins = [optin(1, GDPRModules.Loyalty, "optin.loyalty", 0)];
  startPlatform(() => ({ status: 200, body: { data: { optins, isOldUser: true } } }));
  const manager = new GDPRManagerV2();
  const onChange = jest.fn();
  manager.setListener(onChange);

  // Not awaited yet: the call runs up to its request and has noted the count of sign-outs as 0.
  // clearOptins then raises it to 1, so the reply no longer matches.
  const loading = manager.getFreshOptins();
  manager.clearOptins();
  await loading;
  // The reply is discarded, yet loading ends and the listener hears of it once; otherwise a
  // waiting page would wait on.
  expect([manager.getOptins(), manager.isOldUser(), manager.isLoadingOptins]).toEqual([[], false, false]);
  expect(onChange).toHaveBeenCalledTimes(1);
});

test("consents confirmed before a sign-out are not saved as the next member's", async () => {
  const tracking = { ...optin(1, GDPRModules.CORE, "optin.tracking", 0), isChecked: true };
  const optins = [tracking, optin(2, GDPRModules.Loyalty, "optin.loyalty", 0)];
  let answer = () => {};
  // Holds the answer to the PUT back until the test calls answer, which leaves room for a sign-out
  // in between.
  const slow = new Promise<Answer>((resolve) => {
    answer = () => resolve({ status: 200 });
  });
  const { application, requests } = startPlatform(({ method }) =>
    method === "PUT" ? slow : { status: 200, body: { data: { optins } } },
  );
  const manager = new GDPRManagerV2();
  application.register(KitManagers.GDPR_MANAGER, manager);
  await manager.getFreshOptins();
  const closePopup = jest.fn();
  render(<PopupGDPROldUsersView closePopup={closePopup} />);
  fireEvent.click(screen.getByRole("button"));
  // The sign-out must come after the first consent was sent, and not before, to reach the check
  // that follows the reply.
  await waitFor(() => expect(requests.at(-1)?.path).toBe("app/api/tx/optin/1/true"));

  application.resolve(Managers.AUTH_MANAGER).clearToken();
  // Loading the ticked tracking consent has already called setCollection; those calls are dropped
  // so that the last check covers the time after the sign-out.
  jest.mocked(setCollection).mockClear();
  answer();
  await waitFor(() => expect(closePopup).toHaveBeenCalled());
  // The second consent was never sent, and the first, though sent, was not applied on this phone.
  expect(requests.filter(({ method }) => method === "PUT")).toHaveLength(1);
  expect(setCollection).not.toHaveBeenCalled();
});

test("each link of a consent opens its own legal text", () => {
  const { application } = startPlatform(() => undefined);
  const sentence = "I accept the {rules} and the {privacy policy}.";
  const table = { "optin.Loyalty.CGU.Privacy": { "fr-BE": sentence } };
  application.register(Managers.TRANSLATION_MANAGER, new TranslationManager(table));
  const manager = new GDPRManagerV2();
  // Passes the link's place on to getLegalType, so the recorded results are the legal texts
  // themselves.
  const onLink = jest.fn((index: number, pressed: Optin) => manager.getLegalType(pressed, index));

  render(manager.getJSXOptin(optin(1, GDPRModules.Loyalty, "optin.Loyalty.CGU.Privacy", 2), onLink));
  expect(document.body.textContent).toBe("I accept the rules and the privacy policy.");
  fireEvent.click(screen.getByText("rules"));
  fireEvent.click(screen.getByText("privacy policy"));
  // With two links the last two parts of the key count: link 0 takes CGU, link 1 takes Privacy,
  // whatever their case.
  expect(onLink.mock.results.map(({ value }) => value)).toEqual([
    LegalType.LOYALTY_TERMSCONDITIONS,
    LegalType.LOYALTY_PRIVACYPOLICY,
  ]);
});

// The second key holds both tracking and marketing, and marketing wins. The third ends in a name
// that the table lacks, so the link falls back to the core terms and the consent has no type.
test.each([
  [GDPRModules.CORE, "optin.core.tracking", GDPRType.TRACKING, LegalType.CORE_PRIVACYPOLICY],
  [GDPRModules.CORE, "optin.tracking.Marketing", GDPRType.MARKETING, LegalType.CORE_PRIVACYPOLICY],
  [GDPRModules.CORE, "optin.core.terms", undefined, LegalType.CORE_TERMSCONDITIONS],
  [GDPRModules.CC, "optin.cc.sales", GDPRType.CC, LegalType.CC_SALES],
])("of module %s, %s", (module, key, type, legalText) => {
  startPlatform(() => undefined);
  const manager = new GDPRManagerV2();
  const consent = optin(1, module, key, 1);
  expect(manager.getGDPRType(consent)).toBe(type);
  expect(manager.getLegalType(consent, 0)).toBe(legalText);
  // The consent has one legal text, so a second link has nothing to open.
  expect(manager.getLegalType(consent, 1)).toBeUndefined();
});
