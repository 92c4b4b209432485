/*
 * Delivers push payloads to a fresh manager and checks which page or popup they lead to. A small
 * application registers the benefits module, the platform answers from fixed lists by path, and
 * simple components stand in for the views. Rewards are also put into local storage before each
 * test, so that list arrives twice: stored, then fresh.
 */
import { act, render, screen, waitFor } from "@testing-library/react";
import { Application, Managers } from "framework";
import { GuestHelper, ManagersConstants, StartupServices } from "platform-client";
import { useState } from "react";
import { Text } from "react-native";
import { startPlatform } from "../../platform-client/testPlatform";
import { ShellBenefitsView } from "../benefits/ShellBenefitsView";
import { PushManager } from "./PushManager";
import { ModulesConstants } from "./Registries/ModulesConstants";
import { SettingConstants } from "./Registries/SettingConstants";
import { Views } from "./Registries/Views";

/**
 * The three states of a voucher's game: played and lost, played and won, not yet played.
 */
const [lost, won, open] = [
  { isUsed: true, hasWon: false },
  { isUsed: true, hasWon: true },
  { isUsed: false, hasWon: false },
];
const lists: Record<string, unknown> = {
  "/app/api/l/reward": [{ id: 41 }, { id: 42 }],
  "/app/api/l/voucher": [
    { id: 6, voucherConsumptions: [open] },
    { id: 7, voucherConsumptions: [lost, won, open] },
  ],
};

class KitApplication extends Application {
  initialisation() {
    super.initialisation();
    this.registerModule(ModulesConstants.MODULE_BENEFITS, "benefits");
    StartupServices.init("", "");
  }

  renderApplication() {
    return <ShellBenefitsView />;
  }
}

const builds = jest.fn();

function Details() {
  // React runs a state initialiser once per mount, so the count of calls tells how often the page
  // was built anew, not how often it was rendered.
  useState(builds);
  return <Text>details</Text>;
}

Object.assign(Views, { BenefitDetailsView: Details, BenefitsView: Text });

const navigation = () => Application.current.resolve(Managers.NAVIGATION_MANAGER);
const deliver = (payload: object) => act(() => new PushManager().whatToDo(payload));

beforeEach(() => {
  localStorage.clear();
  localStorage.setItem(ManagersConstants.DATA_REWARDS, JSON.stringify(lists["/app/api/l/reward"]));
  GuestHelper.setGuest(false);
  startPlatform(({ path }) => ({ status: 200, body: { data: lists[path] } }));
  render(<KitApplication />);
});

test("a reward that comes twice, stored and fresh, is opened once, and another one anew", async () => {
  // The id is read up to its first non-digit: "42abc" gives 42, which stands at index 1.
  deliver({ actionType: "3", actionId: "42abc" });
  await waitFor(() => expect(navigation().history).toHaveLength(3));
  expect(navigation().parameters()).toMatchObject({ category: "rewards", index: 1 });
  expect(builds).toHaveBeenCalledTimes(1);
  deliver({ actionType: "3", actionId: "41" });
  expect(navigation().parameters()).toMatchObject({ category: "rewards", index: 0 });
  // Another index builds the page again, while the repeated delivery of the same one did not.
  expect(builds).toHaveBeenCalledTimes(2);
});

test("a voucher is opened at its first game that was not lost", async () => {
  SettingConstants.setPopupVoucherReceived((onClick) => <Text onPress={onClick}>received</Text>);
  // Voucher 7 has a lost, a won and an open game. The lost one is dropped, so after voucher 6 at
  // index 0 the won game follows at index 1.
  deliver({ actionType: "4", actionId: "7" });
  const button = await screen.findByText("received");
  act(() => button.click());
  expect(navigation().parameters()).toEqual({
    category: "vouchers",
    index: 1,
    data: [
      { id: 6, voucherConsumptions: [open] },
      { id: 7, voucherConsumptions: [won] },
      { id: 7, voucherConsumptions: [open] },
    ],
  });
});

// The message is passed on only with the matching extra, and missing points count as 0. A kind
// sent as the number 6 matches no case, since kinds are compared as texts, so nothing is shown.
test.each([
  [{ actionType: "6", points: 50, message: "Thanks" }, "50 "],
  [{ actionType: "6", message: "Thanks", extra: "ManualEarnedPoints" }, "0 Thanks"],
  [{ actionType: 6, points: 50 }, undefined],
])("%j shows the points %p", (payload, text) => {
  SettingConstants.setPopupCoins((coins, message = "") => <Text role="status">{`${coins} ${message}`}</Text>);
  deliver(payload);
  expect(screen.queryByRole("status")?.textContent).toBe(text);
});
