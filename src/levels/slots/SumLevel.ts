// Signs between numbers. What the player has reckoned is what comes, whatever was wanted.

import { SubmitLevel } from './SubmitLevel';
import { valueOf } from './sum';
import type { sums } from './sums';

export abstract class SumLevel extends SubmitLevel {
  protected abstract readonly sum: (typeof sums)[keyof typeof sums];

  override get questions() {
    return [{ answer: this.sum.numbers.slice(1).map(String) }];
  }

  /** They stand between the numbers. */
  protected override lay(): void {}

  protected comesTo(faces: string[]): number {
    return valueOf(this.sum.numbers, faces);
  }
  protected override isRight(faces: string[]): boolean {
    return this.comesTo(faces) === this.sum.result;
  }
}
