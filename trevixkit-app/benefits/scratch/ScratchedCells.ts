export interface Point {
  x: number;
  y: number;
}

/** How much of a square has been scratched, counted in cells as wide as the brush. */
export class ScratchedCells {
  private readonly touched = new Set<number>();
  private readonly perRow: number;

  constructor(
    private readonly side: number,
    private readonly brush: number,
  ) {
    this.perRow = Math.ceil(side / brush);
  }

  /** A fast finger is reported at few points: the cells between them count too. */
  stroke(from: Point, to: Point) {
    const steps = Math.ceil((2 * Math.hypot(to.x - from.x, to.y - from.y)) / this.brush);
    for (let step = 0; step <= steps; step++) {
      const along = steps ? step / steps : 0;
      this.touch(from.x + (to.x - from.x) * along, from.y + (to.y - from.y) * along);
    }
  }

  percent() {
    return (100 * this.touched.size) / this.perRow ** 2;
  }

  private touch(x: number, y: number) {
    if (Math.min(x, y) < 0 || Math.max(x, y) >= this.side) return;
    this.touched.add(Math.floor(y / this.brush) * this.perRow + Math.floor(x / this.brush));
  }
}
