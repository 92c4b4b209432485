/*
 * Runs `AdvanceProfileManager` with a real `ProfileManager` against a platform that answers from
 * memory. `start` sets both up afresh and gives two handles: `press`, which toggles a store, and
 * `sent`, the lists that reached the platform, in order. The tests compare what the presses give
 * with what was sent.
 */
import { ErrorManagementHelper, ManagersConstants, ProfileManager } from "platform-client";
import { startPlatform } from "../../platform-client/testPlatform";
import { AdvanceProfileManager } from "./AdvanceProfileManager";

const showError = jest.fn();
beforeEach(() => {
  showError.mockClear();
  ErrorManagementHelper.getTrevixError = showError;
});

/** The member's favourites are stores 2 and 3, and the app has not fetched the profile yet. */
function start({ refusals = [] as number[], hasProfile = true } = {}) {
  const sent: string[] = [];
  let stored = ["2", "3"];
  const { application } = startPlatform(({ method, body = "" }) => {
    if (method === "GET") {
      return hasProfile
        ? { status: 200, body: { data: { advancedProfile: { FavoriteStores: stored } } } }
        : undefined;
    }
    const { FavoriteStores } = JSON.parse(body);
    sent.push(FavoriteStores.join());
    // An update uses up one refusal, and once they run out the answer is 200: `[500]` fails the
    // first press and lets the second through.
    const status = refusals.shift() ?? 200;
    // A refused list is not kept, so a later GET still gives the old one.
    if (status === 200) stored = FavoriteStores;
    return { status, body: { data: true } };
  });
  application.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
  const manager = new AdvanceProfileManager();
  return { press: (id: number) => manager.toggleFavoriteStore(id), sent };
}

test("hearts pressed at once build on the member's list and on each other; a double tap counts once", async () => {
  const { press, sent } = start();
  // The second 4 comes while the first is pending and gives undefined. The press on 2 waits until
  // 2,3,4 is saved and then takes 2 out, which leaves 3,4.
  expect(await Promise.all([press(4), press(4), press(2)])).toEqual([true, undefined, false]);
  expect(sent).toEqual(["2,3,4", "3,4"]);
});

test.each([500, 404])("after an addition that ended in %i the next press adds again", async (status) => {
  const { press, sent } = start({ refusals: [status] });
  expect([await press(4), await press(4)]).toEqual([undefined, true]);
  expect(sent).toEqual(["2,3,4", "2,3,4"]);
  expect(showError).toHaveBeenCalledTimes(1);
});

test("without the profile nothing is sent: the list would replace all favourites", async () => {
  const { press, sent } = start({ hasProfile: false });
  expect(await press(4)).toBeUndefined();
  expect(sent).toEqual([]);
});
