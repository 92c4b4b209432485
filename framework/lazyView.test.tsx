/*
 * Draws lazy views on fake timers over a mocked fetch, to check which failures are fetched again
 * and which reach the view.
 */
import { act, render } from "@testing-library/react";
import { LaterCode } from "device/laterCode";
import { lazyView } from "./lazyView";

const views = { Otter: () => "otter" };
/**
 * The first case shows a failure of this name being fetched again; the TypeError below is not.
 */
const noNetwork = Object.assign(new Error("No script"), { name: "AsyncRequireError" });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a view waits for the network in its own place, and from then on is drawn at once", async () => {
  const fetch = jest.fn().mockRejectedValueOnce(noNetwork).mockResolvedValue(views);
  const Otter = lazyView(
    new LaterCode<typeof views>(fetch),
    ({ Otter }) => Otter,
    () => "waiting",
  );
  const { container } = render(<Otter />);
  // Lets the rejected fetch settle without moving the clock, so no second fetch is due yet.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(container.textContent).toBe("waiting");
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(container.textContent).toBe("otter");
  // No timer moves before this reading: the loaded code is there already.
  expect(render(<Otter />).container.textContent).toBe("otter");
});

test("code that throws is not fetched again, and fails its view", async () => {
  const fetch = jest.fn().mockRejectedValue(new TypeError("Broken"));
  const Otter = lazyView(new LaterCode<typeof views>(fetch), ({ Otter }) => Otter);
  render(<Otter />);
  await expect(async () => await act(() => jest.advanceTimersByTimeAsync(10_000))).rejects.toThrow("Broken");
  expect(fetch).toHaveBeenCalledTimes(1);
});
