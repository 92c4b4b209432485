/*
 * Draws the lock's ring for a member with 45 points and reads from the arc's dash pattern how much
 * of it is filled.
 */
import { render } from "@testing-library/react";
import { Application } from "framework";
import { PointsHelpers } from "platform-client";
import { LockProgressView } from "./LockProgressView";

// 45 of 120 is 0.375; 45 of 30 would be 1.5 and is capped at 1.
test.each([
  ["part of the price", 120, 0.375],
  ["more than the price", 30, 1],
  ["no price", undefined, 0],
])("a member with %s", (_, coins, filled) => {
  new Application({});
  PointsHelpers.setPoints("45");
  const { container } = render(
    <LockProgressView sizeRound={24} borderWidth={3} sizeLock={17} coins={coins} />,
  );
  const arc = container.querySelector("[stroke-dasharray]")?.getAttribute("stroke-dasharray") ?? "";
  const [length, whole] = arc.split(/[ ,]+/).map(Number);
  expect(length / whole).toBeCloseTo(filled);
  // The line's middle lies at 24 - 3 / 2 = 22.5.
  expect(whole).toBeCloseTo(2 * Math.PI * 22.5);
});
