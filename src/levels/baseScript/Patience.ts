/** Counts how long somebody does nothing. Who hesitates gets help. */
export class Patience {
  private left: number;

  constructor(private readonly seconds: number) {
    this.left = seconds;
  }

  /** Something was done. */
  renew(seconds = this.seconds): void {
    this.left = seconds;
  }

  /** So much time at least, before help comes. */
  grant(seconds: number): void {
    this.left = Math.max(this.left, seconds);
  }

  /** Whether it has just come to its end. Then it begins anew. */
  ends(dt: number): boolean {
    this.left -= dt;
    if (this.left > 0) return false;
    this.renew();
    return true;
  }
}
