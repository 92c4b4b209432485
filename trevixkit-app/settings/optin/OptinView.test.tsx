/*
 * Checks that a member cannot drop below the host's minimal consents, on the consent page and in
 * the popup for existing users. `start` takes pairs of module and tick, serves them from a fake
 * platform and registers a manager that has loaded them. The tests then press the rendered boxes
 * and read the result from the controls or from that manager.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { GDPRModules, GDPRType, GDPRVersion, SettingServiceConstants } from "platform-client";
import { startPlatform } from "../../../platform-client/testPlatform";
import { GDPRManagerV2 } from "../../Common/Gdpr/GDPRManagerV2";
import { PopupGDPROldUsersView } from "../../Common/Gdpr/PopupGDPROldUsersView";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OptinView } from "./OptinView";

const { Loyalty, CC, DELIVERY } = GDPRModules;

/** Of a host that needs the consent of the loyalty programme or that of the orders. */
async function start(...rows: [GDPRModules, isChecked: boolean][]) {
  // These settings are static and shared between the tests, so `start` sets them again each time.
  SettingServiceConstants.GDPR_VERSON = GDPRVersion.TWO;
  SettingConstants.MINIMAL_OPTIN_MANDATORY_LIST = [GDPRType.LOYALTY, GDPRType.CC];
  const optins = rows.map(([moduleId, isChecked], id) => ({
    id,
    moduleId,
    isChecked,
    translationKey: "text",
  }));
  const { application } = startPlatform(() => ({ status: 200, body: { data: { optins } } }));
  const manager = new GDPRManagerV2();
  application.register(KitManagers.GDPR_MANAGER, manager);
  // Awaited so that the consents are there at the first render; the tests look for the boxes
  // straight after it.
  await manager.getFreshOptins();
  return manager;
}

const isDisabled = (control: HTMLElement) => control.getAttribute("aria-disabled") === "true";

test("the last of the needed consents is locked until another one is given", async () => {
  const manager = await start([Loyalty, true], [Loyalty, false], [CC, false], [DELIVERY, false]);
  render(<OptinView />);
  const boxes = screen.getAllByRole("checkbox");
  // Only one needed consent is ticked, the first, so its type is locked. That takes in the second
  // row as well, which is unticked but of the same type.
  expect(boxes.map(isDisabled)).toEqual([true, true, false, false]);

  // A consent of no known type cannot be changed here.
  for (const box of boxes.slice(2)) fireEvent.click(box);
  // The third box now counts as a second needed consent, so the lock on the loyalty rows is
  // lifted. The fourth stays false despite its click.
  expect(manager.getOptins().map(({ isChecked }) => isChecked)).toEqual([true, false, true, false]);
  expect(boxes.some(isDisabled)).toBe(false);
});

test("a popup cannot be confirmed without one of the needed consents", async () => {
  await start([DELIVERY, true], [CC, false]);
  render(<PopupGDPROldUsersView />);
  expect(isDisabled(screen.getByRole("button"))).toBe(true);
  // Two consents are loaded, yet the third box is pressed: the index follows the popup's own
  // layout and not the order given to `start`.
  fireEvent.click(screen.getAllByRole("checkbox")[2]);
  expect(isDisabled(screen.getByRole("button"))).toBe(false);
});
