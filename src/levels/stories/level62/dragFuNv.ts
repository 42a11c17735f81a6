/*
 * Lets a finger move a woman by the sign in her hands. A tap goes to her handler in level62, and a
 * drop on a box with tag 1 hands her to objectInBar.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level62 } from './level62';

/** The character that each woman holds: who takes it takes her along. */
export class dragFuNv extends ScenePiece<level62> {
  protected readonly rules: Record<string, Gestures> = {
    ShenChild: this.woman(() => this.level.clickShen()),
    GuChild: this.woman(() => this.level.clickGu()),
    NaiChild: this.woman(() => this.level.clickNai()),
  };

  private woman(tap: () => void): Gestures {
    // The parent is carried, so the woman's own position changes, and that is what checkCanChange
    // measures. The sign's position would tell it nothing.
    return {
      carries: 'parent',
      stays: true,
      drop: { 1: () => this.node.parent && void this.level.objectInBar(this.node.parent) },
      tap,
      tapTravel: 30,
    };
  }
}
