/*
 * Runs the three list managers against a platform that answers with the requested path, so one
 * string can be followed from the request to the callback. For members, a table ties a getter to
 * its loading flag, its event and its path, and a second manager then reads the same data after
 * the first has loaded it. For guests, only the requests and their order are compared.
 */
import { EnvHelper } from "../helpers/EnvHelper";
import { GuestHelper } from "../helpers/GuestHelper";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { startPlatform } from "../testPlatform";
import { AppManager } from "./AppManager";
import type { ListsManager } from "./ListsManager";
import { LoyaltyManager } from "./LoyaltyManager";
import { MobileOrderingManager } from "./MobileOrderingManager";

/**
 * Requests, storage and events finish asynchronously; a short real timer lets them run out before
 * anything is checked.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/** Every platform answers with the path it was asked for. */
const start = () => startPlatform(({ path }) => ({ status: 200, body: { data: path } }));

// Storage, guest state and project type are shared by the whole module, so data or a guest left by
// one test would change what the next one requests or finds.
beforeEach(() => {
  localStorage.clear();
  GuestHelper.setGuest(false);
  SettingServiceConstants.PROJECT_TYPE = "c&c";
  EnvHelper.init("", true, true);
});

/**
 * The managers accept different names to leave out. With never[] as the parameter all three fit
 * one type, and an empty array is the only list that can be passed.
 */
type Refreshed = ListsManager & { getFreshData(leftOut: never[]): void };

test.each<[new () => Refreshed, string]>([
  [
    LoyaltyManager,
    `getRewards          isLoadingReward          rewards         app/api/l/reward
     getNews             isLoadingNews            news            app/api/l/news
     getCoupons          isLoadingCoupons         coupons         app/api/l/coupons
     getVouchers         isLoadingVouchers        vouchers        app/api/l/voucher
     getBoosters         isLoadingBoosters        boosters        app/api/l/booster
     getSavingCards      isLoadingSavingCard      savingCard      app/api/l/savingcards
     getMessageCampaigns isLoadingMessageCampaign messageCampaign app/api/tx/message-campaigns`,
  ],
  [
    MobileOrderingManager,
    `getStores  isLoadingStores  stores  ordering/api/stores
     getBaskets isLoadingBaskets baskets ordering/api/baskets
     getAddress isLoadingAddress address app/api/tx/address`,
  ],
  [
    AppManager,
    `getFAQ            isLoadingFaq            faq             app/api/tx/faqs/fr-BE
     getBanner         isLoadingBanner         banners         app/api/tx/banners?orderSourceId=1
     getLegal          isLoadingLegal          terms           app/api/tx/legal-text/terms/fr-BE
     getLegalCC        isLoadingCCLegal        cc_terms        app/api/tx/legal-text/cc_terms/fr-BE
     getLegalLoyalty   isLoadingLoyaltyLegal   loyalty_terms   app/api/tx/legal-text/loyalty_terms/fr-BE
     getLegalTracking  isLoadingTrackingLegal  tracking_terms  app/api/tx/legal-text/tracking_terms/fr-BE
     getPrivacy        isLoadingPrivacy        privacy         app/api/tx/legal-text/privacy/fr-BE
     getPrivacyCC      isLoadingCCPrivacy      cc_privacy      app/api/tx/legal-text/cc_privacy/fr-BE
     getPrivacyLoyalty isLoadingLoyaltyPrivacy loyalty_privacy app/api/tx/legal-text/loyalty_privacy/fr-BE
     getSales          isLoadingSales          sales           app/api/tx/legal-text/sales/fr-BE
     getSalesCC        isLoadingCCSales        cc_sales        app/api/tx/legal-text/cc_sales/fr-BE
     getSalesLoyalty   isLoadingLoyaltySales   loyalty_sales   app/api/tx/legal-text/loyalty_sales/fr-BE`,
  ],
])("each list of the %p has its own getter, flag, event and place", async (Manager, table) => {
  const { requests } = start();
  const manager = new Manager();
  const members = manager as unknown as Record<string, unknown>;
  // Columns are split at runs of spaces, so their alignment is free: getter, flag, event, path.
  const rows = table.split("\n").map((line) => line.trim().split(/ +/));
  const events: string[] = [];
  for (const [, , event] of rows) manager.setListerner(event, () => events.push(event));

  manager.getFreshData([]);
  const flags = () => rows.map(([, flag]) => members[flag]);
  // Read before anything is awaited: the flags must be up by the time getFreshData returns.
  expect(flags()).toEqual(rows.map(() => true));
  await settle();
  expect(flags()).toEqual(rows.map(() => false));
  // Answers may arrive in any order, hence the sorting. An event fired twice would still fail, as
  // the list would be longer.
  expect(events.sort()).toEqual(rows.map(([, , event]) => event).sort());
  // Not sorted: the rows of the table must stand in the order in which the manager sends its
  // requests.
  expect(requests.map(({ path }) => path)).toEqual(rows.map(([, , , path]) => path));

  // The next start of the app finds each in the storage.
  const next = new Manager() as unknown as Record<string, (onData: (data: unknown) => void) => void>;
  for (const [getter, , , path] of rows) {
    const onData = jest.fn();
    next[getter](onData);
    await settle();
    // Only the first call counts. It must bring the bare path, already taken out of the answer's
    // data field.
    expect(onData.mock.calls[0]).toEqual([path]);
  }
});

test("guests read the public lists", async () => {
  const { requests } = start();
  GuestHelper.setGuest(true);
  new LoyaltyManager().getFreshData();
  new MobileOrderingManager().getFreshData(["stores"]);
  new AppManager().getFreshData(["faq", "terms", "privacy", "sales"]);
  await settle();
  // The whole list is compared, so one extra request fails the test: for guests no vouchers,
  // message campaigns, baskets or addresses are asked for. Unlike the members' reward path, the
  // guests' one ends in the language.
  expect(requests.map(({ path }) => path)).toEqual([
    "app/api/l/reward-anonymous/fr-BE",
    "app/api/l/news-anonymous/fr-BE",
    "app/api/l/coupons-anonymous/fr-BE",
    "app/api/l/booster-anonymous/fr-BE",
    "app/api/l/savingcards-anonymous/fr-BE",
    "ordering/api/store-by-id/fr-BE",
    "app/api/tx/banners-anonymous?orderSourceId=1&languagekey=fr-BE",
  ]);
});
