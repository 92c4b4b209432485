/*
 * Traces strokes over a 100 by 100 surface with a brush of 25: four cells per row, sixteen in all,
 * so one is worth 6.25 percent.
 */
import { ScratchedCells } from "./ScratchedCells";

test("a fast stroke counts every cell on its way, once, and nothing beside the surface", () => {
  const cells = new ScratchedCells(100, 25);
  cells.stroke({ x: -60, y: 10 }, { x: 160, y: 10 });
  expect(cells.percent()).toBe(25);
  cells.stroke({ x: 90, y: 20 }, { x: 0, y: 20 });
  cells.stroke({ x: 100, y: 0 }, { x: 100, y: 99 });
  expect(cells.percent()).toBe(25);
  cells.stroke({ x: 99, y: 99 }, { x: 99, y: 99 });
  expect(cells.percent()).toBe(31.25);
});
