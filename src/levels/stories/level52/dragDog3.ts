/*
 * Turns drops on the dog, taps and the meeting of two barks into calls on the level, chosen by the
 * node's name.
 */
import type { Gestures } from '../../baseScript/gestures';
import { ScenePiece } from '../../baseScript/ScenePiece';
import type { level52 } from './level52';

/** What can be fed, and the two barks that want to meet. */
export class dragDog3 extends ScenePiece<level52> {
  private readonly fed = { 0: () => this.level.objectInDog(this.node.name) };
  /**
   * Wang1 has tag 2 and Wang2 tag 3, so each watches for the other and either may be dragged.
   */
  private readonly meets = () => void this.level.changeWang();
  /**
   * '*' serves Rou, Yu and Shi, the names that touchObject knows.
   */
  protected readonly rules: Record<string, Gestures> = {
    Wang1: { contact: { 3: this.meets }, stays: true },
    Wang2: { contact: { 2: this.meets }, stays: true },
    GouLiang: { drop: this.fed, tap: () => this.level.sound('smells'), stays: true },
    '*': { drop: this.fed, tap: () => this.level.touchObject(this.node.name), tapTravel: 30 },
  };
}
