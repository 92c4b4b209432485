/** Errands that must not run side by side: each begins when the one before it has ended, whatever came of that. */
export class Turns {
  private last: Promise<unknown> = Promise.resolve();
  private underWay = 0;
  private rounds = 0;

  get areFree() {
    return this.underWay === 0;
  }

  /**
   * Gives nothing where the errand was called off before its turn came. Inside an errand nobody may wait for another
   * turn: that would never come. An errand that waits before it changes something asks whether it still may.
   */
  take<Result>(errand: (isCalledOff: () => boolean) => Promise<Result>): Promise<Result | undefined> {
    const { rounds } = this;
    const isCalledOff = () => rounds !== this.rounds;
    this.underWay++;
    const turn = this.last
      .then(() => (isCalledOff() ? undefined : errand(isCalledOff)))
      .finally(() => {
        this.underWay--;
      });
    this.last = turn.catch(() => {});
    return turn;
  }

  /** What still waits never begins. What is under way goes on, and whoever comes now waits for its end. */
  callOff() {
    this.rounds++;
  }
}
