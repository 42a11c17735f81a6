// Rules in real time run in steps of one length, so that a slow phone plays the same game as a fast one.

/** Seconds. */
export const tick = 1 / 120;

export class Ticks {
  private due = 0;

  constructor(private readonly step: (dt: number) => void) {}

  run(dt: number): void {
    // A hair more, or three thirds of a tick would make none.
    this.due += dt + 1e-9;
    for (; this.due >= tick; this.due -= tick) this.step(tick);
  }
}
