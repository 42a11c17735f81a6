/*
 * Lets a piece of gold be dragged onto a gift and asks level107 whether it is of use there. A
 * refused piece goes home, while an accepted one is left to the level, which moves and hides it.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level107 } from './level107';
import { gifts } from './lives';

/** A piece of gold, for one of the gifts. */
export class dragYing extends ScenePiece<level107> {
  /**
   * Drop numbers follow the order of `gifts`, YanZhi 1 to CaiFu 4, and must agree with the box
   * tags in scene.ts.
   */
  protected readonly rules: Record<string, Gestures> = {
    '*': {
      leaps: true,
      drop: Object.fromEntries(gifts.map((gift, i) => [i + 1, () => this.give(gift)])),
      answers: { Ying: 'milk' },
      tap: () => this.level.sound('gold'),
      tapTravel: 30,
    },
  };

  private give(gift: (typeof gifts)[number]): void {
    if (!this.level.judgeIsInShuXin(this.node, gift)) this.goHome();
  }
}
