/*
 * Plays the platform's part for the QR popup, with fake timers, so that a code's whole life can be
 * stepped through second by second. `answers` queues what the next requests return, `open` renders
 * the popup and lets its first request settle, `pass` moves the clock, and `shareGone` reads how
 * far the ring has run. The tests compare countdown, ring and number of requests at chosen
 * moments.
 */
import { act, render, screen } from "@testing-library/react";
import { getBrightness, setBrightness } from "device/brightness";
import { Application, Managers, TranslationManager } from "framework";
import { type TemporaryLoyaltyCard, TemporaryLoyaltyCardOperation } from "platform-client";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { PopupQRCodeView } from "./PopupQRCodeView";

jest.mock("platform-client", () => ({
  ...jest.requireActual("platform-client"),
  TemporaryLoyaltyCardOperation: jest.fn(),
}));

/**
 * One mock stands behind each operation that is constructed, so its calls add up across codes.
 */
const Get = jest.fn<Promise<TemporaryLoyaltyCard | undefined>, []>();
/**
 * The async form lets promises settle between timers, and `act` lets React draw what they changed.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** As the platform writes it: UTC, without saying so. */
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString().slice(0, -1);
/**
 * The dates are worked out when the request arrives, not when the answer is queued. Once the queue
 * is empty, a request gets undefined.
 */
const answers = (code: string, from: number, to?: number) =>
  Get.mockImplementationOnce(async () => ({
    code,
    creationDate: inSeconds(from),
    expiryDate: to === undefined ? "" : inSeconds(to),
  }));

async function open(isTemporary: boolean) {
  SettingConstants.TEMPORARY_QRCODE = isTemporary;
  const popup = render(<PopupQRCodeView number="2601" />);
  // No time passes, but a first answer that is already there gets drawn.
  await pass(0);
  return popup;
}

/**
 * 0 for a fresh code, 1 for one that is over. Without a ring the result is NaN, which fails the
 * comparison.
 */
function shareGone() {
  const arc = document.querySelector("circle[stroke-dashoffset]");
  return (
    Number(arc?.getAttribute("stroke-dashoffset")) /
    Number.parseFloat(arc?.getAttribute("stroke-dasharray") ?? "")
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  Get.mockReset();
  jest.mocked(TemporaryLoyaltyCardOperation).mockImplementation(() => ({ Get }) as never);
  new Application({}).register(Managers.TRANSLATION_MANAGER, new TranslationManager({}));
});

afterEach(() => jest.useRealTimers());

test("the lasting code shines at full brightness until it closes, and asks for nothing", async () => {
  await setBrightness(0.3);
  const popup = await open(false);
  expect(screen.getByRole("img", { name: "QR 2601" })).toBeTruthy();
  expect(await getBrightness()).toBe(1);
  popup.unmount();
  expect(await getBrightness()).toBe(0.3);
  expect(Get).not.toHaveBeenCalled();
});

test.each([
  ["fast", -300, -292, 8, "0:06"],
  ["slow", 300, 308, 8, "0:06"],
  // Such a code would else be over as soon as it comes, and so would each that follows it.
  ["right, though the code ends before it begins", 0, -10, 60, "0:45"],
  ["right, though the code has no end", 0, undefined, 60, "0:45"],
])("a code lives its full time where the phone's clock is %s", async (_clock, from, to, life, left) => {
  answers("FIRST", from, to);
  answers("SECOND", from, to);
  await open(true);
  for (let second = 0; second < life / 4; second++) await pass(1);
  expect([screen.getByRole("timer").textContent, shareGone()]).toEqual([left, 0.25]);
  expect(Get).toHaveBeenCalledTimes(1);
  // Runs one second past the end: with a life of 8, two seconds have gone by and seven more
  // follow.
  for (let second = life / 4; second <= life; second++) await pass(1);
  expect(screen.getByRole("img", { name: "QR SECOND" })).toBeTruthy();
});

test("a code that came late does not outlive the platform's own", async () => {
  Get.mockImplementation(async () => {
    const card = { code: "LATE", creationDate: inSeconds(0), expiryDate: inSeconds(8) };
    // The dates are stamped before this wait, so the code arrives with 3.1 of its 8 seconds used:
    // 4.9 remain, shown as "0:04".
    await new Promise((resolve) => setTimeout(resolve, 3100));
    return card;
  });
  await open(true);
  await pass(3.1);
  expect([screen.getByRole("timer").textContent, shareGone()]).toEqual(["0:04", 3.1 / 8]);
  for (let second = 0; second < 5; second++) await pass(1);
  expect(Get).toHaveBeenCalledTimes(2);
});

test("without a next code the countdown stays at its end, and no timer outlives the popup", async () => {
  answers("LAST", 0, 2);
  const popup = await open(true);
  for (let second = 0; second < 6; second++) await pass(1);
  expect([screen.getByRole("timer").textContent, shareGone()]).toEqual(["0:00", 1]);
  expect(Get).toHaveBeenCalledTimes(2);
  popup.unmount();
  expect(jest.getTimerCount()).toBe(0);
});
