/** Errands that must not run side by side: each begins when the one before it has ended, whatever came of that. */
export class Turns {
  private last: Promise<unknown> = Promise.resolve();
  private rounds = 0;

  /**
   * Gives nothing where the errand was called off before its turn came. Inside an errand nobody may wait for another
   * turn: that would never come.
   */
  take<Result>(errand: () => Promise<Result>): Promise<Result | undefined> {
    const { rounds } = this;
    const turn = this.last.then(() => (rounds === this.rounds ? errand() : undefined));
    this.last = turn.catch(() => {});
    return turn;
  }

  /** What still waits never begins. What is under way goes on, and whoever comes now waits for its end. */
  callOff() {
    this.rounds++;
  }
}
