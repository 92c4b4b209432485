/*
 * Checks the coin balance and the sizes, both kept in static fields that last between calls. The
 * first expectation therefore has to run before `setPoints`.
 */
import { Dimensions } from "react-native";
import { PointsHelpers } from "./PointsHelpers";
import { ResponsiveHelper } from "./ResponsiveHelper";

test("prices in coins, before and after the profile has told the balance", () => {
  expect([PointsHelpers.isUnlock(0), PointsHelpers.isUnlockString("0")]).toEqual([false, false]);
  PointsHelpers.setPoints("120");
  expect([PointsHelpers.isUnlock(120), PointsHelpers.isUnlock(121)]).toEqual([true, false]);
  // The parsing stops at the point, so 120.9 counts as 120.
  expect(PointsHelpers.isUnlockString("120.9")).toBe(true);
  // A price of 0 gives 0 instead of a division by zero; 120 / 50 * 100 is 240.
  expect([PointsHelpers.getPercentage(0), PointsHelpers.getPercentage(50)]).toEqual([0, 240]);
  expect(PointsHelpers.getReste(50)).toBe("-70");
});

test("sizes follow the window", () => {
  const window = { width: 400, height: 680, scale: 2, fontScale: 1 };
  const getWindow = jest.spyOn(Dimensions, "get").mockImplementation(() => window);
  ResponsiveHelper.init();
  expect([ResponsiveHelper.getWidth(50), ResponsiveHelper.getWidth("50%")]).toEqual([200, 200]);
  expect(ResponsiveHelper.getHeight("12.5")).toBe(85);
  expect(ResponsiveHelper.normalised(17)).toBe(17);
  // `normalised` reads the window anew, without `init`: 17 * 1360 / 680 is 34.
  window.height = 1360;
  expect(ResponsiveHelper.normalised(17)).toBe(34);
  getWindow.mockRestore();
});
